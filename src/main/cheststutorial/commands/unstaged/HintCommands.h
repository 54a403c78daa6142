/*
 * Declares hints that come outside the staged steps, and the command that records one as seen. A
 * hint command takes from its event what execute will test, then relies on HintCommand to show,
 * complete and end the hint. Completion reaches the record by way of the bus: complete dispatches
 * UNSTAGED_HINT_COMPLETE with the hint in it, and the recording command reads the hint from an
 * event of that class.
 */
#pragma once
#include "main/ads/AdsModel.h"
#include "main/benefit/BenefitDialogEvent.h"
#include "main/cheststutorial/commands/unstaged/HintCommand.h"
#include "main/cheststutorial/events/HomeButtonTutorialEvent.h"
#include "main/cheststutorial/models/HintsCookie.h"
#include "main/common/machines/MachinesModel.h"
#include "main/quests/events/QuestDialogEvent.h"
#include "main/quests/events/QuestViewEvent.h"
#include "main/quests/models/QuestsModel.h"
#include "main/shop/models/ShopModel.h"

namespace client::cheststutorial::commands::unstaged {

// Marks a hint as seen for good: first in the model, then through HintsCookie in the store.
class ChestTutorialUnStagedHintCompleteCommand : public Command {
public:
    ChestTutorialUnStagedHintCompleteCommand(const events::ChestTutorialUnStagedEvent& event,
                                             ChestTutorialModel& tutorial, zel::data::IPersistanceManager& store)
        : _hint(event.unstagedLocalHint), _tutorial(tutorial), _store(store) {}

    void execute() override {
        // The mark must come before the save, which is handed the model. The key is the hint's
        // nameID, the same that isNew asks for.
        _tutorial.unstagedLocalHints[_hint.nameID] = true;
        models::HintsCookie::save(_tutorial, _store);
    }

private:
    const ChestTutorialUnStagedLocalHintsEnum& _hint;
    ChestTutorialModel& _tutorial;
    zel::data::IPersistanceManager& _store;
};

// A goal's picture leads to its game.
class ChestTutorialUnstagedTabPageQuestsOpenCommand : public HintCommand {
public:
    ChestTutorialUnstagedTabPageQuestsOpenCommand(const benefit::BenefitDialogEvent& event,
                                                  ChestTutorialModel& tutorial, EventDispatcher& eventBus,
                                                  Context& context)
        : HintCommand(Hint::GAME_ICON, tutorial, eventBus, context), _page(event.tabPageID) {}

    void execute() override;

private:
    // A copy of the page's id, so that it does not depend on how long the event lives.
    const std::string _page;
};

// So does the title of a card. The player may turn to such a card while the dialog is open.
class CardHintCommand : public HintCommand {
public:
    void execute() override;

protected:
    CardHintCommand(const Hint& hint, const quests::events::QuestDialogEvent& event,
                    const quests::models::QuestsModel& cards, ChestTutorialModel& tutorial, EventDispatcher& eventBus,
                    Context& context)
        : HintCommand(hint, tutorial, eventBus, context), _opened(event.questVO), _cards(cards) {}

    // Called by look, and only with a card that exists and while the hint is due.
    virtual bool isAbout(const QuestVO& card) const = 0;

private:
    void look(const Quest& card);

    // May be empty; look then passes it over, and a later view can still bring a card.
    const Quest _opened;
    const quests::models::QuestsModel& _cards;
    // Set at the first showing, so that turning to further cards does not send the hint and its
    // line again.
    bool _isShown = false;
};

// For a card tied to a game other than the present one. ANY_GAME cards are refused here and taken
// by the class below, so the two never both answer to one card.
class ChestTutorialUnstagedQuestDialogOpenCommand : public CardHintCommand {
public:
    ChestTutorialUnstagedQuestDialogOpenCommand(const quests::events::QuestDialogEvent& event,
                                                const quests::models::QuestsModel& cards, const ShopModel& shop,
                                                const MachinesModel& machines, ChestTutorialModel& tutorial,
                                                EventDispatcher& eventBus, Context& context)
        : CardHintCommand(Hint::CARD_HEADER, event, cards, tutorial, eventBus, context),
          _shop(shop),
          _machines(machines) {}

private:
    // It asks for something that only another game brings.
    bool isAbout(const QuestVO& card) const override;

    const ShopModel& _shop;
    const MachinesModel& _machines;
};

// Needs neither shop nor machines, since the type of the card alone decides.
class ChestTutorialUnstagedAnyGameQuestDialogOpenCommand : public CardHintCommand {
public:
    ChestTutorialUnstagedAnyGameQuestDialogOpenCommand(const quests::events::QuestDialogEvent& event,
                                                       const quests::models::QuestsModel& cards,
                                                       ChestTutorialModel& tutorial, EventDispatcher& eventBus,
                                                       Context& context)
        : CardHintCommand(Hint::ANYCARD_HEADER, event, cards, tutorial, eventBus, context) {}

private:
    bool isAbout(const QuestVO& card) const override;
};

// A level has brought keys, which are spent in the lobby. No advert comes between.
class ChestTutorialUnstagedLobbyButtonOpenCommand : public HintCommand {
public:
    ChestTutorialUnstagedLobbyButtonOpenCommand(const events::HomeButtonTutorialEvent& event, ads::AdsModel& adverts,
                                                ChestTutorialModel& tutorial, EventDispatcher& eventBus,
                                                Context& context)
        : HintCommand(Hint::HOME_BUTTON, tutorial, eventBus, context), _keys(event.keys), _adverts(adverts) {}

    void execute() override;

private:
    // Reached through complete, since the base method is virtual; takes back the flag for the
    // adverts as well.
    void end() override;

    // With zero or less, execute returns without a hint and leaves the adverts alone.
    const int _keys;
    ads::AdsModel& _adverts;
};

}  // namespace client::cheststutorial::commands::unstaged
