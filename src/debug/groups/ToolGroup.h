#pragma once
#include "Vocabulary.h"
#include "debug/Console.h"
#include "zel/debug/view/GroupClass.h"
#include "zel/debug/view/ViewButton.h"
#include "zel/debug/view/ViewGroup.h"
#include "zel/debug/view/ViewMenu.h"
#include "zel/debug/view/ViewPopup.h"
#include "zel/debug/view/ViewSlider.h"

namespace debug::groups {

// The base of the staff's groups: a control in one line. Groups are made anew whenever their profile is chosen, so what
// has to last belongs into registers.
class ToolGroup : public zel::debug::view::ViewGroup {
protected:
    using GroupClass = zel::debug::view::GroupClass;
    using ViewButton = zel::debug::view::ViewButton;
    using ViewMenu = zel::debug::view::ViewMenu;
    using ViewPopup = zel::debug::view::ViewPopup;
    using ViewSlider = zel::debug::view::ViewSlider;

    // In cells. Every control is two high.
    struct Place {
        int x;
        int y;
        int width;
    };
    struct Choice {
        std::string label;
        std::string value;  // as a command writes it
    };
    static constexpr int ROW = 2;

    ViewButton& button(Place place, std::string label, std::string pressCommand = {});
    void toggle(Place place, std::string label, const std::string& registerName);
    ViewMenu& menu(Place place, std::string label);
    ViewMenu& menu(Place place, std::string label, const std::string& registerName, const std::vector<Choice>& choices);
    ViewPopup& popup(Place place, std::string label);
    ViewSlider& slider(Place place, const std::string& registerName, double min, double max, double step = 1);
    void display(Place place, const std::string& registerName, int decimals = 0);

private:
    template <class Item>
    Item& put(Place place, std::shared_ptr<Item> item) {
        addItem(item, place.x, place.y);
        return *item;
    }
};

}  // namespace debug::groups
