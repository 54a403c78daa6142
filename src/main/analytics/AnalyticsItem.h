#pragma once
#include "Vocabulary.h"

namespace client::analytics {

// The adapter of one analytics provider. It overrides what its provider wants to hear.
class AnalyticsItem {
public:
    virtual ~AnalyticsItem() = default;
    virtual void logEvent(const std::string& /*eventId*/, const Value& /*parameters*/) {}
    virtual void logError(const std::string& /*errorId*/, const std::string& /*message*/) {}
    virtual void startTimedEvent(const std::string& /*eventId*/) {}
    virtual void endTimedEvent(const std::string& /*eventId*/) {}
};

}  // namespace client::analytics
