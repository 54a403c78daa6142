#pragma once
#include "main/Dialog.h"
#include "main/benefit/BenefitDialog.h"
#include "main/quests/events/QuestNotificationEvent.h"
#include "main/quests/models/QuestsModel.h"
#include "main/ui/dialogs/CHDialogEngine.h"

namespace client::benefit {

// One is enough: a card's dialog may lie over it.
class BenefitDialogOpenCommand : public Command {
public:
    BenefitDialogOpenCommand(quests::models::QuestsModel& cards, const ui::dialogs::CHDialogEngine& dialogs,
                             EventDispatcher& eventBus)
        : _cards(cards), _dialogs(dialogs), _eventBus(eventBus) {}

    void execute() override {
        using quests::events::QuestNotificationEvent;
        _cards.suppressQuestHudNotification = true;  // he looks at them now
        _eventBus.dispatchEvent(QuestNotificationEvent(QuestNotificationEvent::UPDATE));
        if (!_dialogs.containsDialog<BenefitDialog>()) Dialog::open<BenefitDialog>(Dialog::Turn::PRIORITY);
    }

private:
    quests::models::QuestsModel& _cards;
    const ui::dialogs::CHDialogEngine& _dialogs;
    EventDispatcher& _eventBus;
};

}  // namespace client::benefit
