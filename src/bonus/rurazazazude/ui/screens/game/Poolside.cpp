/*
 * Builds the scenery around the lanes and keeps it moving. setUp() adds the water first, then the
 * deck, the ropes and the figures, each over what came before. Films and animations go into two
 * lists, which tick() runs through. The game screen calls raiseFlag(), cheer() and greetFirst() as
 * a race goes on, and these only change the act of a figure.
 */
#include "bonus/rurazazazude/ui/screens/game/Poolside.h"

#include "bonus/rurazazazude/Race.h"
#include "bonus/rurazazazude/ui/screens/game/DuckLane.h"

namespace bonus::rurazazazude::ui::screens::game {

namespace {

constexpr int LANES = Race::POOL[0];
constexpr double DEPTH = LANES * DuckLane::HEIGHT;
constexpr double CREW_SIZE = 0.47;

// Of water and of rope. They fit each other's edges.
constexpr int PIECES = 3;
constexpr double PIECE = DuckLane::LENGTH / PIECES;

}  // namespace

void Poolside::setUp() {
    for (int piece = 0; piece < PIECES; ++piece) addFilm("Water", 12, {PIECE * piece, 0});
    // So far the list holds nothing but water. This has to stay ahead of the ropes, which would
    // lose their blending, too.
    for (const auto& water : _films) water->setBlending(false);  // it covers the deck
    for (const char* id : {"GameBg", "NearEdge", "LeftEdge", "RightEdge"}) addChild(_resources.createQuad(id));
    addAnimation(_resources.createAnimation("Sparkle"));
    addChild(_resources.createQuad("FinishLine"));
    // Four ropes of three pieces part the five lanes. Piece 7 is the middle one of rope 3, which
    // lies at 231 from the top edge and starts at frame 6, so that the ropes do not move in step.
    for (int piece = 0; piece < PIECES * (LANES - 1); ++piece) {
        const int lane = piece / PIECES + 1;
        addFilm("Rope", 7.5, {PIECE * (piece % PIECES), DuckLane::HEIGHT * lane}, 2 * lane);
    }
    addAnimation(_resources.createAnimation("Flags"));
    _bathers = addFigure("Bathers");
    _steward = addFigure("Steward", {-376, -2}, CREW_SIZE);
    _queen = addFigure("CupQueen", {377, 2}, CREW_SIZE);
}

void Poolside::addFilm(const char* id, double fps, Point at, int firstFrame) {
    const auto film = _resources.createMovie(id, fps, true);
    film->gotoAndPlay(firstFrame);
    // Films are placed from the top left corner of the lanes, while the 0, 0 of the pool is their
    // middle.
    film->setPosition(at.x - DuckLane::LENGTH / 2, at.y - DEPTH / 2);
    addChild(film);
    _films.push_back(film);
}

void Poolside::addAnimation(const std::shared_ptr<AtlasAnimation2d>& animation) {
    addChild(animation);
    _animations.push_back(animation);
}

std::shared_ptr<pick::Figure> Poolside::addFigure(const char* id, Point at, double size) {
    const auto figure = pick::Figure::from(_resources, id);
    figure->setPosition(at.x, at.y);
    figure->setScale(size, size);
    // Figures are ticked with the other animations, so the pointers kept in setUp() serve only to
    // change their acts.
    addAnimation(figure);
    return figure;
}

void Poolside::raiseFlag() {
    _steward->act(pick::Figure::START);
}

void Poolside::cheer() {
    _bathers->act(pick::Figure::CHEER);
}

void Poolside::greetFirst() {
    cheer();
    _queen->act(pick::Figure::CHEER);
}

void Poolside::tick(double dt) {
    for (const auto& film : _films) film->tick(dt);
    for (const auto& animation : _animations) animation->tick(dt);
}

}  // namespace bonus::rurazazazude::ui::screens::game
