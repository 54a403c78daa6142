/*
 * Supplies the gallery rows for dialogs about wins, bonuses, level-ups and new machines. Helpers
 * build the Value objects that some dialogs read, while other rows pass plain numbers. The
 * five-in-a-row and prize wheel rows need the symbols of a real machine: they are marked
 * ANY_MACHINE, so that DialogGallery::open() calls them only while one is open, and prizeSymbols()
 * relies on that.
 */
#include "debug/gallery/DialogGallery.h"
#include "machine/MachineBase.h"
#include "machine/MachineSymbolList.h"
#include "main/Core.h"
#include "main/common/machines/MachinesModel.h"
#include "main/data/CollectionUserProgress.h"
#include "main/data/LevelData.h"
#include "main/data/PlayableMachineThemeData.h"
#include "main/doubleyourwin/DoubleYourWinDialogs.h"
#include "main/doubleyourwin/models/DoubleYourWinDialogVM.h"
#include "main/ui/dialogs/RewardDialogs.h"
#include "main/ui/dialogs/spinwin/anounce/AnnounceMegaBigWinDialog.h"
#include "main/ui/dialogs/spinwin/anounce/FeatureAnnouncements.h"

namespace debug::gallery {

namespace {

// For dialogs that need some machine although none has to be open.
std::shared_ptr<PlayableMachineThemeData> firstMachine() {
    return Core::injector->getInstance<MachinesModel>().getFirstPlayableMachine();
}

// The flag is all that differs between the two rows that use this; maxBetUnlocked is set in both
// cases.
void openLevelUp(bool hasMaxBetIncreased) {
    Dialog::openLevelUp(LevelData(Value::object({{"level", 3000},
                                                 {"prize", Value::object({{"cr", 5'799'200}})},
                                                 {"vip", 303},
                                                 {"vipTierId", "starlight"},
                                                 {"unlockKeys", 5},
                                                 {"hasMaxBetIncreased", hasMaxBetIncreased},
                                                 {"maxBetUnlocked", 1'200'000}})));
}

void openLevelUpWithGems() {
    // Unlike openLevelUp(), this leaves out the VIP and maximum bet entries and adds gems to the
    // prize.
    const Value prize = Value::object({{"cr", 1}, {"gems", 600}});
    Dialog::openLevelUp(LevelData(Value::object({{"level", 888}, {"prize", prize}, {"unlockKeys", 1}})));
}

void openDailyReward() {
    // The amounts agree with each other and should be changed together: 50 percent of 32200 coins
    // is the bonus of 16100, and 100 percent is the VIP bonus of 32200. The 32200 also stands
    // among the sixteen values.
    Dialog::openDailyReward(
        Value::object({{"coins", 32200},
                       {"values", Value::list({230000, 46000, 23000, 27600, 46000, 32200, 23000, 36800, 92000, 23000,
                                               27600, 36800, 27600, 23000, 32200, 36800})},
                       {"streak", 5},
                       {"bonus", 50},
                       {"bonus_coins", 16100},
                       {"tomorrow_bonus", 60},
                       {"vip_bonus", 100},
                       {"vip_bonus_coins", 32200}}));
}

void openGamble() {
    using enum client::doubleyourwin::models::Card;
    Dialog::openDoubleYourWinDialog({10000, {HEART, HEART, SPADE, HEART}});
}

void openMysteryAck() {
    // The symbols are one string of ids with commas between them, not a Value list.
    Dialog::openMysteryAck(Value::list({Value::object({{"desc", "Received 12 Mystery Prizes from admin"},
                                                       {"symbols", "1,3,4,5,6,7,8,9,10"},
                                                       {"sm", 11},
                                                       {"date", "21 hours ago"}})}));
}

// Gives the prize symbols of the open machine, possibly none. A machine must be open, since it is
// used at once.
machine::Symbols prizeSymbols() {
    const auto machine = MachineBase::open();
    machine::Symbols symbols =
        machine->getSymbolList().idToSymbolList(machine->getPlayableThemeData().getPrizeSymbolList());
    // Callers dereference front() and back(), so no null entry may stay in the list.
    std::erase(symbols, nullptr);
    return symbols;
}

void openFiveRow() {
    // Without prize symbols no dialog opens, yet DialogGallery::open() still returns true, as the
    // row was found.
    if (const machine::Symbols symbols = prizeSymbols(); !symbols.empty()) Dialog::openFiveRow(*symbols.front());
}

void openPrizeWheel() {
    const machine::Symbols symbols = prizeSymbols();
    const auto progress =
        Core::collectionUserProgress->getMachineProgress(MachineBase::open()->getPlayableThemeData().getId());
    // The wheel needs both the player's progress on this machine and at least one symbol;
    // otherwise nothing opens. The last symbol of the list is passed on its own as well.
    if (progress && !symbols.empty()) Dialog::openPrizeWheel(symbols, *progress, *symbols.back(), nullptr, 0);
}

}  // namespace

GalleryRows celebrationRows() {
    using namespace client::ui::dialogs::spinwin::anounce;
    // Being static, it can be used in the lambdas without a capture, even where it is bound to a
    // reference. A lambda with a capture would not convert to the function pointer in GalleryRow.
    static constexpr Dialog::Turn LAST = Dialog::Turn::LAST;
    return {
        {"AnnounceWinDialog", [] { Dialog::open<AnnounceWinDialog>(LAST, 1250, 1); }},
        {"AnnounceBigWinDialog", [] { Dialog::open<AnnounceBigWinDialog>(LAST, 125000, 3); }},
        {"AnnounceSuperWinDialog", [] { Dialog::open<AnnounceSuperWinDialog>(LAST, 1250000, 4); }},
        {"AnnounceMegaBigWinDialog", [] { Dialog::open<AnnounceMegaBigWinDialog>(LAST, 12500000, 5); }},
        {"AnnounceNegativeWinDialog", [] { Dialog::open<AnnounceNegativeWinDialog>(LAST, 12); }},
        {"AnnounceBonusDialog", [] { Dialog::open<AnnounceBonusDialog>(LAST); }},
        {"AnnounceFiveRowDialog", [] { Dialog::open<AnnounceFiveRowDialog>(LAST); }},
        {"AnnouncePrizeDialog", [] { Dialog::open<AnnouncePrizeDialog>(LAST); }},
        {"AnnounceScatterDialog", [] { Dialog::open<AnnounceScatterDialog>(LAST); }},
        {"AnnounceBuyCreditDialog", [] { Dialog::openAnnounceBuyCredit(500000, false); }},
        {"AnnounceBuyPrizesDialog", [] { Dialog::openAnnounceBuyPrizes(firstMachine()->getId(), 5, true, true); }},
        {"DailyRewardDialog", openDailyReward},
        {"DoubleYourWinDialog", openGamble},
        {"EndFreeSpinDialog", [] { Dialog::openEndFreeSpins(20, 12345); }},
        {"EndFreeSpinDialogNoWin", [] { Dialog::openEndFreeSpins(20, 0); }},
        {"FiveRowDialog", openFiveRow, GalleryRow::ANY_MACHINE},
        {"LevelUpDialog", [] { openLevelUp(true); }},
        {"LevelUpDialogNoMaxBet", [] { openLevelUp(false); }},
        {"LevelUpWithGemsDialog", openLevelUpWithGems},
        {"MysteryAckDialog", openMysteryAck},
        {"NewMachineDialog", [] { Dialog::openNewMachine(firstMachine()); }},
        {"OnloadDialog", [] { Dialog::openOnload("Test message", 1000); }},
        {"PrizeWheelDialog (Circus)", openPrizeWheel, GalleryRow::ANY_MACHINE},
        {"ResumeBonusDialog",
         [] {
             Dialog::openResumeBonus(Value::object({{"bp", 5000}, {"bcomp", 5000}}));
         }},
    };
}

}  // namespace debug::gallery
