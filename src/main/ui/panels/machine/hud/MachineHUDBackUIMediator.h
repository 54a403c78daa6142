#pragma once
#include "main/playersegmentationoffers/mediators/PlayerSegmentationUIMediator.h"
#include "main/ui/panels/machine/hud/MachineHUDBackUI.h"

namespace client::ui::panels::machine::hud {

// Lets an offer into the place behind the HUD, as long as that is shown.
class MachineHUDBackUIMediator : public Mediator {
public:
    MachineHUDBackUIMediator(MachineHUDBackUI& view, const PlayerSegmentationUIMediatorFactory& offers)
        : _offer(offers.produce(view)) {}

    void destroy() override { _offer->destroy(); }

private:
    const std::shared_ptr<PlayerSegmentationUIMediator> _offer;
};

}  // namespace client::ui::panels::machine::hud
