/*
 * Works out how the computer players stand in a tournament day from the round and the time alone,
 * with nothing stored. The round seeds all draws, and their order doesn't depend on the time, so
 * repeated calls give the same rivals, whose scores never fall during the day.
 */
#include "server/features/TournamentRivals.h"

#include <algorithm>
#include <cmath>
#include <numeric>

#include "server/Clock.h"
#include "server/Machine.h"

namespace server::features {

namespace {

constexpr int RIVALS = economy::TOURNAMENT_GROUP - 1;
constexpr std::int64_t SHORTEST_VISIT = 3600;
constexpr int LEVELS_APART = 5;

// `place` runs from 0, the best of a group, to 1.
std::int64_t pointsOfDay(const TournamentRound& round, const TournamentStage& stage, double place) {
    const double middle = double(economy::BETS_OF_THE_MIDDLE * Machine::FIRST_BET * economy::scaleAt(round.level)) *
                          stage.tier().strength / 100;
    // Place 0 gives the middle times FIRST_TO_MIDDLE, 0.5 the middle itself, 1 the middle divided
    // by it.
    return std::llround(middle * std::pow(economy::FIRST_TO_MIDDLE, 1 - 2 * place));
}

// A visit of some hours, in which a few large wins bring the day's points. The first has been made before it.
std::int64_t pointsAt(std::int64_t seconds, std::int64_t ofDay, Chance& chance) {
    const std::int64_t start = chance.below(Clock::DAY - SHORTEST_VISIT);
    // The start leaves room for the shortest visit, so this bound stays positive and the visit
    // ends within the day.
    const std::int64_t end = start + SHORTEST_VISIT + chance.below(Clock::DAY - SHORTEST_VISIT - start);
    const std::int64_t wins = 10 + chance.below(20);
    const std::int64_t made = std::clamp<std::int64_t>((seconds - start) * wins / (end - start), 1, wins);
    // With 1234 for the day and 5 of 10 wins made, 617 is cut to 610.
    return ofDay * made / wins / 10 * 10;
}

}  // namespace

std::vector<TournamentRival> rivalsIn(const TournamentRound& round, std::int64_t seconds) {
    Chance chance(std::uint64_t(round.period) << 32 ^ std::uint64_t(round.group));
    std::vector<int> people(ComputerPlayer::COUNT);
    std::iota(people.begin(), people.end(), 1);
    chance.shuffle(people);
    std::vector<TournamentRival> rivals;
    for (const int id : people) {
        const int number = int(rivals.size());
        TournamentRival rival{.person = {id}, .stage = round.stage};
        if (number >= RIVALS) rival.stage.step = chance.below(TournamentStage::HIGHEST + 1);
        // Each of the group gets a slice of its own, so an earlier one has the better place.
        const double place = (number % RIVALS + chance.below(100) / 100.0) / RIVALS;
        rival.level = std::max(economy::TOURNAMENT_LEVEL, round.level - LEVELS_APART + chance.below(2 * LEVELS_APART));
        rival.score = pointsAt(seconds, pointsOfDay(round, rival.stage, place), chance);
        rivals.push_back(rival);
    }
    return rivals;
}

}  // namespace server::features
