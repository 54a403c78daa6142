/*
 * Serves the theme's fonts from three embedded faces. The getters wrap a face's family name in a
 * new font item, while mapFonts() enters such items in a table under that same family name, by
 * which they can then be looked up.
 */
#pragma once
#include "fonts/EmbeddedFont.h"
#include "main/theming/fonts/IThemeFontsFactory.h"
#include "platform/files/Folders.h"

namespace client::theming::fonts {

// A round face for sentences, a heavy one for labels and one for amounts.
class GlobalThemeFontsFactory : public IThemeFontsFactory {
public:
    FontCore::Font getMainAppFont() const override { return item(MAIN); }
    FontCore::Font getBalanceAmountFont() const override { return item(DIGITS); }
    FontCore::Font getDoubleYourWinButtonFont() const override { return item(BOLD); }
    FontCore::Font getBetSelectorBetFont() const override { return item(DIGITS); }
    // The family name doubles as the name of the bitmap font, so the atlas must hold the font
    // under exactly this name for it to be registered.
    std::string getMainAppFontBitmapName() const override { return MAIN.family; }

    void registerFonts() const override {
        for (const auto& face : {MAIN, DIGITS}) face.registerFont(platform::files::Folders::application());
    }

    // Assigns by key, so an entry already there under the same family is replaced.
    void mapFonts(FontCore::Mappings& fontMappings) const override {
        for (const auto& face : {MAIN, BOLD, DIGITS}) fontMappings[face.family] = item(face);
    }

private:
    static constexpr auto MAIN = ::fonts::TrebuchetMSFont;
    static constexpr auto BOLD = ::fonts::TrebuchetMSBoldFont;
    static constexpr auto DIGITS = ::fonts::AAdigitFont;

    static FontCore::Font item(::fonts::EmbeddedFont face) {
        return std::make_shared<zel::font::BasicFontItem>(face.family);
    }
};

}  // namespace client::theming::fonts
