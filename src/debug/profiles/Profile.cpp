/*
 * Keeps the table of debug layouts and fills a debug view from one of them. Each row of the table
 * gives a layout's name, the menu that offers it, its label there, and its groups with their
 * places. The rows hold functions that make groups, not the groups themselves, so building the
 * table creates none; that happens when apply() runs them. A Profile keeps only a reference to its
 * row, so the row must outlive it, which the rows of the static table here do until the program
 * ends.
 */
#include "debug/profiles/Profile.h"

#include "debug/groups/BalanceGroup.h"
#include "debug/groups/CardSystemGroups.h"
#include "debug/groups/DataGroup.h"
#include "debug/groups/DebuggerGroup.h"
#include "debug/groups/FreeCoinsTestsGroup.h"
#include "debug/groups/MemoryGroup.h"
#include "debug/groups/NetworkGroup.h"
#include "debug/groups/PaymentTestGroup.h"
#include "debug/groups/PrizeRewardGroup.h"
#include "debug/groups/ProfileGroup.h"
#include "debug/groups/ProfilerGroup.h"
#include "debug/groups/ProviderGroups.h"
#include "debug/groups/RateAppGroup.h"
#include "debug/groups/ReelsGroup.h"
#include "debug/groups/ServerGroup.h"
#include "debug/groups/SoundsGroup.h"
#include "debug/groups/SpeedGroup.h"
#include "debug/groups/SpinGroup.h"
#include "debug/groups/TranslationsGroup.h"
#include "debug/groups/UIGroup.h"
#include "debug/groups/UnlocksGroup.h"
#include "debug/groups/dialogsMocks/AbstractDialogGroup.h"
#include "zel/debug/view/DebugView.h"

