#include "main/app/commands/AppBackToLobbyCommand.h"

#include "main/ads/ShowAdEvent.h"
#include "main/data/UserManager.h"
#include "main/net/GameRequestManager.h"
#include "main/ui/dialogs/RewardDialogs.h"
#include "rigwork/Context.h"

namespace client::app::commands {

void AppBackToLobbyCommand::execute() {
    _context.detain(*this);
    _requests.send("returnToLobby")
        .then(this, &AppBackToLobbyCommand::repliedH)
        .otherwise(this, &AppBackToLobbyCommand::failedH);
}

void AppBackToLobbyCommand::repliedH(const Value& reply) {
    PlayerData& player = *_users.currentPlayer();
    const bool isSpared = std::exchange(_adverts.isWayHomeSpared, false) || _recoup.blockShowAdsOnReturnToLobby;
    player.setDailyReward(reply["dailyReward"]);
    if (player.isDailyRewardReady()) {
        Dialog::openDailyReward(player.dailyReward());
    } else if (!isSpared) {
        _eventBus.dispatchEvent(ads::ShowAdEvent(ads::ShowAdEvent::BACK_TO_LOBBY));
    }
    _recoup.blockShowAdsOnReturnToLobby = false;
    _context.release(*this);
}

void AppBackToLobbyCommand::failedH(const Value& error) {
    Log::warn(this, "returnToLobby failed", error);
    _context.release(*this);
}

}  // namespace client::app::commands
