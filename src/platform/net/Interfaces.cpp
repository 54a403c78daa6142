/*
 * Keeps one list of interfaces for the whole program.
 */
#include "platform/net/Interfaces.h"

#include <utility>

namespace platform::net {

namespace {
std::optional<std::vector<Interface>> known;
}

const std::optional<std::vector<Interface>>& Interfaces::list() {
    return known;
}

void Interfaces::set(std::optional<std::vector<Interface>> interfaces) {
    known = std::move(interfaces);
    // Comes last, so that listeners calling list() get the new one.
    signalChanged.dispatch();
}

}  // namespace platform::net
