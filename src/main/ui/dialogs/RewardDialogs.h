/*
 * Declares the calls that open the game's celebrations and rewards, from a level up to a purchase,
 * with a few more for the start of the game. An opener hands back an Opened handle typed by its
 * dialog, through which the caller can follow it. The dialog classes are only forward declared,
 * which keeps their headers out of the callers; code that uses a member of one must include its
 * header itself.
 */
#pragma once
#include "main/Dialog.h"

// clang-format off
namespace client::ui::dialogs {
class PopupDialog;
namespace buycredit { class AnnounceBuyCreditDialog; class AnnounceBuyPrizesDialog; }
namespace dailyreward { class DailyRewardDialog; }
namespace endfreespin { class EndFreeSpinDialog; }
namespace fiverow { class FiveRowDialog; }
namespace mysteryack { class MysteryAckDialog; }
namespace newmachine { class NewMachineDialog; }
namespace onload { class OnloadDialog; }
namespace prizewheel { class PrizeWheelDialog; }
namespace resume { class ResumeBonusDialog; }
}
namespace client::data { class CollectionUserMachineProgress; class LevelData; }
namespace machine { class MachineSymbol; }
// clang-format on

// Celebrations and rewards.
namespace client::Dialog {

// Typed as the base PopupDialog, so a caller can use only what popups have in common.
Opened<ui::dialogs::PopupDialog> openLevelUp(const data::LevelData& levelUpData);
Opened<ui::dialogs::endfreespin::EndFreeSpinDialog> openEndFreeSpins(int freeSpins, std::int64_t payout);
// These two take the pictures of their symbols at once.
Opened<ui::dialogs::fiverow::FiveRowDialog> openFiveRow(const ::machine::MachineSymbol& symbol);
// The symbols come as plain pointers, which own nothing, while the sound is shared with the
// caller.
Opened<ui::dialogs::prizewheel::PrizeWheelDialog> openPrizeWheel(
    const std::vector<const ::machine::MachineSymbol*>& symbolList,
    const data::CollectionUserMachineProgress& machineProgress, const ::machine::MachineSymbol& targetSymbol,
    std::shared_ptr<SoundItem> targetSymbolSfx, double reelOffset);
Opened<ui::dialogs::dailyreward::DailyRewardDialog> openDailyReward(const Value& dailyReward,
                                                                    Turn turn = Turn::PRIORITY);
bool isDailyRewardOpen();  // or waiting
Opened<ui::dialogs::resume::ResumeBonusDialog> openResumeBonus(const Value& udata);
Opened<ui::dialogs::mysteryack::MysteryAckDialog> openMysteryAck(const Value& mysteryAckData);
Opened<ui::dialogs::onload::OnloadDialog> openOnload(std::string message, std::int64_t coinAmount);
Opened<ui::dialogs::newmachine::NewMachineDialog> openNewMachine(std::shared_ptr<PlayableMachineThemeData> themeData);
// For 1000 coins the dialog's fountain is given 1000 to book, or 0 when the coins are not to be
// added. An amount of zero or less pours nothing.
Opened<ui::dialogs::buycredit::AnnounceBuyCreditDialog> openAnnounceBuyCredit(std::int64_t buyAmount,
                                                                              bool addedToBalance = true,
                                                                              bool priority = false);
Opened<ui::dialogs::buycredit::AnnounceBuyPrizesDialog> openAnnounceBuyPrizes(int machineId, int addedPrizes,
                                                                              bool priority = false,
                                                                              bool debugDialog = false);

// For the start. They open only what there is to show.
Opened<DisplayDialog> createDailyRewardStartupDialog();
// These two return nothing, so the caller can't tell from them whether anything has opened.
void showOnloadMessage();
void showMysteryPrizes();

}  // namespace client::Dialog
