#include "machine/theme/zazavizuriro/Lettering.h"

#include "main/ui/FontCore.h"

namespace machine::theme::zazavizuriro {

TextStyle Lettering::style(double size, std::uint32_t color, bool shadowed) {
    using namespace platform::drawing;
    constexpr std::uint32_t INK = 0x2B0A24;
    const double outline = std::max(4.0, size / 8);
    FilterList filters{GlowFilter{.color = INK, .blurX = outline, .blurY = outline, .strength = 12, .quality = 2}};
    if (shadowed) filters.push_back(DropShadowFilter{.color = INK, .strength = 0.79});
    return {FontCore::rioFont, size, color, std::move(filters), false, "center", -0.3 * size};
}

std::shared_ptr<Text2d> Lettering::write(Container2d& parent, const std::shared_ptr<TextureGroup>& group,
                                         const std::string& label, const TextStyle& style, Point middle,
                                         double fitWidth) {
    const auto text = create<Text2d>(group);
    text->setFormat(style.getFormat(), style.getFont()->isDeviceFont(), true);
    if (style.getFilters()) text->setFilter(*style.getFilters());
    if (label.find('\n') != std::string::npos) text->setMultiline(true, false);
    text->setFitMode(Text2d::SCALE_FIT, fitWidth);
    rewrite(*text, label);
    text->setPosition(middle.x, middle.y);
    parent.addChild(text);
    return text;
}

void Lettering::rewrite(Text2d& text, const std::string& label) {
    text.setText(label);
    text.setPivot(text.getTextWidth() / 2, text.getTextHeight() / 2);
}

}  // namespace machine::theme::zazavizuriro
