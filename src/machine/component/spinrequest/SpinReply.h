#pragma once
#include "machine/component/spinresult/SpinResult.h"
#include "main/data/LevelData.h"

namespace machine::component::spinrequest {

using spinresult::SpinResult;

// What the reply to a spin means for the player, whether or not its machine is still open.
struct SpinReply {
    // Books all that needs no showing: the free spins with the machine, and the player's numbers. Coins and prize are
    // left to the caller. Answers the levels gained, ascending.
    static std::vector<LevelData> book(const Value& reply, const SpinResult& result, PlayableMachineThemeData& machine,
                                       std::int64_t totalBet);
    // There is no result, and none may be made up. Only a new log-in tells what the server has booked.
    static void giveUp();
};

}  // namespace machine::component::spinrequest
