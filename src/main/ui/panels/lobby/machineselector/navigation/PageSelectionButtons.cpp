/*
 * Builds the row of page buttons, places it below the centre of the screen and keeps the current
 * page's button checked. start rebuilds the toggles only when the number of pages changes, so
 * updatePageSwitchButtons has to follow it to mark the right page. A click marks its page here
 * first and then goes out through signalPageChosen.
 */
#include "main/ui/panels/lobby/machineselector/navigation/PageSelectionButtons.h"

#include "machine/DesignViewSafeZone.h"
#include "main/Core.h"
#include "main/ui/panels/lobby/LobbyRoom.h"

namespace client::ui::panels::lobby::machineselector::navigation {

void PageSelectionButtons::setUp() {
    const auto background = _theme.nineSlice("lobby.pageSelectBackground", 15, 13);
    background->alpha(0.5);
    background->setIgnoreSize();
    _row->setGap(3);
    _row->setPadding(7.5, 3.13);
    addChild(background);
    addChild(_row);
    setVisible(false);
    resize();
}

void PageSelectionButtons::resize() {
    const bool isWide = DesignViewSafeZone::getSnappedDesignRatioConstant() <= DesignViewSafeZone::ASPECT_RATIO_16_10;
    constexpr double CLEAR_OF_THE_BAR = 75;  // a screen may lose height while the game runs
    const double drop = (isWide ? 150 : 165) + LobbyRoom::pagesDrop();
    // On a screen 400 high the limit is 400 / 2 - 75 = 125, which wins over a drop of 150.
    attachCenterV(std::min(drop, Core::screenHeight / 2 - CLEAR_OF_THE_BAR));
}

void PageSelectionButtons::start(int numPages) {
    // A single page gets its toggle too, but the row stays hidden.
    setVisible(numPages > 1);
    if (numPages == std::ssize(_toggles)) return;
    _row->removeChildren();
    _toggles.clear();
    for (int page = 1; page <= numPages; ++page) addToggle(page);
}

void PageSelectionButtons::addToggle(int page) {
    const auto createFace = [&](const std::string& textureId, std::string_view textId) {
        const auto number =
            _theme.text(_textureGroup, std::to_string(page),
                        {.mode = TextMode::BODY_TEXT_5, .contexts = {StyleContextTypes::PAGING}, .id = textId});
        number->setIgnoreSize();
        return with(create<UIBox>(), {_theme.picture(textureId), number});
    };
    const auto on = createFace("lobby.PageSelectButtonOnA", TextStyleIDs::PAGING_PAGE_NUMBER_TEXT_ACTIVE);
    const auto off = createFace("lobby.PageSelectButtonOffA", TextStyleIDs::PAGING_PAGE_NUMBER_TEXT);
    const auto box = with(create<UIBox>(nullptr, "Page" + std::to_string(page)), {on, off});
    _row->addChild(box);

    const auto toggle =
        create<zel::ui::button::CheckButton>(box->getDisplay(), on->getDisplay(), off->getDisplay(), page == 1);
    toggle->signalClicked.add(this, [this, page] {
        // Sets the whole row rather than this toggle alone, so a click on the page already shown
        // leaves it checked though no slide follows.
        updatePageSwitchButtons(page);
        signalPageChosen.dispatch(page);
    });
    _toggles.push_back(toggle);
}

// A number outside the row, such as 0, leaves every toggle unchecked.
void PageSelectionButtons::updatePageSwitchButtons(int activePageNumber) {
    int page = 0;
    for (const auto& toggle : _toggles) toggle->setChecked(++page == activePageNumber);
}

}  // namespace client::ui::panels::lobby::machineselector::navigation
