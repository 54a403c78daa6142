/*
 * Turns the touches of a hit display into a recorded state and signals. setUp() links the display
 * to the button, settles which node takes the touches and enters the up state; from then on
 * touchH() drives setState(), which subclasses extend. The pulse runs apart from the states:
 * pulseButton() starts it and tick() carries it through its half swings.
 */
#include "zel/ui/button/BaseButton.h"

#include "zel/Host.h"
#include "zel/gpustage/s2d/Display2d.h"
#include "zel/gpustage/touch/SwipeEvent.h"
#include "zel/gpustage/touch/TouchData.h"
#include "zel/sound/SoundEngine.h"

namespace zel::ui::button {

namespace {

using gpustage::touch::SwipeEvent;

constexpr int HALF_PULSES = 8;
constexpr double PULSE_SECONDS = 3;
constexpr double PULSE_INTENSITY = 1.5;

}  // namespace

BaseButton::BaseButton(std::shared_ptr<gpustage::s2d::Display2d> display) : _display(std::move(display)) {}

void BaseButton::setUp() {
    // Not possible in the constructor, since weak_from_this() is empty until a shared_ptr owns the
    // button.
    _display->button = weak_from_this();
    // A subclass may have chosen its hit display before calling this, and that choice stays.
    if (!_hitDisplay) setHitProxy(_display);
    setTouchBorder(5, 20);  // fingers are wider than most buttons are high
    setState(UP_STATE);
}

void BaseButton::setHitProxy(std::shared_ptr<gpustage::CoreDisplay> display) {
    // Without this the former node would go on driving the button.
    if (_hitDisplay) _hitDisplay->signalTouch.remove(this, &BaseButton::touchH);
    _hitDisplay = std::move(display);
    _hitDisplay->signalTouch.add(this, &BaseButton::touchH);
    _hitDisplay->setTouch(true, true);
}

void BaseButton::setTouchBorder(double x, double y) {
    _display->setTouchBorder(x, y);
}

void BaseButton::setVisible(bool visible) {
    _display->setVisible(visible);
}

void BaseButton::setActive(bool active) {
    _active = active;
    setState(active ? UP_STATE : DISABLED_STATE);
}

void BaseButton::setState(int state) {
    if (_statesEnabled) _currentState = state;
}

void BaseButton::touchH(const SwipeEvent& event) {
    if (!_active) return;
    if (event.getType() == SwipeEvent::OVER || event.getType() == SwipeEvent::DOWN) {
        // Both events leave the up state, so both arrange for the end of the touch to restore it.
        event.getTouchData().signalEnded.addOnce(this, &BaseButton::rest);
    }
    switch (event.getType()) {
        case SwipeEvent::OVER:
            setState(OVER_STATE);
            signalRolledOver.dispatch(*this);
            break;
        case SwipeEvent::OUT:
            setState(UP_STATE);
            signalRolledOut.dispatch(*this);
            break;
        case SwipeEvent::DOWN:
            setState(DOWN_STATE);
            event.getTouchData().signalEnded.add(this, &BaseButton::touchEndedH);
            signalPressed.dispatch(*this);
            break;
        case SwipeEvent::CLICK:
            playClick();
            signalClicked.dispatch(*this, event);
            break;
        default:
            break;
    }
}

// Wherever the finger has left: the button may have moved away by then, or be covered.
void BaseButton::rest() {
    // A button that was disabled during the touch has to stay disabled when the touch ends.
    if (_currentState != DISABLED_STATE) setState(UP_STATE);
}

void BaseButton::touchEndedH(gpustage::touch::TouchData& touch) {
    touch.signalEnded.remove(this, &BaseButton::touchEndedH);
    signalGlobalReleased.dispatch(*this);
}

void BaseButton::playClick() const {
    if (_clickSound && _soundEnabled && Host::sfxEngine) Host::sfxEngine->playQuickSfx(*_clickSound);
}

void BaseButton::pulseButton() {
    _halfPulses = 1;
    _pulse = anim::GameTween::fromTo(0, 1, PULSE_SECONDS / HALF_PULSES);
}

void BaseButton::killPulse() {
    _halfPulses = 0;
    _pulse.reset();
    // 1 is the intensity at rest; tick() takes it up to 1 + 1 * 1.5 = 2.5.
    applyPulse(1);
}

void BaseButton::tick(double dt) {
    if (!_pulse) return;
    _pulse->tick(dt);
    // Read before applyPulse(), whose override may kill the pulse; hence the second test of _pulse
    // below.
    const bool isComplete = _pulse->isComplete();
    applyPulse(1 + _pulse->getValue() * PULSE_INTENSITY);
    if (!isComplete || !_pulse) return;
    if (_halfPulses < HALF_PULSES) {
        // Odd half pulses rise and even ones fall, 3 / 8 = 0.375 seconds each, so the eighth ends
        // at intensity 1.
        const bool inward = ++_halfPulses % 2 == 1;
        _pulse = anim::GameTween::fromTo(inward ? 0 : 1, inward ? 1 : 0, PULSE_SECONDS / HALF_PULSES);
    } else {
        // Cleared before the signal, so that a listener can start a new pulse.
        _pulse.reset();
        signalPulseFinish.dispatch();
    }
}

}  // namespace zel::ui::button
