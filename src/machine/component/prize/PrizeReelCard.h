#pragma once
#include "machine/Forward.h"
#include "zel/gpustage/gpu/Perspective3d.h"

namespace machine::component::prize {

// The piece of the machine that turns over: on its face the last reel before its backdrop, on its back the prize reel.
class PrizeReelCard {
public:
    // `area` is measured from the machine's centre.
    PrizeReelCard(TextureGroup& textureGroup, const Rectangle& area, MachineReel& prizeReel, int rowCount);

    const std::shared_ptr<Container2d>& getDisplay() const { return _display; }

    void lift(MachineReel& reel, const BackgroundComponent& background);  // the reel shows only on the card
    void putBack(MachineReel& reel);
    void turnTo(double degrees);
    void setPerspective(bool active) { _perspective->setPerspectiveActive(active); }
    void showTarget(double y);
    void hideTarget() { _target->setVisible(false); }

private:
    using Container3d = zel::gpustage::gpu::Container3d;

    std::shared_ptr<Container2d> tiledWall(TextureGroup& textureGroup) const;

    const Rectangle _area;
    const std::shared_ptr<Container2d> _display = create<Container2d>();
    const std::shared_ptr<zel::gpustage::gpu::Perspective3d> _perspective = create<zel::gpustage::gpu::Perspective3d>();
    const std::shared_ptr<Container3d> _card = create<Container3d>();
    const std::shared_ptr<Container3d> _face = create<Container3d>();
    std::shared_ptr<Quad2d> _cutMask;
    std::shared_ptr<Quad2d> _target;
};

}  // namespace machine::component::prize
