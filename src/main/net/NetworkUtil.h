#pragma once
#include "Vocabulary.h"

namespace client::net {

// The parts of an HTTP address. Those that it lacks are empty.
struct Location {
    std::string href;
    std::string protocol;  // "https:"
    std::string host;      // with the port
    std::string hostname;
    std::string port;
    std::string pathname;
    std::string search;  // "?a=1"
    std::string hash;    // "#top"
};

class NetworkUtil {
public:
    static std::optional<Location> getLocation(const std::string& href);  // none of anything else
};

}  // namespace client::net
