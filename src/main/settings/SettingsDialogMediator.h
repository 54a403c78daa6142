/*
 * Stands between the settings dialog and the models it depends on. After initialize() has added
 * the listeners, the signals of the view drive the private handlers, which read the models at the
 * moment of the click. Models and view are held by reference and must outlive the mediator.
 */
#pragma once
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/common/bootvars/BootvarsModel.h"
#include "main/common/time/TimeManager.h"
#include "main/data/UserManager.h"
#include "main/deepcut/model/DeepCutModel.h"
#include "main/settings/SettingsDialog.h"

namespace client::settings {

// Completes the settings dialog from the start-up configuration, and leads its controls to the features behind them.
class SettingsDialogMediator : public Mediator {
public:
    SettingsDialogMediator(SettingsDialog& view, SettingsModel& model, common::bootvars::BootvarsModel& bootvars,
                           const DeepCutModel& prizeSystem, const UserManager& users, const TimeManager& time,
                           const ChestTutorialModel& tutorial, EventDispatcher& eventBus)
        : _view(view),
          _model(model),
          _bootvars(bootvars),
          _prizeSystem(prizeSystem),
          _users(users),
          _time(time),
          _tutorial(tutorial),
          _eventBus(eventBus) {}

    void initialize() override;

private:
    // E needs an UPDATED type and a constructor that takes this type and a bool. The signal of a
    // toggle hands over the new value, so one template serves sound effects, music and voice.
    template <class E>
    void switchedH(bool value) {
        _eventBus.dispatchEvent(E(E::UPDATED, value));
    }
    // A plain function pointer, so the lambdas given here can't capture anything.
    void leaveFor(Signal<>& signal, void (*open)());
    void termsH();
    void privacyH();
    void crossPromoH(const InfoPanelCrossPromoVO& app);
    void addPrizeSystem();
    double secondsUntilSwitch() const;  // below 0 once the prize system may be changed
    void countDown();
    void prizeSystemH();

    SettingsDialog& _view;
    const SettingsModel& _model;
    const common::bootvars::BootvarsModel& _bootvars;
    const DeepCutModel& _prizeSystem;
    const UserManager& _users;
    const TimeManager& _time;
    const ChestTutorialModel& _tutorial;
    EventDispatcher& _eventBus;
    // Its callback uses this mediator. It runs only if the player had to wait when the toggle was
    // added.
    platform::Timer _countdown;
};

}  // namespace client::settings
