/*
 * Applies the numbers of a reply to the stored data of machine and player, or raises a fatal error
 * when there is no usable reply. Booking adds the free spins to the machine's count, hands the
 * player the new data, and then works out which levels lie between the old and the new one. Those
 * are returned and not shown here.
 */
#include "machine/component/spinrequest/SpinReply.h"

#include "base/Gate.h"
#include "main/Core.h"
#include "main/common/errorhandling/Remedy.h"
#include "main/data/PlayableMachineThemeData.h"
#include "main/data/PlayerData.h"
#include "main/data/Record.h"
#include "main/data/UserData.h"
#include "main/stats/UserStat.h"
#include "main/ui/dialogs/error/ErrorDialogProperties.h"

namespace machine::component::spinrequest {

std::vector<LevelData> SpinReply::book(const Value& reply, const SpinResult& result, PlayableMachineThemeData& machine,
                                       std::int64_t totalBet) {
    const Value& udata = reply["udata"];
    machine.setWonFreeSpins(machine.getWonFreeSpinCount() + result.freeSpins, totalBet);
    // An absent multiplier or set of wilds leaves the machine's own as it was; an empty set is
    // still passed on.
    if (result.freeSpinMultiplier) machine.setWonFreeSpinMulti(*result.freeSpinMultiplier);
    if (result.lockedWilds) machine.updateLockedWildPositions(*result.lockedWilds);
    machine.parseFreeSpinRound(udata["pfs"]);

    PlayerData& player = Core::userData->getPlayerData();
    player.take(udata);
    if (player.spinCount() == 1) Core::recordUserStat(UserStat::TYPE_FIRST_SPIN_ENDED);
    if (player.spinCount() == 5) Core::recordUserStat(UserStat::TYPE_FIFTH_SPIN);
    if (reply["levelUps"].isMissing()) return {};

    Log::debug(typeid(SpinReply), "levelUps", "levels", reply["levelUps"]);
    player.parseLevels(reply["levelUps"]);
    // The last level can be filled again and again.
    const int oldLevel = std::min(base::number::toInt32(player.getLevel()->get()), PlayerData::MAX_XP_LEVEL - 1);
    const int newLevel = std::min(client::data::toInt(udata["xpl"], oldLevel), PlayerData::MAX_XP_LEVEL);
    player.getLevel()->set(newLevel);

    std::vector<LevelData> gained;
    // From level 7 to level 9 this collects 8 and 9. A player already at the last level starts
    // from the one below, so filling it again collects it once more. Levels without data are left
    // out.
    for (int level = oldLevel + 1; level <= newLevel; ++level) {
        if (const LevelData* data = player.findLevelData(level)) gained.push_back(*data);
    }
    return gained;
}

void SpinReply::giveUp() {
    // Afterwards, so that the channel's own explanation of an error comes first.
    base::Gate::later([] {
        ErrorDialogProperties properties(
            Core::localString->load(client::common::errorhandling::Remedy::SOMETHING_WRONG));
        properties.continueButtonLabel = Core::localString->load("Ok");
        Core::fatalError(properties);
    });
}

}  // namespace machine::component::spinrequest
