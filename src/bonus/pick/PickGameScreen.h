#pragma once
#include "bonus/pick/PickBoard.h"
#include "bonus/ui/screens/game/BaseGameScreen.h"

namespace bonus::pick {

// The course of a pick game: picks until it is decided, the rest revealed one by one, the finish. A game adds its items
// and texts, and tells of each tap and of each item that has shown what it held.
class PickGameScreen : public BaseGameScreen {
public:
    using Entry = PickScript::Entry;

    struct Rules {
        enum class Progress { AT_TAP, AT_REVEAL, NEVER };
        // Whose result, shown once the game is decided, starts the ending.
        enum class Ending { NEXT_REVEAL, LAST_PICK, ALL_PICKS };

        std::size_t items;
        PickBoard::StopRule stop;
        Progress progress;
        Ending ending;
        // Seconds
        double revealDelay;
        std::optional<double> revealStep;  // none: what was left stays closed
        double finishDelay;                // after the step that finds nothing left
    };

    void setResultObject(const Value& resultObject) override;
    void start() override;
    bool didWin() const { return _board.didWin(); }

protected:
    explicit PickGameScreen(const Rules& rules) : _rules(rules) {}

    void optionClickedH(std::size_t item);
    void optionRevealedH(std::size_t item);

    virtual void openItem(std::size_t item, const Entry& entry) = 0;  // it ends in optionRevealedH()
    virtual void itemShown(const Entry&) {}
    virtual void endingStarted() {}                                 // it may still change the delays
    virtual void revealItem(std::size_t /*item*/, const Entry&) {}  // one that was left

    const PickBoard& board() const { return _board; }

    Rules _rules;  // a game whose result has a say in them changes them before it passes that on

private:
    void startEnding();
    void revealTimerH();

    PickBoard _board;
    std::map<std::size_t, Entry> _opening;  // picked, and not yet shown
    std::size_t _lastPick = 0;
    bool _isEnding = false;
};

}  // namespace bonus::pick
