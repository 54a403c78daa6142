/*
 * Brings up the benefit dialog on the page an event names. It first moves the chest tutorial on,
 * then quiets the quest notification if the goals are asked for, and last turns a dialog that
 * already exists to the page or opens a new one.
 */
#pragma once
#include "main/Dialog.h"
#include "main/benefit/BenefitDialog.h"
#include "main/benefit/BenefitDialogEvent.h"
#include "main/benefit/BenefitPages.h"
#include "main/cheststutorial/moveOn.h"
#include "main/quests/events/QuestNotificationEvent.h"
#include "main/quests/models/QuestsModel.h"
#include "main/ui/dialogs/CHDialogEngine.h"

namespace client::benefit {

// One is enough: a card's dialog may lie over it.
class BenefitDialogOpenCommand : public Command {
public:
    BenefitDialogOpenCommand(const BenefitDialogEvent& event, quests::models::QuestsModel& cards,
                             const ChestTutorialModel& tutorial, const ui::dialogs::CHDialogEngine& dialogs,
                             EventDispatcher& eventBus)
        : _page(event.tabPageID), _cards(cards), _tutorial(tutorial), _dialogs(dialogs), _eventBus(eventBus) {}

    void execute() override {
        using quests::events::QuestNotificationEvent;
        // The next step may open this dialog itself.
        cheststutorial::moveOn(_eventBus, _tutorial, cheststutorial::enums::ChestTutorialStageTypeEnum::GOTPRIZES);
        if (_page == BenefitPages::GOALS) {
            // Set before the update is sent, so that whoever handles it finds the notification
            // already suppressed.
            _cards.suppressQuestHudNotification = true;  // he looks at them now
            _eventBus.dispatchEvent(QuestNotificationEvent(QuestNotificationEvent::UPDATE));
        }
        // Looked up only after the tutorial has moved on, so a dialog opened by that step is found
        // and no second one is made. An empty page id turns it to its first page.
        if (const auto open = _dialogs.getDialogByType<BenefitDialog>()) return open->activatePage(_page);
        Dialog::open<BenefitDialog>(Dialog::Turn::PRIORITY, _page);
    }

private:
    // A copy of its own, so the page doesn't depend on the event; the references below must
    // outlive the command.
    const std::string _page;
    quests::models::QuestsModel& _cards;
    const ChestTutorialModel& _tutorial;
    const ui::dialogs::CHDialogEngine& _dialogs;
    EventDispatcher& _eventBus;
};

}  // namespace client::benefit
