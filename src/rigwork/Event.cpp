#include "rigwork/Event.h"

#include <set>

#include "base/ClassName.h"

namespace rigwork {

std::string_view keepEventName(std::string_view name) {
    static std::set<std::string, std::less<>> names;
    const auto known = names.find(name);
    return known != names.end() ? *known : *names.emplace(name).first;
}

void wrongEventClass(const Event& event) {
    throw base::Error("\"" + std::string(event.type()) + "\" is carried by another class than " +
                      base::className(event));
}

}  // namespace rigwork
