#pragma once
#include "zel/debug/view/ViewBox.h"

namespace platform::window {
struct PointerEvent;
}
namespace zel::debug {
class DebugRegister;
}

namespace zel::debug::view {

// Sets a debug register between two numbers, in steps unless `step` is 0. The bar shows what the register held when
// the slider appeared, and what was set here since.
class ViewSlider : public ViewBox {
public:
    ViewSlider(int width, const std::string& registerName, double min, double max, double step = 0);

    void createDisplay(DebugView& view, bool flipH, bool flipV) override;
    void setRegister(double value);

private:
    void pointerH(const platform::window::PointerEvent& event);
    void drawBar();

    DebugRegister& _register;
    double _min;
    double _max;
    double _step;
    std::shared_ptr<platform::drawing::Shape> _bar;
};

}  // namespace zel::debug::view
