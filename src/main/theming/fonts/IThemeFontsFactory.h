#pragma once
#include "main/ui/FontCore.h"

namespace client::theming::fonts {

// The fonts that a product chooses for itself. Every call makes a new item.
class IThemeFontsFactory {
public:
    virtual ~IThemeFontsFactory() = default;

    virtual FontCore::Font getMainAppFont() const = 0;
    virtual FontCore::Font getBalanceAmountFont() const = 0;
    virtual FontCore::Font getDoubleYourWinButtonFont() const = 0;
    virtual FontCore::Font getBetSelectorBetFont() const = 0;
    virtual std::string getMainAppFontBitmapName() const = 0;  // in the atlas of the interface

    virtual void registerFonts() const = 0;
    virtual void mapFonts(FontCore::Mappings& fontMappings) const = 0;  // what it enters wins
};

}  // namespace client::theming::fonts
