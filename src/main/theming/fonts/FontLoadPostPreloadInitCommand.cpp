/*
 * Announces the atlas fonts by name, then draws the missing glyph sets into the persistent texture
 * group and announces each one. The command only reads the model: it is the handling of the
 * dispatched events that registers the fonts there.
 */
#include "main/theming/fonts/FontLoadPostPreloadInitCommand.h"

#include "main/textures/TextureGroupTypes.h"
#include "main/theming/fonts/BitmapFontDataEvent.h"
#include "main/theming/fonts/BitmapFontEvent.h"
#include "zel/gpustage/texture/TextureManager.h"
#include "zel/gpustage/texture/bitmaptext/BitmapTextData.h"

namespace client::theming::fonts {

void FontLoadPostPreloadInitCommand::execute() {
    using zel::gpustage::texture::bitmaptext::BitmapTextData;
    // Comes before the check of the group, so the atlas fonts are offered even when there is no
    // group to draw glyph sets into.
    _eventBus.dispatchEvent(BitmapFontEvent(BitmapFontEvent::REGISTER, FontCore::getBitmapFontsToRegister()));
    const auto group =
        _textureManager.getTextureGroupByID(textures::TextureGroupTypes::APPMAIN_PERSISTENT_TEXTURE_GROUP);
    if (!group) return;

    const FontCore::Font balance = _themeFonts.getBalanceAmountFont();
    const FontCore::Font plain = _themeFonts.getMainAppFont();
    const platform::drawing::FilterList outline{
        platform::drawing::GlowFilter{.color = 0x000000, .blurX = 3, .blurY = 3, .strength = 5, .quality = 3}};
    const std::string digits = BitmapTextData::NUMERIC;
    const std::string separators = "., /\u00A0";
    const std::string amounts = digits + separators + "MK";
    // Glyphs are drawn as textures at one size and colour, so the same amounts at 30 and at 21
    // need a set each. A set holds only the characters listed for it; a text that needs another
    // must have it added here.
    const struct {
        const char* id;
        TextStyle style;
        std::string characters;
    } glyphSets[] = {
        {"NUMBER_COUNTER", {balance, 30, 0xFFFFFF}, amounts},
        {"NUMBER_COUNTER_2", {balance, 21, 0xFFFFFF}, amounts},
        {"WIN_BUT", {balance, 57, 0xFFFFFF, outline}, amounts},
        {"GAME_PAYS", {plain, 15, 0xFFFFFF}, digits + separators + BitmapTextData::ALPHA_UPPER},
        {"KEYS_FONT", {plain, 28, 0x000000}, digits},
    };
    for (const auto& [id, style, characters] : glyphSets) {
        // Makes a repeated run cheap: a set that is still registered is not drawn again, only one
        // whose group has been cleared since.
        if (_model.getBitmapTextData(id)) continue;
        const auto glyphs = std::make_shared<BitmapTextData>(group, style, characters);
        _eventBus.dispatchEvent(BitmapFontDataEvent(BitmapFontDataEvent::REGISTER, id, glyphs));
    }
}

}  // namespace client::theming::fonts
