/*
 * Opens the dialogs for rewards, bonuses and purchases. The open functions choose the dialog's
 * class and its turn, pass the data on and return what open() gives them. The last three functions
 * look at the player's data or the boot variables first, and open a dialog only when these hold
 * something to show.
 */
#include "main/ui/dialogs/RewardDialogs.h"

#include "base/Url.h"
#include "main/Core.h"
#include "main/data/PlayableMachineThemeData.h"
#include "main/data/PlayerData.h"
#include "main/data/UserData.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "main/ui/dialogs/buycredit/AnnounceBuyCreditDialog.h"
#include "main/ui/dialogs/buycredit/AnnounceBuyPrizesDialog.h"
#include "main/ui/dialogs/dailyreward/DailyRewardDialog.h"
#include "main/ui/dialogs/endfreespin/EndFreeSpinDialog.h"
#include "main/ui/dialogs/fiverow/FiveRowDialog.h"
#include "main/ui/dialogs/levelup/LevelUpDialog.h"
#include "main/ui/dialogs/levelup/LevelUpWithGemsDialog.h"
#include "main/ui/dialogs/mysteryack/MysteryAckDialog.h"
#include "main/ui/dialogs/newmachine/NewMachineDialog.h"
#include "main/ui/dialogs/onload/OnloadDialog.h"
#include "main/ui/dialogs/prizewheel/PrizeWheelDialog.h"
#include "main/ui/dialogs/resume/ResumeBonusDialog.h"
#include "main/ui/panels/lobby/LobbySounds.h"

namespace client::Dialog {

namespace dialogs = ui::dialogs;

Opened<PopupDialog> openLevelUp(const LevelData& levelUpData) {
    // The gems alone decide: a level that brings 0 of them gets the plain dialog, one that brings
    // 1 or more the other.
    if (levelUpData.getGems() > 0) return open<dialogs::levelup::LevelUpWithGemsDialog>(Turn::LAST, levelUpData);
    return open<dialogs::levelup::LevelUpDialog>(Turn::LAST, levelUpData);
}

Opened<EndFreeSpinDialog> openEndFreeSpins(int freeSpins, std::int64_t payout) {
    return open<EndFreeSpinDialog>(Turn::LAST, freeSpins, payout);
}

Opened<dialogs::fiverow::FiveRowDialog> openFiveRow(const ::machine::MachineSymbol& symbol) {
    // Takes priority where the other results of a spin in this file go last, and passes on only
    // the static part of the symbol.
    return open<dialogs::fiverow::FiveRowDialog>(Turn::PRIORITY, symbol.getStatic());
}

Opened<dialogs::prizewheel::PrizeWheelDialog> openPrizeWheel(const ::machine::Symbols& symbolList,
                                                             const data::CollectionUserMachineProgress& machineProgress,
                                                             const ::machine::MachineSymbol& targetSymbol,
                                                             std::shared_ptr<SoundItem> targetSymbolSfx,
                                                             double reelOffset) {
    // The sound was taken by value and is moved on, so a caller that passed a copy keeps its own
    // share in it.
    return open<dialogs::prizewheel::PrizeWheelDialog>(Turn::LAST, symbolList, machineProgress, targetSymbol,
                                                       std::move(targetSymbolSfx), reelOffset);
}

Opened<dialogs::dailyreward::DailyRewardDialog> openDailyReward(const Value& dailyReward, Turn turn) {
    // Done here and not left to the dialog, so the loop stops with the request itself. With any
    // other turn this function leaves the loop as it is.
    if (turn == Turn::PRIORITY) ui::panels::lobby::setLobbyLoopEnabled(false);  // another may have to close first
    return open<dialogs::dailyreward::DailyRewardDialog>(turn, dailyReward);
}

bool isDailyRewardOpen() {
    // Asks by class, so it makes no difference whether openDailyReward() was called directly or
    // through createDailyRewardStartupDialog().
    return Core::dialogEngine->containsDialog<dialogs::dailyreward::DailyRewardDialog>();
}

Opened<dialogs::resume::ResumeBonusDialog> openResumeBonus(const Value& udata) {
    return open<dialogs::resume::ResumeBonusDialog>(Turn::LAST, udata);
}

Opened<dialogs::mysteryack::MysteryAckDialog> openMysteryAck(const Value& mysteryAckData) {
    return open<dialogs::mysteryack::MysteryAckDialog>(Turn::LAST, mysteryAckData);
}

Opened<dialogs::onload::OnloadDialog> openOnload(std::string message, std::int64_t coinAmount) {
    return open<dialogs::onload::OnloadDialog>(Turn::LAST, std::move(message), coinAmount);
}

Opened<dialogs::newmachine::NewMachineDialog> openNewMachine(std::shared_ptr<PlayableMachineThemeData> themeData) {
    // Marked when the dialog is asked for, not when it is seen. It has to come before the move,
    // which leaves this pointer empty, and the pointer must not be null.
    themeData->setHasBeenUnlockPromoted(true);
    return open<dialogs::newmachine::NewMachineDialog>(Turn::LAST, std::move(themeData));
}

Opened<dialogs::buycredit::AnnounceBuyCreditDialog> openAnnounceBuyCredit(std::int64_t buyAmount, bool addedToBalance,
                                                                          bool priority) {
    // The amount and the flag are only handed to the dialog; nothing is added to a balance in this
    // function.
    return open<dialogs::buycredit::AnnounceBuyCreditDialog>(priorityIf(priority), buyAmount, addedToBalance);
}

Opened<dialogs::buycredit::AnnounceBuyPrizesDialog> openAnnounceBuyPrizes(int machineId, int addedPrizes, bool priority,
                                                                          bool debugDialog) {
    return open<dialogs::buycredit::AnnounceBuyPrizesDialog>(priorityIf(priority), machineId, addedPrizes, debugDialog);
}

Opened<DisplayDialog> createDailyRewardStartupDialog() {
    const PlayerData& player = Core::userData->getPlayerData();
    // Null when no reward is ready, so a caller has to check before it uses the result. Otherwise
    // the turn is the one that openDailyReward() takes by default.
    return player.isDailyRewardReady() ? openDailyReward(player.dailyReward()) : nullptr;
}

void showOnloadMessage() {
    const std::string message = Core::bootVars["onload_message"].text();
    // The message comes URL-encoded, so "Well%20done" is shown as "Well done". It also decides
    // whether there is a dialog: coins without a message open none.
    if (!message.empty()) openOnload(base::url::decode(message), Core::bootVars["onload_coins"].whole());
}

void showMysteryPrizes() {
    const Value& grants = Core::bootVars["mysterPrizeAck"];
    // The whole list goes to one dialog, so three grants open one and not three; an empty list
    // opens none.
    if (!grants.items().empty()) openMysteryAck(grants);
}

}  // namespace client::Dialog
