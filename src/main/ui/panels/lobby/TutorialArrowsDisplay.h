#pragma once
#include "Vocabulary.h"

namespace client::ui::panels::lobby {

// An arrow that bobs above a spot, or two that face each other across it. It takes no room.
class TutorialArrowsDisplay : public UIBox {
public:
    TutorialArrowsDisplay(double positionOffsetX, double positionOffsetY, bool topOnly = false, double scale = 1);

    void tick(double dt);

private:
    std::shared_ptr<Quad2d> addArrow(double x, double y);

    const double _topY;
    const double _bottomY;
    const double _tweenDistance;
    std::shared_ptr<Quad2d> _arrowTop;
    std::shared_ptr<Quad2d> _arrowBottom;
    GameTween _bob{0, 0, 0};
};

}  // namespace client::ui::panels::lobby
