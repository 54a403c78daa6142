#pragma once
#include "machine/component/anticipation/reelview/IAnticipationReelView.h"

namespace machine::component::anticipation {

// A reel view, and the reels on which it shows a tracer in this spin.
struct TracerTrack {
    const AnticipationReel* find(int reelId) const {
        const auto found = std::ranges::find(reels, reelId, &AnticipationReel::reelId);
        return found == reels.end() ? nullptr : &*found;
    }
    void add(int reelId, bool isActive, bool isLast = false) { reels.push_back({reelId, isActive, isLast}); }
    void markLast() {
        if (!reels.empty()) reels.back().isLastReelInSequence = true;
    }

    std::shared_ptr<reelview::IAnticipationReelView> view;  // may be null
    std::vector<AnticipationReel> reels;                    // from the left
};

}  // namespace machine::component::anticipation
