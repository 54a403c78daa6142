/*
 * Makes the controls that the groups are built from. Each helper creates an item as wide as its
 * Place and passes it to put(), which adds it to the group at that position. Where a reference
 * comes back, the caller can go on setting the control up, as long as the group holds it.
 */
#include "debug/groups/ToolGroup.h"

#include "zel/debug/view/ToggleButton.h"
#include "zel/debug/view/ViewRegisterLabel.h"

namespace debug::groups {

ToolGroup::ViewButton& ToolGroup::button(Place place, std::string label, std::string pressCommand) {
    return put(place, create<ViewButton>(std::move(label), place.width)->setDownCommand(std::move(pressCommand)));
}

void ToolGroup::toggle(Place place, std::string label, const std::string& registerName) {
    put(place, create<zel::debug::view::ToggleButton>(std::move(label), place.width, registerName));
}

ToolGroup::ViewMenu& ToolGroup::menu(Place place, std::string label) {
    return put(place, create<ViewMenu>(std::move(label), place.width));
}

ToolGroup::ViewMenu& ToolGroup::menu(Place place, std::string label, const std::string& registerName,
                                     const std::vector<Choice>& choices) {
    ViewMenu& made = menu(place, std::move(label));
    // Register main_speed with value 10 gives the command "main_speed=10". The value goes in as it
    // is, so text has to arrive quoted.
    for (const Choice& choice : choices) made.addItem(choice.label, registerName + "=" + choice.value);
    return made;
}

ToolGroup::ViewPopup& ToolGroup::popup(Place place, std::string label) {
    return put(place, create<ViewPopup>(std::move(label), place.width));
}

ToolGroup::ViewSlider& ToolGroup::slider(Place place, const std::string& registerName, double min, double max,
                                         double step) {
    // Lists may be empty: a range of 0 to -1 becomes 0 to 0 instead of running backwards.
    return put(place, create<ViewSlider>(place.width, registerName, min, std::max(min, max), step));
}

void ToolGroup::display(Place place, const std::string& registerName, int decimals) {
    put(place, create<zel::debug::view::ViewRegisterLabel>(registerName, place.width, decimals));
}

}  // namespace debug::groups
