#pragma once
#include "zel/signals/Signal.h"
#include "zel/ui/control/ScrollControl.h"

namespace zel::gpustage::touch {
class SwipeEvent;
}

namespace zel::ui::control {

class ScrollGesture;

// A scroll list that follows the finger, and glides on when it is flicked. Its owner ticks it.
class TouchScrollControl : public ScrollControl {
public:
    TouchScrollControl();

    signals::Signal<double> signalUpdated;  // the position, while it is touched or glides

    void setEnabled(bool enabled);
    void tick(double dt);

protected:
    void setUp() override;
    void updateSize() override;

private:
    void pressedH(const gpustage::touch::SwipeEvent& event);

    bool _touchEnabled = true;
    std::shared_ptr<ScrollGesture> _gesture;
};

}  // namespace zel::ui::control
