#pragma once
#include "main/Core.h"
#include "main/chests/events/PrizeBoxAwardedDialogEvent.h"
#include "main/chests/views/AnnouncePrizeBoxAwardedDialog.h"
#include "main/managers/sound/SFXEngine.h"
#include "vq/sfx/Sounds.h"

namespace client::chests::mediators {

// Sends the box on its way when it has been seen, or whoever else closes the dialog.
class AnnouncePrizeBoxAwardedDialogMediator : public Mediator {
public:
    AnnouncePrizeBoxAwardedDialogMediator(views::AnnouncePrizeBoxAwardedDialog& view, EventDispatcher& eventBus)
        : _view(view), _eventBus(eventBus) {}

    void initialize() override {
        _view.signalAnimationFinished.add(this, [this] { _view.close(); });
        _view.signalPreClose.addOnce(this, [this] {
            Core::sfxEngine->playQuickSfx(vq::sfx::BoxFlyToTrayS);
            _eventBus.dispatchEvent(events::PrizeBoxAwardedDialogEvent());
        });
    }

private:
    views::AnnouncePrizeBoxAwardedDialog& _view;
    EventDispatcher& _eventBus;
};

}  // namespace client::chests::mediators
