#pragma once
#include <memory>
#include <string>

#include "base/geom/Rectangle.h"
#include "zel/signals/Signal.h"

namespace platform::drawing {
class DisplayContainer;
}
namespace platform::window {
struct PointerEvent;
}

namespace zel::debug::view {

// An entry of a drop-down menu, which owns it. A click runs its console command.
class ViewMenuItem : public base::Object {
public:
    ViewMenuItem(std::string label, std::string command) : _label(std::move(label)), _command(std::move(command)) {}

    signals::Signal<ViewMenuItem&> signalClicked;  // after the command has run

    const std::string& label() const { return _label; }

    // Built anew at each opening, resting at `y`.
    std::shared_ptr<platform::drawing::DisplayContainer> createDisplay(double width, double height, double y);
    void offsetY(double distance);  // up from where it rests
    void rest();                    // where it is now

private:
    void pointerH(const platform::window::PointerEvent& event);

    std::string _label;
    std::string _command;
    double _restingY = 0;
    std::shared_ptr<platform::drawing::DisplayContainer> _display;
};

}  // namespace zel::debug::view
