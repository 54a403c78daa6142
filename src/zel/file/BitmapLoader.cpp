/*
 * Decodes a picture through the platform's worker, from bytes in memory or from the file that a
 * URL names. load() starts the work, and decodedH() takes the bitmap, shows it in _loader and
 * signals success or failure.
 */
#include "zel/file/BitmapLoader.h"

#include "Log.h"
#include "platform/Worker.h"
#include "platform/drawing/Picture.h"
#include "platform/files/Files.h"

namespace zel::file {

using platform::drawing::Bitmap;

std::shared_ptr<BitmapLoader> BitmapLoader::fromUrl(std::string url) {
    const auto loader = base::create<BitmapLoader>();
    loader->setSourceUrl(std::move(url));
    return loader;
}

std::shared_ptr<BitmapLoader> BitmapLoader::fromBytes(std::string bytes) {
    const auto loader = base::create<BitmapLoader>();
    loader->setSourceBytes(std::move(bytes));
    return loader;
}

void BitmapLoader::load() {
    // With neither source nothing starts, and neither signal comes.
    if (!_bytes && _url.empty()) return;
    _decoding = platform::Worker::get().run(
        [bytes = _bytes, file = platform::files::fromUrl(_url)] {
            const auto content = bytes ? bytes : platform::files::read(file);
            return content ? Bitmap::decode(*content) : nullptr;
        },
        [self = sharedFrom(this)](std::shared_ptr<Bitmap> bitmap) { self->decodedH(std::move(bitmap)); });
}

void BitmapLoader::decodedH(std::shared_ptr<Bitmap> bitmap) {
    _decoding.reset();
    _bitmap = std::move(bitmap);
    // A repeated load replaces the former picture, and a failed one leaves none.
    _loader->removeChildren();
    if (_bitmap) {
        _loader->addChild(base::create<platform::drawing::Picture>(_bitmap));
        signalComplete.dispatch(*this);
    } else {
        Log::error(this, "Local file load error: " + _url + " Reason: missing, or no picture");
        signalError.dispatch(*this);
    }
}

}  // namespace zel::file
