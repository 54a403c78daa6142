#pragma once
#include "main/app/Holder.h"

namespace client::app {

// What a log-in has brought of the player, for each feature to start with.
struct PlayerLoad {
    const Value vars;      // the start-up configuration
    const Value user;      // the reply to "uData"
    const Value initData;  // and to "getInitData"
    Holder& forLogin;      // ends what it holds with the log-in: load.forLogin.hold(Core::multiXpManager, ...)
};

}  // namespace client::app
