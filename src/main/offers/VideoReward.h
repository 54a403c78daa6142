#pragma once
#include "main/Core.h"
#include "main/data/PlayerData.h"
#include "main/data/UserManager.h"

namespace client::offers {

// The coins that a video brings, as the server says.
inline std::int64_t videoReward() {
    return Core::userManager->currentPlayer()->serverUserData()["rvc"].whole(10'000);
}

}  // namespace client::offers
