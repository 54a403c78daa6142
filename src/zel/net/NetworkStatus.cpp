#include "zel/net/NetworkStatus.h"

#include <algorithm>

#include "Log.h"
#include "base/Gate.h"
#include "base/Text.h"
#include "zel/net/HttpCheckItem.h"

namespace zel::net {

using platform::net::Interface;
using platform::net::Interfaces;

namespace {

void trace(const Interface& interface) {
    Log::debug(typeid(NetworkStatus), "interface", "active", interface.active, "displayName", interface.displayName,
               "name", interface.name);
}

}  // namespace

bool NetworkStatus::checkInterfacesActive(const std::vector<std::string>& names) {
    if (!Interfaces::list()) return true;
    bool isActive = false;
    for (const Interface& interface : *Interfaces::list()) {
        trace(interface);
        const std::string name = base::text::toLower(interface.displayName);
        if (interface.active && std::find(names.begin(), names.end(), name) != names.end()) isActive = true;
    }
    return isActive;
}

void NetworkStatus::traceInterfaces() {
    if (!Interfaces::list()) return;
    Log::debug(typeid(NetworkStatus), "interfaces: ", Interfaces::list()->size());
    for (const Interface& interface : *Interfaces::list()) trace(interface);
}

void NetworkStatus::checkHttp(const std::string& url) {
    const auto check = base::create<HttpCheckItem>(url);
    _checks.push_back(check);
    check->signalEnded.add(check.get(), [](HttpCheckItem& ended) {
        base::Gate::keep(ended.shared_from_this());
        std::erase_if(_checks, [&](const auto& running) { return running.get() == &ended; });
    });
}

}  // namespace zel::net
