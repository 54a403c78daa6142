/*
 * Builds a row of a back arrow, a plate with the texts on it, and the same arrow mirrored for
 * going forward. Clicks only go out as signals; the bar does not turn pages itself, and shows what
 * showPage() last told it. The count given there also decides how the arrows treat a second click.
 */
#include "main/ui/components/subpages/navigation/SubPageNavigator.h"

#include "main/Core.h"
#include "zel/gpustage/GpuStage.h"

namespace client::ui::components::subpages::navigation {

namespace {

std::shared_ptr<UIQuad> plate() {
    const auto texture = IThemeHelper::globalGuiTextureGroup().getTextureId("listview.ListItemContainer");
    // A quarter of the texture's height is kept unstretched at every edge: 10 for a height of 40.
    // This first quad is made only to be measured.
    const double slice = GpuHelper::quad2dFromTexture(texture)->getHeight() / 4;
    return create<UIQuad>(GpuHelper::quadSlice2dFromTexture(texture, slice, slice, slice, slice));
}

// There is one picture of an arrow, which points back.
std::shared_ptr<UIBox> mirrored(std::shared_ptr<UIObject> object) {
    const auto box = with(create<UIBox>(), {std::move(object)});
    // Flipping puts the box on the other side of its origin: one that is 60 wide would lie from
    // -60 to 0. The offset of its own width brings it back.
    box->setScale(-1, 1);
    box->setOffset(box->getWidth(), 0);
    return box;
}

}  // namespace

SubPageNavigator::SubPageNavigator(TextureGroup& textureGroup, const IThemeHelper& theme, bool showPageIndex) {
    const auto group = sharedFrom(&textureGroup);
    const auto arrow = [&](std::string_view id, Signal<>& clicked) {
        const auto button = theme.button(group, "",
                                         {.mode = DefaultButtonModes::PURCHASE,
                                          .id = id,
                                          .types = {SpecialisedButtonTypes::ICON_QUEST_NAVIGATOR_ARROW}});
        // The listener holds a reference to the signal, so callers have to pass a member of this
        // object and not a local one.
        button->signalClicked.add(this, [this, &clicked] {
            // The count is read at the click, so it is that of the latest showPage(). With three
            // pages or more a second click leads one page further and is let through.
            if (_pageCount == 2) Core::gpuStage->ignoreSecondClick();  // it would turn back
            clicked.dispatch();
        });
        return button->getUI();
    };
    const auto lines = theme.styled(create<UIVBox>(), UIObjectIDs::PAYTABLE_PAGE_INFO_TITLE_VBOX);
    const auto line = [&](std::string_view id) {
        const auto text = theme.text(group, "", {.mode = TextMode::UNDEFINED, .id = id, .dynamic = true});
        lines->addChild(text);
        return text;
    };
    // Added first, so the counter stands above the title. Without it the pointer stays null, which
    // showPage() checks, and the title takes the big style.
    if (showPageIndex) _pageCounterText = line(TextStyleIDs::SUBPAGE_NAVIGATOR_TITLE_TEXT);
    _pageTitleText = line(showPageIndex ? TextStyleIDs::SUBPAGE_NAVIGATOR_TITLE_TEXT
                                        : TextStyleIDs::SUBPAGE_NAVIGATOR_TITLE_TEXT_BIG);

    const auto left = arrow(ButtonIDs::PAYTABLE_INFO_PAGE_NAVIGATOR_PREV_BUTTON, leftButtonClickedSignal);
    const auto bar = with(
        theme.styled(create<UIHBox>(), UIObjectIDs::SUBPAGE_NAVIGATOR_UIHBOX),
        {
            left,
            with(create<UIBox>(), {theme.styled(plate(), UIObjectIDs::PAYTABLE_PAGE_INFO_BACKGROUND_UIQUAD), lines}),
            mirrored(arrow(ButtonIDs::PAYTABLE_INFO_PAGE_NAVIGATOR_NEXT_BUTTON, rightButtonClickedSignal)),
        });
    // The plate is added after the left arrow and would cover it where they overlap; the right
    // arrow comes last and needs no help.
    bar->bringToTop(*left);
    addChild(bar);
}

void SubPageNavigator::showPage(int number, int count, const std::string& title) {
    _pageCount = count;
    if (_pageCounterText) _pageCounterText->setText(std::to_string(number) + "/" + std::to_string(count));
    _pageTitleText->setText(title);
}

}  // namespace client::ui::components::subpages::navigation
