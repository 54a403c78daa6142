/*
 * Turns a type's runtime name into a readable one with dots between packages, made once for each
 * type and then kept. The returned reference stays valid, as the map's elements don't move when it
 * grows.
 */
#include "base/ClassName.h"

#include <cxxabi.h>

#include <cstdlib>
#include <memory>
#include <typeindex>
#include <unordered_map>

#include "base/Text.h"

namespace base {

namespace {

std::string makeName(const std::type_info& type) {
    int status = 0;
    const std::unique_ptr<char, void (*)(void*)> written(abi::__cxa_demangle(type.name(), nullptr, nullptr, &status),
                                                         std::free);
    std::string name = status == 0 ? written.get() : type.name();
    name = text::replaceAll(name, "(anonymous namespace)::", "");
    // Cut before the last :: is sought, so that one inside template arguments can't be taken for
    // it.
    name = name.substr(0, name.find('<'));
    // Nothing beside the entry point may be called `main`, so that package's namespace is `client`.
    if (name.starts_with("client::")) name.replace(0, 6, "main");
    // client::app::Session is main::app::Session by now and leaves as main.app::Session.
    const auto last = name.rfind("::");
    if (last == std::string::npos) return name;
    return text::replaceAll(name.substr(0, last), "::", ".") + name.substr(last);
}

}  // namespace

const std::string& className(const std::type_info& type) {
    static std::unordered_map<std::type_index, std::string> names;
    const auto [at, isNew] = names.try_emplace(type);
    if (isNew) at->second = makeName(type);
    return at->second;
}

std::string shortClassName(const std::type_info& type) {
    const std::string& name = className(type);
    const auto last = name.rfind("::");
    return last == std::string::npos ? name : name.substr(last + 2);
}

}  // namespace base
