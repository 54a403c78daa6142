#pragma once

namespace zel::rigwork::extensions::eventdispatching {

// An event that may keep itself out of the event log; its listeners hear it all the same.
class IMuteableEvent {
public:
    virtual ~IMuteableEvent() = default;
    virtual bool isMuted() const = 0;
};

}  // namespace zel::rigwork::extensions::eventdispatching
