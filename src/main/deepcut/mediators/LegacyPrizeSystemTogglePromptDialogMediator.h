/*
 * Turns the confirmation in the toggle prompt into a LegacyPrizeSystemEvent on the bus and then
 * closes the prompt. Cancelling never comes through here.
 */
#pragma once
#include "main/deepcut/events/LegacyPrizeSystemEvent.h"
#include "main/deepcut/views/LegacyPrizeSystemTogglePromptDialog.h"

namespace client::deepcut::mediators {

class LegacyPrizeSystemTogglePromptDialogMediator : public Mediator {
public:
    LegacyPrizeSystemTogglePromptDialogMediator(views::LegacyPrizeSystemTogglePromptDialog& view,
                                                EventDispatcher& eventBus)
        : _view(view), _eventBus(eventBus) {}

    void initialize() override {
        // Listens once only, so a second click before the dialog is gone can't ask for a second
        // toggle, which would switch back.
        _view.confimClickedSignal.addOnce(this, [this] {
            _eventBus.dispatchEvent(events::LegacyPrizeSystemEvent());
            _view.close();
        });
    }

private:
    views::LegacyPrizeSystemTogglePromptDialog& _view;
    EventDispatcher& _eventBus;
};

}  // namespace client::deepcut::mediators
