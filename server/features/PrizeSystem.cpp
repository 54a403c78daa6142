/*
 * Lets a player change between the two prize systems and tells the client which one holds. A
 * request goes to switchSystem, which checks it and writes the stored PrizeSystem record; the user
 * data then reports that record, and the configuration offers the switch and its waiting time
 * unless isLearning holds for the player.
 */
#include "server/features/PrizeSystem.h"

#include "server/Economy.h"
#include "server/features/Features.h"
#include "server/features/Tutorial.h"

namespace server::features {

namespace {

// The client starts again after it, and then sees what holds: a wish that comes too early, or twice, changes nothing.
Value switchSystem(Game& game, Player& player, const Value& message) {
    const std::int64_t wanted = message["value"].whole();
    const bool isKnown = wanted == PrizeSystem::COLLECTIONS || wanted == PrizeSystem::BOXES;
    if (message["pref"].text() != "psc" || !isKnown) throw Refusal("MSG_BAD_REQUEST", "No such preference");
    PrizeSystem& system = player.record<PrizeSystem>();
    const std::int64_t now = game.clock.now();
    // The client is told the full wait; Clock::GRACE makes up for a clock that runs a little
    // ahead. Asking for the present system does not start the wait anew.
    if (wanted != system.cohort && now + Clock::GRACE >= system.switched + economy::SECONDS_TO_SWITCH_PRIZES) {
        system = {int(wanted), now};
    }
    return {};
}

void configureSwitch(Game& game, Player& player, Value& configuration) {
    if (isLearning(game, player)) return;
    configuration.set("userBefore3Point4", true);
    configuration.set("allowPrizeSystemToggle", true);
    configuration.set("minSecsBetweenPrizeSystemChange", economy::SECONDS_TO_SWITCH_PRIZES);
}

void tellSystem(Game&, Player& player, Value& udata) {
    const PrizeSystem& system = player.record<PrizeSystem>();
    udata.set("psc", system.cohort);
    udata.set("lpscs", system.switched);
}

}  // namespace

void addPrizeSystem(Game& game) {
    game.messages.add("updatePref", switchSystem);
    game.configuration.add(configureSwitch);
    game.userData.add(tellSystem);
}

}  // namespace server::features
