/*
 * Shows a tumbling coin by choosing a picture and a matching collision shape from the angle of its
 * body. A coin is either tossed into the world or sent straight off from the centre of the screen,
 * and both ways end in the same flight to the balance. Its amount is held until arrival, unless
 * someone takes it before.
 */
#include "machine/fountain/MachineFountainCoin.h"

#include <box2d/box2d.h>

#include <numbers>

#include "base/Random.h"
#include "main/ui/panels/coinswarm/Balances.h"

namespace machine::fountain {

namespace {

using client::ui::panels::coinswarm::Balances;
using CoinShapes = std::array<b2PolygonShape, CoinFlyIconRaster::TOTAL_FRAMES>;

constexpr double FULL_TURN = 2 * std::numbers::pi;
constexpr double COIN_RADIUS = 0.45;  // metres, at scale 1
constexpr double COIN_FLIGHT_SECONDS = 0.5;
constexpr double COIN_ARRIVAL_SCALE = 0.6;

// How wide the picture is in each frame.
constexpr std::array<double, CoinFlyIconRaster::TOTAL_FRAMES> COIN_WIDTHS{
    1, 1, 0.955, 0.875, 0.76, 0.595, 0.435, 0.235, 0.24,  0.44, 0.595, 0.76, 0.88, 0.96,  1,
    1, 1, 0.955, 0.875, 0.76, 0.595, 0.435, 0.24,  0.245, 0.44, 0.6,   0.76, 0.88, 0.955, 1};

// Shapes are built once for each radius and then shared. Coins keep pointers into this map, which
// is sound because map entries don't move when others are added, and none is erased.
const CoinShapes& coinShapesOf(double radius) {
    static std::map<double, CoinShapes> made;
    const auto [entry, isNew] = made.try_emplace(radius);
    for (std::size_t frame = 0; isNew && frame < COIN_WIDTHS.size(); ++frame) {
        std::array<b2Vec2, b2_maxPolygonVertices> corners;
        for (int k = 0; b2Vec2 & corner : corners) {
            const double angle = FULL_TURN * k++ / b2_maxPolygonVertices;
            // Only the width shrinks: at a radius of 0.675 the eighth frame is 0.159 to either
            // side but still 0.675 high.
            corner.Set(static_cast<float>(std::sin(angle) * radius * COIN_WIDTHS[frame]),
                       static_cast<float>(std::cos(angle) * radius));
        }
        entry->second[frame].Set(corners.data(), b2_maxPolygonVertices);
    }
    return entry->second;
}

}  // namespace

MachineFountainCoin::MachineFountainCoin(const CoinFlyIconRaster& frames, std::int64_t amount, double scale)
    : MachineFountainItem(create<Quad2d>(CoinFlyIconRaster::CELL, CoinFlyIconRaster::CELL, frames.frame(0))),
      _frames(frames),
      _amount(amount) {
    _display->setPivot(CoinFlyIconRaster::CELL / 2, CoinFlyIconRaster::CELL / 2);
    _display->setScale(scale, scale);
}

void MachineFountainCoin::toss(FountainWorld& world, Point position, Point velocity) {
    // Must come before throwInto, which needs the first shape, and while the display still has its
    // full scale, as a flight shrinks it.
    _shapes = coinShapesOf(COIN_RADIUS * _display->getScaleX()).data();
    throwInto(world, _shapes[0],
              {position, velocity, base::random() * FULL_TURN, std::lerp(-10.0, 10.0, base::random())});
    turnWithBody();
}

void MachineFountainCoin::flyDirectly() {
    const Point centre = FountainWorld::screenCentre();
    // The flight's tweens start from the display's position, so it has to be set first. No body
    // exists on this path.
    _display->setPosition(centre.x, centre.y);
    startFlight();
}

void MachineFountainCoin::tick(double dt) {
    MachineFountainItem::tick(dt);
    // The base tick may have started the flight and dropped the body, so this has to be asked
    // afterwards.
    if (_body) turnWithBody();
}

void MachineFountainCoin::turnWithBody() {
    // One turn of the body runs through all the frames once, in either direction: 1.5 turns give
    // 45, which wraps to frame 15.
    const double turns = std::abs(_body->GetAngle()) / FULL_TURN;
    const auto frame = static_cast<std::size_t>(turns * COIN_WIDTHS.size()) % COIN_WIDTHS.size();
    quad().setTexture(_frames.frame(frame));
    // In place, so that the body keeps its mass.
    *static_cast<b2PolygonShape*>(_body->GetFixtureList()->GetShape()) = _shapes[frame];
}

void MachineFountainCoin::tweenDestination(zel::anim::DisplayTween& flight) {
    // Read once at the start, so the coin doesn't follow a target that moves during its flight.
    const Point target = Balances::coinTarget();
    const auto shrinking = GameTween::fromTo(_display->getScaleX(), COIN_ARRIVAL_SCALE, COIN_FLIGHT_SECONDS);
    flight.setXTween(GameTween::fromTo(_display->x(), target.x, COIN_FLIGHT_SECONDS, TweenFcn::outSine));
    flight.setYTween(GameTween::fromTo(_display->y(), target.y, COIN_FLIGHT_SECONDS));
    flight.setScaleXTween(shrinking);
    flight.setScaleYTween(shrinking);
    flight.setAngleTween(GameTween(_display->getAngle(), std::lerp(-5.0, 5.0, base::random()), COIN_FLIGHT_SECONDS));
    flight.setAlphaTween(GameTween::fromTo(1, 0, COIN_FLIGHT_SECONDS, TweenFcn::inExpo));
}

std::int64_t MachineFountainCoin::removeCoinAmount() {
    // Clears the flag as well as the amount, so arrive books nothing more. A second call returns
    // 0.
    _addToBalance = false;
    return std::exchange(_amount, 0);
}

void MachineFountainCoin::arrive() {
    if (_addToBalance) Balances::addCoins(removeCoinAmount());
}

}  // namespace machine::fountain
