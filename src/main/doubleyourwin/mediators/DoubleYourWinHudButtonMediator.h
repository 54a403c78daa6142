/*
 * Sends an OPEN event for each tap on the HUD button; the mediator keeps no state of its own.
 */
#pragma once
#include "main/doubleyourwin/events/DoubleYourWinDialogEvent.h"
#include "main/doubleyourwin/views/DoubleYourWinHudButton.h"

namespace client::doubleyourwin::mediators {

// A tap on DOUBLE! opens the gamble.
class DoubleYourWinHudButtonMediator : public Mediator {
public:
    DoubleYourWinHudButtonMediator(views::DoubleYourWinHudButton& view, EventDispatcher& eventBus)
        : _view(view), _eventBus(eventBus) {}

    void initialize() override {
        using events::DoubleYourWinDialogEvent;
        // No check is made here whether a win is on offer; ShowDoubleYourWinDialogCommand makes
        // its own and does nothing without one.
        _view.tapped.add(this,
                         [this] { _eventBus.dispatchEvent(DoubleYourWinDialogEvent(DoubleYourWinDialogEvent::OPEN)); });
    }

private:
    views::DoubleYourWinHudButton& _view;
    EventDispatcher& _eventBus;
};

}  // namespace client::doubleyourwin::mediators
