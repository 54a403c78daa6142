/*
 * Reads a downloaded movie file on a worker and hands out its drawings by name. markComplete()
 * makes the request hold itself and starts the work; loadedH() stores the parsed document, and a
 * short timer then sets the loaded flag, dispatches the signal and ends the hold. Pictures are
 * taken from drawings that are made on first demand and kept by id.
 */
#include "zel/cache/request/VcpCacheRequest.h"

#include <algorithm>

#include "Log.h"
#include "platform/Worker.h"
#include "zel/cache/loader/FileCacheLoader.h"
#include "zel/cache/request/VcpCacheRequestItem.h"

namespace zel::cache::request {

using platform::drawing::VectorDocument;
using platform::drawing::VectorMovie;

std::shared_ptr<loader::CacheLoader> VcpCacheRequest::createLoader(const std::string& url) {
    constexpr unsigned MAX_FAILS = 3;
    return base::create<loader::FileCacheLoader>(url, MAX_FAILS);
}

void VcpCacheRequest::markComplete() {
    _untilLoaded = shared_from_this();
    CacheRequest::markComplete();
    _loading = platform::Worker::get().run(
        [file = _loader->getLocalFile()] {
            const auto content = platform::files::read(file);
            return content ? VectorDocument::parse(*content) : nullptr;
        },
        [this](Movie movie) { loadedH(std::move(movie)); });
}

void VcpCacheRequest::loadedH(Movie movie) {
    _loading.reset();
    if (!movie) {
        const auto self = std::exchange(_untilLoaded, nullptr);
        Log::error(this, "local file load error: ", _loader->getLocalFile().string());
        destroyFile();  // else it would be found, and fail, again and again
        return;
    }
    _movie = std::move(movie);
    // _movie is set before this timer runs, so drawings can be made while isLoaded() still answers
    // false.
    _initialised.once(1ms, [this] {
        const auto self = std::exchange(_untilLoaded, nullptr);
        _isLoaded = true;
        signalVcpComplete.dispatch(*this);
    });
}

const VectorDocument::Node* VcpCacheRequest::createLinked(const std::string& id) const {
    if (!_movie) return nullptr;
    const auto& nodes = _movie->root().children;
    // Only direct children of the root are searched, and the first with this id wins. The pointer
    // leads into _movie and is good only as long as that document lives.
    const auto found = std::find_if(nodes.begin(), nodes.end(), [&](const auto& node) { return node.id == id; });
    return found == nodes.end() ? nullptr : &*found;
}

std::shared_ptr<VectorMovie> VcpCacheRequest::spawnDefinition(const std::string& id) const {
    const VectorDocument::Node* node = createLinked(id);
    return node ? base::create<VectorMovie>(_movie, *node) : nullptr;
}

std::shared_ptr<VcpCacheRequestItem> VcpCacheRequest::geVcpCacheRequestItem(const std::string& id) {
    auto drawing = _drawings.find(id);
    // An unknown id is not stored, so it is searched for again at the next call.
    if (drawing == _drawings.end()) {
        auto made = spawnDefinition(id);
        if (!made) return nullptr;
        Log::debug(this, "Adding original to dictionary " + id);
        drawing = _drawings.emplace(id, std::move(made)).first;
    }
    Log::debug(this, "Creating bitmap duplicate of " + id);
    auto item = std::make_shared<VcpCacheRequestItem>(*drawing->second);
    const auto bounds = item->sprite()->bounds();
    Log::debug(this, "Returning bitmap duplicate of " + id, "width", bounds.width, "height", bounds.height);
    return item;
}

base::geom::Rectangle VcpCacheRequest::getStageObjectBounds(const std::string& id) const {
    const auto drawing = _drawings.find(id);
    return drawing == _drawings.end() ? base::geom::Rectangle() : drawing->second->bounds();
}

void VcpCacheRequest::destroy() {
    // Held until the end of the method, since giving up the last reference earlier would delete
    // the request while its members are being cleared.
    const auto self = std::exchange(_untilLoaded, nullptr);
    _loading.reset();
    _initialised.stop();
    _drawings.clear();
    _movie.reset();
}

}  // namespace zel::cache::request
