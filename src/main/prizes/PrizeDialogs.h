/*
 * Declares the openers for the prize dialogs, which take a machine, a player's progress or a
 * reward and return a handle to the opened dialog, along with a way to withdraw a collection
 * dialog that still waits.
 */
#pragma once
#include "main/Dialog.h"
#include "main/prizes/models/PrizeRewardVO.h"

// clang-format off
namespace client::data { class CollectionUserMachineProgress; }
namespace client::prizes::views {
// Forward declarations are enough for the signatures. Code that uses the returned dialog includes
// its view's header, as OpenCollectionPrizesDialogCommand does.
class CollectionPrizesBuyDialog; class CollectionPrizesDialog; class CollectSymbolRewardDialog; class TierCompleteDialog;
}
// clang-format on

namespace client::Dialog {

Opened<prizes::views::CollectionPrizesDialog> openCollectionPrizes(
    const std::shared_ptr<PlayableMachineThemeData>& machine, bool priority = false);
void cancelCollectionPrizes();  // one that waits, since its machine has been left
Opened<prizes::views::CollectionPrizesBuyDialog> openCollectionPrizesBuy(
    std::shared_ptr<data::CollectionUserMachineProgress> progress);
Opened<prizes::views::CollectSymbolRewardDialog> openCollectSymbolRewardDialog(prizes::PrizeReward reward);
Opened<prizes::views::TierCompleteDialog> openPrizes_TierCompleteDialog(
    std::shared_ptr<data::CollectionUserMachineProgress> progress, std::int64_t coins);

}  // namespace client::Dialog
