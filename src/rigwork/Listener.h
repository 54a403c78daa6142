#pragma once
#include <functional>
#include <type_traits>

namespace rigwork {

// Calls a method of `owner`, or a lambda, with the argument if it takes one.
template <class T, class F, class A>
decltype(auto) callListener(T* owner, F& listener, const A& argument) {
    if constexpr (std::is_invocable_v<F&, T*, const A&>) {
        return std::invoke(listener, owner, argument);
    } else if constexpr (std::is_invocable_v<F&, T*>) {
        return std::invoke(listener, owner);
    } else if constexpr (std::is_invocable_v<F&, const A&>) {
        return listener(argument);
    } else {
        return listener();
    }
}

}  // namespace rigwork
