#pragma once
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "platform/net/Interfaces.h"

namespace zel::net {

class HttpCheckItem;

// What the device tells of its network, and probes whose outcome is read in the log.
class NetworkStatus {
public:
    // Where downloads may come from, as bits.
    enum Source : unsigned { WIFI = 1, MOBILE = 2, REMOTE = WIFI | MOBILE, LOCAL = 4 };

    // Whether an interface of one of these lower-case names is active. A device that lists none counts as connected.
    static bool checkInterfacesActive(const std::vector<std::string>& names);
    static void traceInterfaces();

    // `callback` is a method of `owner`, or a lambda that ends with it.
    template <class T, class F>
    static void addNetworkChangeListener(T* owner, F callback) {
        platform::net::Interfaces::signalChanged.add(owner, std::move(callback));
    }

    static void checkHttp(const std::string& url);

private:
    static inline std::vector<std::shared_ptr<HttpCheckItem>> _checks;
};

}  // namespace zel::net
