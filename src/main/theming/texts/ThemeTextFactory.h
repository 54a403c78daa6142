#pragma once
#include "main/theming/fonts/BitmapFontModel.h"
#include "main/theming/texts/ITextContextStyleApplicator.h"
#include "main/theming/texts/ITextStyleApplicator.h"
#include "main/theming/texts/IThemeTextFactory.h"

namespace client::theming::texts {

// Makes a text for a look, in a bitmap font where one of that name is registered, and styles it by that look.
class ThemeTextFactory : public IThemeTextFactory {
public:
    ThemeTextFactory(const ITextStyleApplicator& applicator, const ITextContextStyleApplicator& contextApplicator,
                     const fonts::BitmapFontModel& bitmapFonts)
        : _applicator(applicator), _contextApplicator(contextApplicator), _bitmapFonts(bitmapFonts) {}

    Text produceText(const std::shared_ptr<TextureGroup>& textureGroup, const std::string& label,
                     const TextLook& look) const override;
    void style(IText& text, const TextLook& look) const override;
    std::string getStyleColor(std::string_view id) const override;

private:
    Text createBitmapText(std::string_view font) const;  // null unless such a font is registered

    const ITextStyleApplicator& _applicator;
    const ITextContextStyleApplicator& _contextApplicator;
    const fonts::BitmapFontModel& _bitmapFonts;
};

}  // namespace client::theming::texts
