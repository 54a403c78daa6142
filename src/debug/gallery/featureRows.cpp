/*
 * Builds rows for the gallery, where a row pairs a label with an action and may name the machine
 * it needs. Building the list opens nothing, as the actions look up the machine only when they
 * run. The start and retrigger actions share openStyled, which checks the machine's XML first and
 * then calls the free spins component. The end action leaves the component out and puts its dialog
 * together from the same XML.
 */
#include "debug/gallery/DialogGallery.h"
#include "machine/MachineBase.h"
#include "machine/MachineTextureGroup.h"
#include "machine/component/freespins/IFreeSpinsComponent.h"
#include "machine/component/freespins/dialogs/StyledEndFreeSpinsDialog.h"
#include "machine/component/tapmenow/TapMeDialogs.h"
#include "machine/settings/XmlMachineSettings.h"
#include "main/paytable/PayTableDialogs.h"
#include "main/paytable/views/PayTableDialog.h"
#include "main/ui/dialogs/SystemDialogs.h"

namespace debug::gallery {

namespace {

// Stands in for the number of spins in the start, retrigger and end samples alike.
constexpr int SAMPLE_FREE_SPINS = 10;

// The element is the XML entry that must exist, and operation is a pointer to a member function of
// the component, called with the sample spins and the machine's id name. The machine pointer is
// used unchecked, so a machine must be open.
void openStyled(const char* element, const char* refusal, auto operation) {
    const auto machine = MachineBase::open();
    // Without this entry the component is not called, and the refusal text is shown as an alert
    // instead.
    if (machine->xmlSettings().freeSpin()[element]) {
        (machine->getFreeSpinsComponent().*operation)(SAMPLE_FREE_SPINS, machine->getPlayableThemeData().getIdName());
    } else {
        Dialog::openAlert(refusal, "Ok", true);
    }
}

void openStyledStart() {
    openStyled("AnnounceFreeSpins", "This machine does not seem to have a themed Start FS dialog.",
               &IFreeSpinsComponent::openAnnounceFreeSpins);
}

void openStyledRetrigger() {
    openStyled("RetriggerFreeSpins", "This machine does not seem to have a themed Retrigger FS dialog. (eg. JW or DE)",
               &IFreeSpinsComponent::openRetriggerFreeSpins);
}

// Not through the component, which would end a round.
void openStyledEnd() {
    namespace freespins = machine::component::freespins;
    using freespins::dialogs::StyledEndFreeSpinsDialog;
    const auto machine = MachineBase::open();
    auto settings = freespins::FreeSpinDialogSettings::fromXml(machine->xmlSettings().freeSpin()["EndFreeSpins"]);
    // Set after fromXml, so that these two values win over whatever the theme's XML gives.
    settings.showTime = 3;
    settings.tapAnywhereToProceed = true;
    const StyledEndFreeSpinsDialog::Style style{sharedFrom(&machine->getMachineTextureGroup()),
                                                machine->getPlayableThemeData().getIdName(), settings};
    Dialog::open<StyledEndFreeSpinsDialog>(Dialog::Turn::LAST, style, SAMPLE_FREE_SPINS, 123000);
}

}  // namespace

GalleryRows featureRows() {
    return {
        {"LobbyInfoDialog", [] { Dialog::openLobbyInfoDialog(); }},
        {"RewardVideoTapMeDialog", [] { Dialog::openRewardVideoTapMeDialg(1000, 1200); }},
        {"PayTableDialog", [] { PayTableDialog::openAt(PayTableDialog::PAGE_INFO); }, GalleryRow::ANY_MACHINE},
        {"StyledStartFreeSpinsDialog", openStyledStart, GalleryRow::ANY_MACHINE},
        {"StyledRetriggerFreeSpinsDialog", openStyledRetrigger, GalleryRow::ANY_MACHINE},
        {"StyledEndFreeSpinsDialog", openStyledEnd, GalleryRow::ANY_MACHINE},
    };
}

}  // namespace debug::gallery
