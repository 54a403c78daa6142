#pragma once
#include <cstddef>
#include <memory>
#include <span>
#include <type_traits>
#include <utility>

#include "base/Error.h"

namespace zel::helper {

// Makes objects whose arguments come as a list, such as those that stand in a file.
class ClassHelpers {
public:
    // `clazz` with the elements of `args` as the arguments of its constructor, in their order: 16 at most.
    template <class Clazz, class Argument, std::size_t COUNT = 0>
    static std::shared_ptr<Clazz> createInstance(std::span<const Argument> args) {
        if constexpr (COUNT > MOST_ARGUMENTS) {
            throw base::Error("Could not create instance, too many args!");
        } else {
            if (args.size() != COUNT) return createInstance<Clazz, Argument, COUNT + 1>(args);
            return construct<Clazz>(args, std::make_index_sequence<COUNT>());
        }
    }

private:
    static constexpr std::size_t MOST_ARGUMENTS = 16;

    template <class Clazz, class Argument, std::size_t... INDEX>
    static std::shared_ptr<Clazz> construct(std::span<const Argument> args, std::index_sequence<INDEX...>) {
        if constexpr (std::is_constructible_v<Clazz, decltype(args[INDEX])...>) {
            return std::make_shared<Clazz>(args[INDEX]...);
        } else {
            throw base::Error("Could not create instance, wrong number of args!");
        }
    }
};

}  // namespace zel::helper
