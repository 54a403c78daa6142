#include "zel/ui/dialog/DisplayDialog.h"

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

void DisplayDialog::startOpen(bool animated) {
    signalPreOpen.dispatch(*this);
    _open = true;
    if (!animated) endOpen();
}

void DisplayDialog::endOpen() {
    signalPostOpen.dispatch(*this);
}

void DisplayDialog::startClose(bool animated) {
    signalPreClose.dispatch(*this);
    _open = false;
    if (_display) _display->setTouch(false);
    if (!animated) endClose();
}

void DisplayDialog::endClose() {
    signalPostClose.dispatch(*this);
}

void DisplayDialog::internalDestroy() {
    destroy();
    signalDestroyed.dispatch(*this);
}

}  // namespace zel::ui::dialog
