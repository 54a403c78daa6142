/*
 * Keeps a player's boost as seconds that wait, run or stand paused, all in his DoubleXp record. A
 * won boost adds to the waiting seconds, a start turns them into an end time, and a stop turns the
 * rest of that into paused seconds. The next start, login or paid spin ends the pause and settles
 * how much of it counts. For that, each spin notes whether a pause after it has a reason.
 */
#include "server/features/DoubleXp.h"

#include <algorithm>

#include "server/Economy.h"
#include "server/features/Features.h"
#include "server/features/Levels.h"

namespace server::features {

namespace {

// Counted from the boost's end, for a single late spin.
constexpr std::int64_t LONGEST_WAIT = 10 * 60;  // seconds

// The seconds that a pause has kept, below 0 if the boost ended in it.
std::int64_t endPause(DoubleXp& boost, std::int64_t now) {
    if (boost.paused == 0) return 0;
    const std::int64_t passed = now - boost.pausedAt;
    // With 600 seconds left, a pause of 100 and a reason, all 600 are kept if pauseLeft covers it.
    // If pauseLeft is 30, the other 70 run off and 530 remain; without a reason 500 do.
    const std::int64_t stoodStill = boost.hasReason ? std::min(passed, boost.pauseLeft) : 0;
    boost.pauseLeft -= stoodStill;
    return std::exchange(boost.paused, 0) - (passed - stoodStill);
}

void goOn(DoubleXp& boost, std::int64_t now) {
    // The end may come to lie in the past, if the pause outlasted the boost.
    if (boost.paused > 0) boost.end = now + endPause(boost, now);
}

// By a wrong clock it would have more than it ever had.
std::int64_t secondsLeft(const DoubleXp& boost, std::int64_t now) {
    const std::int64_t left = boost.end - now;
    // More than length can't be genuine, so it counts as nothing rather than being cut down.
    return left > 0 && left <= boost.length ? left : 0;
}
std::int64_t secondsLeft(const DoubleXp& boost, const Present& at) {
    return std::max(secondsLeft(boost, at.now), secondsLeft(boost, at.latest));
}

Value startBoost(Game&, Player& player, const Value&) {
    DoubleXp& boost = player.record<DoubleXp>();
    const std::int64_t now = player.present.now;
    goOn(boost, now);
    // Emptied as it is read, so a second start adds nothing.
    const std::int64_t added = std::exchange(boost.waiting, 0);
    // 200 seconds still running and 600 waiting make a length of 800. The length has to grow along
    // with the end, or secondsLeft would take the new end for a wrong clock.
    boost.length = secondsLeft(boost, player.present) + added;
    if (boost.length > 0) boost.end = now + boost.length;
    return Value::object({{"dxpSecsAdded", added}, {"dxpTimerSecsRemaining", boost.length}});
}

Value stopBoost(Game& game, Player& player, const Value&) {
    DoubleXp& boost = player.record<DoubleXp>();
    const std::int64_t now = game.clock.now();
    // While paused the end is 0, so a repeated stop leaves the first pause as it was.
    if (boost.end > now) {
        boost.paused = boost.end - now;
        boost.pausedAt = now;
        boost.end = 0;
    }
    return {};
}

// The client starts with a running boost or with seconds that wait, and knows no pause. One that is over keeps its end:
// the clock may be ahead.
void gatherBoost(Game&, Player& player) {
    DoubleXp& boost = player.record<DoubleXp>();
    const std::int64_t now = player.present.now;
    const std::int64_t left = secondsLeft(boost, player.present);
    // A boost that ended within its pause gives a negative number, which must not eat into the
    // waiting seconds.
    boost.waiting += std::max<std::int64_t>(0, endPause(boost, now));
    if (boost.end <= now) return;
    if (boost.waiting == 0) return void(boost.end = now + left);
    // The running rest joins the waiting seconds and the end is cleared, so that the client is
    // told of one or the other.
    boost.waiting += left;
    boost.end = 0;
}

void goOnAfterWrongVisit(Player& player, std::int64_t end) {
    DoubleXp& boost = player.record<DoubleXp>();
    const std::int64_t missed = player.present.now - end;
    // Moves the end along by the time missed, but only if the boost still ran when the visit
    // ended.
    if (secondsLeft(boost, end) > 0) boost.end += missed;
    boost.pausedAt = boost.pausedAt + missed;
}

void noteReason(Game&, Player& player, const Spin& spin, Value&) {
    const slots::Outcome& outcome = spin.outcome;
    player.record<DoubleXp>().hasReason =
        outcome.isFree || outcome.freeSpinsWon > 0 || outcome.hasBonus || outcome.bag > 0;
}

void winBoost(Game& game, Player& player, const Spin& spin, Value& reply) {
    if (!game.surprises.contains(Surprise::BOOSTS) || spin.outcome.isFree) return;
    // One paid spin in SPINS_TO_DOUBLE_XP wins on average.
    if (game.chance.below(economy::SPINS_TO_DOUBLE_XP) > 0) return;
    player.record<DoubleXp>().add(economy::DOUBLE_XP_SECONDS_WON);
    reply.set("dxpWon", economy::DOUBLE_XP_SECONDS_WON);
}

void tellBoost(Game& game, Player& player, Value& udata) {
    const DoubleXp& boost = player.record<DoubleXp>();
    udata.set("dxp", boost.end > game.clock.now() ? boost.end : 0);
    udata.set("pdxp", boost.waiting);
}

}  // namespace

bool takeDoubleXp(Game& game, Player& player, const Value& message) {
    DoubleXp& boost = player.record<DoubleXp>();
    const std::int64_t now = game.clock.now();
    // Comes before the flag is looked at, since a spin that claims no boost ends the pause too.
    goOn(boost, now);
    if (!message["xpev"].flag() || boost.end == 0) return false;
    if (now <= boost.end + Clock::GRACE) return true;
    // The first one after the end may have been made before it, and waited for the connection.
    return now <= std::exchange(boost.end, 0) + LONGEST_WAIT;
}

void addDoubleXp(Game& game) {
    game.messages.add("startDoubleXP", startBoost);
    game.messages.add("stopDoubleXP", stopBoost);
    game.atLogIn.add(gatherBoost);
    game.players.afterWrongVisit.add(goOnAfterWrongVisit);
    game.userData.add(tellBoost);
    game.afterSpin.add(noteReason);
    game.afterSpin.add(winBoost);
    openAtLevel(game, economy::DOUBLE_XP_OFFER_LEVEL, "dxpIapOffer");
}

}  // namespace server::features
