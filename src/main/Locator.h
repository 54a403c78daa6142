#pragma once
#include "Vocabulary.h"

namespace client {

// The base of classes whose static fields belong to one run of the program. The fields are plain values, and all start
// anew when it has ended:
//
//     static inline auto& lobby = field<LobbyPanel*>();
class Locator {
public:
    static void emptyAll();

protected:
    template <class T>
    static T& field() {
        // Nearly every file of the game sees a hundred pointers: they share one function.
        if constexpr (std::is_pointer_v<T>) {
            return *new (addPointer()) T{};
        } else {
            return field(T{});
        }
    }
    template <class T>
    static T& field(T initial) {
        T* const value = new T(initial);
        add([value, initial] { *value = initial; });
        return *value;
    }
    static Value& objectField();

private:
    static void* addPointer();
    static void add(std::function<void()> empty);
};

}  // namespace client
