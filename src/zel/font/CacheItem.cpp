#include "zel/font/CacheItem.h"

#include "Log.h"
#include "platform/drawing/Fonts.h"
#include "zel/font/FontRequest.h"

namespace zel::font {

CacheItem::CacheItem(std::string url, std::string name) : _url(std::move(url)), _name(std::move(name)) {
    Log::debug(this, "Loading: " + _name + " (" + _url + ")");
}

void CacheItem::load() {
    _loader = std::make_unique<platform::net::HttpStream>(
        platform::net::HttpCall{.url = _url, .whole = true},
        platform::net::HttpStream::Handlers{
            .status = [this](const platform::net::HttpStatus& status) { _status = status.code; },
            .completed = [this] { arrived(); },
            .failed = [this](const platform::net::Failure& failure) { failed(failure.text); }});
}

// What arrives is a face and nothing else: it is checked before any text is drawn with it.
void CacheItem::arrived() {
    if (_status >= 400) return failed("HTTP status " + std::to_string(_status));
    _isLoaded = platform::drawing::Fonts::addBytes(_name, _loader->read());
    if (!_isLoaded) return failed("This is no font.");
    Log::debug(this, "Completed: " + _name);
    finish();
}

// Whoever waits goes on all the same: texts in this font show in the plain face.
void CacheItem::failed(const std::string& reason) {
    Log::error(this, "Error: " + _name + " " + reason);
    finish();
}

void CacheItem::finish() {
    _isLoading = false;
    _loader.reset();
    const auto waiting = std::exchange(_requests, {});
    for (const auto& request : waiting) request->completeItem();  // the last may end the manager, and this with it
}

}  // namespace zel::font
