/*
 * Shows a number that its two arrows raise and lower by one. Each click changes the stored value
 * first and then rewrites the text from it, so the two agree.
 */
#include "main/ui/dialogs/debug/NumericStepperDialog.h"

#include "main/textures/DrawnAsset.h"
#include "zel/ui/button/FrameButton.h"

namespace client::ui::dialogs::debug {

void NumericStepperDialog::initialise() {
    _numberText = text(std::to_string(_number), 24);
    const auto number = with(create<UIBox>(nullptr, "StepperNumber"), {create<UISpacer>(80), _numberText});
    const auto stepper = row(10, {createArrow("StepperLeftA", -1), number, createArrow("StepperRightA", 1)});
    const auto content = column(15, {text(_message), stepper});
    content->setPadding(30, 5);
    initialiseChrome(content);
}

std::shared_ptr<UIObject> NumericStepperDialog::createArrow(const std::string& assetName, int step) {
    const auto arrow = create<zel::ui::button::FrameButton>(_textureGroup, create<textures::DrawnAsset>(assetName));
    arrow->signalClicked.add(this, [this, step] {
        // Added in 64 bits, since overflow of a signed 32-bit sum is undefined: 2147483647 and 1
        // give -2147483648.
        _number = static_cast<std::int32_t>(std::int64_t{_number} + step);  // wraps
        _numberText->setText(std::to_string(_number));
    });
    // The row receives only the arrow's picture, so the dialog itself keeps the button.
    _arrows.push_back(arrow);
    return create<UIQuad>(arrow->getQuad(), assetName);
}

}  // namespace client::ui::dialogs::debug
