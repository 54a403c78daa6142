/*
 * Fills the screen with a layer for jackpot news and, where one was given, an experience bar.
 * show() and hide() restore and release the layer's textures along with the panel. showXpBar() and
 * hideXpBar() set the bar at once or start a fade, which tick() carries on and finishes. The bar
 * is ticked even while the panel is closed; the news is not.
 */
#include "main/ui/panels/hud/HudPanelPersistent.h"

#include "machine/DesignViewSafeZone.h"
#include "main/Core.h"
#include "main/ui/panels/hud/xp/XpBarComponent.h"
#include "zel/gpustage/texture/TextureManager.h"

namespace client::ui::panels::hud {

namespace {

constexpr double XP_BAR_FADE_SECONDS = 0.5;
// By design ratio: 16:9, 16:10, 3:2, 4:3, web.
constexpr std::array XP_BAR_SCALES{55.0 / 41, 55.0 / 41, 107.0 / 82, 107.0 / 82, 211.0 / 129};

}  // namespace

HudPanelPersistent::HudPanelPersistent(std::shared_ptr<xp::XpBarComponent> xpBar)
    : BasePanel(create<UIBox>()),
      _generalTextureGroup(Core::textureManager->createTextureGroup("HudPanel_generalTextureGroup")),
      _jackpotsLayer(create<JackpotWinnerNotificationsContainer>(_generalTextureGroup,
                                                                 Core::injector->getInstance<IThemeHelper>())),
      _xpBarComponent(std::move(xpBar)) {
    _jackpotsLayer->setFillMode();
    getUI()->addChild(_jackpotsLayer);
    // The design ratio serves as an index, so the scales must keep the order of its constants. The
    // first gives 0.8 * 55 / 41, about 1.07, and the last 0.8 * 211 / 129, about 1.31.
    setXPScaleFactor(0.8 * XP_BAR_SCALES[DesignViewSafeZone::getSnappedDesignRatioConstant()]);
    if (_xpBarComponent) {
        _xpBarComponent->attachCenterV();
        getUI()->addChild(_xpBarComponent);
    }
    resizeH();
}

void HudPanelPersistent::show() {
    BasePanel::show();
    _generalTextureGroup->restore();
    // Takes the screen size anew, since it may have changed while the panel was hidden.
    resizeH();
}

void HudPanelPersistent::hide() {
    _generalTextureGroup->release();
    BasePanel::hide();
}

void HudPanelPersistent::destroy() {
    _xpBarTween.reset();
    _generalTextureGroup->destroy();
}

void HudPanelPersistent::resizeH() {
    getUI()->setFixedSize(Core::screenWidth, Core::screenHeight);
    if (_xpBarComponent) _xpBarComponent->setOffset(0, 0);
}

void HudPanelPersistent::tick(double dt) {
    if (isOpen()) _jackpotsLayer->tick(dt);  // the news waits for the end of a bonus game
    if (!_xpBarComponent) return;
    if (_xpBarTween) {
        _xpBarTween->tick(dt);
        _xpBarComponent->alpha(_xpBarTween->getValue());
        if (_xpBarTween->isComplete()) {
            _xpBarTween.reset();
            // One line ends both fades: at alpha 0 the bar also becomes invisible, and at 1 it
            // stays visible.
            _xpBarComponent->visible(_xpBarComponent->alpha() > 0);
        }
    }
    _xpBarComponent->tick(dt);
}

void HudPanelPersistent::showXpBar(bool instant) {
    // A fade that still runs has to go first, or tick() would go on overwriting the alpha set
    // here.
    _xpBarTween.reset();
    if (!_xpBarComponent) return;
    // The bar must be visible before the fade starts, because tick() settles the visibility only
    // when the fade ends.
    _xpBarComponent->visible(true);
    if (instant) _xpBarComponent->alpha(1);
    if (_xpBarComponent->alpha() < 1) _xpBarTween = GameTween::fromTo(0, 1, XP_BAR_FADE_SECONDS);
}

void HudPanelPersistent::hideXpBar(bool instant) {
    _xpBarTween.reset();
    if (!_xpBarComponent) return;
    if (instant) {
        _xpBarComponent->alpha(0);
        _xpBarComponent->visible(false);
    } else {
        // Starts from the present alpha, so hiding a bar that is half faded in does not make it
        // flash up.
        _xpBarTween = GameTween::fromTo(_xpBarComponent->alpha(), 0, XP_BAR_FADE_SECONDS);
    }
}

void HudPanelPersistent::setXPScaleFactor(double value) {
    if (!_xpBarComponent) return;
    _xpBarComponent->setXPScaleFactor(value);
    // The offset is read after the new scale is set, and the bar is attached again with it.
    _xpBarComponent->attachLeft(_xpBarComponent->getInternalOffset());
}

Point HudPanelPersistent::getXPBarCenterPoint() const {
    // Without a bar, callers get a point near the lower right corner: {1080, 710} on a screen of
    // 1280 by 720.
    if (!_xpBarComponent) return {Core::screenWidth - 200, Core::screenHeight - 10};
    const Rectangle bounds = _xpBarComponent->getGlobalBounds();
    // The 40 units grow with the bar: with offset 5, left edge 100 and scale 1.5, x is 5 + 100 +
    // 60 = 165. The y is the top edge of the bar's bounds.
    return {_xpBarComponent->getOffsetX() + bounds.x + 40 * _xpBarComponent->getXPScaleFactor(), bounds.y};
}

}  // namespace client::ui::panels::hud
