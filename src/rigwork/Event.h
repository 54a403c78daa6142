#pragma once
#include <string_view>

#include "base/Error.h"
#include "base/Value.h"

namespace rigwork {

// What happened, as bus events name it: the class's name, an underscore and a constant ("AppEvent_INIT"). The type
// remembers the event's class, so that listeners and commands are given that class:
//
//     class AppEvent : public rigwork::Event {
//     public:
//         static constexpr rigwork::EventType<AppEvent> INIT{"AppEvent_INIT"};
//         using Event::Event;
//     };
template <class E>
struct EventType {
    std::string_view name;

    // A type whose name is known only while the program runs.
    static EventType named(std::string_view name);
};

std::string_view keepEventName(std::string_view name);

template <class E>
EventType<E> EventType<E>::named(std::string_view name) {
    return {keepEventName(name)};
}

// A message on an event dispatcher. It lives for one dispatch: who works on after that takes it by value.
class Event {
public:
    template <class E>
    Event(EventType<E> type) : _type(type.name) {}
    virtual ~Event() = default;

    std::string_view type() const { return _type; }

    // Everything that the event carries, by name; the event log writes this.
    virtual base::Value fields() const { return base::Value::object(); }

    // Whoever handles it may keep the platform from its own answer, and the listeners after it from hearing it.
    void preventDefault() const { _isDefaultPrevented = true; }
    bool isDefaultPrevented() const { return _isDefaultPrevented; }
    void stopImmediatePropagation() const { _isStopped = true; }
    bool isStopped() const { return _isStopped; }

protected:
    Event(const Event&) = default;
    Event& operator=(const Event&) = default;

private:
    std::string_view _type;
    mutable bool _isDefaultPrevented = false;
    mutable bool _isStopped = false;
};

[[noreturn]] void wrongEventClass(const Event& event);

// The event as the class that its type promises.
template <class E>
const E& eventAs(const Event& event) {
    const E* typed = dynamic_cast<const E*>(&event);
    if (!typed) wrongEventClass(event);
    return *typed;
}

}  // namespace rigwork
