/*
 * Holds the current jackpots and tells listeners how a new list differs from the one before. The
 * new list is stored before it is announced, so a listener that reads the model sees the new
 * state.
 */
#include "main/jackpots/models/JackpotsModel.h"

#include "base/Reentry.h"
#include "main/jackpots/events/ActiveJackpotsEvent.h"
#include "main/jackpots/events/JackpotEvent.h"

namespace client::jackpots::models {

using events::JackpotEvent;

namespace {

bool has(const Jackpots& jackpots, const Jackpot& ofSameMachine) {
    return std::ranges::count(jackpots, ofSameMachine.machineId, &Jackpot::machineId) > 0;
}

}  // namespace

std::optional<Jackpot> JackpotsModel::getJackpotForMachine(std::string_view machineId) const {
    const auto found = std::ranges::find(_jackpots, machineId, &Jackpot::machineId);
    return found == _jackpots.end() ? std::nullopt : std::optional(*found);
}

void JackpotsModel::setJackpots(Jackpots jackpots) {
    _next = std::move(jackpots);
    const base::Reentry reentry(_isAnnouncing);
    // A call from within a listener leaves its list in _next and returns, and the loop of the
    // outer call picks it up. If listeners set two lists during one announcement, only the later
    // one is announced.
    if (reentry.isNested()) return;
    while (_next) {
        const Jackpots now = *std::exchange(_next, std::nullopt);
        announce(std::exchange(_jackpots, now), now);
    }
}

// Jackpots are matched by machine id alone. Going from machines A and B to B and C sends the whole
// list, then C as activated, A as deactivated and B as updated, even if B's value is the same.
void JackpotsModel::announce(const Jackpots& before, const Jackpots& now) {
    _eventBus.dispatchEvent(events::ActiveJackpotsEvent(now));
    for (const Jackpot& jackpot : now) {
        if (!has(before, jackpot)) _eventBus.dispatchEvent(JackpotEvent(JackpotEvent::ACTIVATED, jackpot));
    }
    for (const Jackpot& jackpot : before) {
        if (!has(now, jackpot)) _eventBus.dispatchEvent(JackpotEvent(JackpotEvent::DEACTIVATED, jackpot));
    }
    for (const Jackpot& jackpot : now) {
        if (has(before, jackpot)) _eventBus.dispatchEvent(JackpotEvent(JackpotEvent::UPDATED, jackpot));
    }
}

}  // namespace client::jackpots::models
