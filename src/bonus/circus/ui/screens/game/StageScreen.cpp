/*
 * Runs what the stages share: the fade-in, the win counter, the tapping finger, the confetti and
 * the finish timer. start() has the derived stage build its scene through init(), which also
 * offers the values that may be paid. addToTotalWin() moves the total at once and leaves the
 * digits on screen to catch up in tick(). finishIn() reads that count-up, so it has to come after
 * the last win is added.
 */
#include "bonus/circus/ui/screens/game/StageScreen.h"

#include "bonus/circus/ui/screens/Lettering.h"
#include "main/Core.h"

namespace bonus::circus::ui::screens::game {

namespace {

constexpr Point MIDDLE_OF_SCREEN{375, 333};
constexpr double PLAQUE_ROOM = 300;
constexpr double SLOWEST_COUNT = 2;  // seconds
constexpr double FASTEST_COUNT = 0.5;
constexpr double TIME_TO_READ = 0.6;

}  // namespace

void StageScreen::start(std::int64_t gameTotalWin) {
    setPosition(-MIDDLE_OF_SCREEN.x, -MIDDLE_OF_SCREEN.y);
    alpha(0);
    // init() must call addCounter(), as showTotal() below writes to the label made there.
    init();
    _totalWin = gameTotalWin;
    showTotal(static_cast<double>(gameTotalWin));
}

std::shared_ptr<Label> StageScreen::addPlaque(Point middle, const std::string& words, const TextStyle& style) {
    const auto label = _props.label(words, style, PLAQUE_ROOM, middle);
    addChild(_props.picture("Plaque", middle));
    addChild(label);
    return label;
}

void StageScreen::addCounter(Point middle) {
    _counter = addPlaque(middle, {}, kabel(30, WHITE, {}));
    _counter->setId(TOTAL_ID);
    _counter->setDynamic();
}

void StageScreen::showTotal(double total) {
    _shown = std::round(total);
    _counter->write(Core::localString->loadNumber("TOTAL WIN : {number}", _shown));
}

void StageScreen::offer(std::int64_t value) {
    _smallest = std::min(_smallest, value);
    _largest = std::max(_largest, value);
}

void StageScreen::addToTotalWin(std::int64_t value) {
    if (value <= 0) return;
    // Adds no more than the room left up to the largest int64, so the sum can't overflow.
    _totalWin += std::min(value, std::numeric_limits<std::int64_t>::max() - _totalWin);
    // With offers from 100 to 500, a win of 300 has size 0.5 and counts for 1.25 seconds. If all
    // offers are equal the size is 1, which avoids a division by zero and gives the fastest count.
    const double size =
        _largest > _smallest ? static_cast<double>(value - _smallest) / static_cast<double>(_largest - _smallest) : 1;
    _countUp = GameTween::fromTo(_shown, static_cast<double>(_totalWin), std::lerp(SLOWEST_COUNT, FASTEST_COUNT, size));
}

void StageScreen::inviteTap(Point at) {
    _finger->setPosition(at.x, at.y);
    addChild(_finger);
}

void StageScreen::throwConfetti() {
    if (_confetti) _confetti->removeSelf();
    _confetti = _props.resources.createAnimation("Confetti", false);
    _confetti->setPosition(MIDDLE_OF_SCREEN.x, MIDDLE_OF_SCREEN.y);
    addChild(_confetti);
}

void StageScreen::finishIn(double seconds) {
    // A count-up with 2 seconds to go needs 2.6 with the time to read, and so overrules a shorter
    // `seconds`.
    const double counting = _countUp ? _countUp->getRemainingTime() : 0;
    _tickTimeout.add(std::max(seconds, counting + TIME_TO_READ), this, [this] { signalFinishTimer.dispatch(); });
}

void StageScreen::tick(double dt) {
    if (!_entrance.isComplete()) {
        _entrance.tick(dt);
        alpha(_entrance.getValue());
    }
    if (_countUp) {
        _countUp->tick(dt);
        showTotal(_countUp->getValue());
        if (_countUp->isComplete()) _countUp.reset();
    }
    _finger->tick(dt);
    if (_confetti) _confetti->tick(dt);
    _timeline.tick(dt);
    _tickTimeout.tick(dt);
}

}  // namespace bonus::circus::ui::screens::game
