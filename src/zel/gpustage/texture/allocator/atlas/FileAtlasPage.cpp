/*
 * Brings one page of an atlas file from disk or memory to the graphics card. prepare() starts a
 * thread that reads the block and converts it where its format needs that. make() waits for the
 * result as long as it may and uploads it. The future _pixels links the two: it is valid from the
 * start of a read until the upload is done or the work is dropped. An empty result stands for data
 * that is missing or damaged.
 */
#include "zel/gpustage/texture/allocator/atlas/FileAtlasPage.h"

#include <chrono>
#include <cstring>

#include "Log.h"
#include "platform/Clock.h"
#include "platform/Loop.h"
#include "platform/Worker.h"
#include "platform/files/Files.h"
#include "platform/gpu/Webp.h"
#include "zel/Host.h"
#include "zel/gpustage/texture/TextureGroup.h"
#include "zel/gpustage/texture/allocator/atlas/FileAtlasTexture.h"

namespace zel::gpustage::texture::allocator::atlas {

namespace {

namespace files = platform::files;

// From bytes A, R, G, B with straight alpha to premultiplied pixels of a drawing::Bitmap, in place.
void premultiply(std::string& pixels) {
    for (std::size_t at = 0; at + 4 <= pixels.size(); at += 4) {
        unsigned char p[4];
        std::memcpy(p, pixels.data() + at, 4);
        // Divides by 255 with rounding, without a division. Colour 200 at alpha 128 gives 25728,
        // then (25728 + 100) >> 8 = 100. At alpha 255 a colour stays as it is.
        const auto times = [&](unsigned color) {
            const unsigned product = color * p[0] + 128;
            return (product + (product >> 8)) >> 8;
        };
        const std::uint32_t pixel =
            (std::uint32_t(p[0]) << 24) | (times(p[1]) << 16) | (times(p[2]) << 8) | times(p[3]);
        std::memcpy(pixels.data() + at, &pixel, 4);
    }
}

// Empty if the picture is damaged.
std::string unpacked(const std::string& picture, const FileAtlasPage::Block& block) {
    std::string pixels(std::size_t(block.width) * std::size_t(block.height) * 4, '\0');
    auto* words = reinterpret_cast<std::uint32_t*>(pixels.data());
    if (!platform::gpu::webp::unpack(picture, block.width, block.height, words)) pixels.clear();
    return pixels;
}

// From memory, if the page keeps its part there.
std::string read(const std::shared_ptr<const std::string>& bytes, const std::string& path,
                 const FileAtlasPage::Block& block) {
    return bytes ? *bytes : files::readPart(path, block.offset, block.size).value_or("");
}

}  // namespace

FileAtlasPage::FileAtlasPage(TextureManager& manager, const TextureGroup& group, Block block)
    : Page(manager, group, block.width, block.height), _block(std::move(block)) {}

void FileAtlasPage::setByteSource(std::string_view image) {
    // A copy of the page's own part, shared with the reading thread, so the image need not outlive
    // the call.
    _bytes = std::make_shared<const std::string>(image.substr(_block.offset, _block.size));
}

bool FileAtlasPage::writeGtb(const std::string& file) const {
    return files::write(file, read(_bytes, _path, _block));
}

void FileAtlasPage::prepare() {
    // One read at a time, and none for a page that is loaded or postponed.
    if (_pixels.valid() || isLoaded() || isPostponed()) return;
    // The thread gets copies and never touches the page, which may be gone before it ends. The
    // future is shared because make() may call get() several times, which a plain one does not
    // allow.
    _pixels = std::async(std::launch::async, [bytes = _bytes, path = _path, block = _block] {
                  std::string pixels = read(bytes, path, block);
                  // A block cut short becomes empty, which make() takes as damage.
                  if (pixels.size() != block.size) pixels.clear();
                  if (block.format == CoreTexture::NATIVE) premultiply(pixels);
                  return block.format == CoreTexture::BGRA ? unpacked(pixels, block) : pixels;
              }).share();
}

bool FileAtlasPage::isPrepared() const {
    // Waiting zero seconds merely asks for the state.
    return _pixels.valid() && _pixels.wait_for(std::chrono::seconds(0)) == std::future_status::ready;
}

// True only while a read is running. Asking also starts the read, so repeated calls end with false
// once the pixels are there.
bool FileAtlasPage::isAwaited() {
    getRawTexture();  // a use
    if (isLoaded() || !isWanted() || _group.isDestroyed()) return false;
    prepare();
    return _pixels.valid() && !isPrepared();
}

// Needs a page that is not postponed, unless a read is under way: otherwise prepare() leaves no
// future to wait for.
bool FileAtlasPage::make(platform::Milliseconds stopTime) {
    prepare();
    // Without a stop time, get() below waits for the thread however long it takes.
    if (stopTime != 0ms) {
        const auto status = _pixels.wait_for(stopTime - platform::Clock::now());
        if (status != std::future_status::ready) return false;
    }
    // Refers into the future's result, so _pixels must stay until the upload is over.
    const std::string& pixels = _pixels.get();
    if (!pixels.empty()) {
        _wasMissing = false;
        using platform::gpu::TextureFormat;
        if (_block.format == CoreTexture::COMPRESSED || _block.format == CoreTexture::COMPRESSED_ALPHA) {
            const bool alpha = _block.format == CoreTexture::COMPRESSED_ALPHA;
            platform::gpu::Texture* texture =
                rawTexture(alpha ? TextureFormat::COMPRESSED_ALPHA : TextureFormat::COMPRESSED);
            const auto* bytes = reinterpret_cast<const std::uint8_t*>(pixels.data());
            if (texture) texture->uploadCompressed({bytes, pixels.size()});
        } else if (!upload(reinterpret_cast<const std::uint32_t*>(pixels.data()), stopTime)) {
            // The pixels are kept, and the next call goes on with the same upload.
            return false;
        }
    } else {
        // Reported once for a run of failures: the flag is cleared when pixels arrive again.
        if (!std::exchange(_wasMissing, true)) {
            Log::error(this, "The page's file has gone or is damaged", "path", _path);
            platform::Loop::post([] { Host::failures().fileMissing(); });  // not in the middle of a frame
        }
        // True is returned all the same, so a lost page does not hold up the picture.
        postpone();
    }
    _pixels = {};
    return true;
}

// Whoever drops such work last waits for its end: not the game.
void FileAtlasPage::discardWork() {
    // The last owner of a future from std::async blocks in its destructor until the thread ends.
    // The exchange leaves _pixels invalid, so prepare() can start afresh.
    if (_pixels.valid()) platform::Worker::get().run([dropped = std::exchange(_pixels, {})] {});
}

base::Value FileAtlasPage::getDebugInfo() const {
    base::Value info = Page::getDebugInfo();
    info.set("packId", _block.packId);
    info.set("packLoaded", _packLoaded);
    info.set("fileSourcePath", _path);
    base::Value ids = base::Value::list();
    for (const auto& texture : getTextureList()) ids.push(static_cast<const FileAtlasTexture&>(*texture).getId());
    info.set("textureIdList", ids);
    return info;
}

}  // namespace zel::gpustage::texture::allocator::atlas
