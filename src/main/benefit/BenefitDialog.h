#pragma once
#include "main/benefit/AbstractBenefitTabPage.h"
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace client::benefit {

// What the player strives for: a row of tabs, and under it the page of the chosen one.
class BenefitDialog : public ChromeUIDialog {
public:
    using Pages = std::vector<std::shared_ptr<AbstractBenefitTabPage>>;

    explicit BenefitDialog(std::string_view page = {}, const Pages& pages = ownPages());

    void initialise() override;
    void activatePage(std::string_view id);  // the first, if it has no such page
    std::string_view currentPage() const { return _entries[_current].page->tab.id; }
    void darkenTabs(bool isDark);  // they take no touches then
    using ChromeUIDialog::setCloseEnabled;

protected:
    void tick(double dt) override;
    void destroy() override;

private:
    static Pages ownPages();

    struct Entry {
        std::shared_ptr<AbstractBenefitTabPage> page;
        std::shared_ptr<IButton> tab;
    };

    std::shared_ptr<UIObject> createTabs();
    void showPage();

    std::vector<Entry> _entries;
    std::size_t _current = 0;
    std::shared_ptr<UIObject> _tabs;
};

}  // namespace client::benefit
