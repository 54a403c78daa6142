#pragma once
#include "Vocabulary.h"

namespace client::ui::buttons {

// Makes a button of all that lies in a box, which outlives it: that lights up and gives way under a finger.
class BoxButton : public BaseButton {
public:
    explicit BoxButton(UIBox& box) : BaseButton(box.getDisplay()), _box(box) {}

protected:
    void setState(int state) override {
        constexpr double PRESSED = 0.5;
        constexpr double LIT = 1.2;
        BaseButton::setState(state);
        const double light = state == DOWN_STATE ? PRESSED : state == OVER_STATE ? LIT : 1;
        getDisplay()->setColor(light, light, light);
        _box.setOffset(0, state == DOWN_STATE ? 1 : 0);
    }

private:
    UIBox& _box;
};

}  // namespace client::ui::buttons

using client::ui::buttons::BoxButton;
