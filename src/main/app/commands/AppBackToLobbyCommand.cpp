/*
 * Tells the server of the return and, on its reply, opens the daily reward if it is ready or else
 * asks for an advert.
 */
#include "main/app/commands/AppBackToLobbyCommand.h"

#include "main/ads/ShowAdEvent.h"
#include "main/data/UserManager.h"
#include "main/ui/dialogs/RewardDialogs.h"

namespace client::app::commands {

void AppBackToLobbyCommand::execute() {
    await(_requests.send("returnToLobby"));
}

void AppBackToLobbyCommand::repliedH(const Value& reply) {
    PlayerData& player = *_users.currentPlayer();
    // The exchange must stand first: after the other operand it could be skipped, and the flag
    // would spare a later return too.
    const bool isSpared = std::exchange(_adverts.isWayHomeSpared, false) || _recoup.blockShowAdsOnReturnToLobby;
    player.setDailyReward(reply["dailyReward"]);
    if (player.isDailyRewardReady()) {
        // The answer to an earlier way home may have brought it already.
        if (!Dialog::isDailyRewardOpen()) Dialog::openDailyReward(player.dailyReward());
    } else if (!isSpared) {
        _eventBus.dispatchEvent(ads::ShowAdEvent(ads::ShowAdEvent::BACK_TO_LOBBY));
    }
    // Cleared whichever branch was taken, so it spares one return.
    _recoup.blockShowAdsOnReturnToLobby = false;
}

}  // namespace client::app::commands
