/*
 * Shows a turning spinner without text, which fades in after a delay, and logs the id when it is
 * set up, closed and gone.
 */
#include "main/ui/dialogs/loading/LoadingDialog.h"

#include "main/ui/LoadingDialogA.h"
#include "main/ui/dialogs/loading/SpinnerDialog.h"

namespace client::ui::dialogs::loading {

LoadingDialog::LoadingDialog(std::string id) : _id(std::move(id)) {
    // Nothing is seen for 0.2 seconds; the spinner is at full alpha after 0.7.
    _fade.setDelay(0.2);
}

void LoadingDialog::initialise() {
    Log::debug(this, "initialise id " + _id);
    initialiseDisplay(GpuHelper::quad2dFromDisplay(create<LoadingDialogA>(), *_textureGroup));
    // Hidden until tick() takes the alpha from the tween; otherwise it could flash up before the
    // first tick.
    _display->setAlpha(0);
}

void LoadingDialog::close() {
    Log::debug(this, "close id " + _id);
    // The dialog may be closed while it still waits to open, so the opening is called off first.
    cancelOpen();
    GameDialog::close();
}

void LoadingDialog::endClose() {
    Log::debug(this, "endClose id " + _id);
    GameDialog::endClose();
}

void LoadingDialog::tick(double dt) {
    _fade.tick(dt);
    _display->setAlpha(_fade.getValue());
    _display->setAngle(_display->getAngle() + SpinnerDialog::RADIANS_PER_SECOND * dt);
}

}  // namespace client::ui::dialogs::loading
