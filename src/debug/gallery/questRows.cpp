/*
 * Builds the gallery rows for quests, rewards, benefits, upgrades, VIP and locked machines. Rows
 * that need a quest go through anyCard, which may add a sample to the shared QuestsModel, so
 * running one row can change what later ones show. The reward sample takes the path of real loot,
 * from a server-like value through the chest helpers to the dialog. The benefit rows differ in the
 * page they name and in whether they bring pages of their own.
 */
#include "debug/gallery/DialogGallery.h"
#include "main/Core.h"
#include "main/Dialog.h"
#include "main/benefit/BenefitDialog.h"
#include "main/benefit/TabPageRewards.h"
#include "main/benefit/TabPageUpgrade.h"
#include "main/benefit/TabPageVipBenefits.h"
#include "main/benefit/UpgradeCompleteDialog.h"
#include "main/chests/helpers/ChestLootItemHelpers.h"
#include "main/common/machines/MachinesModel.h"
#include "main/quests/enums/RewardDialogTitlesEnum.h"
#include "main/quests/models/QuestsModel.h"
#include "main/quests/views/AnnounceQuestCompleteDialog.h"
#include "main/quests/views/QuestDialog.h"
#include "main/quests/views/QuestReplaceConfirmDialog.h"
#include "main/quests/views/RewardDialog.h"
#include "main/unlocking/LockedMachineDialogs.h"
#include "main/vip/VIPBenefitsDialog.h"
#include "main/vip/VIPContext.h"
#include "main/vip/VIPDialogs.h"
#include "main/vip/VIPTierUpDialog.h"

