/*
 * Keeps the goals button on the HUD in step with the game, and opens the goals when it is clicked.
 * Events of spins, of the machine and of the tutorial decide whether the button can be pressed,
 * while the model's notification state and the free spins decide on its badge. These two paths are
 * separate: enableOutsideTutorial() never touches the badge, and showNews() never touches the
 * button. initialize() subscribes first and then sets the view from the current state.
 */
#pragma once
#include "machine/component/freespins/followFreeSpins.h"
#include "machine/events/MachineEvent.h"
#include "main/benefit/BenefitDialogEvent.h"
#include "main/benefit/BenefitPages.h"
#include "main/chests/events/ChestSettingsEvent.h"
#include "main/chests/models/ChestSettingsModel.h"
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/common/spins/SpinEvent.h"
#include "main/data/PlayerData.h"
#include "main/data/UserManager.h"
#include "main/quests/GoalsButton.h"
#include "main/quests/events/QuestNotificationEvent.h"
#include "main/quests/models/QuestsModel.h"
#include "main/quests/views/QuestsHUDGroup.h"

namespace client::quests::mediators {

// Opens the goals, and shows whether a card can be filled, but not during free spins. The button rests while the reels
// turn, and until the tutorial leads there.
class QuestsHUDGroupMediator : public Mediator {
public:
    QuestsHUDGroupMediator(views::QuestsHUDGroup& view, const models::QuestsModel& model,
                           const chests::models::ChestSettingsModel& settings, const ChestTutorialModel& tutorial,
                           const UserManager& users, EventDispatcher& eventBus)
        : _view(view), _model(model), _settings(settings), _tutorial(tutorial), _users(users), _eventBus(eventBus) {}

    void initialize() override {
        // A player with legacy prizes gets the prompt instead: none of the subscriptions below are
        // made, and GoalsButton::shown stays as it was.
        if (_users.currentPlayer()->hasLegacyPrizes()) return _view.activateDisabledPrompt();
        GoalsButton::shown = &_view;
        using benefit::BenefitDialogEvent;
        using chests::events::ChestSettingsEvent;
        using events::QuestNotificationEvent;
        _view.signalClicked.add(this, [this] {
            _eventBus.dispatchEvent(BenefitDialogEvent(BenefitDialogEvent::OPEN, std::string(BenefitPages::GOALS)));
        });
        // SHOW and HIDE share one handler, because the events serve as a mere trigger: showNews()
        // reads the state from the model, which must therefore be updated before they are sent.
        _eventBus.add(QuestNotificationEvent::SHOW, this, [this] { showNews(); });
        _eventBus.add(QuestNotificationEvent::HIDE, this, [this] { showNews(); });
        _eventBus.add(ChestSettingsEvent::EVENTS_TOGGLE_UPDATED, this,
                      [this](const ChestSettingsEvent& event) { _view.setVerbose(event.value); });
        followFreeSpins(_eventBus, this, &QuestsHUDGroupMediator::setFreeSpins);
        _eventBus.add(SpinEvent::SPIN_STARTED, this, [this] { enableOutsideTutorial(false); });
        _eventBus.add(SpinEvent::SPIN_FINISHED, this, [this] { enableOutsideTutorial(true); });
        // Also ends the rest of the button, so that it does not stay off if the machine is cleared
        // and no SPIN_FINISHED follows.
        _eventBus.add(MachineEvent::CLEARED, this, [this] { enableOutsideTutorial(true); });
        followTutorial();
        // The events report later changes, so the present values have to be fetched once here.
        _view.setVerbose(_settings.eventsEnabled);
        showNews();
    }
    void destroy() override {
        // Another view may have registered itself in the meantime, and its pointer must survive
        // the end of this one.
        if (GoalsButton::shown == &_view) GoalsButton::shown = nullptr;
    }

private:
    void followTutorial() {
        using cheststutorial::events::ChestStagedTutorialEvent;
        using Stages = cheststutorial::enums::ChestTutorialStageTypeEnum;
        // Off from the start if the tutorial still has to lead to the first box; the end of the
        // BAKINGBOX stage then turns it on.
        _view.enableHudPanelButton(!_tutorial.leadsToFirstBox());
        _eventBus.add(ChestStagedTutorialEvent::STAGE_COMPLETED, this, [this](const ChestStagedTutorialEvent& event) {
            if (event.stage == Stages::BAKINGBOX) _view.enableHudPanelButton(true);
        });
    }
    void enableOutsideTutorial(bool enabled) {
        // While stages are active the spins have no say, or the end of a spin would enable the
        // button before the tutorial gets there.
        if (!_tutorial.stagesActive()) _view.enableHudPanelButton(enabled);
    }
    void setFreeSpins(bool areRunning) {
        // Kept in a field, since a notification can also arrive in the middle of free spins; a
        // badge held back by them appears when they end, if it is still due.
        _isFree = areRunning;
        showNews();
    }
    void showNews() {
        // NONE and NO_NOTIF both hide the badge.
        const bool isDue = _model.hudNotificationState == models::QuestsModel::HudNotification::COMPLETE;
        isDue && !_isFree ? _view.notificationShow() : _view.notificationHide();
    }

    views::QuestsHUDGroup& _view;
    const models::QuestsModel& _model;
    const chests::models::ChestSettingsModel& _settings;
    const ChestTutorialModel& _tutorial;
    const UserManager& _users;
    EventDispatcher& _eventBus;
    bool _isFree = false;
};

}  // namespace client::quests::mediators
