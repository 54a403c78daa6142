#pragma once
#include <optional>

#include "zel/debug/view/ViewBox.h"

namespace platform::window {
class NativeStage;
struct PointerEvent;
}  // namespace platform::window

namespace zel::debug::view {

// Runs console commands when it is pressed, let go and clicked. One that isn't set is left out.
class ViewButton : public ViewBox {
public:
    ViewButton(std::string label, int width, std::string clickedCommand = {})
        : ViewBox(std::move(label), width, Style::RAISED), _clickedCommand(std::move(clickedCommand)) {}

    std::shared_ptr<ViewButton> setDownCommand(std::string command);
    // Wherever the press ends, and whatever has become of the menu: what a press switched on does not stay on.
    std::shared_ptr<ViewButton> setUpCommand(std::string command);
    std::shared_ptr<ViewButton> setClickedCommand(std::string command);

    void createDisplay(DebugView& view, bool flipH, bool flipV) override;

private:
    void pointerH(const platform::window::PointerEvent& event);
    // `self` holds the button until the release, since its group may go earlier.
    void releaseH(platform::window::NativeStage* stage, const std::shared_ptr<ViewButton>& self,
                  const platform::window::PointerEvent& event);

    std::string _downCommand;
    std::string _upCommand;
    std::string _clickedCommand;
    std::optional<int> _pressedBy;
};

}  // namespace zel::debug::view
