/*
 * Shows a register's value as text and follows its changes.
 */
#include "zel/debug/view/ViewRegisterLabel.h"

#include <cmath>

#include "base/Number.h"
#include "zel/debug/Debugger.h"

namespace zel::debug::view {

ViewRegisterLabel::ViewRegisterLabel(const std::string& registerName, int width, int decimals)
    : ViewLabel("-", width), _register(*Debugger::instance().getRegister(registerName)), _decimals(decimals) {}

void ViewRegisterLabel::setUp() {
    _register.signalUpdated.add(this, &ViewRegisterLabel::updatedH);
    // The signal tells of changes only, so the present value is fetched here.
    updatedH();
}

void ViewRegisterLabel::updatedH() {
    const base::Value& value = _register.get();
    const double number = value.number(NAN);
    if (value.isMissing()) {
        setLabel("-");
    } else if (_decimals != 0 && !std::isnan(number)) {
        setLabel(base::number::toFixed(number, _decimals));
    } else {
        setLabel(value.toText());
    }
}

}  // namespace zel::debug::view
