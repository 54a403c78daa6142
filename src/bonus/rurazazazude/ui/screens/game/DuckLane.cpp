/*
 * Runs one lane: the duck, its foam, splashes and rings, and the texts beside it. A tap on the
 * lane is passed on through signalPicked. start() hands over a motion, tick() then takes one step
 * of it at a time, and the last step raises signalFinish. The game screen answers with
 * markWinner() or markLooser(), and before another race toStartPosition() clears the lane.
 */
#include "bonus/rurazazazude/ui/screens/game/DuckLane.h"

#include "bonus/Click.h"
#include "bonus/pick/Amount.h"
#include "bonus/rurazazazude/ui/screens/Lettering.h"
#include "bonus/rurazazazude/ui/screens/game/WaterParticle.h"

namespace bonus::rurazazazude::ui::screens::game {

namespace {

constexpr double DUCK_WIDTH = 55;
constexpr double WATER_LINE = 20;  // below the lane's middle
constexpr double WISH_ALPHA = 0.5;
constexpr double GROWN_WAKE = 0.12;  // of the way is swum when the foam has its full length
constexpr int WAKE_STEPS = 10;       // between two rings on the water
constexpr int STILL_STEPS = 30;
constexpr const char* PLACES[] = {"WINNER", "2nd", "3rd"};

}  // namespace

void DuckLane::setUp() {
    setId(ID);
    _wake = _screen.resources().createAnimation("Wake");
    _wake->setPosition(0, WATER_LINE);
    _ripples.getDisplay()->setScissorRectangle(Rectangle{0, -HEIGHT / 2, LENGTH, HEIGHT});
    addChild(_ripples.getDisplay());
    addChild(_texts);
    _splash = _screen.resources().createAnimation("Splash", false);
    // Parked on its last frame, it waits for splash() to play it from the first.
    _splash->gotoAndStop(_splash->getFrameCount() - 1);
    addChild(_splash);
    addChild(_duckContainer);
    setTounchBounds(Rectangle{0, -HEIGHT / 2, LENGTH, HEIGHT});
    onClick(*this, this, [this] { signalPicked.dispatch(); });
    toStartPosition();
}

void DuckLane::showDuck(const char* kind, const char* act) {
    _kind = kind;
    _duckContainer->removeChildren();
    // The foam has just been removed with the old figure. It goes back in before the new one, so
    // that it lies beneath the duck.
    _duckContainer->addChild(_wake);
    _duckMovie = pick::Figure::from(_screen.resources(), kind + std::to_string(_number + 1), act);
    _duckMovie->setPosition(0, WATER_LINE);
    _duckContainer->addChild(_duckMovie);
}

// This undoes neither the shade of markLooser() nor the shrinking of fadeLoser(), so it is enough
// only for a lane whose duck goes on.
void DuckLane::toStartPosition() {
    _timeline.clear();
    _texts->removeChildren();
    _goodLuckField.reset();
    _duckContainer->setPosition(DUCK_WIDTH / 2, 0);
    _wake->setVisible(false);
    // An empty motion counts as arrived, so tick() does not swim until start() brings a real one.
    _motion = {};
    showDuck("Duck", pick::Figure::IDLE);
}

void DuckLane::placeHat() {
    showDuck("DuckHat", pick::Figure::IDLE);
    _goodLuckField = _screen.label(Core::localString->load("GOOD LUCK"), stencilled(26, YELLOW), 140, {514, 0});
    _goodLuckField->setAlpha(WISH_ALPHA);
    _texts->addChild(_goodLuckField);
}

void DuckLane::start(DuckMotion motion) {
    _motion = std::move(motion);
    _wake->setScaleX(0);
    _wake->setVisible(true);
    splash(-4);
}

void DuckLane::splash(double before) {
    _splash->setPosition(_duckContainer->x() + before, WATER_LINE);
    _splash->gotoAndPlay(0);
}

// It takes its time before the race and after it.
void DuckLane::tick(double dt) {
    // Taken before swim(), which may make the last step during this tick.
    const bool isRacing = !_motion.hasArrived();
    _duckMovie->tick(isRacing ? dt : dt / 2);
    _wake->tick(dt);
    _splash->tick(dt);
    _ripples.tick(dt);
    _timeline.tick(dt);
    // Counted in ticks and not in seconds: a ring every 10 ticks in the race, every 30 at rest.
    if (++_frameCounter % (isRacing ? WAKE_STEPS : STILL_STEPS) == 0) ripple();
    if (isRacing) swim();
}

void DuckLane::swim() {
    // One step per tick, whatever dt is. The motion has no check of its own, so swim() may be
    // called only while it has not arrived.
    const double way = _motion.getNextXpos();
    // The duck's middle goes from 27.5 to 610.5, which keeps its whole width of 55 inside the lane
    // of 638.
    _duckContainer->setX(DUCK_WIDTH / 2 + (LENGTH - DUCK_WIDTH) * way);
    _wake->setScaleX(std::min(way / GROWN_WAKE, 1.0));
    // The wish keeps its 0.5 for the first half of the way and then fades: at 0.8 it is down to
    // 0.2. At the end it is gone, and the coins can take its place.
    if (_goodLuckField) _goodLuckField->setAlpha(std::min(WISH_ALPHA, 1 - way));
    if (!_motion.hasArrived()) return;
    _wake->setVisible(false);
    splash(4);
    signalFinish.dispatch();
}

void DuckLane::ripple() {
    constexpr double BEHIND = 18;
    const bool isRacing = !_motion.hasArrived();
    const Point at{_duckContainer->x() - (isRacing ? BEHIND : 0), WATER_LINE};
    _ripples.spawn(std::make_shared<WaterParticle>(_screen.resources().getBonusTexture("Ripple"), at,
                                                   isRacing ? WaterParticle::WAKE : WaterParticle::STILL));
}

void DuckLane::fadeLoser() {
    _timeline.scale(_duckContainer, 0, 1, TweenFcn::linear);
    _timeline.fadeOut(_texts, 1, TweenFcn::linear);
}

void DuckLane::markWinner(std::size_t place, std::int64_t coins) {
    // The kind is kept from the last showDuck(), so the player's duck cheers with its hat on.
    showDuck(_kind, pick::Figure::CHEER);
    showResult(place, coins);
}

void DuckLane::markLooser(std::size_t place, std::int64_t coins) {
    constexpr double SHADE = 0.7;
    _duckContainer->setColor(SHADE, SHADE, SHADE);
    showResult(place, coins);
}

void DuckLane::showResult(std::size_t place, std::int64_t coins) {
    // The fourth and the fifth have no word for their place and get only their coins.
    if (place < std::size(PLACES)) {
        _texts->addChild(_screen.label(Core::localString->load(PLACES[place]),
                                       stencilled(34, place == 0 ? YELLOW : WHITE), 190, {350, 0}));
    }
    _texts->addChild(_screen.label(pick::amountText(coins), stencilled(24), 110, {510, 0}));
}

}  // namespace bonus::rurazazazude::ui::screens::game
