/*
 * Moves a dialog forward through its stages, from waiting to destroyed, and sends the signals on
 * the way. The stage is set before most signals go out, so a listener that closes the dialog again
 * meets the checks at the top of each step.
 */
#include "zel/ui/dialog/DisplayDialog.h"

#include "base/Gate.h"
#include "zel/gpustage/s2d/Display2d.h"

namespace zel::ui::dialog {

void DisplayDialog::closeAndCancelPending() {
    cancelOpen();
    close();
}

void DisplayDialog::processDefaultClose() {
    if (_defaultCloseEnabled) close();
}

void DisplayDialog::setBounds(const base::geom::Rectangle& bounds) {
    _bounds = bounds;
    processBounds();
}

void DisplayDialog::processBounds() {
    _display->setPosition(_bounds.x + _bounds.width / 2, _bounds.y + _bounds.height / 2);
}

void DisplayDialog::open() {
    if (_stage == Stage::WAITING) startOpen();
}

void DisplayDialog::startOpen(bool animated) {
    signalPreOpen.dispatch(*this);
    // A listener may have closed the dialog just now, and it must not go back to SHOWN.
    if (_stage != Stage::WAITING) return;
    _stage = Stage::SHOWN;
    _open = true;
    if (!animated) endOpen();
}

void DisplayDialog::endOpen() {
    if (_open) signalPostOpen.dispatch(*this);
}

void DisplayDialog::startClose(bool animated) {
    if (isClosed()) return;
    if (_stage == Stage::WAITING || _paused) animated = false;  // nobody would tick it
    // A second close sends no second signalPreClose, but without animation it still ends a closing
    // that is under way.
    if (_stage != Stage::CLOSING) {
        _stage = Stage::CLOSING;
        base::Gate::enter([&] { signalPreClose.dispatch(*this); });  // whoever fails there does not keep it open
    }
    _open = false;
    if (_display) _display->setTouch(false);
    if (!animated) endClose();
}

void DisplayDialog::endClose() {
    if (isClosed()) return;
    _stage = Stage::CLOSED;
    _open = false;
    signalPostClose.dispatch(*this);
}

void DisplayDialog::internalDestroy() {
    if (isDestroyed()) return;
    _stage = Stage::DESTROYED;
    _open = false;
    destroy();
    signalDestroyed.dispatch(*this);
}

}  // namespace zel::ui::dialog
