/*
 * Keeps the planned faults in one list under one lock and hands out the earliest added that fits,
 * LOSE for arriving requests and the other kinds for answers.
 */
#include "server/Faults.h"

namespace server {

void Faults::add(Fault fault) {
    const std::lock_guard lock(_mutex);
    _faults.push_back(std::move(fault));
}

void Faults::clear() {
    const std::lock_guard lock(_mutex);
    _faults.clear();
}

bool Faults::loses(std::string_view name) {
    return take(name, true).has_value();
}

std::optional<Fault> Faults::strike(std::string_view name) {
    return take(name, false);
}

std::optional<Fault> Faults::take(std::string_view name, bool arriving) {
    const std::lock_guard lock(_mutex);
    for (auto fault = _faults.begin(); fault != _faults.end(); ++fault) {
        if ((fault->kind == Fault::Kind::LOSE) != arriving || !name.ends_with(fault->name)) continue;
        Fault taken = *fault;
        // A count of 2 becomes 1 and stays, 1 is removed, -1 never runs down.
        if (fault->count > 0 && --fault->count == 0) _faults.erase(fault);
        return taken;
    }
    return std::nullopt;
}

}  // namespace server
