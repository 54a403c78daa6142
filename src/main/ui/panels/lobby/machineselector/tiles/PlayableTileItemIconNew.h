/*
 * Puts an atlas animation into the box that the tile hands over, and shifts it sideways while the
 * base class reports how far the badge has appeared. As the only badge of its tile it just plays
 * that animation.
 */
#pragma once
#include "main/Gui.h"
#include "main/ui/panels/lobby/machineselector/tiles/BasePlayableTileIcon.h"

namespace client::ui::panels::lobby::machineselector::tiles {

// The badge of a new machine, which slides in from the right.
class PlayableTileItemIconNew : public BasePlayableTileIcon {
public:
    explicit PlayableTileItemIconNew(std::shared_ptr<UIBox> box) : BasePlayableTileIcon(std::move(box)) {
        getUI().getContainer()->addChild(_animation);
    }

    void tickIdle(double dt) override { _animation->tick(dt); }

protected:
    void showAppearing(double share) override {
        constexpr double SLIDE = 30;
        BasePlayableTileIcon::showAppearing(share);
        // At share 0 the animation stands 30 to the right of its place, at 0.5 it stands 15, and
        // at 1 it has arrived.
        _animation->setX(SLIDE * (1 - share));
    }

private:
    const std::shared_ptr<AtlasAnimation2d> _animation =
        create<AtlasAnimation2d>(Gui::guiTextureGroup->getAnimation("lobby.tiles.new.TileIconNewA"));
};

}  // namespace client::ui::panels::lobby::machineselector::tiles
