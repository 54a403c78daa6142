#pragma once
#include "base/Value.h"
#include "zel/debug/view/ViewButton.h"

namespace zel::debug {
class DebugRegister;
}

namespace zel::debug::view {

// Turns a debug register on and off, and is green while it holds `onValue`.
class ToggleButton : public ViewButton {
public:
    ToggleButton(std::string label, int width, const std::string& registerName, base::Value onValue = true);

protected:
    void setUp() override;
    std::uint32_t color() const override;

private:
    DebugRegister& _register;
    base::Value _onValue;
};

}  // namespace zel::debug::view
