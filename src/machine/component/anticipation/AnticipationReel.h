#pragma once

namespace machine::component::anticipation {

// A reel that shows a tracer. In a controller's list, entry k is reel k + 1: it starts when reel k stops.
struct AnticipationReel {
    int reelId = 0;
    bool duckSpinMusic = false;
    bool isActive = false;
    bool isLastReelInSequence = false;
};

}  // namespace machine::component::anticipation
