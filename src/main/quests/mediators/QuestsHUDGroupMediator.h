#pragma once
#include "machine/events/MachineEvent.h"
#include "main/benefit/BenefitDialogEvent.h"
#include "main/benefit/BenefitPages.h"
#include "main/common/spins/SpinEvent.h"
#include "main/data/PlayerData.h"
#include "main/data/UserManager.h"
#include "main/quests/GoalsButton.h"
#include "main/quests/events/QuestNotificationEvent.h"
#include "main/quests/models/QuestsModel.h"
#include "main/quests/views/QuestsHUDGroup.h"

namespace client::quests::mediators {

// Opens the goals, and shows whether a card can be filled. The button rests while the reels turn.
class QuestsHUDGroupMediator : public Mediator {
public:
    QuestsHUDGroupMediator(views::QuestsHUDGroup& view, const models::QuestsModel& model, const UserManager& users,
                           EventDispatcher& eventBus)
        : _view(view), _model(model), _users(users), _eventBus(eventBus) {}

    void initialize() override {
        if (_users.currentPlayer()->hasLegacyPrizes()) return _view.activateDisabledPrompt();
        GoalsButton::shown = &_view;
        using benefit::BenefitDialogEvent;
        using events::QuestNotificationEvent;
        _view.signalClicked.add(this, [this] {
            _eventBus.dispatchEvent(BenefitDialogEvent(BenefitDialogEvent::OPEN, std::string(BenefitPages::GOALS)));
        });
        _eventBus.add(QuestNotificationEvent::SHOW, this, [this] { showNews(); });
        _eventBus.add(QuestNotificationEvent::HIDE, this, [this] { showNews(); });
        _eventBus.add(SpinEvent::SPIN_STARTED, this, [this] { _view.enableHudPanelButton(false); });
        _eventBus.add(SpinEvent::SPIN_FINISHED, this, [this] { _view.enableHudPanelButton(true); });
        _eventBus.add(MachineEvent::CLEARED, this, [this] { _view.enableHudPanelButton(true); });
        showNews();
    }
    void destroy() override {
        if (GoalsButton::shown == &_view) GoalsButton::shown = nullptr;
    }

private:
    void showNews() {
        const bool isDue = _model.hudNotificationState == models::QuestsModel::HudNotification::COMPLETE;
        isDue ? _view.notificationShow() : _view.notificationHide();
    }

    views::QuestsHUDGroup& _view;
    const models::QuestsModel& _model;
    const UserManager& _users;
    EventDispatcher& _eventBus;
};

}  // namespace client::quests::mediators
