#pragma once
#include "zel/debug/view/ViewLabel.h"

namespace zel::debug {
class DebugRegister;
}

namespace zel::debug::view {

// Shows a debug register as it changes: "-" while it holds nothing, numbers with `decimals` unless that is 0.
class ViewRegisterLabel : public ViewLabel {
public:
    ViewRegisterLabel(const std::string& registerName, int width, int decimals = 0);

protected:
    void setUp() override;

private:
    void updatedH();

    DebugRegister& _register;
    int _decimals;
};

}  // namespace zel::debug::view
