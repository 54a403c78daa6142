/*
 * Makes and destroys the bitmap glyphs for the numbers on stickers. Creating them sets up one
 * texture group in StickersModel, draws a glyph set into it for each row of a table, and registers
 * each set under its name through an event. The group in the model also tells whether the glyphs
 * exist, so creating twice does nothing, and after a destroy they can be created anew.
 */
#include "main/stickers/commands/StickerTexturesCommands.h"

#include "main/Core.h"
#include "main/theming/fonts/BitmapFontDataEvent.h"
#include "main/ui/FontCore.h"
#include "zel/gpustage/texture/TextureManager.h"
#include "zel/gpustage/texture/bitmaptext/BitmapTextData.h"

namespace client::stickers::commands {

namespace {

// The glyph sets hold these characters and no others, so a label such as "3/10" or "1.5M" can be
// drawn, but one with a "B" cannot.
constexpr const char* CHARACTERS = "1234567890., /MK";

struct Figures {
    const char* name;
    const FontCore::Font& font;
    double size;
    std::uint32_t glow;
    double blur;
    double strength;
};

const Figures FIGURES[] = {
    {"STICKER_LABEL_TEXT", FontCore::mainAppFont, 20, 0xFFFFFF, 1, 3},
    {"STICKER_ACHIEVEMENT_BET_TEXT", FontCore::calibriBoldFont, 36, 0x004046, 5, 10},
    {"STICKER_ACHIEVEMENT_SPIN_TEXT", FontCore::calibriBoldFont, 30, 0x004604, 5, 10},
    {"STICKER_ACHIEVEMENT_WIN_STREAK_TEXT", FontCore::calibriBoldFont, 32, 0x004604, 5, 10},
    {"STICKER_ACHIEVEMENT_LOSE_STREAK_TEXT", FontCore::calibriBoldFont, 28, 0x460000, 5, 10},
    {"STICKER_ACHIEVEMENT_WIN_COUNT_TEXT", FontCore::calibriBoldFont, 36, 0x004604, 5, 10},
};

}  // namespace

void CreateStickerTexturesCommand::execute() {
    using platform::drawing::FilterList, platform::drawing::GlowFilter;
    using theming::fonts::BitmapFontDataEvent;
    using zel::gpustage::texture::bitmaptext::BitmapTextData;
    constexpr std::uint32_t WHITE = 0xFFFFFF;
    // A reference, so that the assignment below stores the group in the model.
    auto& group = _model.globalStickerTextureGroup;
    if (group) return;
    group = Core::textureManager->createTextureGroup("StickerFactory_texturegroup");
    for (const Figures& figures : FIGURES) {
        const FilterList filters{GlowFilter{
            .color = figures.glow, .blurX = figures.blur, .blurY = figures.blur, .strength = figures.strength}};
        const auto glyphs =
            std::make_shared<BitmapTextData>(group, TextStyle(figures.font, figures.size, WHITE, filters), CHARACTERS);
        _eventBus.dispatchEvent(BitmapFontDataEvent(BitmapFontDataEvent::REGISTER, figures.name, glyphs));
    }
}

void DestroyStickerTexturesCommand::execute() {
    // The model lets go of the group before it is destroyed, so nobody finds a dead group there,
    // and a second call does nothing.
    if (const auto group = std::exchange(_model.globalStickerTextureGroup, nullptr)) group->destroy();
}

}  // namespace client::stickers::commands
