/*
 * Draws progress by scaling a fill picture from its left edge, beneath an outline that sets the
 * size.
 */
#include "main/benefit/ProgressIndicator.h"

namespace client::benefit {

void ProgressIndicator::setUp() {
    _fill->getQuad().setPivot(0, _fill->getQuad().getPivotY());
    const auto start = with(create<UIBox>(), {_fill});
    start->setFixedSize(0, 0);
    // Half the fill's width to the left, where its pivot now lies.
    start->setOffset(-_fill->getWidth() / 2, 0);
    setFixedSize(_outline->getWidth(), _outline->getHeight());
    addChild(start);
    addChild(_outline);
    update(0);
}

// Takes 0 to 100: 45.7 is kept as 45 but drawn at 0.457 of the width.
void ProgressIndicator::update(double percent) {
    _progression = static_cast<int>(percent);
    _fill->setVisible(percent > 0);
    _fill->scaleX(percent / 100);
}

}  // namespace client::benefit
