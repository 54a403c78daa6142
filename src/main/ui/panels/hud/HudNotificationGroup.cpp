/*
 * Runs a button with an icon, a notice that hops and a burst of stars. setUp() makes the button
 * that tick(), the burst and destroy() use, so it has to run first. Each tick moves the burst,
 * then the notice, then the subclass's button animations if they are enabled. A hop is two tweens,
 * up and back, followed by a pause; showing, hiding or a change of verbosity drops both and puts
 * the notice back at rest.
 */
#include "main/ui/panels/hud/HudNotificationGroup.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/ui/panels/tip/touchtip/TouchTipManagerPanel.h"

namespace client::ui::panels::hud {

void HudNotificationGroup::setUp() {
    _button = _theme.button(_textureGroup, "", {.contexts = {StyleContextTypes::HUD}, .id = getButtonStyle()});
    _button->signalClicked.add(this, [this] { signalClicked.dispatch(); });
    addChild(_button->getUI());
    createIcon();
    addChild(_buttonOverlay);
    createNotificationIcon();
    // Besides hiding the notice, this places it at its rest position before it is first shown.
    notificationHide();
    _burst.attach(_button, *getContainer());
}

// It turns and swells about its middle.
void HudNotificationGroup::createIcon() {
    const auto quad = GpuHelper::quad2dFromTexture(_theme.globalGuiTextureGroup().getTextureId(getIconTextureID()));
    quad->setPivot(quad->getWidth() / 2, quad->getHeight() / 2);
    addChild(_icon = create<UIQuad>(quad));
}

void HudNotificationGroup::notificationShow() {
    if (!_notificationBox) return;
    // Without a delay left over, the first hop begins with the next tick of a verbose group.
    _notificationDelay = 0;
    resetPositions();
    _notificationBox->setVisible(true);
}

void HudNotificationGroup::notificationHide() {
    if (!_notificationBox) return;
    resetPositions();
    _notificationBox->setVisible(false);
}

void HudNotificationGroup::setVerbose(bool verbose) {
    _isVerbose = verbose;
    resetPositions();
}

void HudNotificationGroup::resetPositions() {
    _kickUpTween.reset();
    _bounceTween.reset();
    // A notice that stands still rests at 0, and a hopping one at the restY of its hop.
    _notificationTweenValue = _isVerbose ? hop().restY : 0;
    if (_notificationBox) updateNotificationPosition();
}

void HudNotificationGroup::tick(double dt) {
    _burst.tick(dt);
    tickNotification(dt);
    if (buttonAnimationsEnabled) updateButtonAnimations(dt);
}

void HudNotificationGroup::tickNotification(double dt) {
    if (!_notificationBox || !_notificationBox->getVisible()) return;
    _notificationDelay -= dt;
    if (_notificationDelay > 0 || !_isVerbose) return;
    updateNotificationTweens(dt);
    updateNotificationPosition();
}

void HudNotificationGroup::updateNotificationTweens(double dt) {
    const auto [restY, height, seconds, hold] = hop();
    if (!_kickUpTween) _kickUpTween = GameTween(restY, -height, seconds, TweenFcn::outQuad);
    // The finished tween is kept until the whole hop is over, as it marks that the way up is done
    // and the way back is due.
    if (!_kickUpTween->isComplete()) {
        _kickUpTween->tick(dt);
        _notificationTweenValue = _kickUpTween->getValue();
        return;
    }
    if (!_bounceTween) {
        _bounceTween = GameTween(restY - height, height, seconds, TweenFcn::outBounce);
        _bounceTween->setDelay(hold);
    }
    _bounceTween->tick(dt);
    _notificationTweenValue = _bounceTween->getValue();
    if (!_bounceTween->isComplete()) return;
    _kickUpTween.reset();
    _bounceTween.reset();
    _notificationDelay = BOUNCE_INTERVAL_SEC;
}

void HudNotificationGroup::enableHudPanelButton(bool enabled) {
    _button->setActive(enabled);
    _button->enabled(enabled);
    enabled ? _icon->getQuad().removeDarkening() : _icon->getQuad().darkenChildren({});
}

void HudNotificationGroup::activateDisabledPrompt() {
    constexpr double TIP_SECONDS = 2;
    enableHudPanelButton(false);
    // The button is switched off by now, so the group's own display has to take the click that
    // opens the tip.
    getDisplay()->setTouch(true);
    getDisplay()->signalTouch.add(this, [](const SwipeEvent& event) {
        if (event.getType() != SwipeEvent::CLICK) return;
        Gui::touchTip->openTip(Core::localString->load("New prize system can be re-enabled via Settings."),
                               TIP_SECONDS);
    });
}

void HudNotificationGroup::destroy() {
    // The listener captures this group, and the button is shared and may live longer, so the link
    // is cut before the group goes.
    _button->signalClicked.removeOwner(*this);
    _burst.stop();
    MediatedUIBox::destroy();
}

}  // namespace client::ui::panels::hud
