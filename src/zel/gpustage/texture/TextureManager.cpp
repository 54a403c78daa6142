/*
 * Keeps the list of texture groups and a registry of the GPU textures that pages make through it.
 * Each frame preRender() cleans up, packs new run-time textures into pages, then lets the groups
 * work on their pages until all are done or the time is spent. The registry holds one reference to
 * each GPU texture, so it can tell which ones no page has any more; the heap tidying and the leak
 * report build on it too.
 */
#include "zel/gpustage/texture/TextureManager.h"

#include <algorithm>

#include "Log.h"
#include "platform/Heap.h"
#include "zel/gpustage/texture/IBaseTexture.h"
#include "zel/gpustage/texture/TextureGroup.h"
#include "zel/gpustage/texture/allocator/DynamicAtlas.h"
#include "zel/gpustage/texture/allocator/SingleAllocator.h"
#include "zel/gpustage/texture/allocator/atlas/FileAtlas.h"

namespace zel::gpustage::texture {

namespace {

// 4 << 20 is 4,194,304 pixels, as many as one page of 2048 by 2048 has.
constexpr std::int64_t MANY_PIXELS = 4 << 20;  // a page or two
constexpr int CALM_FRAMES = 60;

std::int64_t pixelsOf(const auto& rawTextures) {
    std::int64_t pixels = 0;
    for (const auto& [texture, owner] : rawTextures) pixels += std::int64_t{texture->width()} * texture->height();
    return pixels;
}

// Whether its page still lives: one that ends with a group that nobody destroyed does not say so.
bool hasOwner(const auto& rawTexture) {
    // The registry's own key is one reference, so a count of 1 means that no page holds the
    // texture.
    return rawTexture.first.use_count() > 1;
}

// While a picture waits for its last page, the others must not age: on a slow device it would never have them all.
void keepInUse(const TextureGroup& group) {
    for (const auto& page : group.getFileAllocator().pageList()) {
        // getRawTexture() is called only to renew the page's demand time. Pages whose time has run
        // out are passed over, so they can still be freed.
        if (page->isInUse()) page->getRawTexture();
    }
}

}  // namespace

void TextureManager::init(double scale) {
    _scale = scale;
    _groups.clear();
    _rawTextures.clear();
}

void TextureManager::setContext(std::shared_ptr<platform::gpu::GpuContext> context) {
    _context = std::move(context);
}

std::shared_ptr<TextureGroup> TextureManager::createTextureGroup(const std::string& id) {
    return _groups.emplace_back(base::create<TextureGroup>(*this, _scale, id));
}

void TextureManager::addCustomTextureGroup(std::shared_ptr<TextureGroup> group) {
    _groups.push_back(std::move(group));
}

std::shared_ptr<TextureGroup> TextureManager::getTextureGroupByID(const std::string& id) const {
    // A destroyed group stays in the list until a preRender() that finishes, so it has to be
    // skipped here. Of equal ids the earliest group wins.
    const auto at = std::find_if(_groups.begin(), _groups.end(),
                                 [&](const auto& group) { return group->getId() == id && !group->isDestroyed(); });
    return at == _groups.end() ? nullptr : *at;
}

bool TextureManager::preRender(platform::Milliseconds stopTime, bool delayCleanup) {
    const auto cleanup = [&] {
        // The groups go first, as their pages hand textures back through destroyRawTexture(). The
        // registry then drops those whose page died without doing so, and the heap check counts
        // what is left.
        for (const auto& group : _groups) group->cleanup();
        std::erase_if(_rawTextures, [](const auto& rawTexture) { return !hasOwner(rawTexture); });
        tidyHeap();
    };
    // Cleaning first frees pages before new ones are made. Delayed, it waits until all work is
    // done, so old pages outlast the frames in which new ones are unfinished.
    if (!delayCleanup) cleanup();
    for (const auto& group : _groups) group->packDynamic();
    // Stops at the first group with work left; the groups behind it wait for a later frame.
    if (!std::all_of(_groups.begin(), _groups.end(), [&](const auto& group) { return group->preRender(stopTime); })) {
        for (const auto& group : _groups) keepInUse(*group);
        return false;
    }
    if (delayCleanup) cleanup();
    std::erase_if(_groups, [](const auto& group) { return group->isDestroyed(); });
    return true;
}

// With a GPU in software, textures lie in the heap, as does what pages were unpacked into. Once a screen has come or
// gone, much of it is free.
void TextureManager::tidyHeap() {
    const std::int64_t pixels = pixelsOf(_rawTextures);
    // A change of the total restarts the count, and != lets a calm stretch give memory back just
    // once, at its 60th cleanup. From a tidy total of 0, a rise to 3,000,000 pixels does nothing,
    // one to 8,388,608 does; a fall as large counts too.
    if (std::exchange(_pixels, pixels) != pixels) _calmFrames = 0;
    if (++_calmFrames != CALM_FRAMES || std::abs(pixels - _pixelsWhenTidy) < MANY_PIXELS) return;
    platform::heap::giveBackFreedMemory();
    _pixelsWhenTidy = pixels;
}

void TextureManager::resetContext() {
    // Pages drop their textures and their progress, to be made anew; the registry then forgets
    // what is left.
    for (const auto& group : _groups) group->resetContext();
    _rawTextures.clear();
}

void TextureManager::killContext(int errorId) {
    signalContextKilled.dispatch(errorId);
    if (_context) _context->dispose(true);
}

std::shared_ptr<platform::gpu::Texture> TextureManager::createRawTexture(int width, int height,
                                                                         platform::gpu::TextureFormat format,
                                                                         const IBaseTexture* owner) {
    if (!_context) return nullptr;
    auto texture = _context->createTexture(width, height, format, false);
    if (texture) _rawTextures[texture] = owner;
    return texture;
}

void TextureManager::destroyRawTexture(const std::shared_ptr<platform::gpu::Texture>& texture) {
    _rawTextures.erase(texture);
}

TextureManager::PageCounts TextureManager::countPages(const TextureGroup& group) {
    return {group.getFileAllocator().pageList().size(), group.getSingleAllocator().pageList().size(),
            group.getStackAllocator().pageList().size()};
}

void TextureManager::initTextureGroupTest() {
    if (!_benchmark.empty()) {
        Log::debug(this, "BENCH MARK COULD NOT BE CREATED. PLEASE CLEAR TEST FIRST");
        return;
    }
    // Weak references, so that the snapshot keeps no group alive. Without groups it stays empty
    // and counts as not taken.
    for (const auto& group : _groups) _benchmark.emplace_back(group, countPages(*group));
    Log::debug(this, "BENCH MARK CREATED");
    Log::debug(this, "TOTAL TEXTURE GROUPS :", _groups.size());
}

void TextureManager::runCompareTextureGroupTest() {
    if (_benchmark.empty()) {
        Log::debug(this, "PLEASE INIT TEST");
        return;
    }
    const std::string line(31, '-');
    Log::debug(this, line);
    Log::debug(this, "START TEST---------------------");
    for (const auto& group : _groups) {
        const auto before = std::find_if(_benchmark.begin(), _benchmark.end(),
                                         [&](const auto& entry) { return entry.first.lock() == group; });
        if (before == _benchmark.end()) {
            Log::debug(this, "UNFOUND/NEW TEXTURE GROUP : " + group->getId());
            continue;
        }
        const PageCounts& was = before->second;
        const PageCounts is = countPages(*group);
        if (was.total() == is.total()) continue;
        Log::debug(this, "FAIL---------------------------");
        Log::debug(this, "id : " + group->getId());
        // Signed, since the count may have fallen: from 5 pages to 3 gives -2, where unsigned
        // numbers would wrap.
        Log::debug(this, "diff :", static_cast<std::int64_t>(is.total()) - static_cast<std::int64_t>(was.total()));
        const auto compare = [&](const std::string& name, std::size_t original, std::size_t now) {
            Log::debug(this, "Original " + name + "().pageList.length : ", original);
            Log::debug(this, name + "().pageList.length : ", now);
        };
        compare("FileAllocator", was.file, is.file);
        compare("SingleAllocator", was.single, is.single);
        compare("StackAllocator", was.dynamic, is.dynamic);
        Log::debug(this, line);
    }
    Log::debug(this, "TOTAL TEXTURE GROUPS : ", _groups.size());
    Log::debug(this, "END TEST---------------------");
}

void TextureManager::clearTextureGroupTest() {
    _benchmark.clear();
}

base::Value TextureManager::getDebugInfo() const {
    base::Value groups = base::Value::list();
    std::vector<const IBaseTexture*> used;
    for (const auto& group : _groups) {
        groups.push(group->getDebugInfo());
        group->appendUsedBaseTextures(used);
    }
    base::Value leaked = base::Value::list();
    for (const auto& rawTexture : _rawTextures) {
        const IBaseTexture* const owner = rawTexture.second;
        const bool isUsed = std::find(used.begin(), used.end(), owner) != used.end();
        // The reference count is checked before the owner is followed, since the pointer to a page
        // that has died dangles until the next cleanup.
        if (owner && !isUsed && hasOwner(rawTexture)) leaked.push(owner->getLeakInfo());
    }
    return base::Value::object({{"textureGroupInfoList", groups}, {"leakedBaseTextureList", leaked}});
}

}  // namespace zel::gpustage::texture
