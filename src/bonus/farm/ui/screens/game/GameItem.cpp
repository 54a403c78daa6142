/*
 * Shows one animal, which looks like a sheep until its value is known. A pick goes through the
 * shears to shornH(), while the reveal at the end goes straight to showResult(), and both meet
 * there. A value of 0 means the wolf, who first plays the movie of his unveiling and then stays as
 * a Figure. _isPicked tells whether he cheers or sighs.
 */
#include "bonus/farm/ui/screens/game/GameItem.h"

#include "base/Random.h"
#include "bonus/farm/ui/screens/Lettering.h"
#include "bonus/pick/Amount.h"

namespace bonus::farm::ui::screens::game {

namespace {

constexpr double MOVIE_FPS = 15;
constexpr int FRAMES_AFTER_SWITCH = 10;  // of the shears
constexpr double VALUE_WIDTH = 150;
// Frames 4 to 9 of the movie: he leaves the ground after about 0.27 seconds and lands at 0.6.
constexpr double LEAP_START = 4 / MOVIE_FPS;  // seconds, in the wolf's movie
constexpr double LEAP = 5 / MOVIE_FPS;
constexpr double BESIDE_HEAD = 42;  // over its back

}  // namespace

void GameItem::setUp() {
    PickItem::setUp();
    _display->setTounchBounds(Rectangle{-76, -120, 152, 126});
    _display->addChild(_animal);
    _display->addChild(_words);
    // A mirrored sheep has a negative scale, and a second one here cancels it, so the text isn't
    // reversed.
    _words->setScale(_isMirrored ? -1 : 1, 1);
    _sheep = _screen.resources().createAnimation("GameSheep");
    _sheep->gotoAndPlay(base::randomBelow(_sheep->getFrameCount()));  // none grazes in step with another
    _animal->addChild(_sheep);
}

void GameItem::runClickResult(const Entry& entry) {
    _isPicked = true;
    play("GameClick");
    letWoolFly("clipped");
    _shears = _screen.resources().createMovie("GameShears", MOVIE_FPS);
    _shears->setPosition(0, -60);
    const int last = _shears->getFrameCount() - 1;
    // Ten frames are left from here on: a movie of 30 frames has 29 as its last and switches at
    // 20. The shears hide the change of the sheep and then remove themselves.
    _shears->setFrameCallback(last + 1 - FRAMES_AFTER_SWITCH, this, [this, value = entry.value] { shornH(value); });
    _shears->setFrameCallback(last, this, [this] { _shears->removeSelf(); });
    _display->addChild(_shears);
}

void GameItem::letWoolFly(const char* from) {
    _wool = _screen.resources().createAnimation("Wool", false);
    _wool->gotoAndPlay(_wool->getLabelFrameId(from));
    _wool->setFrameCallback(_wool->getFrameCount() - 1, this, [this] { _wool->removeSelf(); });
    // Index 1 lies between the animal at 0 and the words, which setUp() added in that order.
    _display->addChild(_wool, 1);  // below the words
}

void GameItem::shornH(std::int64_t value) {
    showResult(value);
    play(value != 0 ? "GameWin" : "GameLose");
    signalRevealed.dispatch();
    // The wolf is reported like any other result, but he has no number to show.
    if (value == 0) return;

    const auto icon = _screen.resources().createQuad("GameItemFloatIcon");
    icon->setPosition(0, -50);
    icon->setScale(0.5, 0.5);
    _words->addChild(icon);
    // The icon sinks to -10 while the number rises to -110, so they part from their common start
    // at -50.
    _timeline.move(icon, {0, -10}, 0.3, TweenFcn::linear);
    const auto words = writeValue(value, -50);
    _timeline.move(words, {words->x(), -110}, 0.3, TweenFcn::linear);
}

void GameItem::revealResult(const Entry& entry) {
    letWoolFly("shorn");
    showResult(entry.value);
    if (entry.value != 0) _timeline.fadeIn(writeValue(entry.value, -90), 0.5, TweenFcn::linear);
}

void GameItem::showResult(std::int64_t value) {
    _sheep->removeSelf();
    if (value == 0) return showWolf();
    _animal->addChild(_screen.resources().createQuad("GameWinSheep"));
    _timeline.add(GameTween::fromTo(0, 1, 0.6), [this](double t) {  // it is so light now
        // Three half waves that die away. At t = 1/6 the sine is 1 and give about 0.117, so the
        // sheep is 0.883 wide and 1.117 high. At t = 1 it is 0, which leaves the scale at exactly
        // 1.
        const double give = 0.14 * std::sin(3 * std::numbers::pi * t) * (1 - t);
        _animal->setScale(1 - give, 1 + give);
    });
}

void GameItem::showWolf() {
    _unveiling = _screen.resources().createMovie("GameWolf", MOVIE_FPS);
    _unveiling->setFrameCallback(_unveiling->getFrameCount() - 1, this, [this] { unveiledH(); });
    _animal->addChild(_unveiling);
    // The whole display moves and not just the animal, so the den is given in the coordinates of
    // the scene.
    _timeline.wait(LEAP_START).move(_display, _den, LEAP, TweenFcn::linear);
}

void GameItem::unveiledH() {
    _unveiling->removeSelf();
    _wolf = pick::Figure::from(_screen.resources(), "Wolf", _isPicked ? pick::Figure::IDLE : pick::Figure::SIGH);
    _animal->addChild(_wolf);
    if (_isPicked) _wolf->act(pick::Figure::CHEER);  // he has got the shears
}

void GameItem::gloat() {
    // _wolf is null for a sheep, and also for a wolf whose movie still runs. Neither does anything
    // here.
    if (_wolf && _isPicked) _wolf->act("hop");
}

std::shared_ptr<Label> GameItem::writeValue(std::int64_t value, double y) {
    // The words are already turned back, so the side has to be chosen by hand: to the right of a
    // sheep that looks left, to the left of the others.
    const Point at{_isMirrored ? BESIDE_HEAD : -BESIDE_HEAD, y};
    const auto words =
        _screen.label(pick::amountText(value), outlined(FontCore::razevudEzar, 30, STRAW), VALUE_WIDTH, at);
    _words->addChild(words);
    return words;
}

void GameItem::tick(double dt) {
    _sheep->tick(dt);
    if (_wolf) _wolf->tick(dt);
    // These are null until a pick or a reveal makes them. The local copy holds each one while its
    // own callbacks run, even if the member is given another.
    if (const auto wool = _wool) wool->tick(dt);
    if (const auto shears = _shears) shears->tick(dt);
    if (const auto unveiling = _unveiling) unveiling->tick(dt);
    PickItem::tick(dt);
}

}  // namespace bonus::farm::ui::screens::game
