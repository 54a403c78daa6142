#include "rigwork/EventDispatcher.h"

namespace rigwork {

EventDispatcher::~EventDispatcher() {
    for (const auto& [type, listeners] : _listeners) listeners->end();
}

std::uint64_t EventDispatcher::connect(std::string_view type, base::Connection* connection,
                                       const base::ListenerOptions& options, bool once) {
    auto found = _listeners.find(type);
    if (found == _listeners.end()) found = _listeners.emplace(keepEventName(type), base::Listeners::make()).first;
    return found->second->add(connection, options, once);
}

void EventDispatcher::remove(std::string_view type, const base::ListenerKey& key) {
    const auto found = _listeners.find(type);
    if (found != _listeners.end()) found->second->remove(key);
}

void EventDispatcher::remove(std::string_view type, std::uint64_t id) {
    const auto found = _listeners.find(type);
    if (found != _listeners.end()) found->second->remove(id);
}

void EventDispatcher::removeOwner(const base::Object& owner) {
    for (const auto& [type, listeners] : _listeners) listeners->removeOwner(owner);
}

bool EventDispatcher::hasListener(std::string_view type) const {
    const auto found = _listeners.find(type);
    return found != _listeners.end() && found->second->count() > 0;
}

bool EventDispatcher::dispatchEvent(const Event& event) {
    const auto found = _listeners.find(event.type());
    if (found != _listeners.end()) found->second->dispatch(&event);
    return !event.isDefaultPrevented();
}

}  // namespace rigwork
