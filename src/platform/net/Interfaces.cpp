#include "platform/net/Interfaces.h"

#include "base/Gate.h"

namespace platform::net {

namespace {

using Change = std::function<void()>;

std::optional<std::vector<Interface>> known;
std::vector<std::weak_ptr<Change>> listeners;

}  // namespace

const std::optional<std::vector<Interface>>& Interfaces::list() {
    return known;
}

void Interfaces::set(std::optional<std::vector<Interface>> interfaces) {
    known = std::move(interfaces);
    std::erase_if(listeners, [](const auto& change) { return change.expired(); });
    for (std::size_t i = 0; i < listeners.size(); ++i) {
        if (const auto change = listeners[i].lock()) base::Gate::enter(*change);
    }
}

std::shared_ptr<void> Interfaces::onChange(std::function<void()> call) {
    auto change = std::make_shared<Change>(std::move(call));
    listeners.push_back(change);
    return change;
}

}  // namespace platform::net
