/*
 * Builds a message box that counts down its own time. tick() lowers _timeLeft past zero, and the
 * negative part drives the fade; touchH() only sets a flag, so the owner learns of a tap from the
 * next tick().
 */
#include "main/ui/panels/tip/touchtip/TouchTipItem.h"

#include "main/Core.h"
#include "main/theming/IThemeHelper.h"
#include "main/ui/FontCore.h"
#include "main/ui/UIHelper.h"

namespace client::ui::panels::tip::touchtip {

namespace {

constexpr double TIP_PADDING = 20;
constexpr double TIP_FADE_SECONDS = 0.4;

}  // namespace

TouchTipItem::TouchTipItem(const std::string& message, double time, TextureGroup& textureGroup, double fontSize)
    : _timeLeft(time) {
    // Covers the screen wherever the tip lies, and lets the tap through.
    const auto hitArea = create<Container2d>();
    hitArea->setTouch(true, false);
    // Reaches one screen to each side of the tip's corner: with a screen 800 wide and the tip at
    // 300, it spans -500 to 1100.
    hitArea->setTounchBounds(
        Rectangle{-Core::screenWidth, -Core::screenHeight, 2 * Core::screenWidth, 2 * Core::screenHeight});
    hitArea->signalTouch.add(this, &TouchTipItem::touchH);
    _chromeUI->getContainer()->addChild(hitArea);

    const auto text = UIHelper::createText(sharedFrom(&textureGroup), true);
    if (message.find('\n') != std::string::npos) text->setMultiline(true, false);
    UIHelper::setup(TextStyle(FontCore::razevudEzar, fontSize, 0xFFFFFF), message);
    const auto padded = with(create<UIBox>(), {text});
    const double widest = Core::screenWidth - 4 * TIP_PADDING;
    // On a screen 480 wide, text beyond 400 wraps; with its padding the box takes 440.
    if (text->getWidth() > widest) text->setLineWidth(widest);
    padded->setPadding(TIP_PADDING);
    Core::injector->getInstance<IThemeHelper>().createTipBackground(*_chromeUI);
    _chromeUI->addChild(padded);
}

void TouchTipItem::touchH(const SwipeEvent& event) {
    if (event.getType() == SwipeEvent::CLICK && _timeLeft > 0) _isTapped = true;
}

bool TouchTipItem::tick(double dt) {
    _timeLeft -= dt;
    // 0.1 seconds into the fade, _timeLeft is -0.1 and alpha 1 - 0.25 = 0.75.
    if (_timeLeft <= 0) _chromeUI->alpha(std::max(1 + _timeLeft / TIP_FADE_SECONDS, 0.0));
    return _isTapped || _timeLeft < -TIP_FADE_SECONDS;
}

}  // namespace client::ui::panels::tip::touchtip