namespace debug::profiles {

using zel::debug::view::DebugView;

namespace {

// Makes one cell of the table: which group, at which anchor, how many rows from it.
// at<SpeedGroup>(BR, 4) places its group at row 4 of the bottom right anchor, while
// at<SoundsGroup>(TL) leaves the row at 0.
template <class G>
Profile::Placement at(int anchor, int row = 0) {
    // The lambda must capture nothing, as only then does it convert to the plain function pointer
    // in Placement::make. Its return type is spelled out so that each group comes back as a
    // pointer to the base ViewGroup, whatever G is; the pointer type in Placement has to match
    // exactly.
    return {[]() -> std::shared_ptr<zel::debug::view::ViewGroup> { return create<G>(); }, anchor, row};
}

}  // namespace

// Built on the first call and then shared by all callers, so references to its rows stay valid.
// Rows under NONE carry an empty label, since no menu offers them. Groups may share an anchor if
// their rows keep them apart: chest_profile has CardSystemGroup at row 0 of the top left and
// ChestReadyGroup at row 2.
const std::vector<Profile::Layout>& Profile::layouts() {
    using namespace groups;
    using namespace groups::dialogsMocks;
    using enum Menu;
    // Short names keep a layout's row readable. Being constexpr int, they need DebugView's anchors
    // to be compile-time constants that convert to int by themselves.
    constexpr int TL = DebugView::TOP_LEFT, TR = DebugView::TOP_RIGHT;
    constexpr int ML = DebugView::MIDDLE_LEFT, MR = DebugView::MIDDLE_RIGHT;
    constexpr int BL = DebugView::BOTTOM_LEFT, BR = DebugView::BOTTOM_RIGHT;
    // clang-format off
    static const std::vector<Layout> all{
        {"advanced", PROFILE, "Advanced",
         {at<ProfileGroup>(TR, 2), at<DataGroup>(TL, 2), at<AdvancedTestsGroup>(BL), at<ProfilerGroup>(MR)}},
        {"spin", PROFILE, "Spin",
         {at<ProfileGroup>(TR, 1), at<UnlocksGroup>(BL, 8), at<SpeedGroup>(BR, 4), at<SpinGroup>(BL),
          at<DebuggerGroup>(TL, 1)}},
        {"quests_chests_stickers_profile", PROFILE, "Cards(Quests)System",
         {at<ProfileGroup>(TR, 2), at<CardSystemGroup>(TL)}},
        {"dialogLobby", PROFILE, "Lobby Dialogs", {at<ProfileGroup>(TR, 1), at<DialogLobbyGroup>(BL)}},
        {"dialogmachine", PROFILE, "Machine Dialogs", {at<ProfileGroup>(TR, 1), at<DialogMachineGroup>(BL)}},
        {"dialogdebug", PROFILE, "Debug Dialogs", {at<ProfileGroup>(TR, 1), at<DialogDebugGroup>(BL)}},
        {"dialogdefaultstyle", PROFILE, "Default Style Dialogs",
         {at<ProfileGroup>(TR, 1), at<DialogDefaultStyleGroup>(BL)}},
        {"provider", PROFILE, "Provider",
         {at<ProfileGroup>(TR, 1), at<ProviderAdGroup>(BL), at<ProviderOfferGroup>(BR)}},
        {"translation", PROFILE, "Translations", {at<ProfileGroup>(TR, 1), at<TranslationsGroup>(TL)}},
        {"network", PROFILE, "Network",
         {at<ProfileGroup>(TR, 1), at<NetworkGroup>(BL), at<ServerGroup>(ML), at<DebuggerGroup>(TL, 1)}},
        {"coins", PROFILE, "Set Coins", {at<ProfileGroup>(TR, 1), at<SetCoinsGroup>(BL)}},
        {"gems", PROFILE, "Set Gems", {at<ProfileGroup>(TR, 1), at<SetGemsGroup>(BL)}},
        {"keys", PROFILE, "Set Keys", {at<ProfileGroup>(TR, 1), at<SetKeysGroup>(BL)}},

        {"sounds", ADVANCED_TESTS, "Sounds", {at<ProfileGroup>(TR), at<AdvancedTestsGroup>(BL), at<SoundsGroup>(TL)}},
        {"freeCoinsAdvanced", ADVANCED_TESTS, "FreeCoinsAdvanced",
         {at<ProfileGroup>(TR), at<AdvancedTestsGroup>(BR), at<FreeCoinsTestsGroup>(TL)}},
        {"memory", ADVANCED_TESTS, "Memory", {at<ProfileGroup>(TR), at<AdvancedTestsGroup>(BR), at<MemoryGroup>(TL)}},
        {"ui", ADVANCED_TESTS, "UI", {at<ProfileGroup>(TR), at<AdvancedTestsGroup>(BR), at<groups::UIGroup>(TL)}},
        {"payment", ADVANCED_TESTS, "Payment",
         {at<ProfileGroup>(TR), at<AdvancedTestsGroup>(BR), at<PaymentTestGroup>(TL)}},
        {"rateapp", ADVANCED_TESTS, "RateApp",
         {at<ProfileGroup>(TR, 1), at<AdvancedTestsGroup>(BR), at<RateAppGroup>(TL, 1)}},
        {"reels", ADVANCED_TESTS, "Reels", {at<ProfileGroup>(TR), at<AdvancedTestsGroup>(BL), at<ReelsGroup>(TL)}},
        {"prizeReward", ADVANCED_TESTS, "PrizeReward",
         {at<ProfileGroup>(TR), at<AdvancedTestsGroup>(BR), at<PrizeRewardGroup>(TL)}},

        {"chest_profile", NONE, "",
         {at<ProfileGroup>(TR, 2), at<CardSystemGroup>(TL), at<ChestReadyGroup>(TL, 2)}},
        {"quest_profile", NONE, "", {at<ProfileGroup>(TR, 2), at<CardSystemGroup>(TL), at<QuestsGroup>(TL, 2)}},
        {"sticker_profile", NONE, "", {at<ProfileGroup>(TR, 2), at<CardSystemGroup>(TL), at<StickerGroup>(TL, 2)}},
        {"achievementsticker_profile", NONE, "", {at<ProfileGroup>(TR, 2), at<CardSystemGroup>(TL)}},

        {"speed", NONE, "", {at<ProfileGroup>(TR, 2), at<SpeedGroup>(BR, 4)}},
        {"test", NONE, "", {at<AdvancedTestsGroup>(TL)}},
    };
    // clang-format on
    return all;
}

// Runs the functions anew on each call and keeps no pointer to what they return; the view receives
// it.
void Profile::apply(DebugView& view) {
    // The row goes in before the anchor, the reverse of their order in Placement. Both are ints,
    // so swapping them would still compile.
    for (const Placement& group : _layout.groups) view.addGroup(group.make(), 0, group.row, group.anchor);
}

}  // namespace debug::profiles
