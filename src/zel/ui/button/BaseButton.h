#pragma once
#include <memory>
#include <optional>
#include <string>

#include "base/Object.h"
#include "platform/sound/SoundAsset.h"
#include "zel/anim/GameTween.h"
#include "zel/signals/Signal.h"

namespace zel::gpustage {
class CoreDisplay;
}
namespace zel::gpustage::s2d {
class Display2d;
}
namespace zel::gpustage::touch {
class SwipeEvent;
class TouchData;
}  // namespace zel::gpustage::touch

namespace zel::ui::button {

// Makes a button of a node: it follows the node's touches and keeps a state, of which subclasses draw the look. The
// stage decides what is a click. Whoever wants it to pulse ticks it.
class BaseButton : public base::Object {
public:
    enum State { UP_STATE = 1, OVER_STATE = 2, DOWN_STATE = 4, DISABLED_STATE = 8 };

    explicit BaseButton(std::shared_ptr<gpustage::s2d::Display2d> display);

    std::string styleID;

    signals::Signal<BaseButton&, const gpustage::touch::SwipeEvent&> signalClicked;
    signals::Signal<BaseButton&> signalPressed;
    signals::Signal<BaseButton&> signalRolledOver;
    signals::Signal<BaseButton&> signalRolledOut;
    signals::Signal<BaseButton&> signalGlobalReleased;  // a touch that pressed it has ended, wherever
    signals::Signal<> signalPulseFinish;

    virtual void setActive(bool active);
    bool isActive() const { return _active; }
    virtual void setVisible(bool visible);
    void setStatesEnabled(bool enabled) { _statesEnabled = enabled; }

    // Another node that takes the touches in the place of the display.
    void setHitProxy(std::shared_ptr<gpustage::CoreDisplay> display);
    void setTouchBorder(double x, double y);

    void setClickSoundClass(std::optional<platform::sound::SoundAsset> sound) { _clickSound = sound; }
    void soundEnabled(bool enabled) { _soundEnabled = enabled; }

    const std::shared_ptr<gpustage::s2d::Display2d>& getDisplay() const { return _display; }
    const std::shared_ptr<gpustage::CoreDisplay>& getHitDisplay() const { return _hitDisplay; }

    void pulseButton();
    void killPulse();
    virtual void tick(double dt);

protected:
    void setUp() override;

    // Overrides call this first, and then draw the look of the recorded state.
    virtual void setState(int state);
    virtual void applyPulse(double /*intensity*/) {}

    int _currentState = -1;

private:
    void touchH(const gpustage::touch::SwipeEvent& event);
    void rest();
    void touchEndedH(gpustage::touch::TouchData& touch);
    void playClick() const;

    std::shared_ptr<gpustage::s2d::Display2d> _display;
    std::shared_ptr<gpustage::CoreDisplay> _hitDisplay;
    std::optional<platform::sound::SoundAsset> _clickSound = platform::sound::SoundAsset{"vq.sfx::LobbyButtonClick"};
    std::optional<anim::GameTween> _pulse;
    int _halfPulses = 0;  // begun so far
    bool _active = true;
    bool _statesEnabled = true;
    bool _soundEnabled = true;
};

}  // namespace zel::ui::button
