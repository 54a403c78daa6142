#include "main/RtAppMain.h"

#include "Log.h"
#include "platform/Clock.h"

namespace client {

void RtAppMain::activate() {
    Log::debug(this, "activate", "minutesAway", (platform::Clock::now() - _deactivateTime) / 60000);
}

void RtAppMain::deactivate() {
    _deactivateTime = platform::Clock::now();
}

}  // namespace client
