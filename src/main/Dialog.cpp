/*
 * Passes dialogs on to the dialog engine and lists the classes that count as adverts.
 */
#include "main/Dialog.h"

#include "main/Core.h"
#include "main/ftbescalation/FTBEscalationDialog.h"
#include "main/genericassets/views/GenericDialog.h"
#include "main/removeads/RemoveAdsDialogExtravagant.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "main/ui/dialogs/sale/SalesDialog.h"

namespace client::Dialog {

namespace {

using zel::ui::dialog::isDialog;

constexpr DialogClass ADVERTS[] = {
    isDialog<ui::dialogs::sale::SalesDialog>,
    isDialog<FTBEscalationDialog>,
    isDialog<RemoveAdsDialogExtravagant>,
    isDialog<genericassets::views::GenericDialog>,
};

}  // namespace

// The span only points into the static array, which lasts as long as the program.
const std::span<const DialogClass> ADS_DIALOGS = ADVERTS;

void enqueue(Turn turn, std::shared_ptr<DisplayDialog> dialog) {
    // PRIORITY becomes true, false; NEXT becomes false, true; LAST becomes false, false.
    Core::dialogEngine->addDialog(std::move(dialog), turn == Turn::PRIORITY, turn == Turn::NEXT);
}

}  // namespace client::Dialog
