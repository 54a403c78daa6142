#pragma once
#include "base/Value.h"

namespace zel::net {

// Tells what the errors of the game server mean for the session.
class MessageManager {
public:
    enum ErrorClass { NO_ERROR, NOT_FATAL, FATAL };

    static ErrorClass parseForErrors(const base::Value& reply);
    // The server had no time for the request, which is sent again: that is no failure.
    static bool isTimeout(const base::Value& reply);
};

}  // namespace zel::net
