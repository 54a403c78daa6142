/*
 * Spins a cake that stops at a prize already decided, then serves that slice. chooseSector() finds
 * a slice that shows the same as _won and gives its angle to _dynamics; the first tap spins, the
 * second chooses again and brakes. tick() feeds the angle to turnTo(), which also moves the
 * pointer and sounds the ticks. When _dynamics reports a stop, serve() draws the slice out and at
 * last dispatches signalCakeWin. Without a matching sector there is no spin, and the signal comes
 * after a second.
 */
#include "bonus/bridalbliss/ui/screens/game/CakeWheel.h"

#include "base/Random.h"
#include "bonus/Click.h"
#include "bonus/bridalbliss/ui/screens/Lettering.h"

namespace bonus::bridalbliss::ui::screens::game {

namespace {

constexpr double RADIUS = 196;
constexpr double WORDS_AT = 112;  // from the hub
constexpr double WORDS_WIDTH = 100;
constexpr int ICINGS = 6;
constexpr int TICKS = 8;

}  // namespace

double CakeWheel::sectorAngle() const {
    return 2 * std::numbers::pi / static_cast<double>(_sectors.size());
}

void CakeWheel::setUp() {
    setId(ID);
    setAngle(_turn);
    const auto plate = _screen.resources().createQuad("CakePlate");
    addChild(plate);
    addChild(_cake);
    for (std::size_t sector = 0; sector < _sectors.size(); ++sector) addSlice(sector);
    _pointer = _screen.resources().createQuad("CakePointer");
    _pointer->setPosition(0, -RADIUS - 8);
    addChild(_pointer);

    // Also sets a first target. On a mismatch it returns before taps are bound, but still
    // dispatches the signal, so that whoever waits for it can go on.
    if (!chooseSector()) {
        std::vector<std::string> known;
        for (const Gift& gift : _sectors) known.push_back(gift.sectorWords());
        Log::debug(this, "Invalid winAmount. Server says user won " + _won.sectorWords() +
                             " but bootvars says numbers should be " + base::text::join(known, ","));
        _state = State::SERVED;
        _timeline.wait(1).call(this, [this] { signalCakeWin.dispatch(); });
        return;
    }
    _dynamics->signalStopped.add(this, &CakeWheel::serve);
    onClick(*this, this, [this] { touchH(); });
}

void CakeWheel::addSlice(std::size_t sector) {
    const auto slice = create<Container2d>();
    slice->addChild(_screen.resources().createQuad("CakeSlice" + std::to_string(sector % ICINGS)));
    const Gift& gift = _sectors[sector];
    const auto words =
        _screen.label(gift.sectorWords(), vowed(30, gift.win > 0 ? GOLD : WHITE), WORDS_WIDTH, {0, -WORDS_AT});
    words->setAngle(-_turn);  // upright at the pointer
    slice->addChild(words);
    // Turned back by its own angle, so that sector n is at the pointer when the cake has turned n
    // sectors forward.
    slice->setAngle(-sectorAngle() * static_cast<double>(sector));
    _cake->addChild(slice);
    _slices.push_back(slice);
}

// Among equals, the first that is more than half a turn ahead.
bool CakeWheel::chooseSector() {
    // With 8 sectors and equals at 45 and 270 degrees, a cake at 30 looks beyond 210 and takes
    // 270. At 120 it looks beyond 300, finds none and keeps the first, 45.
    const double turned = std::fmod(_cake->getAngle(), 2 * std::numbers::pi);
    bool isFound = false;
    for (std::size_t sector = 0; sector < _sectors.size(); ++sector) {
        if (!_sectors[sector].showsSameAs(_won)) continue;
        const double angle = sectorAngle() * static_cast<double>(sector);
        const bool isAhead = angle > turned + std::numbers::pi;
        if (!isFound || isAhead) _winIndex = sector;
        isFound = true;
        if (isAhead) break;
    }
    if (isFound) _dynamics->setTargetAngle(sectorAngle() * static_cast<double>(_winIndex));
    return isFound;
}

void CakeWheel::touchH() {
    if (_state == State::PENDING) {
        _state = State::SPINNING;
        _dynamics->spin();
    } else if (_state == State::SPINNING) {
        _state = State::BRAKED;
        // The cake has turned since setUp(), so another equal may suit now; the target is set
        // before the brake.
        chooseSector();
        _dynamics->stop(0);
    }
}

void CakeWheel::tick(double dt) {
    // Runs also while the cake is still, as the serving and the wait after a mismatch depend on
    // it.
    _timeline.tick(dt);
    if (!_dynamics->spinning()) return;
    _time += dt;
    turnTo(_dynamics->getAngle(dt));
}

// Each peg pushes the pointer aside for half a slice, and lets it spring back. The first tap flicks it too.
void CakeWheel::turnTo(double angle) {
    constexpr double DEGREE = std::numbers::pi / 180;
    constexpr double ASIDE = 30 * DEGREE;
    constexpr double SPRING = 5 * DEGREE;  // a step
    constexpr double LEAD = 3.5 / 60;      // slices, so that it is free where the cake rests
    _cake->setAngle(angle);
    // Counts in slices. Without the lead, a cake resting a hair short of a slice would read 2.99
    // and hold the pointer almost fully aside.
    const double way = angle / sectorAngle() + LEAD;
    // At 2.75 slices this is 2 * 30 * 0.25 = 15 degrees, and the last line leans the pointer to
    // -15.
    const double push = 2 * ASIDE * std::fmod(way, 0.5);
    const auto sector = static_cast<int>(way - 0.5);
    if (std::exchange(_sector, sector) != sector && _state != State::SERVED) {
        playTick();
        // Lasts when one step leaps over the pushing half: from 2.4 to 3.2 slices the pointer
        // lands at 12 - 30 = -18 degrees, on its way back.
        _pointer->setAngle(push - ASIDE);
    } else {
        _pointer->setAngle(std::min(_pointer->getAngle() + SPRING, 0.0));
    }
    if (std::fmod(way, 1) > 0.5) _pointer->setAngle(-push);
}

void CakeWheel::playTick() const {
    constexpr double QUIET = 0.3;
    constexpr double LOUD_AFTER = 0.8;  // seconds
    // Gives 1 to 8 for a random number from 0 to 1.
    const auto tick = 1 + std::lround(base::random() * (TICKS - 1));
    SoundItem& sound = _screen.sounds()["BB_CakeSpin" + std::to_string(tick)];
    // Grows louder with the time spent spinning: 0.65 after 0.4 seconds, full from 0.8 on.
    sound.setVolume(std::lerp(QUIET, 1, std::min(_time / LOUD_AFTER, 1.0)));
    sound.play();
}

// The pointer slips under the slice, and takes it along.
void CakeWheel::serve() {
    constexpr double UNDER_IT = -118;
    constexpr double WAY = 100;
    constexpr double SECONDS = 1.5;
    _state = State::SERVED;
    setTouch(false);
    _pointer->setAngle(0);
    _screen.sounds()["BB_CakePick"].play();
    const auto& slice = _slices[_winIndex];
    // Within the cake, the slice's angle and the cake's turn cancelled out; outside it, zero keeps
    // the slice at the pointer. Added last, it covers the pointer.
    slice->setAngle(0);
    addChild(slice);
    _timeline.wait(0.3).move(_pointer, {0, UNDER_IT}, 0.2).call(this, [this] {
        _screen.sounds()["BB_CakeSlice"].play();
    });
    // The pointer is under the slice after 0.5 seconds, when both set off; they travel 100
    // together until 2.0, and the signal follows at 3.5.
    _timeline.wait(0.5).move(_pointer, {0, UNDER_IT - WAY}, SECONDS, TweenFcn::linear);
    _timeline.wait(0.5).move(slice, {0, -WAY}, SECONDS, TweenFcn::linear).wait(SECONDS).call(this, [this] {
        signalCakeWin.dispatch();
    });
}

}  // namespace bonus::bridalbliss::ui::screens::game
