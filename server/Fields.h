#pragma once
#include <concepts>
#include <map>
#include <optional>
#include <ranges>
#include <string>
#include <string_view>
#include <type_traits>

#include "base/Number.h"
#include "base/Value.h"
#include "server/Balance.h"
#include "server/Time.h"

// Typed records as values, and back. A record lists its members once:
//
//     struct Streak {
//         int days = 0;
//         void fields(auto&& field) { field("days", days); }
//     };
//
// Members are numbers, flags, texts, enums, balances, times, values and other records, or optionals, vectors, sets and
// maps (by number or text) of them. One that a value lacks keeps its default, so a record may grow without a new
// database.
namespace server {

namespace detail {

struct AnyField {
    void operator()(std::string_view, auto&) const {}
};

template <class T>
concept Record = requires(T record) {
    record.fields(AnyField());
};
template <class T>
concept Optional = std::same_as<T, std::optional<typename T::value_type>>;
template <class T>
concept Map = requires {
    typename T::mapped_type;
};
template <class T>
concept Kept = requires(T time) {
    time.pullBack(Present());
};
template <class T>
concept Whole =
    (std::integral<T> && !std::same_as<T, bool>) || std::is_enum_v<T> || std::same_as<T, Balance> || Kept<T>;

}  // namespace detail

// An id as the name of a member.
inline std::string keyOf(std::int64_t id) {
    return base::number::toText(id);
}

template <class T>
base::Value toValue(const T& from) {
    using base::Value;
    if constexpr (detail::Record<T>) {
        Value object = Value::object();
        const_cast<T&>(from).fields([&](std::string_view name, const auto& member) {  // only read
            if (Value value = toValue(member); !value.isNothing()) object.set(name, std::move(value));
        });
        return object;
    } else if constexpr (detail::Optional<T>) {
        return from ? toValue(*from) : Value();
    } else if constexpr (detail::Map<T>) {
        Value object = Value::object();
        for (const auto& [key, item] : from) object.set(Value(key).toText(), toValue(item));
        return object;
    } else if constexpr (detail::Whole<T>) {
        return static_cast<std::int64_t>(from);
    } else if constexpr (std::convertible_to<T, Value>) {
        return from;
    } else {
        Value list = Value::list();
        for (const auto& item : from) list.push(toValue(item));
        return list;
    }
}

template <class T>
T fromValue(const base::Value& from, T into = {}) {
    if (from.isMissing()) return into;
    if constexpr (detail::Record<T>) {
        into.fields([&](std::string_view name, auto& member) { member = fromValue(from[name], std::move(member)); });
    } else if constexpr (detail::Optional<T>) {
        into = fromValue<typename T::value_type>(from);
    } else if constexpr (detail::Map<T>) {
        into.clear();
        for (const auto& [key, item] : from.members()) {
            into.emplace(fromValue<typename T::key_type>(key), fromValue<typename T::mapped_type>(item));
        }
    } else if constexpr (detail::Whole<T>) {
        into = static_cast<T>(from.whole(static_cast<std::int64_t>(into)));
    } else if constexpr (std::same_as<T, bool>) {
        into = from.flag(into);
    } else if constexpr (std::floating_point<T>) {
        into = from.number(into);
    } else if constexpr (std::same_as<T, std::string>) {
        into = from.text(into);
    } else if constexpr (std::same_as<T, base::Value>) {
        into = from.copy();
    } else {
        into.clear();
        for (const base::Value& item : from.items()) into.insert(into.end(), fromValue<typename T::value_type>(item));
    }
    return into;
}

// As all its times do; none of them is a key.
template <class T>
void pullBack(T& from, const Present& present) {
    if constexpr (detail::Kept<T>) {
        from.pullBack(present);
    } else if constexpr (detail::Record<T>) {
        from.fields([&](std::string_view, auto& member) { pullBack(member, present); });
    } else if constexpr (detail::Optional<T>) {
        if (from) pullBack(*from, present);
    } else if constexpr (detail::Map<T>) {
        for (auto& [key, item] : from) pullBack(item, present);
    } else if constexpr (std::ranges::range<T>) {
        for (auto& item : from) pullBack(item, present);
    }
}

}  // namespace server
