/*
 * Draws a tier badge with a brighter copy over it, whose opacity swings while the button glows.
 * setUp() builds both pictures through setTier(), and must come before tick(), which uses the glow
 * picture unchecked. The first click ends the glow for good.
 */
#include "main/vip/VIPLaunchButton.h"

namespace client::vip {

VIPLaunchButton::VIPLaunchButton(const IThemeHelper& theme, Tier tier, bool glows)
    : _theme(theme), _tier(std::move(tier)) {
    if (glows) _glowTime = 0;
}

void VIPLaunchButton::setUp() {
    MediatedUIBox::setUp();
    getDisplay()->setTouch(true);
    getDisplay()->signalTouch.add(this, &VIPLaunchButton::touchH);
    setTier(_tier);
}

void VIPLaunchButton::setTier(const Tier& tier) {
    constexpr double SCALE = 0.4;
    constexpr double GLOW = 2;
    _tier = tier;
    const auto badge = [this] {
        const auto picture = _theme.picture(_tier->getVIPThemeLocationName());
        picture->setScale(SCALE, SCALE);
        return picture;
    };
    _glow = badge();
    _glow->getDisplay()->setColor(GLOW, GLOW, GLOW);
    removeChildren();
    with(sharedFrom(this), {badge(), _glow});
    tick(0);
}

// One second up, one second down.
void VIPLaunchButton::tick(double dt) {
    _glow->setVisible(_glowTime.has_value());
    if (!_glowTime) return;
    _glowTime = std::fmod(*_glowTime + dt, 2);
    // Opacity falls with the distance from second 1: 0 at 0 s, 0.5 at 0.5 s, 1 at 1 s, and 0.5
    // again at 1.5 s.
    _glow->alpha(1 - std::abs(*_glowTime - 1));
}

void VIPLaunchButton::touchH(const SwipeEvent& event) {
    constexpr double LIT = 1.2;
    const auto shine = [this](double light) { getDisplay()->setColor(light, light, light); };
    if (event.getType() == SwipeEvent::OVER) shine(LIT);
    if (event.getType() == SwipeEvent::OUT) shine(1);
    if (event.getType() != SwipeEvent::CLICK) return;
    _glowTime.reset();
    // With no glow time left, this hides the glow before anyone hears of the tap.
    tick(0);
    buttonTappedSignal.dispatch();
}

}  // namespace client::vip
