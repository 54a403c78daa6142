/*
 * Looks a font up in FontCore::fontMappings at each call, so entries added later are found too; an
 * id without an entry gives null.
 */
#pragma once
#include "main/ui/FontCore.h"
#include "zel/font/IFontItemRepository.h"

namespace client::theming::fonts {

// Lets style sheets name the game's fonts.
class FontCoreFontItemModel : public zel::font::IFontItemRepository {
public:
    std::shared_ptr<const zel::font::FontItem> getFontById(const std::string& id) const override {
        const auto found = FontCore::fontMappings.find(id);
        return found == FontCore::fontMappings.end() ? nullptr : found->second;
    }
};

}  // namespace client::theming::fonts
