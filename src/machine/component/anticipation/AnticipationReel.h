#pragma once

namespace machine::component::anticipation {

// A reel that shows a tracer, from the stop of its left neighbour until its own.
struct AnticipationReel {
    int reelId = 0;
    bool isActive = false;  // it ends as a success
    bool isLastReelInSequence = false;

    bool operator==(const AnticipationReel&) const = default;
};

// From where a reel is heard, on a machine of any width.
inline double panOfReel(int reelId) {
    return reelId / 4.0 - 0.5;
}

}  // namespace machine::component::anticipation
