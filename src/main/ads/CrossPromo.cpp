/*
 * Links a machine to the store page of another app, with both the page and the words taken from
 * the start-up configuration. open() shows the words in a dialog and goes to the page only when
 * its install button is tapped; gotoStore() goes there at once.
 */
#include "main/ads/CrossPromo.h"

#include "main/Core.h"
#include "main/ads/CrossPromoInfoDialog.h"
#include "platform/web/Browser.h"

namespace client::ads {

namespace {

std::string pageOf(const PlayableMachineThemeData& machine) {
    return Core::bootVars["inMachineCrossPromo"][machine.getIdName()]["clickUrl"].text();
}

// Keyed by the machine's number, written as text, while pageOf() looks up its id name.
const Value& contentOf(const PlayableMachineThemeData& machine) {
    return Core::bootVars["machines"][std::to_string(machine.getId())]["onLoadDlg"];
}

}  // namespace

// Both halves must be there. open() makes no such test itself.
bool CrossPromo::isEnabledFor(const PlayableMachineThemeData& machine) {
    return !pageOf(machine).empty() && contentOf(machine).isObject();
}

void CrossPromo::open(const std::shared_ptr<PlayableMachineThemeData>& machine) {
    const auto dialog = Dialog::open<CrossPromoInfoDialog>(Dialog::Turn::PRIORITY, machine, contentOf(*machine),
                                                           CrossPromoInfoDialog::SOURCE_MACHINE);
    dialog->installBtnClickSignal.add(dialog.get(), [machine] { gotoStore(*machine); });
}

void CrossPromo::gotoStore(const PlayableMachineThemeData& machine) {
    const std::string page = pageOf(machine);
    if (!page.empty()) platform::web::Browser::openPage(page);
}

}  // namespace client::ads
