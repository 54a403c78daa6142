/*
 * Turns a path into a texture group in two steps: the file manager runs the request, then
 * downloadedH hands the file to a texture loader that fills the group. The promise is resolved
 * when the textures are ready.
 */
#include "main/loading/ztex/RtZTexLoader.h"

#include "main/managers/files/IFileManager.h"
#include "zel/cache/loader/CacheLoader.h"
#include "zel/file/Path.h"
#include "zel/gpustage/texture/TextureManager.h"

namespace client::loading::ztex {

Promise<std::shared_ptr<TextureGroup>> RtZTexLoader::load(const std::string& path) {
    _name = zel::file::Path::getFilenameWithoutExtension(path).value_or("");
    _request = _services.requestFactory.produceBinaryRequest(path);
    _request->signalLoadComplete.add(this, &RtZTexLoader::downloadedH);
    _request->signalLoadError.add(this, &RtZTexLoader::failedH);
    // The group needs a name. The request is made even without one, because failedH cancels it;
    // the caller then gets a promise already rejected.
    if (_name.empty()) {
        failedH();
    } else {
        _services.fileManager.execute(_request);
    }
    return _loaded.promise();
}

void RtZTexLoader::failedH() {
    _loaded.reject(zel::cache::loader::CacheLoader::ERROR_LOAD_ERROR);
    _request->cancel(true);
}

void RtZTexLoader::downloadedH() {
    // A group that already has this name is reused.
    auto group = _services.textureManager.getTextureGroupByID(_name);
    if (!group) group = _services.textureManager.createTextureGroup(_name);
    _textureLoader = _services.textureLoaderFactory.produce(group, true);
    _textureLoader->addItem(_request->getFile(), _services.fileManager.getBaseLocation() / _name, _name);
    _textureLoader->texturesReady.add(this, [this, group] { _loaded.resolve(group); });
    _textureLoader->load();
}

}  // namespace client::loading::ztex
