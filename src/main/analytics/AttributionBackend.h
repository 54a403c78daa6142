#pragma once
#include "Vocabulary.h"

namespace client::analytics {

// The device's install-attribution service. As it stands here there is none: it writes to the log, never a key, and
// knows of no install's origin.
class AttributionBackend {
public:
    enum class Notice { CONVERSION_DATA_LOADED, CONVERSION_DATA_FAILED, APP_OPEN_ATTRIBUTION, ATTRIBUTION_FAILED };

    virtual ~AttributionBackend() = default;

    virtual void registerForConversionData() {}
    virtual void initialise(const std::string& /*developerKey*/, const std::string& /*appId*/) {}
    virtual void setAppUserId(const std::string& /*id*/) {}
    virtual std::string deviceId() const { return {}; }
    virtual void start(const std::string& /*developerKey*/, const std::string& appId) {
        Log::debug(this, "start", "appId", appId);
    }
    virtual void logEvent(const std::string& name, const std::string& json) { Log::debug(this, name + " " + json); }

    Signal<Notice, const std::string&> signalNotice;
};

}  // namespace client::analytics
