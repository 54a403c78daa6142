/*
 * Declares the link between the dialog of one card and the game's models. The dialog keeps just
 * the id of its card, so card() looks the card itself up in QuestsModel at the time of the call.
 * The handlers, whose names end in H, stand apart from the show methods, which bring the view up
 * to date. All that the class works with comes in through the constructor as references, and its
 * own state is a flag, an optional delay and a time.
 */
#pragma once
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/common/machines/MachinesModel.h"
#include "main/common/time/TimeManager.h"
#include "main/quests/models/QuestsModel.h"
#include "main/quests/views/QuestDialog.h"
#include "main/shop/models/ShopModel.h"
#include "main/stickers/models/StickersModel.h"
#include "main/vibration/VibrationModel.h"

namespace client::quests::mediators {

// Shows the cards of the model, turns drags into moves of stickers, and has a full card announced and paid.
class QuestDialogMediator : public Mediator {
public:
    // Nothing is copied or owned here: the view, the models, the clock and the bus must all
    // outlive the mediator.
    QuestDialogMediator(views::QuestDialog& view, models::QuestsModel& cards, ShopModel& shop,
                        stickers::models::StickersModel& stickers, MachinesModel& machines,
                        const ChestTutorialModel& tutorial, const vibration::VibrationModel& vibration,
                        const TimeManager& time, TickProvider& ticks, EventDispatcher& eventBus)
        : _view(view),
          _cards(cards),
          _shop(shop),
          _stickers(stickers),
          _machines(machines),
          _tutorial(tutorial),
          _vibration(vibration),
          _time(time),
          _ticks(ticks),
          _eventBus(eventBus) {}

    void initialize() override;
    void destroy() override;

private:
    void listenToView();
    void listenToGame();
    void startTutorial();

    // Null once the card with the view's id has left the model's list, so test the result before
    // use.
    Quest card() const { return _cards.getQuestByID(_view.cardId()); }
    void show(const Quest& card);
    void showTitle(const QuestVO& card);
    void showStickers();
    void showReplace();
    void showTime();
    Stickers sortedInventory(const QuestVO& card) const;
    stickerapplicator::SlotHints hintsFor(const QuestVO& card) const;

    void cardsUpdatedH();
    // QuestNavigator::signalPaged sends steps of -1 and 1.
    void pageH(int step);
    void sortH();
    void titleH();
    void move(bool removes, int slot);
    void completeH();
    void createLoot();
    void tick(double dt);

    views::QuestDialog& _view;
    models::QuestsModel& _cards;
    ShopModel& _shop;
    stickers::models::StickersModel& _stickers;
    MachinesModel& _machines;
    const ChestTutorialModel& _tutorial;
    const vibration::VibrationModel& _vibration;
    const TimeManager& _time;
    TickProvider& _ticks;
    EventDispatcher& _eventBus;
    bool _isComplete = false;
    // Without a value while no delay is set.
    std::optional<TickDelay> _lootDelay;
    // The same unit as the times in QuestsModel, so they compare without conversion.
    std::int64_t _shownAt = 0;  // in server seconds
};

}  // namespace client::quests::mediators
