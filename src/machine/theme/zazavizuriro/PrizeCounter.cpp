/*
 * Shows a prize as a row of rolling digits and locks them from right to left. setUp() builds the
 * row and starts the first timeout; each lockNext() then fixes one digit and schedules the next,
 * until the last one dispatches signalLocked. _locked is shared by all of this: it tells which
 * place comes next, which ones still roll and which loop is heard. hurry() replaces the long waits
 * with very short ones.
 */
#include "machine/theme/zazavizuriro/PrizeCounter.h"

#include <numeric>

#include "machine/MachineSounds.h"
#include "machine/theme/zazavizuriro/Lettering.h"
#include "main/ui/dialogs/Anchor.h"
#include "zel/gpustage/texture/bitmaptext/BitmapTextData.h"
#include "zel/helper/ArrayHelper.h"

namespace machine::theme::zazavizuriro {

namespace {

constexpr double PLACE_WIDTH = 62;
constexpr double WIDEST_COUNTER = 760;

// Seconds
constexpr double ROLL_STEP = 0.025;
constexpr double FIRST_LOCK = 1;
constexpr double LOCK_STEP = 2;

}  // namespace

// A bet of 500 gives 3 + 2 = 5 places; a prize of 1234567 raises that to 7. _prize is declared
// before _places, so its length is known here.
PrizeCounter::PrizeCounter(std::shared_ptr<TextureGroup> textGroup, WildWestSelectSfx sounds, std::int64_t prize,
                           std::int64_t totalBet)
    : _textGroup(std::move(textGroup)),
      _sounds(std::move(sounds)),
      _prize(std::to_string(prize)),
      _places(std::max(std::to_string(totalBet).size() + 2, _prize.size())) {}

void PrizeCounter::setUp() {
    const auto glyphs = std::make_shared<zel::gpustage::texture::bitmaptext::BitmapTextData>(
        _textGroup, Lettering::style(84, 0xF7C20B), "1234567890", std::nullopt);
    std::vector<int> firstDigits(_places.size());
    std::iota(firstDigits.begin(), firstDigits.end(), 0);
    // Shuffled so that the places start out of step; up to ten of them all show different digits.
    zel::helper::ArrayHelper::jumble(firstDigits);

    const double width = PLACE_WIDTH * static_cast<double>(_places.size());
    for (int index = 0; Place & place : _places) {
        place.text = create<UIBitmapText>(glyphs);
        place.box = client::ui::dialogs::anchor({place.text});
        place.display = create<Container2d>();
        place.display->addChild(place.box->getDisplay());
        // Centres the row on 0: five places are 310 wide and stand at -124, -62, 0, 62 and 124.
        place.display->setX((index + 0.5) * PLACE_WIDTH - width / 2);
        _display->addChild(place.display);
        show(place, firstDigits[index++]);
    }
    // Only shrinks, never enlarges: 12 places (744) fit as they are, 13 (806) are scaled to about
    // 0.94.
    const double scale = std::min(1.0, WIDEST_COUNTER / width);
    _display->setScale(scale, scale);
    _display->setId(ID);
    playRollSound();
    _timeouts.add(FIRST_LOCK, this, &PrizeCounter::lockNext);
}

void PrizeCounter::show(Place& place, int digit) {
    place.digit = digit % 10;
    place.text->setText(std::to_string(place.digit));
}

void PrizeCounter::tick(double dt) {
    // Covers the whole tick, as a timeout below may dispatch signalLocked and a listener may drop
    // the counter in the middle of it.
    const Hold hold(*this);
    // Keeps the remainder, so the speed does not depend on the frame rate: a dt of 0.06 rolls
    // twice and carries 0.01 over.
    for (_sinceRoll += dt; _sinceRoll >= ROLL_STEP; _sinceRoll -= ROLL_STEP) roll();
    _motions.tick(dt);
    _timeouts.tick(dt);
}

void PrizeCounter::roll() {
    if (_isHurried) return;
    // Locked places are at the right end, so the span leaves out the last _locked ones.
    for (Place& place : std::span(_places).first(_places.size() - _locked)) show(place, place.digit + 1);
}

void PrizeCounter::hurry() {
    if (std::exchange(_isHurried, true) || _locked == std::ssize(_places)) return;
    // The pending lock must go first, or it would run beside the fast chain started below and lock
    // places twice as often.
    _timeouts.clearTimeOuts();
    lockNext();
}

void PrizeCounter::lockNext() {
    Place& place = _places.rbegin()[_locked];
    // Places beyond the prize's length lock on 0: a prize of 250 in five places ends as 00250.
    show(place, _locked < std::ssize(_prize) ? _prize.rbegin()[_locked] - '0' : 0);
    place.display->setScale(1.4, 1.4);
    _motions.scale(place.display, 1, 0.3, TweenFcn::outBack);
    // Counts the place just locked before comparing, so the last one falls through to the end
    // sound and the signal. Five places take 1 + 4 * 2 = 9 seconds unless hurried.
    if (++_locked < std::ssize(_places)) {
        playRollSound();
        return _timeouts.add(_isHurried ? ROLL_STEP : LOCK_STEP, this, &PrizeCounter::lockNext);
    }
    _sounds.stopLoops();
    MachineSounds::play(_sounds.coinsEnd);
    signalLocked.dispatch();
}

// A long prize stays on the lowest loop for a while, so that the climb lasts to its end.
void PrizeCounter::playRollSound() const {
    // Needs at least one loop in the list. With four loops highest is 3, and a six-digit prize
    // stays on loop 0 for its first three locks, moving to loop 1 after the fourth.
    const auto highest = std::ssize(_sounds.coinSpinLoopSfxList) - 1;
    const auto step = _locked - std::max<std::ptrdiff_t>(std::ssize(_prize) - highest, 0);
    _sounds.stopLoops();
    MachineSounds::play(_sounds.coinSpinLoopSfxList[std::clamp<std::ptrdiff_t>(step, 0, highest)]);
}

}  // namespace machine::theme::zazavizuriro
