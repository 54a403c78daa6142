/*
 * Opens the jackpot popups for callers that see only the header, where the dialog classes are
 * merely declared. The open functions pass their arguments on with Turn::LAST and set no
 * conditions. createJackpotsNowAvailableDialog() alone decides whether to open anything, and then
 * goes through the matching open function.
 */
#include "main/jackpots/JackpotDialogs.h"

#include "main/Core.h"
#include "main/data/UserData.h"
#include "main/jackpots/helpers/JackpotsHelpers.h"
#include "main/jackpots/mediators/JackpotsNowAvailableDialogMediator.h"
#include "main/jackpots/views/JackpotWinDialog.h"
#include "main/jackpots/views/JackpotsNowAvailableDialog.h"
#include "main/jackpots/views/JackpotsWinShareDialog.h"
#include "zel/data/Cookie.h"

namespace client::Dialog {

using namespace jackpots::views;

Opened<JackpotWinDialog> openTreasureChestDialog(std::int64_t coins) {
    return open<JackpotWinDialog>(Turn::LAST, coins);
}

Opened<JackpotsWinShareDialog> openJackpotsShareDialog(std::int64_t coins, std::string machineId) {
    return open<JackpotsWinShareDialog>(Turn::LAST, coins, std::move(machineId));
}

Opened<JackpotDeactivatedDialog> openJackpotDeactivatedDialog() {
    return open<JackpotDeactivatedDialog>(Turn::LAST);
}

Opened<JackpotsNowAvailableDialog> openJackpotsNowAvailableDialog(Jackpots jackpots) {
    return open<JackpotsNowAvailableDialog>(Turn::LAST, std::move(jackpots),
                                            Core::injector->getInstance<MachinesModel>());
}

// Returns an empty result unless the cookie is unset, a playable jackpot exists and both limits
// are reached. The limits are inclusive: session 3 at level 5 passes, while session 2 at level 9
// or session 8 at level 4 does not.
Opened<DisplayDialog> createJackpotsNowAvailableDialog() {
    constexpr int FIRST_SESSION = 3;
    constexpr int FIRST_LEVEL = 5;
    const PlayerData& player = Core::userData->getPlayerData();
    const double level = player.getLevel()->get();
    const auto& model = Core::injector->getInstance<JackpotsModel>();
    const auto wasSeen = Core::cookie->getData("JackpotsNowAvailableDialog_seen");
    const Jackpots latest = Core::injector->getInstance<JackpotsHelpers>().getLatestPlayableJackpots(
        jackpots::mediators::JackpotsNowAvailableDialogMediator::MOST_SHOWN);
    Log::debug(typeid(JackpotsNowAvailableDialog), "session, jackpots, updated, level", player.sessionCount(),
               latest.size(), model.jackpotsUpdated, level);
    if (wasSeen->get().toBool() || latest.empty() || player.sessionCount() < FIRST_SESSION || level < FIRST_LEVEL) {
        return {};
    }
    // Set only once all conditions hold, so a player who falls short now is considered again at a
    // later call. It is set before the dialog is opened, so a second call gets nothing even if the
    // first dialog has not been shown yet.
    wasSeen->set(true);
    return openJackpotsNowAvailableDialog(latest);
}

}  // namespace client::Dialog
