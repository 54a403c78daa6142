#pragma once
#include <memory>
#include <optional>
#include <type_traits>
#include <utility>

#include "base/Gate.h"
#include "base/Listeners.h"
#include "base/Value.h"
#include "rigwork/Listener.h"

namespace rigwork {

template <class T>
class Deferred;

// Something that is settled once, later: resolved with a T or rejected with an error value.
//
//     server.executeRequest(request).then(this, &Shop::boughtH).otherwise(this, &Shop::refusedH);
//
// Continuations end with their object. They run after the current event, never inside the call that settles or adds
// them; a restart drops those waiting (base::Gate::dropWaiting).
template <class T>
class Promise {
public:
    using IsPromise = T;

    // A continuation that answers with something makes a promise of that (of a promise: of what that resolves with),
    // which is rejected when this one is. After one that answers with nothing this promise goes on.
    template <class O, class F>
    auto then(O* owner, F resolved) const;
    template <class O, class F>
    const Promise& otherwise(O* owner, F rejected) const;

private:
    template <class>
    friend class Deferred;
    template <class>
    friend class Promise;

    struct State : std::enable_shared_from_this<State> {
        ~State() { listeners->end(); }
        void settle() {
            isSettled = true;
            runLater();
        }
        void runLater() {
            if (listeners->count() > 0) base::Gate::later([self = this->shared_from_this()] { self->run(); });
        }
        void run() { listeners->dispatch(this); }

        base::Listeners* listeners = base::Listeners::make();
        bool isSettled = false;
        std::optional<T> value;  // nothing: rejected
        base::Value error;
    };

    template <class F>
    struct Continuation final : base::Connection {
        Continuation(base::Object* owner, F called)
            : Connection(*owner, base::ListenerKey::of(owner, called)), listener(std::move(called)) {}
        void call(const void* state) override { listener(*static_cast<const State*>(state)); }

        F listener;
    };

    template <class F>
    void add(base::Object* owner, F listener) const {
        _state->listeners->add(new Continuation<F>(owner, std::move(listener)), {}, true);
        if (_state->isSettled) _state->runLater();
    }

    explicit Promise(std::shared_ptr<State> state) : _state(std::move(state)) {}

    std::shared_ptr<State> _state;
};

// The side that settles. Settling again changes nothing.
template <class T>
class Deferred {
public:
    using Type = T;

    Deferred() : _state(std::make_shared<typename Promise<T>::State>()) {}

    Promise<T> promise() const { return Promise<T>(_state); }

    void resolve(T value) const {
        if (_state->isSettled) return;
        _state->value = std::move(value);
        _state->settle();
    }
    void reject(base::Value error) const {
        if (_state->isSettled) return;
        _state->error = std::move(error);
        _state->settle();
    }

private:
    std::shared_ptr<typename Promise<T>::State> _state;
};

template <class T>
template <class O, class F>
auto Promise<T>::then(O* owner, F resolved) const {
    const auto call = [owner, resolved](const T& value) { return callListener(owner, resolved, value); };
    using Answer = decltype(call(std::declval<const T&>()));
    if constexpr (std::is_void_v<Answer>) {
        add(owner, [call](const State& state) {
            if (state.value) call(*state.value);
        });
        return *this;
    } else if constexpr (requires { typename Answer::IsPromise; }) {
        using Next = Deferred<typename Answer::IsPromise>;
        const Next next;
        add(owner, [call, next, owner](const State& state) {
            if (!state.value) return next.reject(state.error);
            const Answer answer = call(*state.value);
            answer.then(owner, [next](const typename Next::Type& value) { next.resolve(value); });
            answer.otherwise(owner, [next](const base::Value& error) { next.reject(error); });
        });
        return next.promise();
    } else {
        const Deferred<Answer> next;
        add(owner, [call, next](const State& state) {
            if (state.value) {
                next.resolve(call(*state.value));
            } else {
                next.reject(state.error);
            }
        });
        return next.promise();
    }
}

template <class T>
template <class O, class F>
const Promise<T>& Promise<T>::otherwise(O* owner, F rejected) const {
    add(owner, [owner, rejected](const State& state) {
        if (!state.value) callListener(owner, rejected, state.error);
    });
    return *this;
}

}  // namespace rigwork
