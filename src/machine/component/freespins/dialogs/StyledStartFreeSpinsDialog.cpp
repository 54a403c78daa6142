/*
 * Builds the popup that starts the free spins. Whether a tap anywhere may proceed is settled
 * before present(), and depends on addButton() having returned a button for this style.
 */
#include "machine/component/freespins/dialogs/StyledStartFreeSpinsDialog.h"

namespace machine::component::freespins::dialogs {

void StyledStartFreeSpinsDialog::initialise() {
    addBackground("start.bg", "freespinsoverlay1");
    const auto button = addButton("ui.btnstart", "btnTapToStart", [this] { startButtonClickedH(); });
    if (!button) _settings.tapAnywhereToProceed = true;  // else there would be no way on
    addText("fsTxt", std::to_string(_numFreeSpin));
    addBitmapText("fsTxtBMP", "{number}", _numFreeSpin);
    present();
}

}  // namespace machine::component::freespins::dialogs
