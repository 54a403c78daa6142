/*
 * Holds a number from its opener, which the arrows change in place. No signal tells of a change:
 * the opener reads the current value when it needs it.
 */
#pragma once
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace client::ui::dialogs::debug {

// A whole number between two arrows that step it.
class NumericStepperDialog : public ChromeUIDialog {
public:
    NumericStepperDialog(std::string message, std::int32_t number) : _message(std::move(message)), _number(number) {}

    void initialise() override;
    std::int32_t getNumber() const { return _number; }

private:
    // Also stores the button in _arrows; the step is added at each click.
    std::shared_ptr<UIObject> createArrow(const std::string& assetName, int step);

    const std::string _message;
    std::int32_t _number;
    std::shared_ptr<UIText> _numberText;
    std::vector<std::shared_ptr<BaseButton>> _arrows;
};

}  // namespace client::ui::dialogs::debug
