#include "bonus/rurazazazude/ui/screens/game/DuckLane.h"

#include <numbers>

#include "base/Random.h"
#include "bonus/Click.h"
#include "bonus/pick/Amount.h"
#include "bonus/rurazazazude/ui/screens/Lettering.h"

namespace bonus::rurazazazude::ui::screens::game {

namespace {

constexpr double DUCK_WIDTH = 55;
constexpr double WATER_LINE = 16;  // below the lane's middle
constexpr const char* PLACES[] = {"WINNER", "2nd", "3rd"};

}  // namespace

void DuckLane::setUp() {
    setId(ID);
    _wake = _screen.resources().createAnimation("Wake");
    _wake->setPosition(0, WATER_LINE);
    addChild(_duckContainer);
    addChild(_texts);
    setTounchBounds(Rectangle{0, -HEIGHT / 2, LENGTH, HEIGHT});
    onClick(*this, this, [this] { signalPicked.dispatch(); });
    toStartPosition();
}

void DuckLane::showDuck(const char* kind, const char* act) {
    _kind = kind;
    _duckContainer->removeChildren();
    _duckContainer->addChild(_wake);
    _duckMovie = pick::Figure::from(_screen.resources(), kind + std::to_string(_number + 1), act);
    _duckMovie->setPosition(0, WATER_LINE);
    _duckContainer->addChild(_duckMovie);
}

void DuckLane::toStartPosition() {
    _timeline.clear();
    _texts->removeChildren();
    _duckContainer->setPosition(DUCK_WIDTH / 2, 0);
    _duckContainer->setAlpha(1);
    _duckContainer->resetColor();
    _wake->setVisible(false);
    _seconds = 0;
    showDuck("Duck", pick::Figure::IDLE);
}

void DuckLane::placeHat() {
    showDuck("DuckHat", pick::Figure::IDLE);
    const auto words = _screen.label(Core::localString->load("GOOD LUCK"), stencilled(26, YELLOW), 150, {530, 0});
    _texts->addChild(words);
    _timeline.wait(2).fadeOut(words, 0.5);
}

void DuckLane::start(double seconds) {
    _seconds = seconds;
    _time = 0;
    _surge = base::random() - 0.5;
    _wobble = 0.7 * base::random() - 0.35;
    _wake->setVisible(true);
}

double DuckLane::progressAt(double part) const {
    const double turn = 2 * std::numbers::pi;
    return part + _surge * std::sin(turn * part) / turn + _wobble * std::sin(2 * turn * part) / (2 * turn);
}

void DuckLane::tick(double dt) {
    _duckMovie->tick(dt);
    _wake->tick(dt);
    _timeline.tick(dt);
    if (_seconds == 0) return;
    _time = std::min(_time + dt, _seconds);
    _duckContainer->setX(DUCK_WIDTH / 2 + (LENGTH - DUCK_WIDTH) * progressAt(_time / _seconds));
    if (_time < _seconds) return;
    _seconds = 0;
    _wake->setVisible(false);
    signalFinish.dispatch();
}

void DuckLane::markWinner(std::size_t place, std::int64_t coins) {
    showDuck(_kind, pick::Figure::CHEER);
    showResult(place, coins);
}

void DuckLane::markLooser(std::size_t place, std::int64_t coins) {
    constexpr double SHADE = 0.7;
    _duckContainer->setColor(SHADE, SHADE, SHADE);
    showResult(place, coins);
}

void DuckLane::showResult(std::size_t place, std::int64_t coins) {
    if (place < std::size(PLACES)) {
        _texts->addChild(_screen.label(Core::localString->load(PLACES[place]),
                                       stencilled(34, place == 0 ? YELLOW : WHITE), 190, {350, 0}));
    }
    _texts->addChild(_screen.label(pick::amountText(coins), stencilled(24), 110, {510, 0}));
}

}  // namespace bonus::rurazazazude::ui::screens::game
