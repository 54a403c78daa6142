/*
 * Shows one reel of wishes and runs it from the first swipe to the won prize. setUp() builds all
 * parts and plans the whole motion in advance; setStatus() then decides which parts show and
 * whether touch counts. A swipe is merely signalled, and spin() has to be called from outside to
 * start the motion. From then on tick() redraws the rows from the elapsed time, until the motion
 * ends and the reel reports that it is complete.
 */
#include "bonus/leprechaun/ui/screens/game/GameReel.h"

#include "bonus/leprechaun/ui/screens/Lettering.h"
#include "main/Core.h"

namespace bonus::leprechaun::ui::screens::game {

namespace {

constexpr double SPIN = 3;  // seconds
constexpr double CELL = GameReel::HEIGHT / Wishes::ROWS;
// The visible rows, with one more above and one below.
constexpr int DRAWN_ROWS = Wishes::ROWS + 2;
constexpr double FLASH = 0.5;
constexpr double BESIDE_NUMBER = 18;  // on the wish's plate
constexpr double HAND_DELAY = 1.5;
constexpr double HAND_PAUSE = 3;

machine::ReelDynamics dynamics() {
    machine::ReelDynamics turning;
    turning.reelSpeed = 15.4;
    turning.reelChargeAmount = -0.075;
    turning.reelChargeTime = 0.085;
    turning.reelAccelAmount = 1.8 / 7;
    turning.reelAccelTime = 0.29 / 7;
    turning.reelMinDecelAmount = 9.12;
    turning.reelMinDecelTime = 1.4;
    turning.reelRewindAmount = -0.18;
    turning.reelRewindTime = 0.1;
    return turning;
}

}  // namespace

std::shared_ptr<Quad2d> GameReel::addQuad(Container2d& to, const std::string& id, Point at) const {
    const auto quad = _screen.resources().createQuad(id);
    quad->setPosition(at.x, at.y);
    to.addChild(quad);
    return quad;
}

void GameReel::setUp() {
    setId(ID);
    addQuad(*this, "WishReel" + std::to_string(_index + 1));
    _window->setScissorRectangle(Rectangle{-_width / 2, -HEIGHT / 2, _width, HEIGHT});
    addChild(_window);
    const std::size_t length = _wish.strip.size();
    // Goes on to a full multiple of the strip with at least nine prizes: a strip of 4 gives 12,
    // one of 54 stays at 54. Whole multiples let the strip wrap without a seam, and nine let
    // showRows() fill its rows without needing one object twice.
    for (std::size_t row = 0; row < DRAWN_ROWS || row < length || row % length != 0; ++row) {
        _prizes.push_back(createPrize(_wish.strip[row % length]));
    }
    for (int row = 0; row < Wishes::ROWS; ++row) {
        // The added lengths keep the sum from going below zero. With stop 0, won row 3 and a strip
        // of 54, the top row gives 378 - 3 = 375, which is place 51, three before the stop.
        const std::size_t place = _wish.stop + length * Wishes::ROWS + row - _wish.row;
        _result.push_back(createPrize(_wish.strip[place % length], /*isStopped=*/true));
    }
    _frame = addQuad(*this, "GameReelFrame");
    addChild(_shades);
    // Three shades cover the window without overlap, so the one on the wish can be hidden by
    // itself. For row 3 they cover rows 0 to 2, 3, and 4 to 6.
    addShade(0, _wish.row);
    _wishShade = addShade(_wish.row, 1);
    addShade(_wish.row + 1, Wishes::ROWS - _wish.row - 1);
    addQuad(*this, "GameWishFrame", {0, getWishY()});
    _white = addQuad(*this, "GameFlash", {0, getWishY()});
    _white->setAlpha(0);
    _plate = addQuad(*this, "GameWish" + std::to_string(_index + 1), {0, getWishY()});
    _stars = addQuad(*this, "GameWishStars", {BESIDE_NUMBER, getWishY()});
    buildHint();

    signalTouch.add(this, &GameReel::touchH);
    _motion.start(dynamics(), 0);
    // Planned before the first drawing, because showRows() counts back from the position where the
    // motion finishes.
    _motion.planStop(dynamics(), SPIN, 0);
    showRows();
    // Comes last, as it shows and hides parts built above.
    setStatus(Status::BEFORE);
}

// The word on the wish's plate, arrows on the wider side of it, and a hand that shows how. None covers a prize for
// long.
void GameReel::buildHint() {
    // A wish in row 5 has its arrows centred on row 3, one in row 1 also on row 3, so they stay
    // inside the window.
    const double side = _wish.row > 3 ? -1 : 1;
    addQuad(*_hint, "GameSwipeArrowDown", {0, getWishY() + side * 2 * CELL});
    _hint->addChild(_screen.label(Core::localString->load("SWIPE"), carved(30), 80, {BESIDE_NUMBER, getWishY()}));
    _hand = _screen.resources().createAnimation("SwipeHand", false);
    _hand->setVisible(false);
    // The last frame hides the hand and books its next showing, which repeats the hint for as long
    // as the reel waits.
    _hand->setFrameCallback(_hand->getFrameCount() - 1, this, [this] {
        _hand->setVisible(false);
        showHandIn(HAND_PAUSE);
    });
    _hint->addChild(_hand);
    addChild(_hint);
}

void GameReel::showHandIn(double seconds) {
    _timeline.wait(seconds).call(this, [this] {
        _hand->setVisible(true);
        _hand->gotoAndPlay(0);
    });
}

// The digits are pictures: a strip has more numbers than there is room for texts.
std::shared_ptr<Container2d> GameReel::createPrize(std::int64_t coins, bool isStopped) const {
    constexpr double FILLED = 0.78;  // the frame of a won wish covers the ends of its row
    constexpr double LARGEST = 0.8;
    const auto prize = create<Container2d>();
    // The order of the children counts: flash() relies on the top prize's ground being the first.
    if (coins == _wish.highest()) {
        addQuad(*prize, "GameTopPrize");
    } else if (coins == _wish.second() && !isStopped) {
        addQuad(*prize, "GameGoldBar");
    }
    const auto number = create<Container2d>();
    double width = 0;
    for (const char digit : std::to_string(coins)) {
        const auto quad = addQuad(*number, std::string("GameNum_") + digit);
        // Pictures are placed by their middle, so each digit moves on by half its own width.
        quad->setPosition(width + quad->getWidth() / 2, 0);
        width += quad->getWidth();
    }
    // Long numbers shrink to fit: on a reel 100 wide, digits 130 wide get 78 / 130 = 0.6, while
    // short ones stop at 0.8.
    const double scale = std::min(LARGEST, FILLED * _width / width);
    number->setScale(scale, scale);
    number->setPosition(-width * scale / 2, 0);
    prize->addChild(number);
    return prize;
}

std::shared_ptr<Quad2d> GameReel::addShade(double fromRow, double rows) {
    // Placed by its middle: three rows from row 4 on are centred on row 5.
    const auto shade = addQuad(*_shades, "GameShade", {0, rowY(fromRow + (rows - 1) / 2)});
    shade->setScale(_width / shade->getWidth(), rows * CELL / shade->getHeight());
    return shade;
}

void GameReel::setStatus(Status status) {
    _status = status;
    const bool isOver = status == Status::AFTER;
    // Before its turn the reel is shaded all over; afterwards the won row stays bright between the
    // two other shades, and its plate is gone so that the prize can be read.
    _shades->setVisible(status == Status::BEFORE || isOver);
    _wishShade->setVisible(status == Status::BEFORE);
    _plate->setVisible(!isOver);
    _stars->setVisible(!isOver && status != Status::WAITING);
    _frame->setVisible(status == Status::WAITING || status == Status::SPINNING);
    _hint->setVisible(status == Status::WAITING);
    setTouch(status == Status::WAITING);
    if (status == Status::WAITING) showHandIn(HAND_DELAY);
}

void GameReel::touchH(const SwipeEvent& event) {
    switch (event.getType()) {
        case SwipeEvent::DOWN:
            _isPressed = true;
            break;
        case SwipeEvent::UP:
        // A release elsewhere also ends the press, or a later move without a finger down would
        // count as a swipe.
        case SwipeEvent::GLOBAL_UP:
            _isPressed = false;
            break;
        case SwipeEvent::MOVE:
            // Sent for each move until the status changes, so a listener may hear it more than
            // once for one swipe.
            if (_isPressed && _status == Status::WAITING) signalSwiped.dispatch();
            break;
        default:
            break;
    }
}

void GameReel::spin() {
    setStatus(Status::SPINNING);
    _time = 0;
    _lastTick = 0;
}

void GameReel::tick(double dt) {
    if (_hand->getVisible()) _hand->tick(dt);
    _timeline.tick(dt);
    if (_status != Status::SPINNING) return;
    _time += dt;
    showRows();
    // At most one sound for each call, even if a slow frame passes several rows. Small backward
    // movements make none.
    if (_motion.positionAt(_time) > _lastTick + 1) {
        _lastTick = _motion.positionAt(_time);
        _screen.sounds()["BonusTick"].playSoundDirect();
    }
    if (!_motion.hasFinished(_time)) return;
    // Set before the signal, so that listeners find the reel already at rest.
    setStatus(Status::AFTER);
    if (_wish.won() == _wish.highest()) flash();
    signalSpinComplete.dispatch();
}

// The strip runs downwards, and is laid so that the prize reaches its row as the motion ends. What comes to rest in the
// window has no gold bar.
void GameReel::showRows() {
    const double position = _motion.positionAt(_time);
    // Rounded down rather than towards zero, because the reel first pulls back: -0.075 gives -1
    // and a remainder of 0.925, which keeps the shift between 0 and 1.
    const double whole = std::floor(position);
    const auto length = std::ssize(_prizes);
    _window->removeChildren();
    for (int row = -1; row <= Wishes::ROWS; ++row) {
        // With the finish at 40 and the reel at 38, the top row shows result row 2, which has two
        // rows left to fall. At the finish both numbers agree, and each result lies in its own
        // row.
        const auto fromTop = row + _motion.finishPosition() - static_cast<std::ptrdiff_t>(whole);
        const auto place = _wish.stop - _wish.row + fromTop;
        const bool isResult = fromTop >= 0 && fromTop < Wishes::ROWS;
        const auto& prize = isResult ? _result[static_cast<std::size_t>(fromTop)]
                                     : _prizes[static_cast<std::size_t>((place % length + length) % length)];
        prize->setPosition(0, rowY(row + position - whole));
        _window->addChild(prize);
    }
}

// It leaves the prize on plain ground.
void GameReel::flash() {
    // Holds for top prizes alone, where createPrize() put the ground in first; tick() calls this
    // for no others.
    const auto ground =
        std::static_pointer_cast<Display2d>(_result[static_cast<std::size_t>(_wish.row)]->getChildren().front());
    _timeline.fade(_white, 1, FLASH, TweenFcn::linear).fade(_white, 0, FLASH, TweenFcn::linear);
    // Waits until the white is at its fullest, so the ground disappears while the flash dies down.
    _timeline.wait(FLASH).fade(ground, 0, FLASH, TweenFcn::linear);
}

}  // namespace bonus::leprechaun::ui::screens::game
