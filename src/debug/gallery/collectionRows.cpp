/*
 * Supplies the gallery rows for prize collection dialogs. shownMachine() chooses the machine for
 * the pack and tier rows, so these follow the machine that is open. The pack row uses the player's
 * own progress, while the reward and tier rows use made-up data. openPacks() can change shared
 * state: it may replace what Core::mysteryPrizePackManager holds, and nothing here puts the
 * earlier content back.
 */
#include "debug/gallery/DialogGallery.h"
#include "main/Core.h"
#include "main/common/machines/MachinesModel.h"
#include "main/common/purchasing/managers/MysteryPrizePackManager.h"
#include "main/data/CollectionUserProgress.h"
#include "main/data/PlayableMachineThemeData.h"
#include "main/deepcut/PrizeSystemDialogs.h"
#include "main/deepcut/views/LegacyPrizeSystemPromptInfoDialog.h"
#include "main/prizes/PrizeDialogs.h"
#include "main/prizes/events/CollectionPrizesDialogEvent.h"
#include "main/prizes/views/CollectSymbolRewardDialog.h"
#include "main/prizes/views/CollectionPrizesBuyDialog.h"
#include "main/prizes/views/CollectionSunsettingDialog.h"
#include "main/prizes/views/MysteryBox.h"
#include "main/prizes/views/TierCompleteDialog.h"

namespace debug::gallery {

namespace {

using client::data::CollectionUserMachineProgress;
using client::prizes::PrizeRewardVO;
using Progress = std::shared_ptr<CollectionUserMachineProgress>;

std::shared_ptr<PlayableMachineThemeData> shownMachine() {
    const auto& machines = Core::injector->getInstance<MachinesModel>();
    // Null while no machine is open; the first playable one is then used, so the rows also work
    // from outside a machine.
    const auto open = machines.currentPlayableThemeData();
    return open ? open : machines.getFirstPlayableMachine();
}

// Players of the present prize system are sold none.
void openPacks() {
    const Progress progress = Core::collectionUserProgress->getMachineProgress(shownMachine()->getId());
    // Packs that are already there for this progress are shown as they are. Only where there are
    // none does the sample data replace the manager's content.
    if (client::prizes::views::MysteryBox::packsOf(*progress).empty()) {
        Value packs = Value::list();
        // Two machines with three sizes each make six packs, so that the shown machine is not the
        // only one on offer.
        for (const int machine : {progress->getMachineId(), 66}) {
            for (const int prizes : {5, 15, 40}) {
                // The division is between whole numbers: 5, 15 and 40 prizes cost 1.99, 3.99 and
                // 8.99. The tier is the next one of the shown machine's progress, for the packs of
                // both machines.
                packs.push(Value::object({{"item_id", "made-up-prizes"},
                                          {"price", prizes / 5 + 0.99},
                                          {"machine_id", machine},
                                          {"tier", progress->getNextTier()},
                                          {"prizes", prizes}}));
            }
        }
        // Must come before the dialog is opened, so that the packs are in the manager by then.
        Core::mysteryPrizePackManager->reset(Value::object({{"prizePackIAPs", packs}}));
    }
    Dialog::openCollectionPrizesBuy(progress);
}

// Nobody has won these: closed, they pay nothing.
void openReward(std::string_view type, std::int64_t value) {
    const auto reward = std::make_shared<PrizeRewardVO>(PrizeRewardVO{.type = std::string(type), .value = value});
    // Only a reward of this type gets a price point; one of type COINS goes out with its type and
    // value alone.
    if (type == PrizeRewardVO::IAP) {
        const Value offer = Value::object({{"item_id", "made-up-deal"}, {"price", 4.99}, {"cr", 825000}});
        reward->pricePoint = std::make_shared<client::common::purchasing::managers::coins::CoinPricePointData>(offer);
    }
    Dialog::openCollectSymbolRewardDialog(reward);
}

// Builds a new progress from an empty Value for the shown machine, so the player's own progress is
// neither needed nor touched.
void openTier() {
    Dialog::openPrizes_TierCompleteDialog(
        create<CollectionUserMachineProgress>(*Core::collectionData, shownMachine(), Value()), 58706);
}

}  // namespace

GalleryRows collectionRows() {
    return {
        {"CollectionPrizesDialog",
         [] { Core::eventBus->dispatchEvent(client::prizes::events::CollectionPrizesDialogEvent()); }},
        {"CollectionPrizesBuyDialog", openPacks},
        {"CollectionSunsettingDialog",
         [] {
             Dialog::open<client::prizes::views::CollectionSunsettingDialog>(
                 Dialog::Turn::LAST, "The prize collections end on December 31.\nCollect your rewards until then!");
         }},
        {"CollectSymbolRewardDialog", [] { openReward(PrizeRewardVO::COINS, 5000); }},
        {"CollectSymbolRewardDialog Deal", [] { openReward(PrizeRewardVO::IAP, 3); }},
        {"TierCompleteDialog", openTier},
        {"LegacyPrizeSystemTogglePromptDialog", [] { Dialog::openLegacyPrizeSystemTogglePromptDialog(false); }},
        {"LegacyPrizeSystemTogglePromptDialog New", [] { Dialog::openLegacyPrizeSystemTogglePromptDialog(true); }},
        {"LegacyPrizeSystemPromptInfoDialog", [] { Dialog::openLegacyPrizeSystemPromptInfoDialog(); }},
    };
}

}  // namespace debug::gallery
