/*
 * Shows the wheel and brings its knife to rest in the sector that the result asks for. init()
 * gives the knife a random angle, and setResultObject() works out from there how far it must run
 * at full speed. A tap starts the spin, and tick() then calls step() until the brake has used up
 * the speed and the screen reports that it is complete.
 */
#include "bonus/sunkentreasure/ui/screens/start/StartScreen.h"

#include "base/Random.h"
#include "bonus/pick/Figure.h"
#include "bonus/sunkentreasure/ui/screens/Lettering.h"
#include "main/Core.h"

namespace bonus::sunkentreasure::ui::screens::start {

namespace {

constexpr Point WHEEL{0, -12};
constexpr double FULL_CIRCLE = 360;
constexpr double START_SPEED = 30;
constexpr double BRAKE = 0.2;
constexpr double JITTER = 30;
// With this, the run-up and the braking after it bring the knife to the target.
constexpr double RUN_UP = 1710;

// Each sector is 120 degrees wide, so its borders lie 60 degrees to either side of middle.
struct Sector {
    std::int64_t throws;
    double middle;  // as the knife's angle
    Point label;    // from the middle of the wheel
};
// An angle of 180 points straight up, which is why the label for 5 throws is above the middle of
// the wheel.
constexpr Sector SECTORS[] = {{3, 60, {-80, 52}}, {5, 180, {0, -88}}, {4, 300, {80, 52}}};

}  // namespace

void StartScreen::loadResources(BonusResources& resources) {
    CardStartScreen::loadResources(resources);
    _sounds.load(resources, {{"StartSpin"}});
}

std::vector<pick::Card::Piece> StartScreen::describe() const {
    XMLLocalString& texts = *Core::localString;
    std::vector<pick::Card::Piece> pieces{
        {.picture = "DialogBg"},
        {.picture = "StartTitle", .at = {0, -222}},
        {.at = {-274, 196}, .animation = "Octopus", .act = pick::Figure::IDLE, .scale = 1.15},
        {.at = {276, 4}, .animation = "Balloons", .scale = 1.25},
        {.picture = "StartWheel", .at = WHEEL},
        {.text = texts.load("SPIN THE KNIFE TO START THE GAME!"),
         .style = bubbly(30, GOLD),
         .at = {96, 179},
         .width = 500},
    };
    for (const auto& [throws, middle, place] : SECTORS) {
        pieces.push_back({.text = texts.loadNumber("{number} Throws", static_cast<double>(throws)),
                          .style = bubbly(24),
                          .at = {WHEEL.x + place.x, WHEEL.y + place.y},
                          .width = 100});
    }
    return pieces;
}

void StartScreen::init() {
    CardStartScreen::init();
    addKnife();
    // Any angle will do, since setResultObject() takes it out of the run-up.
    turnKnife(FULL_CIRCLE * base::random());
}

void StartScreen::addKnife() {
    Container2d& card = *_card->getUI()->getContainer();
    _knifeShadow->addChild(_resources->createQuad("StartKnifeShadow"));
    _knife->addChild(_resources->createQuad("StartKnife"));
    card.addChild(_knifeShadow);
    card.addChild(_knife);
    // The shadow was added first and so lies under the knife, 3 lower.
    _knifeShadow->setPosition(WHEEL.x, WHEEL.y + 3);
    _knife->setPosition(WHEEL.x, WHEEL.y);
}

void StartScreen::turnKnife(double degrees) {
    _angle += degrees;
    for (const auto& part : {_knife, _knifeShadow}) part->setRotation(_angle);
}

void StartScreen::setResultObject(const Value& resultObject) {
    const auto drawn = std::ranges::find(SECTORS, resultObject["choice"].whole(), &Sector::throws);
    // A number that no sector has aims at 0, the border between the sectors for 4 and 3 throws.
    const double target = drawn == std::end(SECTORS) ? 0 : drawn->middle;
    // Braking from 30 by 0.2 a step adds about 2235 degrees. With 1710 that makes 3945, and the
    // run-up overshoots by 0 to 30, on average 15, which gives 3960 or eleven full turns. What
    // remains is the target, up to 30 of jitter and up to 15 of overshoot either way, so at most
    // 45 from the middle of the sector. This counts from the present _angle, so the knife must
    // already have its starting angle.
    _runUp = RUN_UP - _angle + target + JITTER * (2 * base::random() - 1);
}

void StartScreen::displayTouchH(const SwipeEvent& event) {
    // The exchange is reached only for a click, so other gestures don't use up the one spin. Later
    // clicks find _isTapped set and do nothing.
    if (event.getType() != SwipeEvent::CLICK || std::exchange(_isTapped, true)) return;
    _isSpinning = true;
    _speed = START_SPEED;
    _sounds["StartSpin"].play();
}

void StartScreen::tick(double dt) {
    CardStartScreen::tick(dt);
    if (_isSpinning) step();
}

// Speeds are for each tick, and dt plays no part. The knife therefore stops at the same angle at
// any frame rate, though not after the same time.
void StartScreen::step() {
    if (_runUp > 0) {
        _runUp -= _speed;
    } else {
        _speed -= BRAKE;
        // The flag ends the stepping, so the completion is scheduled just once. The last turn
        // below goes back by no more than one BRAKE.
        if (_speed < 0) {
            _isSpinning = false;
            _tickTimeout.add(2, this, [this] { signalComplete.dispatch(); });
        }
    }
    turnKnife(_speed);
}

}  // namespace bonus::sunkentreasure::ui::screens::start
