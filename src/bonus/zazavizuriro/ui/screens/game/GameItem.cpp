/*
 * Moves one card through its life: it is tossed over the scene until a touch is answered with a
 * hit, then turns its face, floats its prize and glides to its place in the row. The touch only
 * sends signalClicked; the owner decides and calls runClickResult(). From there timeouts chain
 * floatPrize() and lineUp(), so the card must be ticked until signalLanded.
 */
#include "bonus/zazavizuriro/ui/screens/game/GameItem.h"

#include <numbers>

#include "base/Random.h"
#include "bonus/pick/Amount.h"
#include "platform/drawing/Shape.h"

namespace bonus::zazavizuriro::ui::screens::game {

namespace {

constexpr double FULL_TURN = 2 * std::numbers::pi;
constexpr double GRAVITY = 0.06;
constexpr double OUT_OF_SIGHT = 700;  // from the middle
constexpr double HOLE_RIM = 35;       // the width of its picture, less the radius that is cut out

constexpr const char* FACES[] = {"CardSpades", "CardHearts", "CardClubs", "CardDiamonds"};
// By the bullets that are left.
constexpr Point HOLES[GameItem::MOST_SHOTS] = {{-23, -47}, {11, 0},  {-20, 43},  {-23, -47}, {27, -27}, {-18, 3},
                                               {-2, -42},  {-2, 22}, {-23, -47}, {-23, -17}, {11, 20},  {-18, 11}};

double between(double least, double most) {
    return std::lerp(least, most, base::random());
}

}  // namespace

void GameItem::setUp() {
    _back = addPicture(*_display, _resources, "CardsBack");
    _display->setId(ID);
    _display->setPosition(-OUT_OF_SIGHT, 200);
    _display->setTouch(true);
    _display->signalTouch.add(this, [this](const SwipeEvent& event) {
        if (event.getType() == SwipeEvent::DOWN && !isActivated()) signalClicked.dispatch();
    });
    toss();
}

// A middling toss starts at (-700, 200) with velocity (7, -6). Gravity of 0.06 stops the climb
// after 100 ticks, some 300 higher, and the card passes 700 after about 200 ticks, near its first
// height.
void GameItem::toss() {
    _flight = {.position = {between(-800, -600), between(150, 250)},
               .velocity = {between(6, 8), between(-7, -5)},
               .angle = between(0, FULL_TURN),
               .spin = between(0.03, 0.08),
               .delay = between(0, 1)};
}

void GameItem::tick(double dt) {
    if (_isMoving) fly(dt);
    _motions.tick(dt);
    _timeouts.tick(dt);
}

void GameItem::fly(double dt) {
    // Only the delay is measured by `dt`; the flight itself advances one step per call. Until the
    // delay is over the display stays where it was last put.
    if (_flight.delay > 0) {
        _flight.delay -= dt;
        return;
    }
    _flight.position = _flight.position + _flight.velocity;
    _flight.velocity.y += GRAVITY;
    _flight.angle += _flight.spin;
    // A hit card no longer follows its flight, but _isMoving holds until the flight would have
    // left the scene.
    if (isActivated()) {
        _isMoving = _flight.position.x <= OUT_OF_SIGHT;
        return;
    }
    _display->setPosition(_flight.position.x, _flight.position.y);
    _back->setAngle(_flight.angle);
    if (_flight.position.x > OUT_OF_SIGHT) toss();
}

void GameItem::runClickResult(const Hit& hit) {
    if (isActivated()) return;
    _display->setTouch(false);
    _display->setId({});
    // Setting _face is what makes isActivated() true, so a second hit returns early and fly()
    // stops moving the display.
    _face = addLayer(*_display);
    _face->setAngle(_back->getAngle());
    _back->removeSelf();

    const auto pierced = addLayer(*_face);
    if (hit.suit < std::size(FACES)) addPicture(*pierced, _resources, FACES[hit.suit]);
    const auto hole = addPicture(*_face, _resources, "CardBulletHole", HOLES[hit.bulletsLeft]);
    const auto cut = create<platform::drawing::Shape>();
    // The circle masks the picture of the face but not the hole, which is a sibling of `pierced`
    // and keeps its rim.
    cut->fill(0);
    cut->drawCircle(hole->getPosition(), hole->getWidth() - HOLE_RIM);
    pierced->setMask(GpuHelper::quad2dFromDisplay(cut, *_textureGroup), true);

    _face->setScale(1.3, 1.3);
    _motions.scale(_face, 1, 0.3, TweenFcn::outBack);
    _timeouts.add(0.3, this, &GameItem::floatPrize, hit);
}

// The prize stays within the scene, wherever the card was hit.
void GameItem::floatPrize(Hit hit) {
    constexpr double FLOAT_TIME = 1.5;
    constexpr double RISE = 100;
    constexpr Point ROOM{290, 150};
    const Point card = _display->getPosition();
    // Clamps in the coordinates of the display's parent, then makes the point relative to the
    // card, as the label is its child. A card at (500, -100) starts its label at (-210, 0) and
    // ends it at (-210, -50), which is (290, -150) in the scene.
    const auto inRoom = [&](Point at) {
        return Point{std::clamp(at.x, -ROOM.x, ROOM.x), std::clamp(at.y, -ROOM.y, ROOM.y)} - card;
    };
    _prizeText = addLabel(*_display, _textureGroup, pick::amountText(hit.prize), Lettering::style(50, 0xFFFFFF),
                          inRoom(card), 260);
    _motions.move(_prizeText, inRoom({card.x, card.y - RISE}), FLOAT_TIME);
    _timeouts.add(FLOAT_TIME, this, &GameItem::lineUp, hit.number);
}

void GameItem::lineUp(int number) {
    constexpr double LINE_UP_TIME = 1;
    // The angle only grows from zero or more, so floor() gives the full turns: at 2.7 turns the
    // card unwinds to 2, and 0.7 goes out with the signal.
    const double turns = _face->getAngle() / FULL_TURN;
    _prizeText->removeSelf();
    _motions.move(_display, {-300.0 + 40 * number, -200}, LINE_UP_TIME);
    _motions.scale(_face, 0.4, LINE_UP_TIME);
    _motions.turn(_face, std::floor(turns) * FULL_TURN, LINE_UP_TIME);
    _timeouts.add(LINE_UP_TIME, this, [this] { signalLanded.dispatch(); });
    signalStartFly.dispatch(turns - std::floor(turns));
}

void GameItem::removeItem() {
    _isMoving = false;
    _display->removeSelf();
}

}  // namespace bonus::zazavizuriro::ui::screens::game
