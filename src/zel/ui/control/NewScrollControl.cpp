/*
 * Keeps a value within its bounds and the scrubber in step with it. Buttons, presses on the track
 * and drags of the scrubber all end in setValue(), which clamps, moves the scrubber and reports
 * real changes. A drag works in pixels and the scrubber in layout units, so the scale taken when
 * the finger came down converts between them.
 */
#include "zel/ui/control/NewScrollControl.h"

#include <algorithm>

#include "base/Number.h"
#include "zel/gpustage/s2d/Container2d.h"
#include "zel/gpustage/touch/SwipeEvent.h"
#include "zel/gpustage/touch/TouchData.h"
#include "zel/layout/core/UIBox.h"
#include "zel/ui/button/BaseButton.h"

namespace zel::ui::control {

namespace {

using gpustage::touch::SwipeEvent;

constexpr double SHORTEST_SCRUBBER = 24;

}  // namespace

NewScrollControl::NewScrollControl(double length, Box scrubber, Box background, bool stepByFullPage)
    : _length(length),
      _scrubber(std::move(scrubber)),
      _background(std::move(background)),
      _stepByFullPage(stepByFullPage),
      _scrubberStart{_scrubber->getOffsetX(), _scrubber->getOffsetY()},
      _scrubberLength(SHORTEST_SCRUBBER) {}

void NewScrollControl::setUp() {
    _scrubber->getContainer()->setTouch(true);
    _scrubber->getContainer()->signalTouch.add(this, &NewScrollControl::scrubberTouchH);
    _background->getContainer()->setTouch(true);
    _background->getContainer()->signalTouch.add(this, &NewScrollControl::backgroundTouchH);
    const auto followH = [this](const SwipeEvent& event) { follow(event.getTouchData()); };
    _finger->signalMoved.add(this, followH);
    _finger->signalLifted.add(this, followH);
    placeScrubber();
}

void NewScrollControl::placeScrubber() {
    // With a travel of 150, a range from 0 to 10 and a value of 4, the scrubber stands 60 below
    // its start.
    _scrubber->setOffset(_scrubberStart.x, _scrubberStart.y + fraction() * travel());
}

void NewScrollControl::setRange(double min, double max, double displayLength) {
    _min = min;
    _max = std::max(min, max);
    _displayLength = base::number::toInt32(displayLength);
    const double whole = _max - _min + _displayLength;
    // On a track of 200, a range from 0 to 30 with 10 in sight gives 200 * 10 / 40 = 50. An empty
    // range with nothing in sight fills the track, which also avoids dividing by 0.
    _scrubberLength = std::max(SHORTEST_SCRUBBER, whole > 0 ? _length * _displayLength / whole : _length);
    _scrubber->setFixedHeight(_scrubberLength);
    // A value that the new range cuts down changes without signalUpdated, so the owner has to read
    // it again.
    _value = std::clamp(_value, _min, _max);
    placeScrubber();
}

void NewScrollControl::setValue(double value, bool dispatchUpdate) {
    value = std::clamp(value, _min, _max);
    // A listener that sets the same value again ends here and starts no endless round.
    if (value == _value) return;
    _value = value;
    placeScrubber();
    if (dispatchUpdate) signalUpdated.dispatch(*this);
}

void NewScrollControl::setScrollButtons(std::shared_ptr<button::BaseButton> incButton,
                                        std::shared_ptr<button::BaseButton> decButton) {
    _incButton = std::move(incButton);
    _decButton = std::move(decButton);
    _incButton->signalClicked.add(this, [this] { step(1); });
    _decButton->signalClicked.add(this, [this] { step(-1); });
}

void NewScrollControl::step(int direction) {
    // A page keeps one line of the former one in sight: with 10 displayed, it moves by 9.
    if (_enabled) setValue(_value + direction * (_stepByFullPage ? _displayLength - 1 : 1));
}

void NewScrollControl::backgroundTouchH(const SwipeEvent& event) {
    if (!_enabled || event.getType() != SwipeEvent::DOWN) return;
    step(event.getHitData().localPosition.y > _scrubber->getOffsetY() ? 1 : -1);
}

void NewScrollControl::scrubberTouchH(const SwipeEvent& event) {
    if (!_enabled || event.getType() != SwipeEvent::DOWN || _finger->isHeld()) return;
    // The scrubber stays where it is under the finger that takes it.
    const gpustage::touch::TouchData& touch = event.getTouchData();
    // This has to come before the offset below, which needs the scale of this touch.
    _finger->hold(event);
    // At value 4 of 10, with a travel of 150 and a scale of 2, the scrubber is 120 pixels down. A
    // finger at 130 gives an offset of -10, and follow() then finds 120 / 150 / 2 * 10 = 4 again.
    _grabOffset =
        fraction() * _finger->scale() * travel() - (touch.getCurrentPosition().y - _background->getGlobalPosition().y);
    follow(touch);
}

void NewScrollControl::follow(const gpustage::touch::TouchData& touch) {
    // A scrubber as long as its track can't move, and the division below would be by 0.
    if (travel() <= 0) return;
    const double way = touch.getCurrentPosition().y - _background->getGlobalPosition().y + _grabOffset;
    setValue(way / travel() / _finger->scale() * (_max - _min));
}

}  // namespace zel::ui::control
