#pragma once
#include "bonus/pick/PickScript.h"

namespace bonus::pick {

// Which items of a pick game are open, and when it is decided.
class PickBoard {
public:
    struct StopRule {
        enum Kind { LIVES, ALIKE, PICKS };

        Kind kind = LIVES;
        int count = 1;  // strikes that lose it; finds of one id that win it; picks that it has
        int wins = 0;   // with lives, the prizes that win it; 0: only the strikes end it
    };

    PickBoard() = default;
    PickBoard(PickScript script, std::size_t items, StopRule rule);

    std::optional<PickScript::Entry> pick(std::size_t item);  // nothing if that is open, or the game decided
    // Opens the first item that is still closed.
    std::optional<std::pair<std::size_t, PickScript::Entry>> revealNext();

    bool isOpen(std::size_t item) const { return _isOpen[item]; }
    bool isDecided() const { return _isDecided; }  // also by a script that has run out
    bool didWin() const { return isDecided() && !isLost(); }
    int getPicks() const { return _picks; }
    int getStrikes() const { return _strikes; }

private:
    bool isLost() const { return _rule.kind == StopRule::LIVES && _strikes >= _rule.count; }
    bool isStoppedBy(const PickScript::Entry& last) const;

    PickScript _script;
    StopRule _rule;
    std::vector<bool> _isOpen;
    std::map<std::int64_t, int> _found;  // by id
    int _picks = 0;
    int _strikes = 0;
    bool _isDecided = true;
};

}  // namespace bonus::pick
