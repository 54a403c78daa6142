#pragma once
#include <set>

#include "machine/component/anticipation/reelview/ReelViewContext.h"
#include "machine/resultdisplay/SymbolOverlay.h"

namespace machine::component::anticipation::reelview {

// The white flash that closes a sequence: up at once, and slowly down again.
class GroupFlash {
public:
    // By their numbers in a configuration.
    enum class Mode { OVER_ALL, ACTIVE_SYMBOLS_ON_RANDOM_PATTERN, ACTIVE_SYMBOLS_ON_CONSECUTIVE_PATTERN, NONE };

    struct Style {
        Mode mode = Mode::ACTIVE_SYMBOLS_ON_RANDOM_PATTERN;
        double holdSeconds = 0;  // at full strength
        double finishDelay = 0;  // unless 0, it ends so long after its start, whatever it shows
        bool ringsAtStart = false;
        bool soundsAtPeak = false;
    };
    static const Style FINALE;  // after tracers of particles

    GroupFlash(const ReelViewContext& context, const Style& style);

    std::set<int> symbolIds;
    std::optional<std::set<int>> reelIds;  // of the consecutive pattern; none: all

    void initialise(Container2d& container);
    void start();
    bool isRunning() const { return _seconds.has_value(); }
    void tick(double dt);
    void clear();

private:
    void addSilhouettes(int reel);

    const ReelViewContext _context;
    const Style _style;
    const std::shared_ptr<SymbolOverlay> _overlay;
    std::shared_ptr<Quad2d> _wash;  // over all reels
    std::vector<std::shared_ptr<Quad2d>> _fadeList;
    std::optional<double> _seconds;  // since its start
};

}  // namespace machine::component::anticipation::reelview
