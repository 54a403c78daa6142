#include "zel/gpustage/texture/TextureGroup.h"

#include "base/Error.h"
#include "zel/gpustage/texture/CoreTexture.h"
#include "zel/gpustage/texture/TextureManager.h"
#include "zel/gpustage/texture/allocator/DynamicAtlas.h"
#include "zel/gpustage/texture/allocator/SingleAllocator.h"
#include "zel/gpustage/texture/allocator/atlas/BinaryBitmapFont.h"
#include "zel/gpustage/texture/allocator/atlas/FileAtlas.h"
#include "zel/gpustage/texture/source/RenderSourceI.h"

namespace zel::gpustage::texture {

using source::TextureSourceI;

TextureGroup::TextureGroup(TextureManager& manager, double scale, std::string id)
    : _manager(manager),
      _scale(scale),
      _id(std::move(id)),
      _dynamic(std::make_unique<allocator::DynamicAtlas>(manager, *this)),
      _single(std::make_unique<allocator::SingleAllocator>(manager, *this)),
      _file(std::make_unique<allocator::atlas::FileAtlas>(manager, *this)) {
    _file->updateLoadedPacks(_loadedPacks);
}

TextureGroup::~TextureGroup() = default;

TextureGroup::Texture TextureGroup::createTexture(std::shared_ptr<TextureSourceI> source) {
    auto drawn = std::dynamic_pointer_cast<source::RenderSourceI>(std::move(source));
    if (!drawn) throw base::Error("A texture can only be made from a source that draws itself");
    if (_destroyed) return std::make_shared<CoreTexture>(std::move(drawn), 1, 1, CoreTexture::NATIVE);
    const std::uint32_t hint = drawn->getUsageHint();
    if (hint & (TextureSourceI::DYNAMIC | TextureSourceI::FILLED | TextureSourceI::CLAMPED)) {
        return _single->getTexture(std::move(drawn), hint & TextureSourceI::FILLED);
    }
    return _dynamic->getTexture(std::move(drawn));
}

void TextureGroup::loadAtlasFromBytes(std::string_view packed) {
    _file->loadAtlasFromBytes(packed);
}
void TextureGroup::loadAtlasFromFile(const std::string& path) {
    _file->loadAtlasFromFile(path);
}

TextureGroup::Texture TextureGroup::getTextureId(const std::string& id, bool required) const {
    Texture texture = _file->getTexture(id);
    if (!texture && required) throw base::Error("Atlas missing texture: " + id);
    return texture;
}

std::vector<TextureGroup::Texture> TextureGroup::getTextureList(const std::string& id) const {
    return _file->getTextureList(id);
}

std::shared_ptr<const allocator::atlas::BinaryBitmapFont> TextureGroup::getFont(const std::string& id) const {
    auto font = _file->getFont(id);
    if (!font) throw base::Error("Atlas missing font: " + id);
    return font;
}

const std::map<std::string, std::shared_ptr<const allocator::atlas::BinaryBitmapFont>>& TextureGroup::getFonts() const {
    return _file->fontLookup();
}

std::shared_ptr<const allocator::atlas::animation::AtlasAnimation> TextureGroup::getAnimation(
    const std::string& id) const {
    return _file->getAnimationData(id);
}

std::shared_ptr<const allocator::atlas::animation::FrameMovie> TextureGroup::getFrameMovie(
    const std::string& id) const {
    return _file->getFrameMovieData(id);
}

void TextureGroup::setMetaData(const std::string& id, base::Value value) {
    _file->setMetaData(id, std::move(value));
}
base::Value TextureGroup::getMetaData(const std::string& id) const {
    return _file->getMetaData(id);
}
void TextureGroup::outputMetaDataToConsole() const {
    _file->outputMetaDataToConsole();
}

void TextureGroup::loadPack(const std::string& packId) {
    _loadedPacks.insert(packId);
    _file->updateLoadedPacks(_loadedPacks);
}

void TextureGroup::unloadPack(const std::string& packId) {
    _loadedPacks.erase(packId);
    _file->updateLoadedPacks(_loadedPacks);
}

void TextureGroup::destroy() {
    if (std::exchange(_destroyed, true)) return;
    clear();
}

void TextureGroup::clear() {
    _file->clear();
    _single->clear();
    _dynamic->clear();
    if (!_destroyed) _scale = _manager.scale();  // it starts anew
    signalTextureGroupClear.dispatch(*this);
}

void TextureGroup::packDynamic() {
    _dynamic->pack();
}

bool TextureGroup::preRender(platform::Milliseconds stopTime) {
    return _single->preRender(stopTime) && _dynamic->preRender(stopTime) && _file->preRender(stopTime);
}

void TextureGroup::cleanup() {
    _file->cleanup();
    _single->cleanup();
    _dynamic->cleanup();
}

void TextureGroup::resetContext() {
    _file->resetContext();
    _single->resetContext();
    _dynamic->resetContext();
}

void TextureGroup::appendUsedBaseTextures(std::vector<const IBaseTexture*>& pages) const {
    _file->appendUsedBaseTextures(pages);
    _dynamic->appendUsedBaseTextures(pages);
    _single->appendUsedBaseTextures(pages);
}

base::Value TextureGroup::getDebugInfo() const {
    base::Value packs = base::Value::list();
    for (const std::string& pack : _loadedPacks) packs.push(pack);
    return base::Value::object({{"id", _id},
                                {"isDestroyed", _destroyed},
                                {"isReleased", isReleased()},
                                {"packIdList", packs},
                                {"file", _file->getDebugInfo()},
                                {"single", _single->getDebugInfo()},
                                {"dynamic", _dynamic->getDebugInfo()}});
}

}  // namespace zel::gpustage::texture
