#pragma once
#include "main/benefit/BenefitDialogEvent.h"
#include "main/ui/panels/lobby/LobbyPanel.h"

namespace client::ui::panels::lobby {

// Rests the lobby while a dialog covers all of it.
class LobbyPanelMediator : public Mediator {
public:
    LobbyPanelMediator(LobbyPanel& view, EventDispatcher& eventBus) : _view(view), _eventBus(eventBus) {}

    void initialize() override {
        _eventBus.add(benefit::BenefitDialogEvent::OPENED, this, [this] { _view.pause(); });
        _eventBus.add(benefit::BenefitDialogEvent::CLOSED, this, [this] { _view.unPause(); });
    }

private:
    LobbyPanel& _view;
    EventDispatcher& _eventBus;
};

}  // namespace client::ui::panels::lobby
