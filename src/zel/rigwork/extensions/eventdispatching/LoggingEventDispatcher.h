#pragma once
#include "rigwork/EventDispatcher.h"

namespace zel::rigwork::extensions::eventdispatching {

// The application's event bus: it logs every event, with what it carries, before the listeners hear it. Whoever
// dispatches large events mutes the log for that time; an event that is sent often mutes itself (IMuteableEvent).
class LoggingEventDispatcher : public ::rigwork::EventDispatcher {
public:
    bool dispatchEvent(const ::rigwork::Event& event) override;

    // These do not nest.
    void mute() { _isMuted = true; }
    void unmute() { _isMuted = false; }
    bool isMuted() const { return _isMuted; }

private:
    bool _isMuted = false;
};

}  // namespace zel::rigwork::extensions::eventdispatching
