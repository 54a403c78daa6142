/*
 * Lays content out in the screen pixels of one moment, then scales that layout to whatever size
 * the screen has later. The constructor takes the reference size, initialise() makes the texture
 * group, and a subclass then hands its content to initialiseFullScreenUI(). After that resizeH()
 * changes only scales and box sizes. The layout is flattened once open and unflattened before it
 * closes.
 */
#include "main/ui/dialogs/FullScreenDialog.h"

#include "main/Core.h"
#include "main/ui/UIHelper.h"
#include "zel/gpustage/texture/TextureManager.h"

namespace client::ui::dialogs {

FullScreenDialog::FullScreenDialog(double designWidth, double designHeight) {
    calcLetterBox(designWidth, designHeight);
    setModal(false);  // its backdrop does that
}

void FullScreenDialog::calcLetterBox(double designWidth, double designHeight) {
    _referenceScreen = {double(Core::screenPixelWidth), double(Core::screenPixelHeight)};
    // The smaller ratio wins, so that nothing is cut off: a design of 1000 x 500 on 1500 x 1000
    // pixels gives min(1.5, 2) = 1.5 and takes 1500 x 750.
    _scaleRatio = std::min(Core::screenPixelWidth / designWidth, Core::screenPixelHeight / designHeight);
}

void FullScreenDialog::initialise() {
    _fullscreenTextureGroup = Core::textureManager->createTextureGroup("fullscreenDialog");
    _fullscreenTextureGroup->setQuality(1 / Core::dpiScale);
}

void FullScreenDialog::initialiseFullScreenUI(std::shared_ptr<UIObject> contentUI) {
    _contentUI = std::move(contentUI);
    fillChrome();
    _scaledUI->setFixedSize(0, 0);
    _scaledUI->addChild(_chrome);

    const auto closeButton =
        themeHelper().getCloseButton(_textureGroup, {StyleContextTypes::DIALOG_STRETCHED_FULL_SCREEN});
    closeButton->signalClicked.add(this, &FullScreenDialog::closeButtonClickedH);
    _unscaledUI->addChild(closeButton->getUI());

    initialisePopup(with(create<UIBox>(), {_scaledUI, _unscaledUI}));
    resizeH();
}

void FullScreenDialog::fillChrome() {
    _chrome->setAlign(UIObject::LEFT, UIObject::TOP);
    const auto backdrop = UIHelper::createSolidFill(_textureGroup, 0x000000);
    backdrop->getDisplay()->setTouch(true);
    _chrome->addChild(backdrop);
    // Read only here, so a subclass has to set its background before it calls
    // initialiseFullScreenUI().
    if (_background) {
        _background->attachLeft();
        _background->attachTop();
        const bool fills = _background_mode == BACKGROUND_MODE_FILL;
        _chrome->addChild(fills ? UIHelper::scaleQuadUpToFullScreen(_background)
                                : UIHelper::scaleQuadToFullScreen(_background));
    }
    _chrome->addChild(_contentUI);
}

void FullScreenDialog::resizeH() {
    _chrome->setFixedSize(_referenceScreen.x, _referenceScreen.y);
    _contentUI->setFixedSize(_referenceScreen.x, _referenceScreen.y);
    // A reference of 2000 x 1000 on a screen of 1000 x 500 units gives 0.5 both ways; at 1000 x
    // 800 units the height alone would go to 0.8.
    _scaledUI->setScale(Core::screenWidth / _referenceScreen.x, Core::screenHeight / _referenceScreen.y);
    _unscaledUI->setFixedSize(Core::screenWidth, Core::screenHeight);
}

void FullScreenDialog::startOpen(bool animated) {
    // Cleared before the base reads it, so preventAnimatedOpen() has no effect here.
    _preventAnimatedOpen = false;
    PopupDialog::startOpen(animated);
}

void FullScreenDialog::endOpen() {
    PopupDialog::endOpen();
    if (isOpen()) _chrome->getContainer()->flatten();
}

void FullScreenDialog::startClose(bool /*animated*/) {
    _chrome->getContainer()->unflatten();
    _preventAnimatedClose = false;
    // Animated whatever the caller asked for; only a cleared _popupActive, as after quickClose(),
    // still closes it without the zoom.
    PopupDialog::startClose(true);
}

void FullScreenDialog::destroy() {
    if (const auto group = std::exchange(_fullscreenTextureGroup, nullptr)) group->destroy();
    PopupDialog::destroy();
}

}  // namespace client::ui::dialogs
