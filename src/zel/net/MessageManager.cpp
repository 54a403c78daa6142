#include "zel/net/MessageManager.h"

#include <algorithm>
#include <array>

#include "Log.h"

namespace zel::net {

MessageManager::ErrorClass MessageManager::parseForErrors(const base::Value& reply) {
    // Whatever the member holds: only errors have it.
    if (!reply.has("err")) return NO_ERROR;
    const base::Value& id = reply["err"];
    Log::debug(typeid(MessageManager), "onSocketMessageRecieved: has error property: ", id);
    return id.text() == "MSG_OLD_SESSION" || isTimeout(reply) ? NOT_FATAL : FATAL;
}

bool MessageManager::isTimeout(const base::Value& reply) {
    constexpr std::array TIMEOUTS{"MSG_REQUEST_TIMEOUT", "MSG_SOCKET_TIMEOUT", "MSG_SERVER_INTERNAL_TIMEOUT"};
    return std::find(TIMEOUTS.begin(), TIMEOUTS.end(), reply["err"].text()) != TIMEOUTS.end();
}

}  // namespace zel::net
