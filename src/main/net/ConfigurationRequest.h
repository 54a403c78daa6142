#pragma once
#include "main/Core.h"
#include "main/net/ServerRequest.h"

namespace client::net {

// Asks for the newest values of members of the start-up configuration. They are for this log-in only. Of a failure only
// the promise tells, unless the player is to be asked for another try.
class ConfigurationRequest : public ServerRequest {
public:
    using Names = std::initializer_list<std::string_view>;

    explicit ConfigurationRequest(Names names, bool dialogRetry = false)
        // The address is in full, to be found among those that were sent.
        : ServerRequest(Core::serverPath + "remote/latestBootvars.php", false, !dialogRetry, dialogRetry) {
        int place = 0;
        for (const std::string_view name : names) {
            addGetVar(names.size() == 1 ? "vars[]" : "vars[" + std::to_string(place++) + "]", name);
        }
    }

    bool outlivesLogin() const override { return false; }
};

}  // namespace client::net
