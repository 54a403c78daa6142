#pragma once
#include <functional>
#include <tuple>
#include <type_traits>
#include <utility>

#include "base/Listeners.h"

namespace base {

// The callback list through which objects announce what happened to them:
//
//     Signal<Button&> signalClick;
//     button->signalClick.add(this, &Panel::clickH);
//
// Listeners are called in order, inside dispatch(). They may take fewer arguments than the signal passes; one that
// takes more, or others, does not compile. A listener ends with its object. A signal that nobody listens to is one
// null pointer.
template <class... Args>
class Signal {
public:
    Signal() = default;
    Signal(const Signal&) = delete;
    Signal& operator=(const Signal&) = delete;
    ~Signal() {
        if (_listeners) _listeners->end();
    }

    // `listener` is a method of `owner`, or a lambda that ends with `owner`. Adding a method again changes nothing.
    // `before` are arguments passed ahead of the dispatched ones. The answer is good for remove().
    template <class T, class F, class... Before>
    std::uint64_t add(T* owner, F listener, const ListenerOptions& options = {}, Before... before) {
        return connect(owner, std::move(listener), options, false, std::move(before)...);
    }

    // The same, for one call. It leaves after that call: added again from within it, it is not called a second time.
    template <class T, class F, class... Before>
    std::uint64_t addOnce(T* owner, F listener, const ListenerOptions& options = {}, Before... before) {
        return connect(owner, std::move(listener), options, true, std::move(before)...);
    }

    template <class T, class F>
    void remove(T* owner, F method) {
        if (_listeners) _listeners->remove(keyOf(owner, method));
    }
    void remove(std::uint64_t id) {
        if (_listeners) _listeners->remove(id);
    }
    // Everything that `owner` listens with.
    void removeOwner(const Object& owner) {
        if (_listeners) _listeners->removeOwner(owner);
    }
    void removeAll() {
        if (_listeners) _listeners->removeAll();
    }

    template <class T, class F>
    bool hasEventListener(T* owner, F method) const {
        return _listeners && _listeners->has(keyOf(owner, method));
    }
    int getListenerCount() const { return _listeners ? static_cast<int>(_listeners->count()) : 0; }

    void dispatch(const Args&... args) {
        if (!_listeners || _listeners->count() == 0) return;
        const std::tuple<const Args&...> arguments(args...);
        _listeners->dispatch(&arguments);
    }

private:
    template <class T, class F>
    static ListenerKey keyOf(T* owner, const F& method) {
        static_assert(std::is_member_function_pointer_v<F>, "a lambda is found again only by its number");
        return ListenerKey::of(owner, method);
    }

    // Calls `f` with `before` and as many of the dispatched arguments as it takes.
    template <std::size_t N, class F, class Given>
    static void callWith(F& f, const Given& given) {
        constexpr auto takes = []<std::size_t... I>(std::index_sequence<I...>) {
            return std::is_invocable_v<F&, std::tuple_element_t<I, Given>...>;
        };
        if constexpr (takes(std::make_index_sequence<N>{})) {
            [&]<std::size_t... I>(std::index_sequence<I...>) {
                std::invoke(f, std::get<I>(given)...);
            }
            (std::make_index_sequence<N>{});
        } else {
            static_assert(N > 0, "the listener takes more arguments than the signal passes, or others");
            if constexpr (N > 0) callWith<N - 1>(f, given);
        }
    }

    template <class T, class F, class... Before>
    struct Call final : Connection {
        Call(T* owner, const ListenerKey& key, F called, Before... given)
            : Connection(*owner, key), object(owner), listener(std::move(called)), before(std::move(given)...) {}

        void call(const void* arguments) override {
            const auto& dispatched = *static_cast<const std::tuple<const Args&...>*>(arguments);
            const auto bound =
                std::apply([](const Before&... b) { return std::tuple<const Before&...>(b...); }, before);
            if constexpr (std::is_member_function_pointer_v<F>) {
                const auto given = std::tuple_cat(std::tuple<T*>(object), bound, dispatched);
                callWith<std::tuple_size_v<decltype(given)>>(listener, given);
            } else {
                const auto given = std::tuple_cat(bound, dispatched);
                callWith<std::tuple_size_v<decltype(given)>>(listener, given);
            }
        }

        T* object;
        F listener;
        std::tuple<Before...> before;
    };

    template <class T, class F, class... Before>
    std::uint64_t connect(T* owner, F listener, const ListenerOptions& options, bool once, Before... before) {
        if (!_listeners) _listeners = Listeners::make();
        const ListenerKey key = ListenerKey::of(owner, listener);
        auto* call = new Call<T, F, Before...>(owner, key, std::move(listener), std::move(before)...);
        return _listeners->add(call, options, once);
    }

    Listeners* _listeners = nullptr;
};

}  // namespace base
