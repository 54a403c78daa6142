#pragma once
#include "base/Value.h"

namespace zel::net {

// Tells what the errors of the game server mean for the session.
class MessageManager {
public:
    enum ErrorClass { NO_ERROR, NOT_FATAL, FATAL };

    static ErrorClass parseForErrors(const base::Value& reply);
};

}  // namespace zel::net
