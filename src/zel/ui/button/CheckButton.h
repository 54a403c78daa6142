#pragma once
#include "zel/ui/button/BaseButton.h"

namespace zel::ui::button {

// A toggle. Its value has changed before any other listener hears of the click.
class CheckButton : public BaseButton {
public:
    using Display = std::shared_ptr<gpustage::s2d::Display2d>;

    CheckButton(Display buttonDisplay, Display onDisplay, Display offDisplay = nullptr, bool checked = true);

    signals::Signal<CheckButton&> signalChanged;

    void setChecked(bool checked);
    bool isChecked() const { return _checked; }

protected:
    void setUp() override;

private:
    void show();

    Display _onDisplay;
    Display _offDisplay;
    bool _checked;
};

}  // namespace zel::ui::button
