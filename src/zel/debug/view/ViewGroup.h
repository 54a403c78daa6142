#pragma once
#include <memory>
#include <vector>

#include "zel/signals/Signal.h"

namespace platform::drawing {
class DisplayContainer;
class Shape;
}  // namespace platform::drawing
namespace platform::window {
struct PointerEvent;
}

namespace zel::debug::view {

class DebugView;
class ViewItem;

// Controls that belong together, laid out in the cells of the menu's grid. Subclasses add theirs in the constructor.
// Those that work only while they are shown override createDisplay() and destroyDisplay(), and call these.
class ViewGroup : public base::Object {
public:
    ~ViewGroup() override;

    signals::Signal<ViewGroup&> signalSelected;  // pressed in edit mode

    void addItem(std::shared_ptr<ViewItem> item, int x, int y);

    int getWidth() const { return _width; }
    int getHeight() const { return _height; }

    // Flipped, cell (0, 0) is at the right, or at the bottom.
    virtual void createDisplay(DebugView& view, bool flipH, bool flipV);
    virtual void destroyDisplay();
    const std::shared_ptr<platform::drawing::DisplayContainer>& getDisplay() const { return _display; }

    // In edit mode the group itself is pressed, not its controls.
    void setEditMode(double gridSize, bool isOn);
    void setSelected(bool isSelected);

private:
    struct ItemWrapper {
        std::shared_ptr<ViewItem> item;
        int x;
        int y;
    };

    void showEditMode();
    void pressedH(const platform::window::PointerEvent& event);

    std::vector<ItemWrapper> _items;
    int _width = 0;
    int _height = 0;
    std::shared_ptr<platform::drawing::DisplayContainer> _display;
    bool _isEdited = false;
    double _gridSize = 0;
    std::shared_ptr<platform::drawing::Shape> _editBacking;
    std::shared_ptr<platform::drawing::Shape> _editCover;  // unseen, takes the presses
};

}  // namespace zel::debug::view
