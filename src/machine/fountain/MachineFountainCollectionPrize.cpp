/*
 * Decides at a wall whether a collection prize is still needed. A hit only sets a flag during the
 * physics step, and the next tick acts on it, because bodies can't be destroyed while the world is
 * locked. A needed prize goes on to its flight and is awarded on arrival, while a spare one is
 * abandoned and replaced by coins. Both ways end in award, which differs only in whether it pays
 * coins.
 */
#include "machine/fountain/MachineFountainCollectionPrize.h"

#include <box2d/box2d.h>

#include <numbers>

#include "base/Random.h"
#include "machine/fountain/MachineFountainOverlay.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/data/CollectionUserMachineProgress.h"
#include "main/data/CollectionUserProgress.h"
#include "main/ui/panels/coinswarm/IconSwarmPanel.h"

namespace machine::fountain {

namespace {

constexpr double PRIZE_HALF_SIDE_METRES = 2;
constexpr int BURST_COINS = 5;
constexpr double BURST_COIN_SCALE = 0.5;
constexpr double BURST_SPEED = 15;  // metres a second; a slower prize gains up to twice its own

}  // namespace

MachineFountainCollectionPrize::MachineFountainCollectionPrize(MachineFountainOverlay& overlay, FountainWorld& world,
                                                               std::shared_ptr<CoreTexture> background,
                                                               std::shared_ptr<CoreTexture> texture,
                                                               const MachinePrizeSymbol& symbol)
    : MachineFountainPrize(overlay, std::move(background), std::move(texture)), _symbol(symbol) {
    toss(world, {symbol.spawnX, symbol.spawnY}, PRIZE_HALF_SIDE_METRES);
}

void MachineFountainCollectionPrize::award(const MachinePrizeSymbol& symbol, bool awardCoins) {
    if (auto* progress = Core::collectionUserProgress) {
        progress->awardPendingPrize(symbol.machineId, symbol.symbolId, awardCoins);
    }
}

void MachineFountainCollectionPrize::tick(double dt) {
    // The flag is cleared whatever follows, so a prize that isn't spare is examined anew at its
    // next hit.
    if (std::exchange(_hasHit, false) && _body) {
        // Returns at once, because the burst has already dropped the body and removed the display.
        if (const auto pot = potIfSpare()) return burst(*pot);
    }
    // Stored after the hit was handled: by then the body has bounced, and the burst needs the
    // velocity from before the wall.
    if (_body) _lastVelocity = {_body->GetLinearVelocity().x, _body->GetLinearVelocity().y};
    MachineFountainPrize::tick(dt);
}

// One that was awarded before it was thrown has been paid for already.
std::optional<std::int64_t> MachineFountainCollectionPrize::potIfSpare() const {
    const auto* progress = Core::collectionUserProgress;
    // Without progress data, or with nothing pending, the prize counts as not spare and simply
    // flies on.
    if (!progress || !progress->hasPendingPrize(_symbol.machineId, _symbol.symbolId)) return std::nullopt;
    const auto collection = progress->getMachineProgress(_symbol.machineId);
    const auto set = collection ? collection->getSymbolProgress(_symbol.symbolId) : nullptr;
    if (!set || set->getNumPrizesTillSetComplete() > 0) return std::nullopt;
    return collection->getPrizePotValue();
}

void MachineFountainCollectionPrize::burst(std::int64_t pot) {
    const Point place = _display->getPosition();
    // A prize at 10 m/s gains 1.5 times, one at 5 would gain 3 but is held to 2, and one at 20
    // keeps its speed. At a standstill the division gives infinity, which is clamped to 2 as well.
    const double gain = std::clamp(BURST_SPEED / std::hypot(_lastVelocity.x, _lastVelocity.y), 1.0, 2.0);
    // Ends the item without arrive, which would award the pot a second time. The place was read
    // before the display is removed.
    abandon();
    Gui::iconSwarm->floatMessage(place, "+" + base::number::toText(pot));
    for (int i = 0; i < BURST_COINS; ++i) {
        // Each coin has a sector of 72 degrees and strays up to 36 to either side: i = 2 with a
        // draw of 0.5 gives 144 degrees.
        const double angle = (i + base::random() - 0.5) / BURST_COINS * 2 * std::numbers::pi;
        const Point outwards = Point{std::cos(angle), std::sin(angle)} * std::floor(6 + 4 * base::random());
        // The first coin carries the whole pot and the others are empty, so no remainder is lost
        // in dividing.
        _overlay.emitCustomCoinItem(i == 0 ? pot : 0, place, outwards + _lastVelocity * gain, BURST_COIN_SCALE);
    }
    // No coins here, since the first coin books the pot.
    award(_symbol, false);
}

std::optional<Point> MachineFountainCollectionPrize::destinationOn(const IPrizeScreen& screen) const {
    return screen.getPrizePoint(_symbol.machineId);
}

void MachineFountainCollectionPrize::arrive() {
    // The screen may be gone by now. The prize is awarded all the same.
    if (const auto screen = _overlay.prizeScreen()) screen->triggerPrizeBurst(_symbol.machineId);
    MachineFountainPrize::arrive();
    award(_symbol);
}

}  // namespace machine::fountain
