#include "main/theming/chrome/DialogBackgroundUI.h"

#include "main/Gui.h"
#include "main/theming/IThemeHelper.h"

namespace client::theming::chrome {

void DialogBackgroundUI::setUp() {
    UIBox::setUp();
    addBackground();
}

void DialogBackgroundUI::addBackground() {
    _backgroundQuad = GpuHelper::quad2dFromTexture(Gui::guiTextureGroup->getTextureId(_bgTextureId));
    _background->addChild(_backgroundQuad);
    // In a leaf of no size: the layout keeps it behind later children, and leaves its place and scale alone.
    const auto holder = create<UIBox>();
    holder->getContainer()->addChild(_background);
    holder->attachLeft();
    holder->attachTop();
    addChild(holder);
    addVignette();
}

void DialogBackgroundUI::addVignette() {
    constexpr double SLICE = 85;
    addChild(IThemeHelper::nineSlice("dialogs.VignettingOverlay", SLICE));
}

void DialogBackgroundUI::processParentSize() {
    UIBox::processParentSize();
    if (!_parent) return;
    const double width = _parent->getInnerWidth();
    const double height = _parent->getInnerHeight();
    const bool hasRoom = std::min(width, height) > 2 * _chromeBorderWidth;
    _background->setVisible(hasRoom);
    if (!hasRoom) return;

    const Point picture{_backgroundQuad->getWidth(), _backgroundQuad->getHeight()};
    const Point ratio{width / picture.x, height / picture.y};
    const double scale = std::max(ratio.x, ratio.y);
    _background->setScale(scale, scale);
    _background->setPosition((width - picture.x * scale) / 2 - _paddingL, (height - picture.y * scale) / 2 - _paddingT);
    // What hangs over is cut at the border. Along the other axis the frame covers the picture's own edge.
    const Point shown{width / ratio.y, height / ratio.x};
    const double border = _chromeBorderWidth / scale;
    _background->setScissorRectangle(
        Rectangle{(picture.x - shown.x) / 2, (picture.y - shown.y) / 2, shown.x, shown.y}.inflated(-border, -border));
}

}  // namespace client::theming::chrome
