/*
 * Builds a full-screen dialog with a row of tabs and swaps pages beneath it. Each change of page
 * goes through setPage(), which marks the tab, drops the old page, lays out the new one for the
 * current size, lets a derived class style it and then fits it in. initialise() has to create the
 * texture group and the tabs before the first setPage(), and resizeH() takes the same path to lay
 * out the current page again.
 */
#include "main/paytable/views/TabbedPagesDialog.h"

#include "main/Core.h"
#include "main/paytable/views/PayTablePageInfo.h"
#include "main/ui/UIHelper.h"
#include "main/ui/tabs/ChromeUITabItem.h"
#include "zel/gpustage/texture/TextureManager.h"

namespace client::paytable::views {

namespace {

constexpr double TOP_BAR_HEIGHT = 40;
constexpr double TAB_HEIGHT = 39;
constexpr double TAB_OVERLAP_PADDING = 15;  // keeps a label from under its neighbour
constexpr double TOP_BAR_SHADE_ALPHA = 0.55;
constexpr double PAGE_MARGIN = 10;
constexpr double PAGE_DROP = 19;    // the pager's middle is emptier than the tabs
constexpr double WIDE_MARGIN = 30;  // that an enlarged page leaves at its sides
constexpr double LARGEST_SCALE = 1.35;

// On one line, several words would have to shrink.
std::string onTwoLines(std::string label) {
    // Breaks at the last blank: "Daily Slots Tournament" becomes "Daily Slots" over "Tournament".
    // A label with a line break of its own is left alone.
    const std::size_t blank = label.rfind(' ');
    if (blank != label.npos && label.find('\n') == label.npos) label[blank] = '\n';
    return label;
}

// Its texts are drawn anew for the size at which they are shown.
void enlarge(UIBox& box, double scale) {
    // Goes down through nested boxes, so texts at any depth are redrawn.
    for (const auto& child : box.childList()) {
        if (const auto inner = std::dynamic_pointer_cast<UIBox>(child)) enlarge(*inner, scale);
        const auto text = std::dynamic_pointer_cast<UIText>(child);
        if (!text) continue;
        text->getText2d().setQuality(scale);
        text->redraw();
    }
}

}  // namespace

// Info goes in front, so it has index 0 and the caller's tabs start at 1. setPage() relies on
// this.
TabbedPagesDialog::TabbedPagesDialog(std::vector<Tab> tabs) : _pageList(std::move(tabs)) {
    _pageList.insert(_pageList.begin(), {"Info", create<PayTablePageInfo>(themeHelper()), INFO_TAB_WIDTH});
}

void TabbedPagesDialog::initialise() {
    enableDefaultClose();
    _pageTextureGroup = Core::textureManager->createTextureGroup("paytablepage");
    const auto content = create<UIBox>();
    initialiseChrome(content, {.size = ChromeOptions::FULL_SCREEN});
    _paddingUI->setPadding(0);
    buildTopBar();

    _pageArea->attachBottom();
    _pageHolder->attachTop();
    _pageHolder->addChild(themeHelper().styled(_pageBox, UIObjectIDs::PAYTABLEDIALOG_PAGEBOX));
    content->addChild(with(_pageArea, {_pageHolder}));

    addDecorations();
    enableFlatten();
    setPage(0);
}

void TabbedPagesDialog::resizeH() {
    ChromeUIDialog::resizeH();
    const double width = getInnerBorderWidth();
    const double height = getInnerBorderHeight();
    _topBar->setFixedSize(width, TOP_BAR_HEIGHT);
    _contentUI->setFixedSize(width, height);
    _pageArea->setFixedSize(width, height - TOP_BAR_HEIGHT);
    // An inner height of 700 leaves 660 for the page area and 600 for the holder, the last 60
    // being the pager's.
    _pageHolder->setFixedSize(width, height - TOP_BAR_HEIGHT - PAGER_HEIGHT);
    if (_shownPage) setPage(_pageIndex);  // it was laid out for the old size
}

void TabbedPagesDialog::buildTopBar() {
    const IThemeHelper& theme = themeHelper();
    _topBar->attachTop(theme.getDialogBorderEdgeSize(dialogStyleContexts()));
    with(_topBar, {
                      theme.styled(UIHelper::createSolidFill(_textureGroup, ui::Palette::INK, TOP_BAR_SHADE_ALPHA),
                                   UIObjectIDs::SHOPDIALOG_BLACK_BG),
                      theme.styled(getTabController(), UIObjectIDs::PAYTABLEDIALOG_TABCONTROLLER),
                      theme.createSeparator(UIObjectIDs::PAYTABLEDIALOG_HEADING_SEPARATOR),
                  });
    _chromeUI->addChild(_topBar, _chromeUI->getChildIndex(*_backgroundUI) + 1);  // under the frame and its button
}

std::shared_ptr<UIHBox> TabbedPagesDialog::getTabController() {
    for (int index = 0; index < pageCount(); ++index) {
        const Tab& each = _pageList[index];
        // The first tab has no neighbour on its left and needs no padding.
        const auto tab = create<ui::tabs::ChromeUITabItem>(*_textureGroup, onTwoLines(local(each.label)), each.width,
                                                           TAB_HEIGHT, index == 0 ? 0 : TAB_OVERLAP_PADDING);
        tab->signalClicked.add(this, [this, index] { jumpToPage(index); });
        _tabs->addChild(tab->getUI());
        _tabList.push_back(tab);
    }
    // Raised from last to first, so the first tab ends on top and each one covers the edge of the
    // next.
    for (auto tab = _tabList.rbegin(); tab != _tabList.rend(); ++tab) _tabs->bringToTop(*(*tab)->getUI());
    return _tabs;
}

// Compares untranslated labels. An unknown one gives pageCount(), which jumpToPage() ignores.
int TabbedPagesDialog::pageNamed(std::string_view label) const {
    return static_cast<int>(std::ranges::find(_pageList, label, &Tab::label) - _pageList.begin());
}

void TabbedPagesDialog::jumpToPage(int index) {
    if (index != _pageIndex && index >= 0 && index < pageCount()) setPage(index);
}

void TabbedPagesDialog::setPage(int index) {
    // Off before on: when resizeH() passes the current index, the tab still ends up selected.
    _tabList[_pageIndex]->setMode(false);
    _tabList[index]->setMode(true);
    _pageIndex = index;
    // Has to come before activate(), because it clears the texture group that the new page is
    // about to fill.
    dropPage();
    _shownPage = _pageList[index].page;
    _shownPage->setInnerFSSize(getInnerBorderWidth(), getInnerBorderHeight());
    _shownPage->activate(_pageTextureGroup);
    _pageBox->addChild(_shownPage->getUI());
    stylePage();
    // The Info page at index 0 is left at its own scale.
    if (index > 0) fitIn(*_shownPage->getUI());
}

// Between tabs and pager: smaller with longer words, more symbols or more lines than it was laid out for, larger where
// the screen is.
void TabbedPagesDialog::fitIn(UIBox& page) const {
    const auto fit = [&](double margin) {
        return std::min((_pageArea->getWidth() - 2 * margin) / page.getWidth(),
                        (_pageArea->getHeight() - PAGER_HEIGHT - PAGE_MARGIN) / page.getHeight());
    };
    // Shrinking goes by the narrow margin, enlarging by the wide one. In an area of 1000 by 700, a
    // page of 1200 by 400 gets 980 / 1200 = 0.82, and one of 600 by 400 could grow by 1.57 but
    // stops at 1.35.
    const double scale = std::min(fit(PAGE_MARGIN), std::clamp(fit(WIDE_MARGIN), 1.0, LARGEST_SCALE));
    if (scale > 1) enlarge(page, scale);
    page.setScale(scale, scale);
    // Moves the page back by half of what it gained: -70 for a width of 400 at 1.35.
    page.setOffset(page.getWidth() * (1 - scale) / 2, page.getHeight() * (1 - scale) / 2 + PAGE_DROP);
}

void TabbedPagesDialog::dropPage() {
    if (!_shownPage) return;
    _pageBox->removeChildren();
    // The member is emptied before the page is deactivated, and the textures go last, once the
    // page has let go of its layout.
    std::exchange(_shownPage, nullptr)->deactivate();
    _pageTextureGroup->clear();
}

// The page goes before the group it draws from. Without a shown page dropPage() returns early, so
// a group that was never created is not touched.
void TabbedPagesDialog::destroy() {
    dropPage();
    if (_pageTextureGroup) _pageTextureGroup->destroy();
    ChromeUIDialog::destroy();
}

}  // namespace client::paytable::views
