#pragma once
#include "main/shop/vos/TabPageVOCoins.h"
#include "main/ui/dialogs/ChromeUIDialog.h"

namespace client::shop::views {

// Asks before gems go for coins.
class PurchaseCoinsConfirmationDialog : public ui::dialogs::ChromeUIDialog {
public:
    // `place` is the pack's on its page, which chooses the picture.
    PurchaseCoinsConfirmationDialog(const TabPageVOCoins& pack, std::size_t place) : _pack(pack), _place(place) {}

    void initialise() override;

private:
    void confirmH();

    const TabPageVOCoins _pack;
    const std::size_t _place;
};

}  // namespace client::shop::views
