#pragma once
#include "main/genericassets/events/GenericAssetsEvent.h"
#include "main/genericassets/views/GenericDialog.h"

namespace client::genericassets::mediators {

// Closes the dialog of an asset pack before the pack's pictures go.
class GenericDialogMediator : public Mediator {
public:
    GenericDialogMediator(views::GenericDialog& dialog, EventDispatcher& eventBus)
        : _dialog(dialog), _eventBus(eventBus) {}

    void initialize() override {
        _eventBus.add(events::GenericAssetsEvent::ASSETS_UNLOADED, this, &GenericDialogMediator::onUnload);
    }

private:
    void onUnload(const events::GenericAssetsEvent& event) {
        if (event.assetID == _dialog.viewModel().assetID && _dialog.isOpen()) _dialog.close();
    }

    views::GenericDialog& _dialog;
    EventDispatcher& _eventBus;
};

}  // namespace client::genericassets::mediators
