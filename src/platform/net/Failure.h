#pragma once
#include <string>

namespace platform::net {

// Why a connection or a transfer failed.
struct Failure {
    int id = 0;  // one of base::Error's
    std::string text;
    bool certificate = false;  // the server could not prove who it is
};

}  // namespace platform::net
