#include "main/textures/TextureLoader.h"

#include <exception>

#include "main/managers/files/IFileManager.h"
#include "platform/Clock.h"

namespace client::textures {

namespace files = platform::files;

TextureLoader::TextureLoader(std::shared_ptr<Group> textureGroup, bool useCacheBreaker, IFileManager& fileManager)
    : _textureGroup(std::move(textureGroup)), _useCacheBreaker(useCacheBreaker), _fileManager(fileManager) {}

void TextureLoader::addItem(const Path& file, const Path& targetPath, const std::string& targetName) {
    Log::debug(this, "addItem", "file", file.string(), "exists", files::exists(file));
    const Item& item = _items.emplace_back(Item{file, targetPath / (targetName + ".tex")});
    if (!_useCacheBreaker || !files::exists(item.atlas)) unpack(item);
}

void TextureLoader::unpack(const Item& item) {
    try {
        _queue.addItem(std::make_unique<zel::data::BlockCompression>(
            item.archive, Path(item.atlas).replace_extension(".temp"), item.atlas, _fileManager));
    } catch (...) {
        Log::error(this, "Not unpacked: " + item.archive.string());
        dropDownloads();
        throw;
    }
}

void TextureLoader::dropDownloads() {
    const Path& cache = _fileManager.getBaseLocation();
    for (const Item& item : _items) {
        if (item.archive.parent_path() == cache && files::exists(item.archive)) _fileManager.removeFile(item.archive);
    }
}

void TextureLoader::load() {
    _startTime = platform::Clock::now();
    Log::debug(this, "start timer");
    _state = LOADING;
    if (_queue.getProgress() == 1) return _next.once(0, [this] { finish(); });
    _state = EXTRACTING;
    _next.once(0, [this] { extractNext(); });
}

void TextureLoader::extractNext() {
    bool isDone = false;
    try {
        isDone = !_queue.isBusy() && _queue.uncompressNext();
    } catch (...) {
        dropDownloads();
        throw;
    }
    if (isDone) return finish();
    _next.once(1, [this] { extractNext(); });
}

bool TextureLoader::loadAtlas(Item& item) {
    try {
        _textureGroup->loadAtlasFromFile(item.atlas.string());
        return true;
    } catch (const std::exception&) {
        if (std::exchange(item.isMended, true) || !files::exists(item.archive)) throw;
        Log::warn(this, "Unpacking a damaged file anew: " + item.atlas.string());
    }
    files::remove(item.atlas);
    unpack(item);
    return false;
}

void TextureLoader::finish() {
    const auto self = shared_from_this();  // a listener may let go of it
    for (; _loaded < _items.size(); ++_loaded) {
        if (!loadAtlas(_items[_loaded])) return extractNext();
    }
    _state = READY;
    Log::debug(this, "textures ready", platform::Clock::now() - _startTime, "(ms)");
    texturesReady.dispatch();
}

}  // namespace client::textures
