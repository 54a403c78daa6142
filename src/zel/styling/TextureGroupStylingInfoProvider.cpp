#include "zel/styling/TextureGroupStylingInfoProvider.h"

#include "zel/gpustage/texture/TextureGroup.h"
#include "zel/styling/StylingHelpers.h"

namespace zel::styling {

TextureGroupStylingInfoProvider::TextureGroupStylingInfoProvider(
    std::shared_ptr<gpustage::texture::TextureGroup> textureGroup, const std::string& prefix,
    const std::string& stylesPostfix, const std::string& sourcePostfix)
    : _textureGroup(std::move(textureGroup)), _stylesKey(prefix + stylesPostfix), _sourceKey(prefix + sourcePostfix) {}

// An atlas may have been downloaded: only a developer lets it name a file of his computer.
std::optional<std::string> TextureGroupStylingInfoProvider::getStylesSourcePath() const {
    return StylingHelpers::liveStyler ? metaText(_sourceKey) : std::nullopt;
}

std::optional<std::string> TextureGroupStylingInfoProvider::metaText(const std::string& key) const {
    const base::Value value = _textureGroup->getMetaData(key);
    return value.isText() ? std::optional(value.toText()) : std::nullopt;
}

}  // namespace zel::styling
