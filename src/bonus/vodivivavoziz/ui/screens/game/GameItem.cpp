/*
 * Takes one skeleton through hiding, rising, standing and ducking, until it is shot at or
 * revealed. A change of state swaps the movie in the display, and a callback on the movie's last
 * frame sets the flags for what follows. The screen asks canShow() and canHide() before it calls
 * show() or hide(), and both refuse once _isActive is off.
 */
#include "bonus/vodivivavoziz/ui/screens/game/GameItem.h"

#include "base/Random.h"
#include "bonus/pick/Amount.h"
#include "bonus/vodivivavoziz/ui/screens/Lettering.h"

namespace bonus::vodivivavoziz::ui::screens::game {

namespace {

constexpr double MOVIE_FPS = 15;
// Seconds
constexpr double HIDDEN_AT_LEAST = 2;
constexpr double SHOWN_AT_LEAST = 1;
constexpr double TEXT_DELAY = 0.5;
constexpr double RESULT_TIME = 1;

}  // namespace

void GameItem::setUp() {
    PickItem::setUp();
    _display->setTouch(false);
    _display->setTounchBounds(Rectangle{-4, -4, 88, 116});
}

void GameItem::playMovie(const char* frames, void (GameItem::*done)(), bool loop) {
    _display->removeChildren();
    _movie = _screen.resources().createMovie(frames, MOVIE_FPS, loop);
    // Frames count from 0, so the last one is the count less one. The callback may itself call
    // playMovie() and replace _movie.
    if (done) _movie->setFrameCallback(_movie->getFrameCount() - 1, this, done);
    _display->addChild(_movie);
}

bool GameItem::canShow() const {
    // The time runs from the start of the last move, its movie included. It begins at 10, so a new
    // skeleton may rise at once.
    return _isActive && !_isShown && !_isMoving && _sinceMoved > HIDDEN_AT_LEAST;
}

bool GameItem::canHide() const {
    return _isActive && _isShown && !_isMoving && _sinceMoved > SHOWN_AT_LEAST;
}

void GameItem::show() {
    const bool first = base::random() < 0.5;
    play(first ? "GameSkeletonShow1" : "GameSkeletonShow3");
    _sinceMoved = 0;
    _isMoving = true;
    playMovie(first ? "GameSkeletonReveal1" : "GameSkeletonReveal2", &GameItem::shownH);
}

void GameItem::shownH() {
    _isMoving = false;
    _isShown = true;
    // It may have been revealed or disabled while it rose, and then it must stay untouchable.
    _display->setTouch(_isActive);
    stand();
}

void GameItem::hide() {
    const bool first = base::random() < 0.5;
    play(first ? "GameSkeletonHide1" : "GameSkeletonHide2");
    _sinceMoved = 0;
    _isMoving = true;
    _isShown = false;
    _display->setTouch(false);
    playMovie(first ? "GameSkeletonHide0" : "GameSkeletonHide1", &GameItem::vanish);
}

void GameItem::vanish() {
    _isMoving = false;
    _isShown = false;
    _display->removeChildren();
}

void GameItem::runClickResult(const Entry& entry) {
    // Keeps the screen from moving it while its result plays.
    _isActive = false;
    _wasHit = entry.value != 0;
    if (_wasHit) {
        play("GameSkeletonHit");
        playMovie("GameSkeletonHit", &GameItem::vanish);
        _timeline.wait(TEXT_DELAY).call(this, [this, coins = entry.value] {
            write(pick::amountText(coins), hewn(28, GOLD));
        });
    } else {
        play("GameSkeletonMiss");
        playMovie("GameSkeletonDodge", &GameItem::dodgedH);
        _timeline.wait(TEXT_DELAY).call(this, [this] {
            write(Core::localString->load("Miss(you missed out)"), hewn(28, RED));
        });
    }
    _timeline.wait(RESULT_TIME).call(this, [this] { signalRevealed.dispatch(); });
}

void GameItem::revealResult(const Entry& entry) {
    _isActive = false;
    if (entry.value == 0) return;
    // It rises without becoming a target, since _isActive is already off when shownH() runs.
    if (!_isShown) show();
    write(pick::amountText(entry.value), hewn(23));
}

void GameItem::disable() {
    _isActive = false;
    PickItem::disable();
}

void GameItem::write(const std::string& words, const TextStyle& style) {
    constexpr Point AT{40, 60};
    constexpr double WIDTH = 80;
    // A mirrored skeleton reaches to the left of its point, but the overlay is not mirrored. Its
    // words therefore go to -40 instead of 40.
    const double x = _display->getScaleX() < 0 ? -AT.x : AT.x;
    _overlay->addChild(_screen.label(words, style, WIDTH, {x, AT.y}));
}

void GameItem::tick(double dt) {
    _sinceMoved += dt;
    if (const auto movie = _movie) movie->tick(dt);  // it may change into another
    PickItem::tick(dt);
}

}  // namespace bonus::vodivivavoziz::ui::screens::game
