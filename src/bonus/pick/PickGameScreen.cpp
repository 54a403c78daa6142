#include "bonus/pick/PickGameScreen.h"

namespace bonus::pick {

void PickGameScreen::setResultObject(const Value& resultObject) {
    BaseGameScreen::setResultObject(resultObject);
    _board = PickBoard({resultObject["symbols"], resultObject["payTable"]}, _rules.items, _rules.stop);
}

void PickGameScreen::start() {
    if (_board.isDecided()) startEnding();  // its script is empty, but the win is still to be collected
}

void PickGameScreen::optionClickedH(std::size_t item) {
    const std::optional<Entry> entry = _board.pick(item);
    if (!entry) return;
    _opening[item] = *entry;
    _lastPick = item;
    if (_rules.progress == Rules::Progress::AT_TAP && entry->value != 0) addProgress(entry->value);
    openItem(item, *entry);
}

void PickGameScreen::optionRevealedH(std::size_t item) {
    const auto shown = _opening.extract(item);
    if (!shown) return;
    const Entry& entry = shown.mapped();
    if (_rules.progress == Rules::Progress::AT_REVEAL && entry.value != 0) addProgress(entry.value);
    itemShown(entry);

    const bool startsEnding = _rules.ending == Rules::Ending::NEXT_REVEAL || _opening.empty() ||
                              (_rules.ending == Rules::Ending::LAST_PICK && item == _lastPick);
    if (_board.isDecided() && startsEnding) startEnding();
}

void PickGameScreen::startEnding() {
    if (std::exchange(_isEnding, true)) return;
    endingStarted();
    _tickTimeout.add(_rules.revealDelay, this, &PickGameScreen::revealTimerH);
}

void PickGameScreen::revealTimerH() {
    const auto left = _rules.revealStep ? _board.revealNext() : std::nullopt;
    if (!left) return _tickTimeout.add(_rules.finishDelay, this, [this] { signalComplete.dispatch(); });
    revealItem(left->first, left->second);
    _tickTimeout.add(*_rules.revealStep, this, &PickGameScreen::revealTimerH);
}

}  // namespace bonus::pick
