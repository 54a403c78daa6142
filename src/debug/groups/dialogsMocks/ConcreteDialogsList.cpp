/*
 * Supplies the names that the dialog groups offer in their menus. Three lists are written out by
 * hand, and the debug list is completed from the gallery's rows, so that a row missing from the
 * lobby, machine and debug names can still be reached. AbstractDialogGroup passes each name
 * unchanged to the gallery and steps through a list in the order given here. It also takes the
 * first entry at once, so no list may be empty.
 */
#include "debug/groups/dialogsMocks/ConcreteDialogsList.h"

#include "debug/gallery/DialogGallery.h"

namespace debug::groups::dialogsMocks {

namespace {

using Names = ConcreteDialogsList::Names;

// Appends the gallery rows that are named neither in the given list nor in the lobby or machine
// list. The given names keep their place at the front, and the rows follow in the gallery's order.
// The default style list is not consulted, so a row named only there, such as
// "FriendsDisplayDialog", is appended as well.
Names withUnlistedRows(Names names) {
    std::set<std::string> listed(names.begin(), names.end());
    // These two lists must stay plain: if either were completed through this function, the calls
    // would never end.
    for (const Names& list : {ConcreteDialogsList::getLobbyDialogList(), ConcreteDialogsList::getMachineDialogList()}) {
        listed.insert(list.begin(), list.end());
    }
    for (const gallery::GalleryRow& row : gallery::DialogGallery::rows()) {
        // Names are compared whole. "ShopDialog Gems" in the lobby list covers a row of just that
        // name, but not one called "ShopDialog". The set does not grow in this loop, so it relies
        // on each row having its own name.
        if (!listed.contains(row.name)) names.push_back(row.name);
    }
    return names;
}

}  // namespace

// clang-format off
Names ConcreteDialogsList::getLobbyDialogList() {
    // The words after a dialog's name are part of the entry: "BenefitDialog Quests" and
    // "BenefitDialog VIP" are two steps of the walk. "AlertDialog" is also the name that
    // AbstractDialogGroup falls back on when none has been stored.
    return {
        "AlertDialog", "AnnounceBuyPrizesDialog", "AnnounceQuestCompleteDialog", "AskForPrizesConfirmDialog",
        "AskForPrizesDialog", "BenefitDialog Quests", "BenefitDialog VIP", "BreakThePBDialog", "ChestInfoDialog",
        "ChestOpenDialog", "ChooseMachineToUnlockDialog", "CollectionPrizesBuyDialog", "CollectionPrizesDialog",
        "CollectSymbolRewardDialog", "CongratulationsDialog", "DailyRewardDialog", "DoubleYourWinDialog",
        "EndFreeSpinDialog", "ErrorDialog", "FbConnectDialog", "FbNagDialog", "FirstTimeBuyer", "FTBEscalationDialog",
        "CometBonusDialog", "InviteDialogAppFriends", "JackpotDeactivatedDialog", "JackpotsNowAvailableDialog",
        "JackpotsWinShareDialog", "JackpotWinDialog", "LeaderBoardProfileOtherDialog", "LeaderDialog",
        "LeaderBoardResultsDialog With Reward", "LeaderBoardResultsDialog No Reward",
        "LegacyPrizeSystemTogglePromptDialog", "SettingsDeleteAccountPromptDialog", "LevelUpDialog",
        "LevelUpDialogNoMaxBet", "LevelUpWithGemsDialog", "LoadingDialog", "MultiXpBuyDialog", "MultiXpOfferDialog",
        "MultiXpSuccessDialog", "MultiXpWinDialog", "MysteryAckDialog", "NewMachineDialog",
        "NotEnoughGemsDialog NonShop", "NotEnoughGemsDialog Shop", "OfferAckDialog", "OnloadDialog",
        "OptInToNotificationsDialog", "OutstandingPaymentCompletedDialog", "PBPurchaseCompleteDialog",
        "PendingDXPDialog", "ProgressLoadingDialog", "PurchaseChestConfirmationDialog",
        "PurchaseCoinsConfirmationDialog", "PurchaseStickersConfirmationDialog", "QuestDialog",
        "QuestReplaceConfirmDialog", "RateAppDialog", "RateAppNegativeFeedbackDialog", "RemoveAdsDialogExtravagant",
        "RemoveAdsDialogSimpl", "ReportProblemDialog", "RequestsDialog", "RequestsGroupDialog", "ResumeBonusDialog",
        "RetryConnectionDialog", "RetryStatusDialog", "SalesDialog", "ShareCoinsDialog", "ShopDialog Gems",
        "ShopDialog Coins", "ShopDialog Stickers", "ShopDialog Chests", "ShopDialog Extras", "SpinAgainDialog",
        "StatusDialog", "TierCompleteDialog", "TurboDayAnnounceDialog", "UpdateDialog", "UpgradeCompleteDialog",
        "VarDialog", "VideoCongratulationsDialog", "VIPBenefitsDialog", "VIPTierUpDialog",
        "WatchVideoForCoinsFreeCoinsCollectDialog", "NativeErrorDialog", "FaqDialog",
    };
}

Names ConcreteDialogsList::getMachineDialogList() {
    // A name taken out of here does not vanish from the menus if the gallery has a row for it, but
    // moves to the end of the debug list. The words in brackets belong to the name and have to
    // match as well.
    return {
        "AnnounceBigWinDialog", "AnnounceBonusDialog", "AnnouncePrizeBoxAwardedDialog", "AnnouncePrizeDialog",
        "AnnounceScatterDialog", "AnnounceSuperWinDialog", "AnnounceWinDialog", "AnnounceNegativeWinDialog",
        "AnnounceMegaBigWinDialog", "AnnounceFiveRowDialog", "FiveRowDialog", "MachineAutoAdjustDialog",
        "PayTableDialog", "StyledStartFreeSpinsDialog", "StyledRetriggerFreeSpinsDialog", "StyledEndFreeSpinsDialog",
        "DovaduEndFreeSpinDialog", "AnnounceDovaduFreeSpinsDialog", "AnnounceWildFreeSpinsRetriggerDialog (WWW)",
        "DorezudAzadovEndFreeSpinDialog", "DorezudAzadovFreeSpinsDialog", "DorezudAzadovFreeSpinsRetriggerDialog",
        "PiratesEndFreeSpinDialog", "AnnouncePirateFreeSpinsDialog", "AnnouncePirateFreeSpinsRetriggerDialog",
        "PrizeWheelDialog (Circus)", "RidurAzozEndFreeSpinDialog", "RidurAzozFreeSpinsDialog",
        "HighLimitWelcomeDialog (RidurAzoz)", "DiziZizorodEndFreeSpinDialog", "DiziZizorodFreeSpinsDialog",
        "DiziZizorodFreeSpinsRetriggerDialog",
    };
}

Names ConcreteDialogsList::getDebugDialogList() {
    // Only the names that should come first need writing down. A new gallery row turns up behind
    // them by itself until it is added to the lobby or machine list.
    return withUnlistedRows({
        "BenefitDialog", "ShopDialog", "CharacterTestDialog", "NumericStepperDialog", "SEODialog", "AppNewsDialog",
        "TextStyleTestTitleDialog", "RYLDialog", "NPSDialog", "GenericDialog", "PlayerSegmentationDialogs",
        "RewardVideoTapMeDialog",
    });
}

Names ConcreteDialogsList::getDefauldStyleDialogList() {
    // A selection across the other lists, so repeats are expected: "AlertDialog" is in the lobby
    // list too, "PayTableDialog" in the machine list and "SEODialog" in the debug list. Adding or
    // removing a name here changes no other menu.
    return {
        "AlertDialog", "AskForPrizesConfirmDialog", "BenefitDialog Quests", "BenefitDialog VIP", "ChestInfoDialog",
        "ChestOpenDialog", "EndFreeSpinDialog", "ErrorDialog", "FriendsDisplayDialog", "LeaderboardDisplayDialog",
        "LeaderBoardResultsDialog With Reward", "LeaderBoardResultsDialog No Reward", "NotEnoughGemsDialog NonShop",
        "NotEnoughGemsDialog Shop", "OfferAckDialog", "OptInToNotificationsDialog", "OutstandingPaymentCompletedDialog",
        "PurchaseChestConfirmationDialog", "PurchaseCoinsConfirmationDialog", "PurchaseStickersConfirmationDialog",
        "RemoveAdsDialogSimpl", "ReportProblemDialog", "QuestReplaceConfirmDialog", "ShopDialog Stickers",
        "SpinAgainDialog", "StatusDialog", "UpdateDialog", "UpgradeCompleteDialog", "VarDialog",
        "VideoCongratulationsDialog", "AnnounceFiveRowDialog", "FiveRowDialog", "MachineAutoAdjustDialog",
        "PayTableDialog", "NumericStepperDialog", "SEODialog", "TextStyleTestTitleDialog",
    };
}
// clang-format on

}  // namespace debug::groups::dialogsMocks
