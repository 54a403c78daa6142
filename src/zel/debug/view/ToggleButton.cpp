/*
 * A click runs a command that negates the register, and the register's update signal then redraws
 * the box in the colour that fits the new value.
 */
#include "zel/debug/view/ToggleButton.h"

#include "zel/debug/Debugger.h"
#include "zel/debug/view/Look.h"

namespace zel::debug::view {

// The register must exist by now, since the pointer is dereferenced at once.
ToggleButton::ToggleButton(std::string label, int width, const std::string& registerName, base::Value onValue)
    : ViewButton(std::move(label), width, registerName + "=!" + registerName),
      _register(*Debugger::instance().getRegister(registerName)),
      _onValue(std::move(onValue)) {}

void ToggleButton::setUp() {
    _register.signalUpdated.add(this, &ToggleButton::drawBacking);
}

std::uint32_t ToggleButton::color() const {
    return _register.get().looselyEquals(_onValue) ? look::GREEN : look::WHITE;
}

}  // namespace zel::debug::view
