#pragma once
#include <concepts>
#include <cstddef>
#include <memory>
#include <span>
#include <type_traits>
#include <utility>
#include <vector>

#include "base/Object.h"
#include "rigwork/Key.h"

namespace rigwork {

class Construction;
class Injector;
struct Made;

using Maker = Made (*)(const Construction&);

// One object that is being built: what its constructor's arguments come from and, when one can't be found, who asked.
class Construction {
public:
    // What only this object may take: the event of a command, the view of a mediator.
    struct Given {
        const Key* type;
        void* object;
    };

    // A parameter of a constructor.
    struct Need {
        const Key* type;
        bool isShared;
    };

    // What `maker` would ask for. It is stopped at its last argument, so no constructor runs.
    static std::vector<Need> needsOf(Injector& injector, const Key& made, Maker maker);

    Construction(Injector& injector, const Key& made, std::span<const Given> given = {});
    Construction(const Construction&) = delete;
    Construction& operator=(const Construction&) = delete;
    ~Construction();

    void expect(std::size_t arguments) const;
    void* find(const Key& type) const;
    std::shared_ptr<void> share(const Key& type) const;

    // " for shop::ShopModel, which shop::ShopDialogOpenCommand asks for, ...", or nothing when nobody does.
    static std::string askers();
    static bool isBuilding(const Key& made);

private:
    struct Rehearsal;

    Injector& _injector;
    const Key& _made;
    std::span<const Given> _given;
    const Construction* _outer;
    Rehearsal* _rehearsal = nullptr;
};

// A new object: as its key's type, and as what must be ended.
struct Made {
    void* object;
    base::Object* shared;  // null: `owned` is ended by end()
    void* owned;
    void (*end)(void*);
};

std::shared_ptr<void> hold(const Made& made);

template <class T>
constexpr bool isShared = false;
template <class T>
constexpr bool isShared<std::shared_ptr<T>> = true;
template <class T>
constexpr bool isShared<const std::shared_ptr<T>> = true;

// Becomes whatever the constructor of `Self` declares: a reference to what outlives it; a shared pointer to what it
// owns with others, or what may be missing.
template <class Self>
struct Argument {
    const Construction& construction;

    template <class T>
    requires(!std::same_as<std::remove_cv_t<T>, Self> && !isShared<T>) operator T&() const {
        return *static_cast<T*>(construction.find(keyOf<std::remove_cv_t<T>>()));
    }
    template <class T>
    operator std::shared_ptr<T>() const {
        return std::static_pointer_cast<T>(construction.share(keyOf<std::remove_cv_t<T>>()));
    }
};

template <class T, std::size_t... I>
constexpr bool takes(std::index_sequence<I...>) {
    return requires(Argument<T> argument) {
        T((void(I), argument)...);
    };
}

// Whether N arguments are all that T takes: a parameter with a default is injected like any other. The fields of a
// plain record are no parameters.
template <class T, std::size_t N>
constexpr bool takesAll() {
    if constexpr (!takes<T>(std::make_index_sequence<N>{})) {
        return false;
    } else if constexpr (std::is_aggregate_v<T>) {
        return true;
    } else {
        return !takes<T>(std::make_index_sequence<N + 1>{});
    }
}

// Builds a T with the arguments that its constructor declares. This is compiled once for each row of the wiring, so it
// does nothing that hold() could do.
template <class K, class T, std::size_t N = 0>
Made make(const Construction& construction) {
    static_assert(N < 20, "no constructor that the injector can call");
    if constexpr (N >= 20) {
        return {};
    } else if constexpr (!takesAll<T, N>()) {
        return make<K, T, N + 1>(construction);
    } else {
        construction.expect(N);
        T* made = [&]<std::size_t... I>(std::index_sequence<I...>) {
            [[maybe_unused]] const Argument<T> argument{construction};
            return new T((void(I), argument)...);
        }
        (std::make_index_sequence<N>{});
        if constexpr (std::derived_from<T, base::Object>) {
            return {static_cast<K*>(made), made, nullptr, nullptr};
        } else {
            return {static_cast<K*>(made), nullptr, made, [](void* ended) { delete static_cast<T*>(ended); }};
        }
    }
}

}  // namespace rigwork
