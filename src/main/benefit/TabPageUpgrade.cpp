/*
 * Fills a scrolling list with one row for each entry of UPGRADES: a picture, a title, a progress
 * bar, a description and a button. The list is built once in initialise(), and nothing here
 * refreshes it afterwards. A click on a button sends that row's upgrade through signalOpen, which
 * the page itself listens to for the log.
 */
#include "main/benefit/TabPageUpgrade.h"

#include "main/Core.h"
#include "main/benefit/ProgressIndicator.h"

namespace client::benefit {

namespace {

constexpr double ROW_HEIGHT = 75;

}  // namespace

void TabPageUpgrade::initialise(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup,
                                double width, double height) {
    constexpr double GAP = 8;
    const auto list = create<UIVBox>();
    list->setGap(GAP);
    const double rowWidth = ui::scrollbar::ScrollPane::innerWidth(width);
    // Bound by reference on purpose: createRow() hands the address on to the button's handler, and
    // a copy made for the loop would be gone by the time of the click.
    for (const UpgradeVO& upgrade : UPGRADES) list->addChild(createRow(theme, textureGroup, rowWidth, upgrade));
    // The step is a row and the gap below it, 75 + 8 = 83. It fits because createRow() gives each
    // row the fixed ROW_HEIGHT.
    addChild(create<ui::scrollbar::ScrollPane>(*textureGroup, list, width, height, ROW_HEIGHT + GAP));
    signalOpen.add(this, [this](const UpgradeVO& upgrade) { Log::debug(this, "Upgrade opened: ", upgrade.title); });
}

// Puts a row together from separately styled parts. The upgrade must live as long as the row does,
// because its button refers to it.
std::shared_ptr<UIObject> TabPageUpgrade::createRow(const IThemeHelper& theme,
                                                    const std::shared_ptr<TextureGroup>& textureGroup, double width,
                                                    const UpgradeVO& upgrade) {
    constexpr double SLICE = 23;
    const auto bar = create<ProgressIndicator>(theme, "benefits.tabpageupgrades.ProgressIndicator",
                                               "benefits.tabpageupgrades.ProgressIndicatorOutline");
    // Both texts are looked up by the upgrade's own strings, which thus serve as translation keys,
    // and are attached left to line up with the bar between them.
    const auto line = [&](const char* id, std::string_view style) {
        const auto text = theme.text(textureGroup, Core::localString->load(id), style);
        text->attachLeft();
        return text;
    };
    bar->update(upgrade.progression);
    bar->attachLeft();
    const auto button = theme.button(textureGroup, Core::localString->load("Upgrade"),
                                     {.mode = DefaultButtonModes::EARN, .id = "TabPageUpgrade_button"});
    // Holds a reference to the upgrade and not a copy; the signal reads it at the moment of the
    // click.
    button->signalClicked.add(this, [this, &upgrade] { signalOpen.dispatch(upgrade); });
    const auto row = with(create<UIBox>(), {theme.nineSlice("listview.ListItemContainer", SLICE),
                                            theme.picture(upgrade.picture, UIObjectIDs::UPGRADE_ITEM_ICON),
                                            with(theme.styled(create<UIVBox>(), UIObjectIDs::UPGRADE_ITEM_INFOBOX),
                                                 {line(upgrade.title, TextStyleIDs::UPGRADE_ITEM_TITLE), bar,
                                                  line(upgrade.description, TextStyleIDs::UPGRADE_ITEM_DESCRIPTION)}),
                                            theme.styled(button->getUI(), UIObjectIDs::UPGRADE_ITEM_BUTTON)});
    row->setFixedSize(width, ROW_HEIGHT);
    return row;
}

}  // namespace client::benefit
