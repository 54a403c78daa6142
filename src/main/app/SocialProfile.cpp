/*
 * Passes the framework's reads and writes of permissions on to the player's user data.
 */
#include "main/app/SocialProfile.h"

#include "main/Core.h"
#include "main/data/UserData.h"

namespace client::app {

std::vector<std::string> SocialProfile::permissions() const {
    return Core::userData ? Core::userData->getFbData().getAllPermissions() : std::vector<std::string>();
}

void SocialProfile::setPermissions(const std::vector<std::string>& names) {
    // Names set before the user data exist are dropped, not kept for later.
    if (Core::userData) Core::userData->getFbData().setPermissions(names);
}

}  // namespace client::app
