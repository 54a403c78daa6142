#include "zel/styling/TextureGroupStylingInfoProvider.h"

#include "zel/gpustage/texture/TextureGroup.h"

namespace zel::styling {

TextureGroupStylingInfoProvider::TextureGroupStylingInfoProvider(
    std::shared_ptr<gpustage::texture::TextureGroup> textureGroup, const std::string& prefix,
    const std::string& stylesPostfix, const std::string& sourcePostfix)
    : _textureGroup(std::move(textureGroup)), _stylesKey(prefix + stylesPostfix), _sourceKey(prefix + sourcePostfix) {}

std::optional<std::string> TextureGroupStylingInfoProvider::metaText(const std::string& key) const {
    const base::Value value = _textureGroup->getMetaData(key);
    return value.isText() ? std::optional(value.toText()) : std::nullopt;
}

}  // namespace zel::styling
