/*
 * Runs a dialog of several pages of which one at a time is active. The constructor notes the pages
 * and picks the first to show; initialise() makes a tab for each and ends in resizeH(), which
 * sizes the pages and activates the current one through showPage(). A click on a tab goes through
 * the current page's validate() to activatePage(), and so to showPage() again. The pages share one
 * texture group, which dropPage() empties between them. _current is the chosen page, while _shown
 * is the one that is active, or null.
 */
#include "main/ui/tabs/TabbedDialog.h"

#include "main/Core.h"
#include "main/ui/Palette.h"
#include "main/ui/UIHelper.h"
#include "zel/gpustage/texture/TextureManager.h"

namespace client::ui::tabs {

namespace {

constexpr double TAB_BAR_HEIGHT = 46;
constexpr double CLOSE_ROOM = 54;
constexpr double TAB_BAR_SHADE_ALPHA = 0.55;

}  // namespace

TabbedDialog::TabbedDialog(std::vector<Page> pages, std::string_view firstPage, std::string headingPicture)
    : _headingPicture(std::move(headingPicture)) {
    for (Page& page : pages) _entries.push_back({std::move(page), nullptr});
    // An unknown id gives index 0, so there must be at least one page: _entries[_current] is read
    // without a check.
    _current = indexOf(firstPage);
}

std::size_t TabbedDialog::indexOf(std::string_view id) const {
    const auto found = std::ranges::find(_entries, id, [](const Entry& entry) { return entry.page->tab.id; });
    return found == _entries.end() ? 0 : static_cast<std::size_t>(found - _entries.begin());
}

IButton& TabbedDialog::tabOf(std::string_view id) const {
    return *_entries[indexOf(id)].tab;
}

void TabbedDialog::initialise() {
    enableDefaultClose();
    _pageTextureGroup = Core::textureManager->createTextureGroup("TabbedDialogPage");
    initialiseChrome(create<UIBox>(), {.size = ChromeOptions::FULL_SCREEN});
    _topBar = createTopBar();
    _chromeUI->addChild(with(_screen, {_topBar, _pageArea}),
                        _chromeUI->getChildIndex(*_backgroundUI) + 1);  // under the frame and its button
    for (const Entry& entry : _entries) _pageArea->addChild(entry.page);
    // This also activates the first page, as _topBar is now set.
    resizeH();
}

std::shared_ptr<UIBox> TabbedDialog::createTopBar() {
    const IThemeHelper& theme = themeHelper();
    for (Entry& entry : _entries) {
        const AbstractTabPageView::Tab& its = entry.page->tab;
        entry.tab =
            theme.button(_textureGroup, base::text::toUpper(local(its.name)),
                         {.contexts = {StyleContextTypes::TAB}, .id = ButtonIDs::LEADER_TAB, .types = {its.icon}});
        entry.tab->signalClicked.add(this, [this, id = its.id] { tabClickedH(id); });
        entry.tab->getDisplay()->setId(std::string(its.id) + "_TAB");
        _tabs->addChild(entry.tab->getUI());
    }
    _heading = theme.picture(_headingPicture, UIObjectIDs::LEADERDIALOG_HEADING);
    return with(create<UIBox>(),
                {theme.styled(UIHelper::createSolidFill(_textureGroup, Palette::INK, TAB_BAR_SHADE_ALPHA),
                              UIObjectIDs::SHOPDIALOG_BLACK_BG),
                 _heading, theme.styled(_tabs, UIObjectIDs::LEADERDIALOG_TABCONTROLLER)});
}

// A page is laid out for one size.
void TabbedDialog::resizeH() {
    ChromeUIDialog::resizeH();
    // _topBar is assigned after createTopBar() has made the tabs and the heading, so once it is
    // set they exist too. A resize before that has nothing to lay out here.
    if (!_topBar) return;
    const double width = getInnerBorderWidth();
    const double height = getInnerBorderHeight() - TAB_BAR_HEIGHT;
    _topBar->setFixedSize(width, TAB_BAR_HEIGHT);
    // Tabs of 600 and a heading of 300 need 600 + 300 + 54 = 954; at a width of 953 the heading is
    // hidden.
    _heading->setVisible(_tabs->getWidth() + _heading->getWidth() + CLOSE_ROOM <= width);
    _pageArea->setFixedSize(width, height);
    for (const Entry& entry : _entries) entry.page->setFixedSize(width, height);
    // This has to come before showPage(), which deactivates the page and activates it anew at the
    // new size.
    if (_shown) _shown->keepEntries();
    showPage();
}

void TabbedDialog::activatePage(std::string_view id) {
    const std::size_t index = indexOf(id);
    // Before initialise() this just records the choice, which is shown when the dialog is built.
    // Choosing the current page again does nothing, so it is not rebuilt.
    if (std::exchange(_current, index) != index && _topBar) showPage();
}

void TabbedDialog::tabClickedH(std::string_view id) {
    _entries[_current].page->validate().then(this, [this, id] { activatePage(id); }).otherwise(this, [this] {
        Log::debug(this, "page invalid");
    });
}

// Also serves to rebuild the current page after a resize, so it drops the old one even if the
// index is the same. Every tab is styled again, which puts out the one that was lit before.
void TabbedDialog::showPage() {
    dropPage();
    for (std::size_t index = 0; index < _entries.size(); ++index) {
        const std::string_view look = index == _current ? ButtonIDs::LEADER_TAB_ACTIVE : ButtonIDs::LEADER_TAB;
        themeHelper().buttonFactory().style(*_entries[index].tab, {.contexts = {StyleContextTypes::TAB}, .id = look});
    }
    Log::debug(this, "Activated: ", currentPage());
    _shown = _entries[_current].page.get();
    _shown->activate(themeHelper(), _pageTextureGroup);
    // A page activated while the dialog is paused, as by a resize, has missed the call in
    // onPause().
    if (_isCovered) _shown->setCovered(true);
}

void TabbedDialog::dropPage() {
    if (!_shown) return;
    // _shown is null before the page is told, and the textures go after it has been deactivated,
    // since it was activated with their group.
    std::exchange(_shown, nullptr)->deactivate();
    _pageTextureGroup->clear();
}

void TabbedDialog::closeButtonClickedH() {
    _entries[_current].page->validate().then(this, closing()).otherwise(this, closing());
}

void TabbedDialog::onPause() {
    ChromeUIDialog::onPause();
    _isCovered = true;
    if (_shown) _shown->setCovered(true);
}

void TabbedDialog::onResume() {
    _isCovered = false;
    if (_shown) _shown->setCovered(false);
    ChromeUIDialog::onResume();
}

void TabbedDialog::tick(double dt) {
    ChromeUIDialog::tick(dt);
    if (_shown) _shown->tick(dt);
}

void TabbedDialog::destroy() {
    // The page goes first, because dropPage() still needs the texture group. Before initialise()
    // there is neither.
    dropPage();
    if (_pageTextureGroup) _pageTextureGroup->destroy();
    ChromeUIDialog::destroy();
}

}  // namespace client::ui::tabs
