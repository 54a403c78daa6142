/*
 * Unpacks queued archives in small steps and then loads the atlases into a texture group. Items
 * are added first; load() then starts a chain in which the timer _next calls each following step,
 * so that frames can be drawn in between. The chain ends in finish, which tells the listeners of
 * texturesReady.
 */
#include "main/TextureLoader.h"

#include <utility>

#include "Log.h"
#include "main/managers/files/IFileManager.h"
#include "platform/Clock.h"
#include "zel/gpustage/texture/TextureGroup.h"

namespace client {

namespace files = platform::files;

namespace {

// Milliseconds, in which the screen gets its frames.
constexpr double BEFORE_FINISH = 100;
constexpr double AROUND_EXTRACTION = 200;
constexpr double BETWEEN_BLOCKS = 1;

}  // namespace

TextureLoader::TextureLoader(std::shared_ptr<Group> textureGroup, bool useCacheBreaker,
                             managers::files::IFileManager& fileManager)
    : _textureGroup(std::move(textureGroup)), _useCacheBreaker(useCacheBreaker), _fileManager(fileManager) {}

void TextureLoader::addItem(const Path& file, const Path& targetPath, const std::string& targetName) {
    Log::debug(this, "addItem", "file", file.string(), "exists", files::exists(file));
    const Path target = targetPath / (targetName + ".tex");
    // With the cache breaker on, an atlas that is already there is used as it is; otherwise the
    // archive is unpacked anew. In both cases the atlas joins _atlasFiles, since finish has to
    // load it either way.
    if (!_useCacheBreaker || !files::exists(target)) {
        _queue.addItem(std::make_unique<zel::data::BlockCompression>(file, targetPath / (targetName + ".temp"), target,
                                                                     _fileManager));
    }
    _atlasFiles.push_back(target);
}

void TextureLoader::load() {
    _startTime = platform::Clock::now();
    Log::debug(this, "start timer");
    _state = LOADING;
    // With nothing left to unpack, finish follows after 100 ms. Otherwise 200 ms pass before the
    // first block and another 200 after the last.
    if (_queue.getProgress() == 1) return _next.once(BEFORE_FINISH, [this] { finish(); });
    _state = EXTRACTING;
    _next.once(AROUND_EXTRACTION, [this] { extractNext(); });
}

void TextureLoader::extractNext() {
    if (_queue.uncompressNext()) {
        _next.once(AROUND_EXTRACTION, [this] { finish(); });
    } else {
        _next.once(BETWEEN_BLOCKS, [this] { extractNext(); });
    }
}

void TextureLoader::finish() {
    const auto self = shared_from_this();  // a listener may let go of it
    // Set before the signal, and the atlases are loaded before it too, so a listener finds both
    // done.
    _state = READY;
    for (const Path& file : _atlasFiles) _textureGroup->loadAtlasFromFile(file.string());
    Log::debug(this, "textures ready", platform::Clock::now() - _startTime, "(ms)");
    texturesReady.dispatch();
}

}  // namespace client
