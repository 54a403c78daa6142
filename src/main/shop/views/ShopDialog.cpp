/*
 * Builds the full-screen shop from its pages, a bar of tabs and the balance bar, and switches
 * between the pages. The pages are made in the constructor, but get their theme, room and first
 * activation in initialise. _current names the page in front; activatePage changes it and showPage
 * brings the screen into line with it. resizeH shares out the height between the bars and the
 * pages.
 */
#include "main/shop/views/ShopDialog.h"

#include "main/Core.h"
#include "main/shop/views/TabPageChests.h"
#include "main/shop/views/TabPageCoins.h"
#include "main/shop/views/TabPageCoinsForMoney.h"
#include "main/shop/views/TabPageExtras.h"
#include "main/shop/views/TabPageGems.h"
#include "main/shop/views/TabPageKeys.h"
#include "main/shop/views/TabPageStickers.h"
#include "main/ui/Palette.h"
#include "main/ui/UIHelper.h"

namespace client::shop::views {

namespace {

constexpr double NARROWEST = 800;  // on a screen that has narrowed below this, the shop shrinks as a whole
constexpr double TOP_BAR_HEIGHT = 46;
constexpr double TOP_BAR_SHADE_ALPHA = 0.55;

using Pages = std::vector<std::shared_ptr<ShopPage>>;

// The braces keep the order of the template arguments, so the entries stand as they are listed in
// the constructor.
template <class... Page>
Pages makePages() {
    return {Core::injector->instantiateUnmapped<Page>()...};
}

}  // namespace

ShopDialog::ShopDialog(std::string_view page)
    : _balanceBar(Core::injector->instantiateUnmapped<balancebar::BalanceBar>()) {
    // This order is also that of the tabs, and the first page is the one an unknown id falls back
    // to.
    for (auto& each : makePages<TabPageCoinsForMoney, TabPageGems, TabPageStickers, TabPageChests, TabPageExtras,
                                TabPageKeys, TabPageCoins>()) {
        _entries.push_back({each, nullptr});
    }
    // There is no top bar yet, so this just sets _current. Showing the page waits for initialise.
    activatePage(page);
}

void ShopDialog::initialise() {
    enableDefaultClose();
    initialiseChrome(create<UIBox>(), {.size = ui::dialogs::ChromeOptions::FULL_SCREEN});
    _topBar = createTopBar();
    _balanceBar->initialise(themeHelper(), _textureGroup);
    with(_screen, {_topBar, _balanceBar, _pageArea});
    _room->addChild(_screen);
    _chromeUI->addChild(_room, _chromeUI->getChildIndex(*_backgroundUI) + 1);  // under the frame and its button
    for (const Entry& entry : _entries) {
        entry.page->initialise(themeHelper(), _textureGroup);
        entry.page->signalLeave.add(this, closing());
        _pageArea->addChild(entry.page);
    }
    // Gives the pages their room before showPage() has the current one make its tiles, which are
    // fitted to that room.
    resizeH();
    showPage();
}

std::shared_ptr<UIBox> ShopDialog::createTopBar() {
    const IThemeHelper& theme = themeHelper();
    const auto tabs = create<UIHBox>();
    for (std::size_t index = 0; index < _entries.size(); ++index) {
        const ShopPage::Tab& its = _entries[index].page->tab;
        // A page without a name gets no tab, but can still be reached by its id through
        // activatePage.
        if (!its.name) continue;
        const auto tab =
            theme.button(_textureGroup, base::text::toUpper(local(its.name)),
                         {.contexts = {StyleContextTypes::TAB}, .id = ButtonIDs::SHOP_TAB, .types = {its.icon}});
        tab->signalClicked.add(this, [this, index] { activatePage(_entries[index].page->tab.id); });
        tab->getDisplay()->setId(std::string(its.id) + "_TAB");
        tabs->addChild(tab->getUI());
        _entries[index].tab = tab;
    }
    return with(create<UIBox>(),
                {theme.styled(UIHelper::createSolidFill(_textureGroup, ui::Palette::INK, TOP_BAR_SHADE_ALPHA),
                              UIObjectIDs::SHOPDIALOG_BLACK_BG),
                 theme.picture("shop.TitleShop", UIObjectIDs::SHOPDIALOG_MACHINE_HEADING),
                 theme.styled(tabs, UIObjectIDs::SHOPDIALOG_TABCONTROLLER)});
}

void ShopDialog::resizeH() {
    ChromeUIDialog::resizeH();
    // Before initialise has made the top bar, the parts below aren't put together yet.
    if (!_topBar) return;
    // An inner width of 600 is laid out as 800 and scaled by 0.75, so an inner height of 450 gives
    // 600 units to share out. From 800 upwards the scale is 1.
    const double width = std::max(getInnerBorderWidth(), NARROWEST);
    const double scale = getInnerBorderWidth() / width;
    const double height = getInnerBorderHeight() / scale;
    _room->setFixedSize(getInnerBorderWidth(), getInnerBorderHeight());
    _screen->setScale(scale, scale);
    _screen->setOffset(width * (1 - scale) / 2, height * (1 - scale) / 2);
    const double pageHeight = height - TOP_BAR_HEIGHT - balancebar::BalanceBar::HEIGHT;
    _topBar->setFixedSize(width, TOP_BAR_HEIGHT);
    _balanceBar->setWidth(width);
    _pageArea->setFixedSize(width, pageHeight);
    for (const Entry& entry : _entries) entry.page->setRoom(width, pageHeight);
    // A new size moves the bar, so the swarms are taken again. While the dialog is still opening
    // this is left to endOpen.
    if (isOpen()) _balanceBar->takeSwarms();
}

void ShopDialog::activatePage(std::string_view id) {
    if (id.empty()) id = ShopPages::CHIPS;
    const auto asked = std::ranges::find(_entries, id, [](const Entry& entry) { return entry.page->tab.id; });
    // An empty id has become CHIPS above; one that matches no page gives entry 0.
    const std::size_t index = asked == _entries.end() ? 0 : static_cast<std::size_t>(asked - _entries.begin());
    // Asking for the page that is already in front does nothing, so its tiles aren't made anew.
    if (std::exchange(_current, index) != index && _topBar) showPage();
}

void ShopDialog::showPage() {
    for (std::size_t index = 0; index < _entries.size(); ++index) {
        const bool isCurrent = index == _current;
        _entries[index].page->setVisible(isCurrent);
        // If the current page has no tab, no tab is styled as active.
        if (!_entries[index].tab) continue;
        themeHelper().buttonFactory().style(
            *_entries[index].tab,
            {.contexts = {StyleContextTypes::TAB}, .id = isCurrent ? ButtonIDs::SHOP_TAB_ACTIVE : ButtonIDs::SHOP_TAB});
    }
    _entries[_current].page->activate();
}

void ShopDialog::endOpen() {
    ChromeUIDialog::endOpen();
    if (isOpen()) _balanceBar->takeSwarms();
}

void ShopDialog::destroy() {
    // The swarms go back first, while the bar and the pages still stand. Then each page is ended,
    // shown or not.
    _balanceBar->releaseSwarms();
    for (const Entry& entry : _entries) entry.page->destroy();
    ChromeUIDialog::destroy();
}

}  // namespace client::shop::views
