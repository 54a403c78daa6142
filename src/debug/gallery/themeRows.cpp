/*
 * Builds the gallery rows for dialogs that belong to one machine theme. Every row here ends with a
 * theme id, unlike rows elsewhere that accept any machine, because its dialog is made for that
 * theme. Most actions go through openThemed, which finds the open machine and passes it to the
 * dialog ahead of the sample values. The pay tables and the high limit welcome take paths of their
 * own.
 */
#include "debug/gallery/DialogGallery.h"
#include "machine/MachineBase.h"
#include "machine/component/highlimit/HighLimitComponent.h"
#include "machine/theme/dizizizorod/DiziZizorodDialogs.h"
#include "machine/theme/dorezudazadov/DorezudAzadovDialogs.h"
#include "machine/theme/pirates/PiratesDialogs.h"
#include "machine/theme/ridurazoz/RidurAzozDialogs.h"
#include "machine/theme/rurazazazude/RurazaZazudeDialogs.h"
#include "machine/theme/zazavizuriro/AnnounceWildFreeSpinsRetriggerDialog.h"
#include "machine/theme/zazavizuriro/BonusSelectDialog.h"
#include "main/Dialog.h"
#include "main/paytable/views/PayTableDialog.h"

namespace debug::gallery {

namespace {

// The sample win for the dialogs that end a round of free spins.
constexpr std::int64_t PAYOUT = 123'000;

// Drawn from the atlas of the open machine.
template <class D>
void openThemed(auto... values) {
    // The caller names only the dialog class, and the types of the values follow from the call, so
    // 12 goes on as an int and PAYOUT as a 64-bit integer. The values must match what the dialog's
    // constructor takes after the machine. The machine is dereferenced unchecked, so one must be
    // open.
    Dialog::open<D>(Dialog::Turn::LAST, *MachineBase::open(), values...);
}

// Serves the pay table rows of two themes. No machine or theme is passed, so only the theme id in
// the row tells the two apart.
void openPayTable() {
    using client::paytable::views::PayTableDialog;
    PayTableDialog::openAt(PayTableDialog::PAGE_INFO);
}

}  // namespace

GalleryRows themeRows() {
    using namespace machine::theme;
    // The end dialogs differ in what they take: most get the spins and then PAYOUT, as in 96 and
    // 123,000 for the pirates, but DorezudAzadovEndFreeSpinDialog gets PAYOUT alone. For a new
    // theme, copy the order from its constructor rather than from a neighbouring row.
    return {
        {"AnnouncePirateFreeSpinsDialog", [] { openThemed<pirates::AnnouncePirateFreeSpinsDialog>(12); }, "pirates"},
        {"AnnouncePirateFreeSpinsRetriggerDialog",
         [] { openThemed<pirates::AnnouncePirateFreeSpinsRetriggerDialog>(12); }, "pirates"},
        {"PiratesEndFreeSpinDialog", [] { openThemed<pirates::PiratesEndFreeSpinDialog>(96, PAYOUT); }, "pirates"},
        {"PiratesPayTableDialog", openPayTable, "pirates"},
        {"DiziZizorodFreeSpinsDialog", [] { openThemed<dizizizorod::DiziZizorodFreeSpinsDialog>(10); }, "dizizizorod"},
        {"DiziZizorodFreeSpinsRetriggerDialog",
         [] { openThemed<dizizizorod::DiziZizorodFreeSpinsRetriggerDialog>(10); }, "dizizizorod"},
        {"DiziZizorodEndFreeSpinDialog", [] { openThemed<dizizizorod::DiziZizorodEndFreeSpinDialog>(10, PAYOUT); },
         "dizizizorod"},
        {"DorezudAzadovFreeSpinsDialog", [] { openThemed<dorezudazadov::DorezudAzadovFreeSpinsDialog>(10); },
         "dorezudazadov"},
        {"DorezudAzadovFreeSpinsRetriggerDialog",
         [] { openThemed<dorezudazadov::DorezudAzadovFreeSpinsRetriggerDialog>(10); }, "dorezudazadov"},
        {"DorezudAzadovEndFreeSpinDialog", [] { openThemed<dorezudazadov::DorezudAzadovEndFreeSpinDialog>(PAYOUT); },
         "dorezudazadov"},
        {"RidurAzozFreeSpinsDialog", [] { openThemed<ridurazoz::RidurAzozFreeSpinsDialog>(10); }, "ridurazoz"},
        {"RidurAzozEndFreeSpinDialog", [] { openThemed<ridurazoz::RidurAzozEndFreeSpinDialog>(10, PAYOUT); },
         "ridurazoz"},
        {"HighLimitWelcomeDialog (RidurAzoz)", [] { HighLimitComponent::openWelcome(*MachineBase::open()); },
         "ridurazoz"},
        {"AnnounceDovaduFreeSpinsDialog", [] { openThemed<rurazazazude::AnnounceDovaduFreeSpinsDialog>(12); },
         "rurazazazude"},
        {"DovaduEndFreeSpinDialog", [] { openThemed<rurazazazude::DovaduEndFreeSpinDialog>(50, PAYOUT); },
         "rurazazazude"},
        {"AnnounceWildFreeSpinsRetriggerDialog (WWW)",
         [] { openThemed<zazavizuriro::AnnounceWildFreeSpinsRetriggerDialog>(10, 2); }, "zazavizuriro"},
        {"BonusSelectDialog", [] { openThemed<zazavizuriro::BonusSelectDialog>(SackAward::FREE_SPINS); },
         "zazavizuriro"},
        {"WildPayTableDialog", openPayTable, "zazavizuriro"},
    };
}

}  // namespace debug::gallery
