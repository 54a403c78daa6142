#pragma once
#include "zel/debug/view/ViewBox.h"

namespace platform::window {
struct PointerEvent;
}

namespace zel::debug::view {

// A button with an arrow, at which something opens above the menu.
class ViewOpener : public ViewBox {
public:
    void createDisplay(DebugView& view, bool flipH, bool flipV) override;

protected:
    ViewOpener(std::string label, int width) : ViewBox(std::move(label), width, Style::OPENING) {}

    virtual void open(bool flipH, bool flipV) = 0;

private:
    void pointerH(const platform::window::PointerEvent& event);

    bool _flipH = false;
    bool _flipV = false;
};

}  // namespace zel::debug::view
