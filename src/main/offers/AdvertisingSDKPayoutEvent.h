#pragma once
#include "Vocabulary.h"

namespace client::offers {

// A video was watched, and is paid. Its type is what it was watched for, one of VideoSources.
class AdvertisingSDKPayoutEvent : public Event {
public:
    explicit AdvertisingSDKPayoutEvent(std::string_view source)
        : Event(EventType<AdvertisingSDKPayoutEvent>::named(source)) {}
};

}  // namespace client::offers
