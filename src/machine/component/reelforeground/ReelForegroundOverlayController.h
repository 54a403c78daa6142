#pragma once
#include "machine/component/reelforeground/OverlayVO.h"
#include "machine/component/reelforeground/ReelForegroundOverlayView.h"

namespace machine::component::reelforeground {

// Follows the game on the event bus, and has each overlay play what its configuration names for the moment.
class ReelForegroundOverlayController : public Object {
public:
    ReelForegroundOverlayController(const MachineModel& model, EventDispatcher& eventBus)
        : _model(model), _eventBus(eventBus) {}

    void createView(OverlayVO overlay) { _overlays.push_back({std::move(overlay), {}}); }
    void setupViews(TextureGroup& textureGroup, Container2d& container);
    void tick(double dt);

protected:
    void setUp() override;

private:
    struct Overlay {
        OverlayVO definition;
        ReelForegroundOverlayView view;
    };

    void eventH(const Event& event) { updateViews(event.type()); }
    void updateViews(std::string_view triggerId);

    const MachineModel& _model;
    EventDispatcher& _eventBus;
    std::vector<Overlay> _overlays;
};

}  // namespace machine::component::reelforeground
