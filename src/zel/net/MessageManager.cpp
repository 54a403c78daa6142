#include "zel/net/MessageManager.h"

#include <algorithm>
#include <array>

#include "Log.h"

namespace zel::net {

MessageManager::ErrorClass MessageManager::parseForErrors(const base::Value& reply) {
    constexpr std::array HARMLESS{"MSG_OLD_SESSION", "MSG_REQUEST_TIMEOUT", "MSG_SOCKET_TIMEOUT",
                                  "MSG_SERVER_INTERNAL_TIMEOUT"};
    // Whatever the member holds: only errors have it.
    if (!reply.has("err")) return NO_ERROR;
    const base::Value& id = reply["err"];
    Log::debug(typeid(MessageManager), "onSocketMessageRecieved: has error property: ", id);
    return std::find(HARMLESS.begin(), HARMLESS.end(), id.text()) != HARMLESS.end() ? NOT_FATAL : FATAL;
}

}  // namespace zel::net
