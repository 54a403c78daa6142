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

std::shared_ptr<PlayableMachineThemeData> firstMachine() {
    return Core::injector->getInstance<MachinesModel>().getFirstPlayableMachine();
}

void openLevelUp(int gems, bool hasMaxBetIncreased = true) {
    Dialog::openLevelUp(LevelData(Value::object({{"level", 3000},
                                                 {"prize", Value::object({{"cr", 5'799'200}, {"gems", gems}})},
                                                 {"vip", 303},
                                                 {"vipTierId", "starlight"},
                                                 {"unlockKeys", 5},
                                                 {"hasMaxBetIncreased", hasMaxBetIncreased},
                                                 {"maxBetUnlocked", 1'200'000}})));
}

void openDailyReward() {
    Dialog::openDailyReward(
        Value::object({{"coins", 32200},
                       {"values", Value::list({5000, 32200, 8000, 100000, 2500, 12000, 4000, 20000})},
                       {"streak", 5},
                       {"bonus", 50},
                       {"bonus_coins", 16100},
                       {"tomorrow_bonus", 60},
                       {"vip_bonus", 100},
                       {"vip_bonus_coins", 32200}}));
}

void openGamble() {
    using enum client::doubleyourwin::models::Card;
    Dialog::openDoubleYourWinDialog({12500, {HEART, CLUB, CLUB, DIAMOND, SPADE, HEART}});
}

void openMysteryAck() {
    const Value grant = Value::object({{"desc", "3 prizes from a friend"}, {"date", "2026-12-24"}, {"symbols", ""}});
    Dialog::openMysteryAck(Value::list({grant, grant, grant}));
}

machine::Symbols prizeSymbols() {
    const auto machine = MachineBase::open();
    machine::Symbols symbols =
        machine->getSymbolList().idToSymbolList(machine->getPlayableThemeData().getPrizeSymbolList());
    std::erase(symbols, nullptr);
    return symbols;
}

void openFiveRow() {
    if (const machine::Symbols symbols = prizeSymbols(); !symbols.empty()) Dialog::openFiveRow(*symbols.front());
}

void openPrizeWheel() {
    const machine::Symbols symbols = prizeSymbols();
    const auto progress =
        Core::collectionUserProgress->getMachineProgress(MachineBase::open()->getPlayableThemeData().getId());
    if (progress && !symbols.empty()) Dialog::openPrizeWheel(symbols, *progress, *symbols.back(), nullptr, 0);
}

}  // namespace

GalleryRows celebrationRows() {
    using namespace client::ui::dialogs::spinwin::anounce;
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
        {"LevelUpDialog", [] { openLevelUp(0); }},
        {"LevelUpDialogNoMaxBet", [] { openLevelUp(0, false); }},
        {"LevelUpWithGemsDialog", [] { openLevelUp(600); }},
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
