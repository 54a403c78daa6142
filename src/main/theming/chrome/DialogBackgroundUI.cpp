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

    const double scale = std::max(width / _backgroundQuad->getWidth(), height / _backgroundQuad->getHeight());
    const Point overhang{(_backgroundQuad->getWidth() * scale - width) / 2,
                         (_backgroundQuad->getHeight() * scale - height) / 2};
    _background->setScale(scale, scale);
    _background->setPosition(-overhang.x - _paddingL, -overhang.y - _paddingT);
    // On all four sides: the frame has round corners, beyond which the picture would show.
    const double border = _chromeBorderWidth;
    _background->setScissorRectangle(Rectangle{(overhang.x + border) / scale, (overhang.y + border) / scale,
                                               (width - 2 * border) / scale, (height - 2 * border) / scale});
}

}  // namespace client::theming::chrome
