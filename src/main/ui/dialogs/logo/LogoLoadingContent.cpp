/*
 * Puts the splash together in one container, in the units of its picture, so that the owner can
 * scale it as a whole. The constructor adds the picture and a hidden bar, and places the status
 * line without adding it. initStatus() gives that line its font and puts it on top. After that the
 * owner switches the bar and the text as time goes on.
 */
#include "main/ui/dialogs/logo/LogoLoadingContent.h"

#include "main/Core.h"
#include "theme/settings/ThemeSettings.h"

namespace client::ui::dialogs::logo {

using ::theme::settings::ThemeSettings;

LogoLoadingContent::LogoLoadingContent(const std::shared_ptr<TextureGroup>& textureGroup,
                                       const TextureGroup& bgTextureGroup)
    : _container(create<Container2d>()),
      _splash(GpuHelper::quad2dFromTexture(bgTextureGroup.getTextureId("SplashScreen"))),
      _bar(create<Container2d>()),
      _barFill(GpuHelper::colorQuad(*textureGroup, 0xFFFFFF)),
      _status(create<Text2d>(textureGroup, true)) {
    _container->addChild(_splash);

    const auto frame = GpuHelper::colorQuad(*textureGroup, 0x000000);
    // 406 by 26, moved up and left by 3: a border of 3 remains around the fill of 400 by 20.
    frame->setDimensions(BAR_WIDTH + 2 * BAR_FRAME, BAR_HEIGHT + 2 * BAR_FRAME);
    frame->setPosition(-BAR_FRAME, -BAR_FRAME);
    _barFill->setDimensions(BAR_WIDTH, BAR_HEIGHT);
    // The frame goes in first, so that the fill lies over it.
    _bar->addChild(frame);
    _bar->addChild(_barFill);
    _bar->setPosition(getWidth() / 2 - BAR_WIDTH / 2 - BAR_FRAME, ThemeSettings::LOADING_BAR_VERTICAL_OFFSET);
    _container->addChild(_bar);
    hideBar();

    // Aligned left, the word stays in place while dots are added at its end.
    _status->setAlign("left");
    _status->setPosition(getWidth() / 2 + ThemeSettings::LOADING_TEXT_HORIZONTAL_OFFSET,
                         ThemeSettings::LOADING_TEXT_VERTICAL_OFFSET);
}

void LogoLoadingContent::setPercent(double percent) {
    // The bar doesn't shrink: after 0.6 a report of 0.4 leaves it 240 wide. Values over 1 fill it
    // and no more.
    _highestPercent = std::max(_highestPercent, percent);
    _barFill->setDimensions(BAR_WIDTH * std::min(_highestPercent, 1.0), BAR_HEIGHT);
}

std::shared_ptr<Display2d> LogoLoadingContent::getDisplay() const {
    return _container;
}

// The constructor already uses it to place the bar and the text, so _splash has to be set by then.
double LogoLoadingContent::getWidth() const {
    return _splash->getWidth();
}

double LogoLoadingContent::getHeight() const {
    return _splash->getHeight();
}

void LogoLoadingContent::hideBar() {
    _bar->setVisible(false);
}

void LogoLoadingContent::showBar() {
    _bar->setVisible(true);
}

void LogoLoadingContent::setStatus(const std::string& text) {
    if (text == _statusText) return;  // it is set every frame, and drawn anew every time
    _status->setText(text);
    // A word that is longer than the English one stands in the middle too; its further dots don't move it.
    if (std::exchange(_statusText, text).empty()) {
        // Done only when the line was empty before, and after setText(), as it needs the new
        // width. In a picture 1000 wide a text of 300 would be centred at 350; the line moves
        // there only if it stood further right.
        _status->setPosition(std::min(_status->x(), (getWidth() - _status->getTextWidth()) / 2), _status->y());
    }
}

void LogoLoadingContent::initStatus(std::shared_ptr<const zel::font::FontItem> font, double fontSize,
                                    std::uint32_t fontColor) {
    const TextStyle style(std::move(font), fontSize, fontColor);
    _status->setFormat(style.getFormat(), style.getFont()->isDeviceFont());
    // A picture 1000 high on a screen 500 high gives 0.5.
    _status->setQuality(Core::screenHeight / getHeight());  // it is as small as the splash is on the screen
    _container->addChild(_status);
}

}  // namespace client::ui::dialogs::logo
