/*
 * Shows a row of tabs above an area in which the pages lie over one another, with one visible at a
 * time. The constructor only notes the page asked for; initialise() then builds tabs and pages and
 * shows it. Later changes, by a tab or from outside, go through activatePage() to showPage(). The
 * entries tie each page to its tab, and _current is the index of the one in front.
 */
#include "main/benefit/BenefitDialog.h"

#include "main/Core.h"
#include "main/benefit/TabPageQuests.h"
#include "main/benefit/TabPageVipBenefits.h"
#include "main/benefit/TabPageVipStatus.h"

namespace client::benefit {

// The order matters: the tabs stand in it, and the first page is the one shown for an empty or
// unknown id.
BenefitDialog::Pages BenefitDialog::ownPages() {
    return {create<TabPageQuests>(), create<TabPageVipBenefits>(), create<TabPageVipStatus>()};
}

// At least one page is needed, since index 0 is the fallback. The tabs stay null until
// initialise(), so activatePage() only records the choice here.
BenefitDialog::BenefitDialog(std::string_view page, const Pages& pages) {
    for (const auto& each : pages) _entries.push_back({each, nullptr});
    _pausesMachine = true;
    activatePage(page);
}

void BenefitDialog::initialise() {
    constexpr double EDGE = 26;
    constexpr double WIDEST = 770;
    constexpr double FRAME = 42;  // above and below
    constexpr double GAP = 6;
    // The tabs come first because their height is taken off that of the pages.
    _tabs = createTabs();
    // A screen 800 wide gives 748, one 1024 wide would give 972 and is held at 770.
    const double width = std::min(WIDEST, Core::screenWidth - 2 * EDGE);
    const double height = Core::screenHeight - FRAME - _tabs->getHeight() - GAP;
    const auto area = create<UIBox>();
    area->setFixedSize(width, height);
    enableDefaultClose();
    for (const Entry& entry : _entries) {
        // Hidden pages are initialised as well, so that a later change of page only has to switch
        // visibility.
        entry.page->initialise(themeHelper(), _textureGroup, width, height);
        area->addChild(entry.page);
    }
    showPage();
    initialiseChrome(column(GAP, {_tabs, area}), {.size = ChromeOptions::FULL_SCREEN, .shrinks = true});
}

std::shared_ptr<UIObject> BenefitDialog::createTabs() {
    const auto tabs = themeHelper().styled(create<UIHBox>(), UIObjectIDs::BENEFITDIALOG_TABCONTROLLER);
    for (std::size_t index = 0; index < _entries.size(); ++index) {
        const AbstractBenefitTabPage::Tab& its = _entries[index].page->tab;
        const auto tab =
            button(base::text::toUpper(local(its.name)), [this, index] { activatePage(_entries[index].page->tab.id); },
                   {.contexts = {StyleContextTypes::TAB}, .id = ButtonIDs::BENEFIT_TAB, .types = {its.icon}});
        tab->getDisplay()->setId(std::string(its.id) + "_TAB");
        tabs->addChild(tab->getUI());
        _entries[index].tab = tab;
    }
    return tabs;
}

void BenefitDialog::activatePage(std::string_view id) {
    const auto asked = std::ranges::find(_entries, id, [](const Entry& entry) { return entry.page->tab.id; });
    const std::size_t index = asked == _entries.end() ? 0 : static_cast<std::size_t>(asked - _entries.begin());
    // The exchange stores the new index and yields the old one. Asking for the page in front
    // changes nothing, and without a tab yet there is nothing to restyle.
    if (std::exchange(_current, index) != index && _entries[index].tab) showPage();
}

void BenefitDialog::showPage() {
    Log::debug(this, "Activated: ", currentPage());
    for (std::size_t index = 0; index < _entries.size(); ++index) {
        const bool isCurrent = index == _current;
        _entries[index].page->setVisible(isCurrent);
        // Each tab is styled again, not just the new one, or the tab left behind would keep its
        // active look.
        themeHelper().buttonFactory().style(*_entries[index].tab,
                                            {.contexts = {StyleContextTypes::TAB},
                                             .id = isCurrent ? ButtonIDs::BENEFIT_TAB_ACTIVE : ButtonIDs::BENEFIT_TAB});
    }
}

void BenefitDialog::darkenTabs(bool isDark) {
    constexpr double DARKNESS = 0.5;
    Display2d& tabs = *_tabs->getDisplay();
    if (isDark) {
        tabs.darkenChildren({}, DARKNESS);
        // Undone by the restore in the other branch, so each darkening needs its counterpart
        // before the tabs take touches again.
        tabs.setTempBlockTouch();
    } else {
        tabs.removeDarkening();
        tabs.restoreTempBlockTouch();
    }
    tabs.invalidateFlattenChildren();
}

void BenefitDialog::tick(double dt) {
    // Stands until the function returns, and so spans the page's tick as well as the base class's.
    const Hold hold(*this);
    ChromeUIDialog::tick(dt);
    // Pages behind the front one get no ticks.
    _entries[_current].page->tick(dt);
}

void BenefitDialog::destroy() {
    for (const Entry& entry : _entries) entry.page->destroy();
    ChromeUIDialog::destroy();
}

}  // namespace client::benefit
