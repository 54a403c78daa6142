/*
 * Fills the popup for added free spins, putting the same count into a bitmap text, a localised
 * text and a bare number, so that a style can place whichever it has. present() comes last, once
 * all parts are added.
 */
#include "machine/component/freespins/dialogs/StyledRetriggerFreeSpinsDialog.h"

#include "main/Core.h"

namespace machine::component::freespins::dialogs {

void StyledRetriggerFreeSpinsDialog::initialise() {
    constexpr double BITMAP_TEXT_SIZE = 60;
    closeAfterShowTime();
    addBackground("retrigger.bg", "retriggeroverlay1");
    addBitmapText("retriggerFSmoreTxtBMP", "{number} MORE SPINS ADDED", _numFreeSpin, BITMAP_TEXT_SIZE);
    addText("retriggerFSmoreTxt", Core::localString->loadNumber("{number} More Spins", _numFreeSpin));
    addText("retriggerFSTxt", std::to_string(_numFreeSpin));
    addButton("ui.retriggerbtnTapToStart", "retriggerbtnTapToStart", [this] { startButtonClickedH(); });
    present();
}

}  // namespace machine::component::freespins::dialogs
