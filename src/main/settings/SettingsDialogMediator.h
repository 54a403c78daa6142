#pragma once
#include "main/common/bootvars/BootvarsModel.h"
#include "main/settings/SettingsDialog.h"

namespace client::settings {

// Completes the settings dialog from the start-up configuration, and leads its controls to the features behind them.
class SettingsDialogMediator : public Mediator {
public:
    SettingsDialogMediator(SettingsDialog& view, SettingsModel& model, common::bootvars::BootvarsModel& bootvars,
                           EventDispatcher& eventBus)
        : _view(view), _model(model), _bootvars(bootvars), _eventBus(eventBus) {}

    void initialize() override;

private:
    template <class E>
    void switchedH(bool value) {
        _eventBus.dispatchEvent(E(E::UPDATED, value));
    }
    void leaveFor(Signal<>& signal, void (*open)());
    void termsH();
    void privacyH();
    void crossPromoH(const InfoPanelCrossPromoVO& app);

    SettingsDialog& _view;
    const SettingsModel& _model;
    const common::bootvars::BootvarsModel& _bootvars;
    EventDispatcher& _eventBus;
};

}  // namespace client::settings
