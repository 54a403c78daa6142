#pragma once
#include "main/benefit/BenefitDialogEvent.h"
#include "main/shop/events/ShopDialogEvent.h"
#include "main/ui/panels/lobby/LobbyPanel.h"

namespace client::ui::panels::lobby {

// Rests the lobby while a dialog covers all of it.
class LobbyPanelMediator : public Mediator {
public:
    LobbyPanelMediator(LobbyPanel& view, EventDispatcher& eventBus) : _view(view), _eventBus(eventBus) {}

    void initialize() override {
        restUnder(benefit::BenefitDialogEvent::OPENED, benefit::BenefitDialogEvent::CLOSED);
        restUnder(ShopDialogEvent::OPENED, ShopDialogEvent::CLOSED);
    }

private:
    template <class Type>
    void restUnder(Type opened, Type closed) {
        _eventBus.add(opened, this, [this] { _view.pause(); });
        _eventBus.add(closed, this, [this] { _view.unPause(); });
    }

    LobbyPanel& _view;
    EventDispatcher& _eventBus;
};

}  // namespace client::ui::panels::lobby
