#pragma once
#include <string>
#include <typeinfo>

namespace base {

// A class as the log, the style sheets and the server's offers name it, from its type:
// "zel.debug::FileDebugStorage"; the game's own folder `main` counts as a package of that name.
const std::string& className(const std::type_info& type);

template <class T>
const std::string& className(const T& object) {
    return className(typeid(object));
}

// The name without its package: "FileDebugStorage".
std::string shortClassName(const std::type_info& type);

}  // namespace base
