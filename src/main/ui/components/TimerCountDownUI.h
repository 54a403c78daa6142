/*
 * Shows a clock whose hand jumps an eighth of a turn every two seconds, as long as the owner calls
 * tick().
 */
#pragma once
#include "main/theming/IThemeHelper.h"

namespace client::ui::components {

// A clock whose hand steps round, beside a countdown.
class TimerCountDownUI : public UIBox {
public:
    explicit TimerCountDownUI(const IThemeHelper& theme)
        : _face(theme.picture("panels.chestsPanel.ClockIcon")), _hand(theme.picture("panels.chestsPanel.ClockArrow")) {}

    void tick(double dt) {
        constexpr int STEPS = 8;
        constexpr double SECONDS_A_STEP = 2;
        // Wraps after 8 * 2 = 16 seconds, which is one whole turn.
        _seconds = std::fmod(_seconds + dt, STEPS * SECONDS_A_STEP);
        // At 5 seconds floor(2.5) gives 2 steps, so the hand stands at 90 degrees.
        _pivot->rotation(std::floor(_seconds / SECONDS_A_STEP) * 360 / STEPS);
    }

protected:
    void setUp() override {
        _pivot->setFixedSize(0, 0);
        _hand->attachBottom(-2);  // it turns about a point near its end
        with(sharedFrom(this), {_face, with(_pivot, {_hand})});
    }

private:
    const std::shared_ptr<UIQuad> _face;
    const std::shared_ptr<UIQuad> _hand;
    const std::shared_ptr<UIBox> _pivot = create<UIBox>();
    double _seconds = 0;
};

}  // namespace client::ui::components

using client::ui::components::TimerCountDownUI;
