/*
 * Keeps one bit for each stage of a result and decides what comes next. next looks for the
 * earliest pending stage in the order of the enum and changes nothing; resume answers a report by
 * the separate order of the table, and clears the stage it returns. The owner alternates between
 * them until next finds none.
 */
#include "machine/ResultStages.h"

#include <algorithm>

namespace machine {

namespace {

// The stage that a report clears, and the one that becomes pending in its place, if any.
struct Resumption {
    Stage ends;
    std::optional<Stage> begins = {};
};

// A report ends the first of these that is pending. The stages that are missing here end by themselves.
constexpr Resumption RESUME_ORDER[] = {
    {Stage::ANNOUNCE_RESPIN},
    {Stage::PLAY_RESPIN},
    {Stage::ANNOUNCE_MYSTERY, Stage::PLAY_MYSTERY},
    {Stage::PLAY_MYSTERY},
    {Stage::PLAY_EXPANDING_SYMBOL},
    {Stage::PLAY_WILD_WEST},
    {Stage::ANNOUNCE_WILD_WEST_SELECT},
    {Stage::ANNOUNCE_WILD_WIN},
    {Stage::ANNOUNCE_BONUS},
    {Stage::PLAY_BONUS},
    {Stage::ANNOUNCE_BONUS_WIN},
    {Stage::ANNOUNCE_LARGE_WIN},
    {Stage::ANNOUNCE_FIVE_ROW, Stage::PLAY_FIVE_ROW},
    {Stage::PLAY_FIVE_ROW},
    {Stage::PLAY_MULTI_XP},
    {Stage::PLAY_FREE_SPINS},
    {Stage::ANNOUNCE_FREE_SPINS},
    {Stage::ANNOUNCE_PRIZE, Stage::PLAY_PRIZE},
    {Stage::PLAY_PRIZE},
    {Stage::ANNOUNCE_WIN},
};

}  // namespace

bool ResultStages::hasAny(std::initializer_list<Stage> stages) const {
    return std::ranges::any_of(stages, [this](Stage stage) { return has(stage); });
}

void ResultStages::clear(std::initializer_list<Stage> stages) {
    for (const Stage stage : stages) set(stage, false);
}

// PLAY_SYMBOLS_ON_REEL_STOP is not in the table of resume, so it holds the spin until set or clear
// ends it.
bool ResultStages::holdSpin() const {
    return hasAny({Stage::ANNOUNCE_RESPIN, Stage::ANNOUNCE_BONUS, Stage::PLAY_BONUS, Stage::PLAY_MULTI_XP,
                   Stage::ANNOUNCE_PRIZE, Stage::PLAY_PRIZE, Stage::PLAY_SYMBOLS_ON_REEL_STOP,
                   Stage::ANNOUNCE_WILD_WEST_SELECT});
}

std::optional<Stage> ResultStages::next() const {
    for (std::size_t i = 0; i < _pending.size(); ++i) {
        if (_pending[i]) return static_cast<Stage>(i);
    }
    return {};
}

// One report ends one stage: with ANNOUNCE_MYSTERY pending, the first returns it and makes
// PLAY_MYSTERY pending, and the second ends that.
std::optional<Stage> ResultStages::resume() {
    for (const auto& [ends, begins] : RESUME_ORDER) {
        if (!has(ends)) continue;
        set(ends, false);
        if (begins) set(*begins);
        return ends;
    }
    return {};
}

}  // namespace machine
