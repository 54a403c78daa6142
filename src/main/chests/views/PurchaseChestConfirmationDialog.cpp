/*
 * Fills the dialog with the contents that its base class draws and a button labelled with the
 * price. A click hands the box to the listeners of the signal.
 */
#include "main/chests/views/PurchaseChestConfirmationDialog.h"

#include "main/Words.h"

namespace client::chests::views {

namespace {

ButtonLook buyLook(std::string_view id) {
    return {.mode = DefaultButtonModes::PURCHASE, .id = id, .types = {SpecialisedButtonTypes::ICON_TEXT_GEMS}};
}

}  // namespace

void PurchaseChestConfirmationDialog::initialise() {
    enableDefaultClose();
    _buyButton = button(
        amountText(_box.price), [this] { purchaseButtonClickedSignal.dispatch(_box); },
        buyLook(ButtonIDs::PURCHASE_CHEST_CONFIRMATION_DIALOG_CONFIRM_BUTTON));
    initialiseChrome(column(12, {createContents(), _buyButton}));
}

// Needs initialise to have run, since that makes _buyButton. A balance equal to the price is
// enough: at a price of 50, 50 gets the normal look and 49 the one for too little money.
void PurchaseChestConfirmationDialog::updateConfirmButtonState(double gemsBalance) {
    themeHelper().buttonFactory().style(
        *_buyButton,
        buyLook(gemsBalance >= _box.price ? ButtonIDs::PURCHASE_CHEST_CONFIRMATION_DIALOG_CONFIRM_BUTTON
                                          : ButtonIDs::PURCHASE_CHEST_CONFIRMATION_DIALOG_CONFIRM_BUTTON_NO_MONEY));
}

}  // namespace client::chests::views