namespace debug::gallery {

using client::quests::models::QuestsModel;

namespace {

// One of the player's own, or a sample for who has none.
Quest anyCard() {
    auto& model = Core::injector->getInstance<QuestsModel>();
    // A player's quest is returned as it is, not copied, so a change made through the result
    // reaches the model.
    if (!model.quests.empty()) return model.quests.front();
    const auto card = std::make_shared<QuestVO>();
    card->id = 1;
    card->name = "High Tea";
    card->coinValue = 1000;
    card->gemValue = 1;
    card->endTime = -1;
    // The sample is tied to the first playable machine, so there must be one.
    card->machineId = Core::injector->getInstance<MachinesModel>().getFirstPlayableMachine()->getId();
    // Stops at nine stickers, or sooner if the library has fewer; an empty library leaves both
    // lists empty.
    for (const auto& entry : model.stickerLibrary) {
        if (card->stickersRequired.size() == 9) break;
        card->stickersRequired.push_back(std::make_shared<StickerVO>(entry));
        // A second object from the same entry, so that the count set on the applied sticker leaves
        // the required one alone.
        card->stickersApplied.push_back(std::make_shared<StickerVO>(entry));
        // The size is read after the push and so runs from 1 to 9. Stickers 3, 6 and 9 get a count
        // of 1 and the others 0, which makes a full card three ninths done.
        card->stickersApplied.back()->num = card->stickersRequired.size() % 3 == 0 ? 1 : 0;
    }
    // The sample stays in the model. The next call finds the list filled and returns this same
    // card instead of adding another, and the "BenefitDialog Quests" row calls anyCard for this
    // effect alone.
    model.quests.push_back(card);
    return card;
}

// Of the largest card, thing by thing.
void openReward() {
    using client::quests::enums::RewardDialogTitlesEnum;
    using client::quests::events::RewardEvent;
    // Ten sticker ids, of which "1" and "27" come twice, so repeated stickers are part of the
    // sample.
    const Value contents =
        Value::object({{"coins", 10000},
                       {"gems", 15},
                       {"stickers", Value::list({"1", "1", "5", "9", "12", "27", "27", "30", "38", "40"})}});
    const auto& helpers = Core::injector->getInstance<ChestLootItemHelpers>();
    // Two steps: parseLoot turns the raw value into loot of the "gold" kind, and the outer call
    // turns that into the items the dialog takes.
    LootItems items = helpers.createLootItemsToShowFromLootVO(helpers.parseLoot("gold", contents));
    // The items are handles, so the flag is set on the objects that the list refers to, even
    // through a const reference. It has to be set before the dialog receives them.
    for (const LootItem& item : items) item->collected = true;  // nobody has won this
    Dialog::open<client::quests::views::RewardDialog>(Dialog::Turn::LAST, items, RewardDialogTitlesEnum::QUEST_REWARD,
                                                      RewardEvent::QUEST_REWARD_COLLECTED);
}

void openBenefits(std::string_view page) {
    Dialog::open<client::benefit::BenefitDialog>(Dialog::Turn::LAST, page);
}

// With the pages that no flow of the game shows.
void openSpareBenefits(std::string_view page) {
    using namespace client::benefit;
    // The three pages are made anew at each opening and handed over together, whichever of them is
    // named. Callers name a page by its class name, such as "TabPageRewards".
    Dialog::open<BenefitDialog>(
        Dialog::Turn::LAST, page,
        BenefitDialog::Pages{create<TabPageUpgrade>(), create<TabPageRewards>(), create<TabPageVip>()});
}

void openUpgrades() {
    using namespace client::benefit;
    // Five dialogs in one run. Only the first upgrade fills in the two amount texts; the others
    // leave them at their defaults.
    for (const auto& upgrade :
         {UpgradeCompleteDialogVO{UpgradeVO::FREE_CHEST, 1, "4,770", "5,830"},
          UpgradeCompleteDialogVO{UpgradeVO::AWARDED_CHEST, 2}, UpgradeCompleteDialogVO{UpgradeVO::DAILY_QUEST, 3},
          UpgradeCompleteDialogVO{UpgradeVO::ROYAL_QUEST, 5}, UpgradeCompleteDialogVO{UpgradeVO::XP, 1}}) {
        Dialog::open<UpgradeCompleteDialog>(Dialog::Turn::LAST, upgrade);
    }
}

}  // namespace

GalleryRows questRows() {
    using namespace client::quests::views;
    return {
        {"BenefitDialog Quests",
         [] {
             anyCard();
             Dialog::open<client::benefit::BenefitDialog>(Dialog::Turn::LAST);
         }},
        {"BenefitDialog VIP", [] { openBenefits(BenefitPages::VIP_BENEFITS); }},
        {"BenefitDialog VIP Benefits", [] { openBenefits(BenefitPages::VIP_BENEFITS); }},
        {"BenefitDialog VIP Status", [] { openBenefits(BenefitPages::VIP_STATUS); }},
        {"BenefitDialog Upgrades", [] { openSpareBenefits("TabPageUpgrade"); }},
        {"BenefitDialog Rewards", [] { openSpareBenefits("TabPageRewards"); }},
        {"BenefitDialog VIP Club", [] { openSpareBenefits("TabPageVip"); }},
        {"UpgradeCompleteDialog", openUpgrades},
        {"VIPBenefitsDialog", [] { Dialog::openVIPBenefits(); }},
        {"VIPTierUpDialog",
         [] {
             // Picks the middle tier: with seven tiers, 7 / 2 gives index 3, the fourth. There
             // must be at least one tier.
             const auto& tiers = Core::vip->helpers.getAllTiers();
             Dialog::open<client::vip::VIPTierUpDialog>(Dialog::Turn::LAST, tiers.at(tiers.size() / 2));
         }},
        {"QuestDialog", [] { Dialog::open<QuestDialog>(Dialog::Turn::LAST, anyCard()->id); }},
        {"GoToLobbyToUnlockDialog",
         [] { Dialog::open<client::unlocking::GoToLobbyToUnlockDialog>(Dialog::Turn::LAST); }},
        {"GoToShopToBuyKeysDialog",
         [] { Dialog::open<client::unlocking::GoToShopToBuyKeysDialog>(Dialog::Turn::LAST); }},
        {"QuestReplaceConfirmDialog", [] { Dialog::open<QuestReplaceConfirmDialog>(Dialog::Turn::LAST, anyCard()); }},
        {"AnnounceQuestCompleteDialog",
         [] {
             Dialog::open<AnnounceQuestCompleteDialog>(Dialog::Turn::LAST,
                                                       RewardLootVO{.coinsAmount = 1000, .gemsAmount = 1});
         }},
        {"RewardDialog", openReward},
    };
}

}  // namespace debug::gallery
