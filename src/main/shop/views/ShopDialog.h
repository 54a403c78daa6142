#pragma once
#include "main/shop/views/ShopPage.h"
#include "main/shop/views/balancebar/BalanceBar.h"
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace client::shop::views {

// The shop: a row of tabs over the player's balances, and under them the page of the chosen tab.
class ShopDialog : public ui::dialogs::ChromeUIDialog {
public:
    explicit ShopDialog(std::string_view page);

    void initialise() override;
    void resizeH() override;
    void activatePage(std::string_view id);  // Coins, if it has no such page

protected:
    void endOpen() override;
    void destroy() override;

private:
    struct Entry {
        std::shared_ptr<ShopPage> page;
        std::shared_ptr<IButton> tab;  // or none
    };

    std::shared_ptr<UIBox> createTopBar();
    void showPage();

    std::vector<Entry> _entries;
    std::size_t _current = 0;
    const std::shared_ptr<balancebar::BalanceBar> _balanceBar;
    const std::shared_ptr<UIBox> _room = create<UIBox>();
    const std::shared_ptr<UIVBox> _screen = create<UIVBox>();  // all that stands in the room
    const std::shared_ptr<UIBox> _pageArea = create<UIBox>();
    std::shared_ptr<UIBox> _topBar;
};

}  // namespace client::shop::views
