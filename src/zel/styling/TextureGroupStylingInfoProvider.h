/*
 * Looks up a screen's styles, and the path of their source, as text in the metadata of its texture
 * group. The two keys are joined once, on construction, but the metadata is asked anew on each
 * call. The prefix "shop" gives "shop.styles" and "shop.stylesSrc".
 */
#pragma once
#include <memory>

#include "zel/styling/IAutoStylingInfoProvider.h"

namespace zel::gpustage::texture {
class TextureGroup;
}

namespace zel::styling {

// Styles that came with a screen's textures, as metadata of their atlas.
class TextureGroupStylingInfoProvider : public IAutoStylingInfoProvider {
public:
    static constexpr const char* DEFAULT_STYLES_POSTFIX = ".styles";
    static constexpr const char* DEFAULT_STYLES_SRC_POSTFIX = ".stylesSrc";

    TextureGroupStylingInfoProvider(std::shared_ptr<gpustage::texture::TextureGroup> textureGroup,
                                    const std::string& prefix,
                                    const std::string& stylesPostfix = DEFAULT_STYLES_POSTFIX,
                                    const std::string& sourcePostfix = DEFAULT_STYLES_SRC_POSTFIX);

    std::optional<std::string> getInitialStyles() const override { return metaText(_stylesKey); }
    std::optional<std::string> getStylesSourcePath() const override;

private:
    // Metadata that isn't text counts as missing and gives no value.
    std::optional<std::string> metaText(const std::string& key) const;

    // Shared, so the textures' group lives at least as long as this provider.
    std::shared_ptr<gpustage::texture::TextureGroup> _textureGroup;
    std::string _stylesKey;
    std::string _sourceKey;
};

}  // namespace zel::styling
