#pragma once
#include <map>

#include "base/geom/Rectangle.h"
#include "platform/Loop.h"
#include "platform/drawing/VectorMovie.h"
#include "zel/cache/request/CacheRequest.h"

namespace zel::cache::request {

class VcpCacheRequestItem;

// A movie file: a set of named drawings. Once the file is there it gets read, and the request lives until that is told.
// Its user keeps it for as long as it takes drawings out of it.
class VcpCacheRequest : public CacheRequest {
public:
    using CacheRequest::CacheRequest;

    bool isLoaded() const { return _isLoaded; }
    const std::shared_ptr<const platform::drawing::VectorDocument>& getLoader() const { return _movie; }

    // What the movie has by this name, and a new drawing of it; null if it has none.
    const platform::drawing::VectorDocument::Node* createLinked(const std::string& id) const;
    std::shared_ptr<platform::drawing::VectorMovie> spawnDefinition(const std::string& id) const;

    // A new picture of the drawing, or null. The drawing itself is made once.
    std::shared_ptr<VcpCacheRequestItem> geVcpCacheRequestItem(const std::string& id);
    base::geom::Rectangle getStageObjectBounds(const std::string& id) const;  // empty before its first picture

    void destroy();

    std::shared_ptr<loader::CacheLoader> createLoader(const std::string& url) override;
    void markComplete() override;

    signals::Signal<VcpCacheRequest&> signalVcpComplete;

private:
    using Movie = std::shared_ptr<const platform::drawing::VectorDocument>;

    void loadedH(Movie movie);

    Movie _movie;
    std::map<std::string, std::shared_ptr<platform::drawing::VectorMovie>> _drawings;
    bool _isLoaded = false;
    std::shared_ptr<base::Object> _untilLoaded;  // itself
    std::shared_ptr<void> _loading;
    platform::Timer _initialised;
};

}  // namespace zel::cache::request
