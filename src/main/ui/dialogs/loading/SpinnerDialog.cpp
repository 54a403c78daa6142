/*
 * Builds the popup that the waiting dialogs share, a column of spinner, message and the subclass's
 * items, and turns the spinner.
 */
#include "main/ui/dialogs/loading/SpinnerDialog.h"

#include "main/ui/LoadingDialogA.h"

namespace client::ui::dialogs::loading {

SpinnerDialog::SpinnerDialog() {
    setModalAlpha(0.8);
}

void SpinnerDialog::initialiseSpinner(const std::string& message, std::initializer_list<Item> below, bool zooms) {
    // tick() uses it unchecked, so a subclass must have called this before the first tick.
    _spinner = GpuHelper::quad2dFromDisplay(create<LoadingDialogA>(), *_textureGroup);
    const auto content = column(20, {create<UIQuad>(_spinner), caption(message)});
    for (const Item& item : below) content->addChild(item.ui);
    initialisePopup(content, zooms);
}

std::shared_ptr<UIText> SpinnerDialog::caption(const std::string& label) const {
    return text(label, 24, 0xDDDDDD);
}

void SpinnerDialog::tick(double dt) {
    // Scaled by dt, the speed doesn't depend on the frame rate: at 3 radians a second a turn takes
    // about 2.1 seconds.
    _spinner->setAngle(_spinner->getAngle() + RADIANS_PER_SECOND * dt);
    PopupDialog::tick(dt);
}

}  // namespace client::ui::dialogs::loading
