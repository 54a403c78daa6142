/*
 * Times the end of the award announcement. The view's animation closes the dialog, and closing it
 * in whatever way runs the pre-close step, which plays the flight sound and sends the event that
 * follows. While tutorial stages are active, an extra sound is asked for as the dialog starts.
 */
#pragma once
#include "main/Core.h"
#include "main/chests/events/PrizeBoxAwardedDialogEvent.h"
#include "main/chests/views/AnnouncePrizeBoxAwardedDialog.h"
#include "main/cheststutorial/events/ChestTutorialSoundEvent.h"
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/managers/sound/SFXEngine.h"
#include "vq/sfx/Sounds.h"

namespace client::chests::mediators {

// Sends the box on its way when it has been seen, or whoever else closes the dialog.
class AnnouncePrizeBoxAwardedDialogMediator : public Mediator {
public:
    AnnouncePrizeBoxAwardedDialogMediator(views::AnnouncePrizeBoxAwardedDialog& view,
                                          const ChestTutorialModel& tutorial, EventDispatcher& eventBus)
        : _view(view), _tutorial(tutorial), _eventBus(eventBus) {}

    void initialize() override {
        _view.signalAnimationFinished.add(this, [this] { _view.close(); });
        // Hung on the closing and not on the animation, so a dialog that is closed early still
        // sends its box off. With addOnce this happens a single time.
        _view.signalPreClose.addOnce(this, [this] {
            Core::sfxEngine->playQuickSfx(vq::sfx::BoxFlyToTrayS);
            _eventBus.dispatchEvent(events::PrizeBoxAwardedDialogEvent());
        });
        if (!_tutorial.stagesActive()) return;
        _eventBus.dispatchEvent(ChestTutorialSoundEvent(ChestTutorialSoundEvent::PLAY_ENUM,
                                                        ChestTutorialSoundEnum::SILVER_STAR_BOX_AWARDED));
    }

private:
    views::AnnouncePrizeBoxAwardedDialog& _view;
    const ChestTutorialModel& _tutorial;
    EventDispatcher& _eventBus;
};

}  // namespace client::chests::mediators
