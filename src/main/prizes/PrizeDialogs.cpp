/*
 * Opens the dialogs about prizes, each through open() with a turn and the data it shows. The
 * caller decides whether the collection's prizes get priority; the buying, symbol reward and tier
 * dialogs take it in each case.
 */
#include "main/prizes/PrizeDialogs.h"

#include "main/Core.h"
#include "main/common/purchasing/PurchaseDialogs.h"
#include "main/data/CollectionUserProgress.h"
#include "main/data/PlayableMachineThemeData.h"
#include "main/prizes/views/CollectSymbolRewardDialog.h"
#include "main/prizes/views/CollectionPrizesBuyDialog.h"
#include "main/prizes/views/CollectionPrizesDialog.h"
#include "main/prizes/views/TierCompleteDialog.h"
#include "main/ui/dialogs/CHDialogEngine.h"

namespace client::Dialog {

using namespace prizes::views;

Opened<CollectionPrizesDialog> openCollectionPrizes(const std::shared_ptr<PlayableMachineThemeData>& machine,
                                                    bool priority) {
    // Progress is looked up by the machine's id at the time of the call, so machine must not be
    // null.
    return open<CollectionPrizesDialog>(priorityIf(priority),
                                        Core::collectionUserProgress->getMachineProgress(machine->getId()));
}

void cancelCollectionPrizes() {
    // Without such a dialog in the engine there is nothing to cancel, and the call does nothing.
    if (const auto dialog = Core::dialogEngine->getDialogByType<CollectionPrizesDialog>()) dialog->cancelOpen();
}

Opened<CollectionPrizesBuyDialog> openCollectionPrizesBuy(
    std::shared_ptr<data::CollectionUserMachineProgress> progress) {
    // Reported at the request, before open() is called.
    reportPurchaseDialog();
    return open<CollectionPrizesBuyDialog>(Turn::PRIORITY, std::move(progress));
}

Opened<CollectSymbolRewardDialog> openCollectSymbolRewardDialog(prizes::PrizeReward reward) {
    return open<CollectSymbolRewardDialog>(Turn::PRIORITY, std::move(reward));
}

Opened<TierCompleteDialog> openPrizes_TierCompleteDialog(std::shared_ptr<data::CollectionUserMachineProgress> progress,
                                                         std::int64_t coins) {
    return open<TierCompleteDialog>(Turn::PRIORITY, std::move(progress), coins);
}

}  // namespace client::Dialog
