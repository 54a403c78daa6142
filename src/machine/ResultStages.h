#pragma once
#include <bitset>
#include <initializer_list>
#include <optional>

namespace machine {

// The steps in which a result is presented, in the order in which they run.
enum class Stage {
    ANNOUNCE_RESPIN,
    PLAY_RESPIN,
    ANNOUNCE_MYSTERY,
    PLAY_MYSTERY,
    PLAY_EXPANDING_SYMBOL,
    ANNOUNCE_BONUS,
    PLAY_WILD_WEST,
    ANNOUNCE_WILD_WEST_SELECT,
    PLAY_SYMBOLS_ON_REEL_STOP,
    PLAY_BONUS,
    ANNOUNCE_BONUS_WIN,
    ANNOUNCE_WILD_WIN,
    ANNOUNCE_LARGE_WIN,
    ANNOUNCE_FIVE_ROW,
    PLAY_FIVE_ROW,
    PLAY_MULTI_XP,
    PLAY_FREE_SPINS,
    ANNOUNCE_FREE_SPINS,
    ANNOUNCE_PRIZE,
    PLAY_PRIZE,
    ANNOUNCE_WIN,
    SHOW_LEADERBOARD_POINTS,
    PLAY_LINES,
    COUNT,
};

// The stages of a result that have not passed yet.
class ResultStages {
public:
    bool has(Stage stage) const { return _pending[static_cast<std::size_t>(stage)]; }
    bool hasAny(std::initializer_list<Stage> stages) const;
    void set(Stage stage, bool isPending = true) { _pending[static_cast<std::size_t>(stage)] = isPending; }
    void clear(std::initializer_list<Stage> stages);
    void clearAll() { _pending.reset(); }
    bool holdSpin() const;  // something has to be seen, or played, before the next paid one

    std::optional<Stage> next() const;  // to run
    // Ends the stage that a report answers, and lets what follows from it become pending. None: nothing was waiting.
    std::optional<Stage> resume();

private:
    std::bitset<static_cast<std::size_t>(Stage::COUNT)> _pending;
};

}  // namespace machine
