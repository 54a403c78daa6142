/*
 * Draws a tab as two finished boxes, one per state, and lets DualButton switch between them. The
 * public constructor has makeLooks() build both boxes and passes them to the private one, which
 * wraps the display of each in a button. The pair then goes into _ui, a box of the same fixed
 * size, which is what getUI() gives to a layout.
 */
#include "main/ui/tabs/ChromeUITabItem.h"

#include "main/Gui.h"
#include "main/ui/CommonStyleHelper.h"
#include "main/ui/Palette.h"
#include "main/ui/UIHelper.h"
#include "zel/layout/UIDisplayFill.h"

namespace client::ui::tabs {

ChromeUITabItem::ChromeUITabItem(TextureGroup& textureGroup, const std::string& labelText, double tabWidth,
                                 double tabHeight, double paddingL)
    : ChromeUITabItem(makeLooks(textureGroup, labelText, {tabWidth, tabHeight}, paddingL)) {}

// The base is initialised before _looks, so looks is still whole when its displays are read. From
// the move on it is empty, and the body has to use _looks.
ChromeUITabItem::ChromeUITabItem(Looks looks)
    : DualButton(create<BaseButton>(looks.on->getDisplay()), create<BaseButton>(looks.off->getDisplay()), false),
      _looks(std::move(looks)) {
    _ui->setFixedSize(_looks.on->getWidth(), _looks.on->getHeight());
    _ui->getContainer()->addChild(getDisplay());
}

ChromeUITabItem::Looks ChromeUITabItem::makeLooks(TextureGroup& textureGroup, const std::string& labelText, Point size,
                                                  double paddingL) {
    constexpr double TEXT_MARGIN = 14;
    constexpr std::uint32_t ON_GOLD = 0x5A2206;
    const auto look = [&](const char* textureId, const TextStyle& style, std::uint32_t color) {
        const auto face =
            GpuHelper::quadSlice2dFromTexture(Gui::guiTextureGroup->getTextureId(textureId), 10, 20, 20, 0);
        const auto text = UIHelper::createText(sharedFrom(&textureGroup), true);
        // The text gets what the left padding and a margin on both sides leave: 150 - 0 - 2 * 14 =
        // 122 for a tab of the default size.
        text->setFitMode(UIText::SCALE_FIT, size.x - paddingL - 2 * TEXT_MARGIN);
        text->setMultiline(true, false);
        UIHelper::setup(style, base::text::toUpper(labelText));
        text->setAlignH(UIObject::CENTER);
        text->setColor(color);
        const auto label = with(create<UIBox>(), {text});
        label->setPaddingL(paddingL);
        const auto box = create<UIBox>();
        box->setFixedSize(size.x, size.y);
        return with(box, {create<zel::layout::UIDisplayFill>(face), label});
    };
    return {look("tabs.TabBgOnA", Gui::commonStyleHelper->STYLE_TAB_ACTIVE, ON_GOLD),
            look("tabs.TabBgOffA", Gui::commonStyleHelper->STYLE_TAB_INACTIVE, Palette::CREAM)};
}

}  // namespace client::ui::tabs
