#pragma once
#include <vector>

#include "server/Chance.h"
#include "server/tuning/Design.h"
#include "server/tuning/Expectation.h"
#include "server/tuning/Layout.h"

namespace server::tuning {

// Makes the tables that meet a design's targets; the same design always gives the same. Throws std::invalid_argument,
// with the reason, if they can't be met.
class Tuner {
public:
    static constexpr double TOLERANCE = 0.002;  // of the return

    explicit Tuner(Design design);

    const slots::Tables& tables() const { return _tables; }
    Expectation expectation() const { return Expectation::of(_tables, _locked); }
    // Stops that show neither a win nor a feature, for a machine to open on.
    std::vector<std::vector<int>> quietStops(std::size_t count) const;

private:
    void layOutStrips();
    void setTriggerCounts();
    void enrichFreeSpins();
    void scaleBonus();
    void setPays(double scale);
    void swapLowSymbols();
    double miss() const { return expectation().total() - _design.targets.total / 100; }

    template <class Measure>
    void addStacks(const Design::Item& item, std::vector<Counts>& counts, double target, Measure measure);

    const Design _design;
    slots::Tables _tables;
    std::vector<Counts> _counts;          // by reel
    std::vector<Counts> _freeSpinCounts;  // empty without strips of their own
    LockedShares _locked{1};
};

}  // namespace server::tuning
