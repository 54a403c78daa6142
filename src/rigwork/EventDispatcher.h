#pragma once
#include <string_view>
#include <type_traits>
#include <unordered_map>
#include <utility>

#include "base/Listeners.h"
#include "rigwork/Event.h"
#include "rigwork/Listener.h"

namespace rigwork {

// A source of events; the context's own is the application's event bus.
//
//     eventBus.add(SpinEvent::SPIN_STARTED, this, &Meter::spinStartedH);
//     eventBus.dispatchEvent(SpinEvent(SpinEvent::SPIN_STARTED, bet));
//
// Listeners are called in order, inside dispatchEvent(), and end with their object; a handler may leave the event out.
class EventDispatcher : public base::Object {
public:
    ~EventDispatcher() override;

    // The answer is good for remove().
    template <class E, class T, class F>
    std::uint64_t add(EventType<E> type, T* owner, F listener, const base::ListenerOptions& options = {}) {
        return connect(type.name, new Call<E, T, F>(owner, std::move(listener)), options, false);
    }
    template <class E, class T, class F>
    std::uint64_t addOnce(EventType<E> type, T* owner, F listener, const base::ListenerOptions& options = {}) {
        return connect(type.name, new Call<E, T, F>(owner, std::move(listener)), options, true);
    }

    template <class E, class T, class F>
    void remove(EventType<E> type, T* owner, F method) {
        static_assert(std::is_member_function_pointer_v<F>, "a lambda is found again only by its number");
        remove(type.name, base::ListenerKey::of(owner, method));
    }
    template <class E>
    void remove(EventType<E> type, std::uint64_t id) {
        remove(type.name, id);
    }
    // Everything that `owner` listens with.
    void removeOwner(const base::Object& owner);
    bool hasListener(std::string_view type) const;

    // False when a listener prevented the default.
    virtual bool dispatchEvent(const Event& event);

private:
    template <class E, class T, class F>
    struct Call final : base::Connection {
        Call(T* owner, F called)
            : Connection(*owner, base::ListenerKey::of(owner, called)), object(owner), listener(std::move(called)) {}

        void call(const void* arguments) override {
            const Event& event = *static_cast<const Event*>(arguments);
            if (event.isStopped()) return;
            callListener(object, listener, eventAs<E>(event));
        }

        T* object;
        F listener;
    };

    std::uint64_t connect(std::string_view type, base::Connection* connection, const base::ListenerOptions& options,
                          bool once);
    void remove(std::string_view type, const base::ListenerKey& key);
    void remove(std::string_view type, std::uint64_t id);

    std::unordered_map<std::string_view, base::Listeners*> _listeners;
};

}  // namespace rigwork
