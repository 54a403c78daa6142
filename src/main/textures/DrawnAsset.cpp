/*
 * Reads drawings from the installed "drawn" folder and turns them into textures or quads. Parsed
 * documents are kept by name for the life of the program, so many textures can come from one
 * reading. texture and quad draw anew into the caller's group, while sharedTexture goes through
 * the persistent cache, which asks the factory here only when it has no texture under that name.
 */
#include "main/textures/DrawnAsset.h"

#include "main/Core.h"
#include "main/textures/ITextureSourceFactory.h"
#include "main/textures/TextureCache.h"
#include "platform/files/Files.h"
#include "platform/files/Folders.h"
#include "zel/gpustage/texture/source/DisplaySource.h"

namespace client::textures {

namespace {

class DrawnSourceFactory : public ITextureSourceFactory {
public:
    explicit DrawnSourceFactory(std::string assetName) : _assetName(std::move(assetName)) {}

    std::shared_ptr<zel::gpustage::texture::source::TextureSourceI> produce() const override {
        return std::make_shared<zel::gpustage::texture::source::DisplaySource>(create<DrawnAsset>(_assetName));
    }
    // The inherited id is the class name, which would be the same for all drawings, and the cache
    // would hand out the first one for each of them.
    std::string id() const override { return _assetName; }

private:
    std::string _assetName;
};

}  // namespace

DrawnAsset::Document DrawnAsset::load(const std::string& assetName) {
    static std::map<std::string, Document> documents;
    // A new name starts with a null entry. If loading fails the entry stays null, so the next call
    // tries the file again.
    Document& document = documents[assetName];
    if (!document) {
        const auto file = platform::files::Folders::application() / "drawn" / (assetName + ".svg");
        document = platform::drawing::VectorDocument::parse(platform::files::read(file).value_or(""));
    }
    if (!document) throw base::Error("Missing drawn asset: " + assetName);
    return document;
}

std::shared_ptr<CoreTexture> DrawnAsset::texture(const std::string& assetName, TextureGroup& textureGroup) {
    return textureGroup.createTexture(DrawnSourceFactory(assetName).produce());
}

std::shared_ptr<Quad2d> DrawnAsset::quad(const std::string& assetName, TextureGroup& textureGroup) {
    return GpuHelper::quad2dFromTexture(texture(assetName, textureGroup));
}

std::shared_ptr<CoreTexture> DrawnAsset::sharedTexture(const std::string& assetName) {
    return Core::persistantTextureCache->getTextureFromSourceFactory(DrawnSourceFactory(assetName));
}

}  // namespace client::textures
