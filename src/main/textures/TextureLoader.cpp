/*
 * Unpacks archives into atlas files, checks these, and loads them into a texture group. Items are
 * added first, then load starts a chain of timer calls: extractNext works through the queue,
 * inspect has a worker look for damaged atlases, and inspectedH either finishes or unpacks the
 * damaged ones anew and goes round again. texturesReady is sent at the end, once all atlases are
 * in the group.
 */
#include "main/textures/TextureLoader.h"

#include "main/managers/files/IFileManager.h"
#include "platform/Worker.h"
#include "zel/gpustage/texture/allocator/atlas/AtlasCheck.h"

namespace client::textures {

namespace files = platform::files;

TextureLoader::TextureLoader(std::shared_ptr<Group> textureGroup, bool useCacheBreaker, IFileManager& fileManager)
    : _textureGroup(std::move(textureGroup)), _useCacheBreaker(useCacheBreaker), _fileManager(fileManager) {}

void TextureLoader::addItem(const Path& file, const Path& targetPath, const std::string& targetName) {
    Log::debug(this, "addItem", "file", file.string(), "exists", files::exists(file));
    const Item& item = _items.emplace_back(Item{file, targetPath / (targetName + ".tex")});
    // With the cache breaker an atlas that exists is kept as it is; without it each item goes
    // through the queue.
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
        // Only archives that lie directly in the file manager's base folder are removed; those
        // from other places stay.
        if (item.archive.parent_path() == cache && files::exists(item.archive)) _fileManager.removeFile(item.archive);
    }
}

void TextureLoader::load() {
    _startTime = platform::Clock::now();
    Log::debug(this, "start timer");
    _state = LOADING;
    // Even with nothing to unpack the next step waits for the timer, so load returns before
    // texturesReady can be sent.
    if (_queue.getProgress() == 1) return _next.once(0ms, [this] { inspect(); });
    _state = EXTRACTING;
    _next.once(0ms, [this] { extractNext(); });
}

void TextureLoader::extractNext() {
    bool isDone = false;
    try {
        // While the queue is busy nothing new is begun, and the timer below asks again a
        // millisecond later.
        isDone = !_queue.isBusy() && _queue.uncompressNext();
    } catch (...) {
        dropDownloads();
        throw;
    }
    if (isDone) return inspect();
    _next.once(1ms, [this] { extractNext(); });
}

// A damaged atlas may have the right length, and would show as wrong pictures for ever.
void TextureLoader::inspect() {
    std::vector<Path> atlases;
    for (const Item& item : _items) atlases.push_back(item.atlas);
    // The worker gets its own list of paths and does not touch _items.
    const auto findDamaged = [atlases = std::move(atlases)]() mutable {
        std::erase_if(atlases, zel::gpustage::texture::allocator::atlas::isSoundAtlas);
        return atlases;
    };
    _inspection =
        platform::Worker::get().run(findDamaged, [this](const std::vector<Path>& damaged) { inspectedH(damaged); });
}

void TextureLoader::inspectedH(const std::vector<Path>& damaged) {
    if (damaged.empty()) return finish();
    for (Item& item : _items) {
        if (std::ranges::count(damaged, item.atlas) > 0) mend(item);
    }
    // Leads back to inspect, so a mended atlas is checked once more before it is loaded.
    extractNext();
}

void TextureLoader::mend(Item& item) {
    // Each item gets one second chance. The mark is set before unpacking, so an atlas found
    // damaged again ends in the error instead of an endless round.
    if (std::exchange(item.isMended, true) || !files::exists(item.archive)) {
        throw base::Error("Damaged atlas: " + item.atlas.string(), base::Error::DAMAGED_DATA);
    }
    Log::warn(this, "Unpacking a damaged file anew: " + item.atlas.string());
    files::remove(item.atlas);
    unpack(item);
}

void TextureLoader::finish() {
    const auto self = shared_from_this();  // a listener may let go of it
    for (const Item& item : _items) _textureGroup->loadAtlasFromFile(item.atlas.string());
    // Set before the signal, so that listeners already find the loader ready.
    _state = READY;
    Log::debug(this, "textures ready", (platform::Clock::now() - _startTime).count(), "(ms)");
    texturesReady.dispatch();
}

}  // namespace client::textures
