#pragma once
#include <string>
#include <vector>

#include "zel/debug/view/ViewOpener.h"
#include "zel/signals/Signal.h"

namespace zel::debug::view {

class ViewMenuItem;

// A drop-down menu of console commands. The first press on an open list scrolls it, and so do presses beside it.
class ViewMenu : public ViewOpener {
public:
    ViewMenu(std::string label, int width) : ViewOpener(std::move(label), width) {}
    ~ViewMenu() override;

    signals::Signal<const std::string&> itemClickedSignal;  // the entry's label, after its command has run

    std::shared_ptr<ViewMenu> addItem(std::string label, std::string command);
    // Entries that set a register: {label, value} or {label}, which is its own value. Values are written as in the
    // console, texts with their quotes.
    std::shared_ptr<ViewMenu> addRegisterSets(const std::string& registerName,
                                              const std::vector<std::vector<std::string>>& entries);
    // The list opens upwards where it would open downwards, and the other way round.
    std::shared_ptr<ViewMenu> forceFlipV();

    using ViewBox::setLabel;

    void offsetY(double distance);  // moves the entries up from where they rest
    void positionItems();           // they rest where they are now

protected:
    virtual void onMenuItemClicked(ViewMenuItem& item);
    void open(bool flipH, bool flipV) override;

private:
    void itemClickedH(ViewMenuItem& item);
    void scrollH(const platform::window::PointerEvent& event);

    std::vector<std::shared_ptr<ViewMenuItem>> _items;
    bool _isFlipForced = false;
    std::shared_ptr<platform::drawing::DisplayContainer> _list;
    std::shared_ptr<platform::drawing::Shape> _scrollArea;
    double _pressedY = 0;
};

}  // namespace zel::debug::view
