/*
 * Answers whether a machine promotes another app, tells of that app in a dialog, and opens its
 * store page. Nothing is stored here: each call reads the start-up configuration again, the page
 * by the machine's id name and the dialog's texts by its number.
 */
#include "main/ads/CrossPromoManager.h"

#include "main/Core.h"
#include "main/ads/CrossPromoInfoDialog.h"
#include "platform/web/Browser.h"

namespace client::ads {

namespace {

std::string pageOf(const std::string& machineIdName) {
    return Core::bootVars["inMachineCrossPromo"][machineIdName]["clickUrl"].text();
}

}  // namespace

// Looks at the page alone, so a yes does not promise that openCrossPromo() has anything to show.
bool CrossPromoManager::isMachineCrossPromoButtonEnabled(const std::string& machineIdName) {
    return !pageOf(machineIdName).empty();
}

void CrossPromoManager::openCrossPromo(const std::shared_ptr<PlayableMachineThemeData>& machine) {
    const Value& content = Core::bootVars["machines"][std::to_string(machine->getId())]["onLoadDlg"];
    // Returns without a word to the caller if either the page or the texts are absent.
    if (!isMachineCrossPromoButtonEnabled(machine->getIdName()) || !content.isObject()) return;
    const auto dialog = Dialog::open<CrossPromoInfoDialog>(Dialog::Turn::PRIORITY, machine, content,
                                                           CrossPromoInfoDialog::SOURCE_MACHINE);
    // The listener holds the machine by shared pointer, so it is still there when the button is
    // tapped.
    dialog->installBtnClickSignal.add(dialog.get(), [machine] { gotoStore(*machine); });
}

void CrossPromoManager::gotoStore(const PlayableMachineThemeData& machine) {
    const std::string page = pageOf(machine.getIdName());
    if (!page.empty()) platform::web::Browser::openPage(page);
}

}  // namespace client::ads
