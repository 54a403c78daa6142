#pragma once
#include "main/data/LevelData.h"

namespace machine::component::spinrequest {

// What the reply to a spin means for the player, whether or not its machine is still open.
struct SpinReply {
    // Counts the spin, and raises the player's level. Answers the levels gained, ascending.
    static std::vector<LevelData> applyToPlayer(const Value& reply);
    // There is no result, and none may be made up. Only a new log-in tells what the server has booked.
    static void giveUp();
};

}  // namespace machine::component::spinrequest
