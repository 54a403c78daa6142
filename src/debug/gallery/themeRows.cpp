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

// It is drawn from the atlas of one machine, so that must be open.
template <class D>
void openThemed(std::string_view idName, const std::string& displayName, auto... values) {
    if (!DialogGallery::requireMachine(idName, displayName)) return;
    Dialog::open<D>(Dialog::Turn::LAST, *MachineBase::open(), values...);
}

}  // namespace

GalleryRows themeRows() {
    using namespace machine::theme;
    using client::paytable::views::PayTableDialog;
    return {
        {"AnnouncePirateFreeSpinsDialog",
         [] { openThemed<pirates::AnnouncePirateFreeSpinsDialog>("pirates", "Pearl Pirates", 12); }},
        {"AnnouncePirateFreeSpinsRetriggerDialog",
         [] { openThemed<pirates::AnnouncePirateFreeSpinsRetriggerDialog>("pirates", "Pearl Pirates", 12); }},
        {"PiratesEndFreeSpinDialog",
         [] { openThemed<pirates::PiratesEndFreeSpinDialog>("pirates", "Pearl Pirates", 96, 123000); }},
        {"PiratesPayTableDialog",
         [] {
             if (DialogGallery::requireMachine("pirates", "Pearl Pirates"))
                 PayTableDialog::openAt(PayTableDialog::PAGE_INFO);
         }},
        {"DiziZizorodFreeSpinsDialog",
         [] { openThemed<dizizizorod::DiziZizorodFreeSpinsDialog>("dizizizorod", "Silver Screen", 10); }},
        {"DiziZizorodFreeSpinsRetriggerDialog",
         [] { openThemed<dizizizorod::DiziZizorodFreeSpinsRetriggerDialog>("dizizizorod", "Silver Screen", 10); }},
        {"DiziZizorodEndFreeSpinDialog",
         [] { openThemed<dizizizorod::DiziZizorodEndFreeSpinDialog>("dizizizorod", "Silver Screen", 10, 123000); }},
        {"DorezudAzadovFreeSpinsDialog",
         [] { openThemed<dorezudazadov::DorezudAzadovFreeSpinsDialog>("dorezudazadov", "Tiger Temple", 10); }},
        {"DorezudAzadovFreeSpinsRetriggerDialog",
         [] { openThemed<dorezudazadov::DorezudAzadovFreeSpinsRetriggerDialog>("dorezudazadov", "Tiger Temple", 10); }},
        {"DorezudAzadovEndFreeSpinDialog",
         [] { openThemed<dorezudazadov::DorezudAzadovEndFreeSpinDialog>("dorezudazadov", "Tiger Temple", 123000); }},
        {"RidurAzozFreeSpinsDialog",
         [] { openThemed<ridurazoz::RidurAzozFreeSpinsDialog>("ridurazoz", "Peacock Terrace", 10); }},
        {"RidurAzozEndFreeSpinDialog",
         [] { openThemed<ridurazoz::RidurAzozEndFreeSpinDialog>("ridurazoz", "Peacock Terrace", 10, 123000); }},
        {"AnnounceDovaduFreeSpinsDialog",
         [] { openThemed<rurazazazude::AnnounceDovaduFreeSpinsDialog>("rurazazazude", "Duckling Deck", 12); }},
        {"DovaduEndFreeSpinDialog",
         [] { openThemed<rurazazazude::DovaduEndFreeSpinDialog>("rurazazazude", "Duckling Deck", 50, 123000); }},
        {"AnnounceWildFreeSpinsRetriggerDialog (WWW)",
         [] { openThemed<zazavizuriro::AnnounceWildFreeSpinsRetriggerDialog>("zazavizuriro", "Canyon Belle", 10, 2); }},
        {"BonusSelectDialog",
         [] { openThemed<zazavizuriro::BonusSelectDialog>("zazavizuriro", "Canyon Belle", SackAward::FREE_SPINS); }},
        {"WildPayTableDialog",
         [] {
             if (DialogGallery::requireMachine("zazavizuriro", "Canyon Belle"))
                 PayTableDialog::openAt(PayTableDialog::PAGE_INFO);
         }},
        {"HighLimitWelcomeDialog (RidurAzoz)",
         [] {
             if (DialogGallery::requireMachine("ridurazoz", "Peacock Terrace"))
                 HighLimitComponent::openWelcome(*MachineBase::open());
         }},
    };
}

}  // namespace debug::gallery
