#pragma once
#include <memory>
#include <optional>
#include <string>

#include "base/Object.h"
#include "platform/drawing/Bitmap.h"
#include "platform/drawing/DisplayContainer.h"
#include "zel/signals/Signal.h"

namespace zel::file {

// Decodes a picture from a local file or from bytes, beside the game. It lives until it has told how that went.
class BitmapLoader : public base::Object {
public:
    static std::shared_ptr<BitmapLoader> fromUrl(std::string url);
    static std::shared_ptr<BitmapLoader> fromBytes(std::string bytes);

    void setSourceUrl(std::string url) { _url = std::move(url); }
    const std::string& getSourceUrl() const { return _url; }
    void setSourceBytes(std::string bytes) { _bytes = std::move(bytes); }  // these count, where both are set

    void load();
    // For drawings, which may take it before it has loaded: the picture comes into it.
    const std::shared_ptr<platform::drawing::DisplayContainer>& getLoader() const { return _loader; }
    const std::shared_ptr<platform::drawing::Bitmap>& getBitmap() const { return _bitmap; }
    bool isLoaded() const { return _bitmap != nullptr; }

    signals::Signal<BitmapLoader&> signalComplete;
    signals::Signal<BitmapLoader&> signalError;

private:
    void decodedH(std::shared_ptr<platform::drawing::Bitmap> bitmap);

    std::string _url;
    std::optional<std::string> _bytes;
    const std::shared_ptr<platform::drawing::DisplayContainer> _loader =
        base::create<platform::drawing::DisplayContainer>();
    std::shared_ptr<platform::drawing::Bitmap> _bitmap;
    std::shared_ptr<void> _decoding;
};

}  // namespace zel::file
