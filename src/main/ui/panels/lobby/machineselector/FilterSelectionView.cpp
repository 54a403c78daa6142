/*
 * Fills a row with a title and one button per selectable filter, and keeps the mark on the button
 * whose type is in force. A click moves the mark first and then tells listeners, who can set it
 * back with setFilterActiveByFilterType if the filter can't be applied.
 */
#include "main/ui/panels/lobby/machineselector/FilterSelectionView.h"

#include "main/Core.h"
#include "main/ui/panels/lobby/machineselector/MachineSelectorFilterTypes.h"

namespace client::ui::panels::lobby::machineselector {

void FilterSelectionView::start(std::string_view filterType) {
    constexpr std::pair<std::string_view, std::string_view> FILTERS[] = {
        {MachineSelectorFilterTypes::FIVE_REEL, "5 Reel"},
        {MachineSelectorFilterTypes::THREE_REEL, "3 Reel"},
        {MachineSelectorFilterTypes::RECENT, "Recent"},
    };
    _theme.styled(sharedFrom(this), UIObjectIDs::MACHINESELECTOR_FILTER_RT_FILTER_HBOX);
    addChild(_theme.text(_textureGroup, Core::localString->load("Select"),
                         TextLook{.id = TextStyleIDs::MACHINESELECTOR_FILTER_TITLE}));
    for (const auto& [type, label] : FILTERS) {
        const auto button = create<FilterButton>(_theme.buttonFactory(), type, Core::localString->load(label));
        button->init(_textureGroup, ButtonIDs::MACHINESELECTOR_FILTER_BTN_ACTIVE,
                     ButtonIDs::MACHINESELECTOR_FILTER_BTN_INACTIVE);
        button->clickSignal.add(this, &FilterSelectionView::clickH);
        addChild(_filterButtons.emplace_back(button));
    }
    // Needed even for the unmarked buttons, since a button shows no face until it is told its
    // state.
    setFilterActiveByFilterType(filterType);
}

// Does nothing before start, while there are no buttons. A type without a button, such as ALL,
// leaves every button unmarked.
void FilterSelectionView::setFilterActiveByFilterType(std::string_view filterType) {
    for (const auto& button : _filterButtons) button->active(button->type() == filterType);
}

void FilterSelectionView::clickH(FilterButton& button) {
    // A click on the marked filter asks for nothing new, so it is dropped.
    if (button.active()) return;
    setFilterActiveByFilterType(button.type());
    filterClickedSignal.dispatch(button);
}

}  // namespace client::ui::panels::lobby::machineselector
