/*
 * Lets the base class build the button, then swaps its label for a row whose number is cut from
 * the label's text.
 */
#include "main/unlocking/BuyKeysButton.h"

#include "main/Core.h"

namespace client::unlocking {

void BuyKeysButton::setUp() {
    constexpr const char* DIGITS = "0123456789";
    ChromeUIColorTextButton::setUp();
    std::string number = labelText();
    // "Buy 25 Keys" becomes "25 Keys" here and "25" below; without a digit nothing is left.
    number.erase(0, number.find_first_of(DIGITS));
    number = number.substr(0, number.find_first_not_of(DIGITS));

    const auto text = [this](const std::string& label) {
        return _theme.text(_textureGroup, label, TextStyleIDs::SHOP_TILE_PRICE_TEXT);
    };
    _label->remove();
    _innerBox->addChild(with(create<UIHBox>(), {text(number), _theme.picture("shop.tabPageExtras.KeyIcon"),
                                                text(Core::localString->load("Keys"))}));
}

}  // namespace client::unlocking
