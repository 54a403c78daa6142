#include "main/chests/views/PurchaseChestConfirmationDialog.h"

#include "main/Core.h"

namespace client::chests::views {

namespace {

std::string priceText(std::int64_t amount) {
    return Core::localString->calculateCurrency(static_cast<double>(amount));
}

ButtonLook buyLook(std::string_view id) {
    return {.mode = DefaultButtonModes::PURCHASE, .id = id, .types = {SpecialisedButtonTypes::ICON_TEXT_GEMS}};
}

}  // namespace

void PurchaseChestConfirmationDialog::initialise() {
    enableDefaultClose();
    const std::string coins = _box.minCoins == _box.maxCoins
                                  ? priceText(_box.maxCoins)
                                  : priceText(_box.minCoins) + " - " + priceText(_box.maxCoins);
    _buyButton = button(
        priceText(_box.price), [this] { purchaseButtonClickedSignal.dispatch(_box); },
        buyLook(ButtonIDs::PURCHASE_CHEST_CONFIRMATION_DIALOG_CONFIRM_BUTTON));
    const auto contents =
        row(24, {_box.maxCoins > 0 ? amount("dialogs.chestinfo.coin", coins) : Item(std::shared_ptr<UIObject>()),
                 _box.totalStickers > 0
                     ? amount("stickers.iconcommon", base::number::toText(std::int64_t{_box.totalStickers}))
                     : Item(std::shared_ptr<UIObject>())});
    initialiseChrome(column(10, {themeHelper().picture("chests." + _box.type), heading(local(_box.name())),
                                 text(local("contains:"), 14, ACCENT), contents, guarantee(), space(2), _buyButton}));
}

PurchaseChestConfirmationDialog::Item PurchaseChestConfirmationDialog::amount(const std::string& picture,
                                                                              const std::string& number) const {
    return row(6, {themeHelper().picture(picture), text(number, 20)});
}

PurchaseChestConfirmationDialog::Item PurchaseChestConfirmationDialog::guarantee() const {
    if (_box.minEpics == 0 && _box.minRares == 0) return std::shared_ptr<UIObject>();
    const auto line = row(8, {text(local("Guaranteed:"), 16)});
    const auto add = [&](int number, const char* picture, const char* rarity) {
        if (number == 0) return;
        with(line, {themeHelper().picture(picture),
                    text(base::number::toText(std::int64_t{number}) + " " + local(rarity), 16)});
    };
    add(_box.minEpics, "stickers.iconepic", "Epics");
    add(_box.minRares, "stickers.iconrare", "Rare");
    return line;
}

void PurchaseChestConfirmationDialog::updateConfirmButtonState(double gemsBalance) {
    themeHelper().buttonFactory().style(
        *_buyButton,
        buyLook(gemsBalance >= _box.price ? ButtonIDs::PURCHASE_CHEST_CONFIRMATION_DIALOG_CONFIRM_BUTTON
                                          : ButtonIDs::PURCHASE_CHEST_CONFIRMATION_DIALOG_CONFIRM_BUTTON_NO_MONEY));
}

}  // namespace client::chests::views
