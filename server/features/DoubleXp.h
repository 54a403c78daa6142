#pragma once
#include <cstdint>
#include <string_view>

#include "server/Game.h"

namespace server::features {

// Time in which bets bring twice the experience. What is won or bought waits until the player starts it; from then on
// the clock runs, but for free spins and bonus games. The client counts too, and its own seconds mean nothing here; nor
// does a pause for which there is no reason, or that is longer than any game: who keeps free spins in stock always has
// a reason.
struct DoubleXp {
    static constexpr std::string_view KEY = "doubleXp";
    static constexpr std::int64_t LONGEST_PAUSE = 3 * 60 * 60;  // seconds, of all pauses together until more is won

    std::int64_t waiting = 0;              // seconds
    std::int64_t end = 0;                  // of the boost that runs, or did last; 0 once that is settled
    std::int64_t length = 7 * Clock::DAY;  // that it had as it was started, and has at most
    std::int64_t paused = 0;               // seconds that it had left
    Time<> pausedAt;
    std::int64_t pauseLeft = LONGEST_PAUSE;
    bool hasReason = true;  // to pause: the last spin was free, or won something beside coins

    void add(std::int64_t seconds) {
        waiting += seconds;
        pauseLeft = LONGEST_PAUSE;
    }

    void fields(auto&& field) {
        field("waiting", waiting);
        field("end", end);
        field("length", length);
        field("paused", paused);
        field("pausedAt", pausedAt);
        field("pauseLeft", pauseLeft);
        field("hasReason", hasReason);
    }
};

// Whether a paid spin brings twice its experience. It also ends a pause.
bool takeDoubleXp(Game& game, Player& player, const Value& message);

}  // namespace server::features
