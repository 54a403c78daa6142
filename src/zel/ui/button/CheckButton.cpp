/*
 * Flips a flag on each click and shows the display that belongs to it.
 */
#include "zel/ui/button/CheckButton.h"

#include "zel/gpustage/s2d/Display2d.h"

namespace zel::ui::button {

CheckButton::CheckButton(Display buttonDisplay, Display onDisplay, Display offDisplay, bool checked)
    : BaseButton(std::move(buttonDisplay)),
      _onDisplay(std::move(onDisplay)),
      _offDisplay(std::move(offDisplay)),
      _checked(checked) {}

void CheckButton::setUp() {
    BaseButton::setUp();
    show();
    signalClicked.add(this, [this] { setChecked(!_checked); });
}

void CheckButton::show() {
    _onDisplay->setVisible(_checked);
    // Without an off display, unchecking just hides the other one.
    if (_offDisplay) _offDisplay->setVisible(!_checked);
}

void CheckButton::setChecked(bool checked) {
    if (checked == _checked) return;
    _checked = checked;
    // Comes before the signal, so that listeners find the displays in step with isChecked().
    show();
    signalChanged.dispatch(*this);
}

}  // namespace zel::ui::button
