#pragma once
#include "machine/fountain/MachineFountainPrize.h"
#include "machine/fountain/MachinePrizeSymbol.h"

namespace machine::fountain {

// A symbol of a machine's collection, awarded when it arrives. One that its set no longer needs bursts at the first
// wall into coins, which carry the prize pot.
class MachineFountainCollectionPrize : public MachineFountainPrize {
public:
    MachineFountainCollectionPrize(MachineFountainOverlay& overlay, FountainWorld& world,
                                   std::shared_ptr<CoreTexture> background, std::shared_ptr<CoreTexture> texture,
                                   const MachinePrizeSymbol& symbol);

    // Nothing, unless the player's collection holds it as pending.
    static void award(const MachinePrizeSymbol& symbol, bool awardCoins = true);

    void processHit() override { _hasHit = true; }
    void tick(double dt) override;

protected:
    void sentH() override { finish(); }  // it doesn't fly then
    std::optional<Point> destinationOn(const IPrizeScreen& screen) const override;
    void arrive() override;

private:
    std::optional<std::int64_t> potIfSpare() const;
    void burst(std::int64_t pot);

    const MachinePrizeSymbol _symbol;
    Point _lastVelocity;  // before the step that is under way
    bool _hasHit = false;
};

}  // namespace machine::fountain
