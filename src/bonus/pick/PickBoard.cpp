/*
 * Takes the next script entry for each pick, counts what it found and settles whether the game is
 * decided; revealNext() draws on the same script for the items left closed.
 */
#include "bonus/pick/PickBoard.h"

namespace bonus::pick {

PickBoard::PickBoard(PickScript script, std::size_t items, StopRule rule)
    : _script(std::move(script)), _rule(rule), _isOpen(items), _isDecided(_script.isSpent() || rule.count <= 0) {}

std::optional<PickScript::Entry> PickBoard::pick(std::size_t item) {
    if (_isDecided || _isOpen.at(item)) return std::nullopt;
    _isOpen[item] = true;
    const PickScript::Entry entry = _script.take();
    ++_picks;
    ++(entry.isStrike() ? _strikes : _found[entry.id]);
    // Must follow the counting above, which isStoppedBy() reads. With LIVES and a count of 3, the
    // third strike decides; a script of 5 entries decides at the fifth pick under every rule.
    _isDecided = isStoppedBy(entry) || _script.isSpent() || _picks == std::ssize(_isOpen);
    return entry;
}

bool PickBoard::isStoppedBy(const PickScript::Entry& last) const {
    switch (_rule.kind) {
        case StopRule::LIVES:
            return isLost() || (_rule.wins > 0 && _picks - _strikes >= _rule.wins);
        case StopRule::ALIKE:
            return !last.isStrike() && _found.at(last.id) >= _rule.count;
        case StopRule::PICKS:
            break;
    }
    return _picks >= _rule.count;
}

std::optional<std::pair<std::size_t, PickScript::Entry>> PickBoard::revealNext() {
    const auto closed = std::find(_isOpen.begin(), _isOpen.end(), false);
    if (closed == _isOpen.end()) return std::nullopt;
    *closed = true;
    return std::pair(static_cast<std::size_t>(closed - _isOpen.begin()), _script.take());
}

}  // namespace bonus::pick
