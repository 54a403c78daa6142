/*
 * Plays the acts of one animation by jumping between its labels: the frame that ends an act sends
 * it back to the start of the repeated one.
 */
#include "bonus/pick/Figure.h"

namespace bonus::pick {

std::shared_ptr<Figure> Figure::from(const BonusResources& resources, const std::string& id, std::string repeated) {
    auto animation = resources.getBonusAllocator().getAnimation(id);
    if (!animation) throw base::Error("Atlas missing animation: " + id);
    return create<Figure>(std::move(animation), std::move(repeated));
}

void Figure::setUp() {
    for (const std::string name : {IDLE, CHEER, SIGH, START}) {
        const int end = getLabelFrameId(name + "End");
        // An act without an end label gets no callback, so nothing here leads back from it.
        if (end >= 0) setFrameCallback(end, this, [this] { act(_repeated); });
    }
    act(_repeated);
    AtlasAnimation2d::setUp();
}

void Figure::act(const std::string& name) {
    const int start = getLabelFrameId(name);
    if (start >= 0) gotoAndPlay(start);
}

}  // namespace bonus::pick
