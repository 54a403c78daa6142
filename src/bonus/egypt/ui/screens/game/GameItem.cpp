/*
 * Plays what happens to one statue, with the frames of a movie as its clock. A pick swaps the
 * still picture for a winning or a losing movie, and callbacks on its frames start the sounds, the
 * smoke and the signals to the screen. The movies are kept in _movies and move on only through
 * tick().
 */
#include "bonus/egypt/ui/screens/game/GameItem.h"

#include "bonus/egypt/ui/screens/Lettering.h"

namespace bonus::egypt::ui::screens::game {

namespace {

constexpr double MOVIE_FPS = 15;
// At 15 frames a second the statue opens after 0.8 seconds, the smoke follows after 1 and the cat
// after 2.
constexpr int OPEN_FRAME = 12;
constexpr int SMOKE_FRAME = 15;
constexpr int CAT_FRAME = 30;

}  // namespace

void GameItem::setUp() {
    PickItem::setUp();
    addPicture("GameItem");
    _display->setTounchBounds(Rectangle{-2, -50, 100, 170});
}

std::shared_ptr<AtlasMovie2d> GameItem::playMovie(const char* frames, Container2d& layer, Point at) {
    const auto movie = _screen.resources().createMovie(frames, MOVIE_FPS);
    movie->setPosition(at.x, at.y);
    layer.addChild(movie);
    return _movies.emplace_back(movie);
}

void GameItem::playOnce(const char* frames, Container2d& layer, Point at) {
    const auto movie = playMovie(frames, layer, at);
    // The movie holds this callback, so a shared pointer in it would keep the movie alive for
    // good. The weak one breaks that circle.
    movie->setFrameCallback(movie->getFrameCount() - 1, this, [gone = std::weak_ptr(movie)] {
        if (const auto last = gone.lock()) last->removeSelf();
    });
}

void GameItem::runClickResult(const Entry& entry) {
    const bool isPrize = entry.value != 0;
    play("VaseRocking");
    // The still picture goes, as the movie shows the statue itself.
    _display->removeChildren();
    const auto movie = playMovie(isPrize ? "GameItemWin" : "GameItemLose", *_display);
    const int last = movie->getFrameCount() - 1;
    movie->setFrameCallback(OPEN_FRAME, this, [this, isPrize] { play(isPrize ? "VaseOpenGood" : "VaseOpenBad"); });
    if (isPrize) {
        movie->setFrameCallback(SMOKE_FRAME, this, [this] { playOnce("GameSmokeAnim", *_display, {35, -10}); });
        // One frame before the end, so the jewel is there before signalRevealed goes out.
        movie->setFrameCallback(last - 1, this, [this, entry] { signalDispense.dispatch(entry); });
    } else {
        movie->setFrameCallback(CAT_FRAME, this, [this] { signalSpawnCat.dispatch(); });
    }
    movie->setFrameCallback(last, this, [this, shown = std::weak_ptr(movie)] {
        _timeline.fade(shown.lock(), 0.7, 1, TweenFcn::linear);
        signalRevealed.dispatch();
    });
}

void GameItem::spawnCat(Container2d& layer) {
    play("CatEmerge");
    const Point at = _display->getPosition();
    // The layer lies in the scene and not in the statue, so the place is counted from the statue's
    // own: one at -266, -36 sends its cat to -176, 34.
    playOnce("GameCatAnim", layer, {at.x + 90, at.y + 70});
}

void GameItem::revealResult(const Entry& entry) {
    if (entry.value != 0) addAmount(entry.value, carved(28), 120, {47, 9}, 0, 0.1);  // above whoever sits in front
}

void GameItem::tick(double dt) {
    // A callback may call playOnce() and let the vector grow during the loop. An index survives
    // that where an iterator would not, and the copied pointer stays valid.
    for (std::size_t index = 0; index < _movies.size(); ++index) {
        const auto movie = _movies[index];  // it may bring others
        movie->tick(dt);
    }
    PickItem::tick(dt);
}

}  // namespace bonus::egypt::ui::screens::game
