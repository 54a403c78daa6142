/*
 * Lays a pool of looping movies over symbols of a scrolling reel. In each update follow has to
 * come first: it counts the symbols gone by and starts the pool afresh, and each cover after it
 * may then place the next movie. restart sets pool and count back, and finish lets the loops run
 * out.
 */
#include "machine/MysteryMovies.h"

namespace machine {

namespace {

constexpr Point FILM_MARGIN{2, 3};  // the movie is drawn from its corner, a little off its symbol

}  // namespace

// Needs a count of at least 1, since the front movie gives the still its picture.
MysteryMovies::MysteryMovies(const FrameMovie2d::Record& record, int count, Container2d& parent) {
    for (int i = 0; i < count; ++i) parent.addChild(_movies.emplace_back(create<FrameMovie2d>(record, true)));
    restart();
    _firstFrame = _movies.front()->getTexture();
}

std::shared_ptr<Quad2d> MysteryMovies::createStill() const {
    if (!_firstFrame) return nullptr;
    auto still = GpuHelper::quad2dFromTexture(_firstFrame);
    still->setPivot(still->getWidth() / 2 + FILM_MARGIN.x, still->getHeight() / 2 + FILM_MARGIN.y);
    return still;
}

void MysteryMovies::restart() {
    for (const auto& movie : _movies) {
        movie->setLoop(true);
        movie->setVisible(false);
        movie->gotoAndPlay(0);
    }
    _symbolsPassed = 0;
    _lastFraction = 1;
}

void MysteryMovies::tick(double dt) {
    for (const auto& movie : _movies) movie->tick(dt);
}

void MysteryMovies::finish() {
    for (const auto& movie : _movies) movie->setLoop(false);
}

void MysteryMovies::hide() {
    for (const auto& movie : _movies) {
        movie->stop();
        movie->setVisible(false);
    }
}

void MysteryMovies::follow(double fraction) {
    // The fraction drops when the next symbol begins: 0.9 and then 0.1 counts one. From the
    // initial 1, a first update at 0.3 counts one too.
    if (_lastFraction > fraction) ++_symbolsPassed;
    _lastFraction = fraction;
    _next = 0;
}

void MysteryMovies::cover(int cellsToBottom, Point place) {
    constexpr int UNCOVERED_CELLS = 6;
    // With one symbol passed, a cell 5 from the bottom stays uncovered (1 + 5 = 6), and one at 6
    // gets a movie.
    if (_symbolsPassed + cellsToBottom <= UNCOVERED_CELLS) return;
    FrameMovie2d& movie = *_movies[_next++ % _movies.size()];
    movie.setPosition(place.x - movie.getWidth() / 2 - FILM_MARGIN.x, place.y - movie.getHeight() / 2 - FILM_MARGIN.y);
    movie.setVisible(true);
}

}  // namespace machine
