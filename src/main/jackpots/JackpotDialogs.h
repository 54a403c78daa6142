#pragma once
#include "main/Dialog.h"
#include "main/jackpots/models/Jackpot.h"

// clang-format off
namespace client::jackpots::views {
class JackpotDeactivatedDialog; class JackpotsNowAvailableDialog; class JackpotsWinShareDialog; class JackpotWinDialog;
}
// clang-format on

namespace client::Dialog {

Opened<jackpots::views::JackpotWinDialog> openTreasureChestDialog(std::int64_t coins);
Opened<jackpots::views::JackpotsWinShareDialog> openJackpotsShareDialog(std::int64_t coins, std::string machineId);
Opened<jackpots::views::JackpotDeactivatedDialog> openJackpotDeactivatedDialog();
Opened<jackpots::views::JackpotsNowAvailableDialog> openJackpotsNowAvailableDialog(Jackpots jackpots);

// At the start, once, for a player who knows the game: none if there is nothing to show him.
Opened<DisplayDialog> createJackpotsNowAvailableDialog();

}  // namespace client::Dialog
