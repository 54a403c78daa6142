#pragma once
#include "Vocabulary.h"
#include "main/Core.h"

namespace client {

// What this server has beside the machines, by its start-up configuration. No text sends a player to what is not there.
struct Offerings {
    static bool hasFriends() { return Core::bootVars["enableFriends"].toBool(); }
};

}  // namespace client
