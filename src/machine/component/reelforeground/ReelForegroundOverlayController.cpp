/*
 * Turns game events into trigger ids and lets each overlay look up what to play for them. setUp()
 * subscribes to the bus: an ordinary event uses its own type as the trigger id, an announcement
 * the id it carries, and both end in updateViews(). Overlays have to be created before
 * setupViews() runs, since that is where a view gets its textures and its place in the container.
 */
#include "machine/component/reelforeground/ReelForegroundOverlayController.h"

#include "machine/component/announcement/AnnounceComponentEvent.h"
#include "machine/component/freespins/FreeSpinComponentEvent.h"
#include "machine/events/MachineEvent.h"
#include "machine/models/MachineModel.h"
#include "main/common/spins/SpinEvent.h"

namespace machine::component::reelforeground {

void ReelForegroundOverlayController::setUp() {
    const auto follow = [this](auto... types) {
        (_eventBus.add(types, this, &ReelForegroundOverlayController::eventH), ...);
    };
    follow(MachineEvent::LOAD_COMPLETE, SpinEvent::SPIN_TRIGGERED, SpinEvent::SPIN_FINISHED,
           SpinEvent::PENDING_FREE_SPIN_RESUMED, freespins::FreeSpinComponentEvent::END_FREE_SPINS_DIALOG_SHOWN);

    const auto followAnnouncement = [this](AnnounceComponentEvent::Type type, const char* note) {
        _eventBus.add(type, this, [this, note](const AnnounceComponentEvent& event) {
            const std::string triggerId = event.triggerId();
            // Without an underscore rfind gives npos, and npos + 1 wraps to 0, so the id is logged
            // whole; "a_b_c" is logged as "c".
            Log::debug(this, note + triggerId.substr(triggerId.rfind('_') + 1));
            updateViews(triggerId);
        });
    };
    followAnnouncement(AnnounceComponentEvent::SET_ANNOUNCE, "onAnnouceSet ");
    followAnnouncement(AnnounceComponentEvent::ANNOUNCE_COMPLETE, "onAnnouceComplete ");
}

void ReelForegroundOverlayController::setupViews(TextureGroup& textureGroup, Container2d& container) {
    for (Overlay& overlay : _overlays) {
        overlay.view.setup(textureGroup);
        container.addChild(overlay.view.getDisplay());
    }
}

void ReelForegroundOverlayController::tick(double dt) {
    for (Overlay& overlay : _overlays) overlay.view.tick(dt);
}

void ReelForegroundOverlayController::updateViews(std::string_view triggerId) {
    for (auto& [definition, view] : _overlays) {
        const AnimationTriggerVO* trigger = definition.getAnimationTriggerVO(_model.mode(), triggerId, _model.states());
        // An overlay with no trigger for this mode, id and states, or whose trigger yields no
        // item, keeps what it shows.
        if (const LibraryItemVO* item = trigger ? trigger->getRandomLibraryItem() : nullptr) {
            view.setLibraryItem(*item, trigger->destroyLibraryItemTween, trigger->createLibraryItemTween);
        }
    }
}

}  // namespace machine::component::reelforeground
