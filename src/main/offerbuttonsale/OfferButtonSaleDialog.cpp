/*
 * Builds the window that sells one product of the sale, coins or chips, with its amount, price and
 * remaining time. The product is fixed at construction while the time follows the model's events:
 * UPDATE renews the text and NEXT_COUNTDOWN_STARTED closes the window. The clock is made during
 * initialise(), and tick() relies on it from then on.
 */
#include "main/offerbuttonsale/OfferButtonSaleDialog.h"

#include "main/Core.h"
#include "main/common/purchasing/ItemBuyer.h"
#include "main/common/purchasing/managers/gems/GemsModel.h"
#include "main/offerbuttonsale/OfferButtonSaleModel.h"
#include "main/offerbuttonsale/OfferButtonSaleTimerEvent.h"
#include "zel/convert/TimeConvert.h"

namespace client::offerbuttonsale {

using common::purchasing::managers::coins::CoinPricePointData;
using common::purchasing::managers::gems::GemsPricePointData;

// The product must not be null, since its price is read here; whoever opens the dialog checks that
// first.
void OfferButtonSaleDialog::initialise() {
    constexpr const char* PURCHASE_SOURCE = "HUDButtonSpecialOffer";
    const IThemeHelper& theme = themeHelper();
    const bool isCoins = dynamic_cast<const CoinPricePointData*>(_product.get()) != nullptr;
    // The next countdown brings another product, while this window would go on offering the old
    // one.
    Core::eventBus->add(OfferButtonSaleTimerEvent::NEXT_COUNTDOWN_STARTED, this, closing());
    const std::string price =
        Core::localString->loadString("Now only {price}", Core::buyer->getFormattedPrice(*_product), "{price}");
    const auto get = button(local("Get"), [this] { _purchase->buy(_product, PURCHASE_SOURCE); },
                            {.mode = DefaultButtonModes::PURCHASE, .id = "OfferButtonSaleDialog_get"});
    initialiseChrome(column(
        6,
        {theme.picture(isCoins ? "offerbuttonsale.header_coins" : "offerbuttonsale.header_gems"),
         theme.text(_textureGroup, local("Don't miss this amazing offer!"), "OfferButtonSaleDialog_sentence"),
         createAmount(), row(22, {createCountdown(), theme.text(_textureGroup, price, "OfferButtonSaleDialog_price")}),
         space(2), get}));
}

// Finds out by its type what the product holds, as initialise() does for the header.
std::shared_ptr<UIObject> OfferButtonSaleDialog::createAmount() const {
    const IThemeHelper& theme = themeHelper();
    const auto* const coins = dynamic_cast<const CoinPricePointData*>(_product.get());
    const auto* const chips = dynamic_cast<const GemsPricePointData*>(_product.get());
    // Coins are tried first, then chips. A product of neither kind would show 0 beside the gem.
    const double amount = coins ? static_cast<double>(coins->coins) : chips ? chips->gems : 0;
    const auto label =
        theme.text(_textureGroup, Core::localString->calculateCurrency(amount), "OfferButtonSaleDialog_amount");
    return with(create<UIBox>(), {theme.picture("offerbuttonsale.halo", "OfferButtonSaleDialog_halo"),
                                  row(8, {label, theme.picture(coins ? "shop.Coin" : "shop.Gem")})});
}

// Makes the two members that change while the window is open: the clock, turned by tick(), and the
// text, set by the events.
std::shared_ptr<UIObject> OfferButtonSaleDialog::createCountdown() {
    const IThemeHelper& theme = themeHelper();
    _clock = theme.styled(create<TimerCountDownUI>(theme), "OfferButtonSaleDialog_clock");
    _countdown =
        theme.text(_textureGroup, "",
                   TextLook{.mode = TextMode::UNDEFINED, .id = "OfferButtonSaleDialog_countdown", .dynamic = true});
    const auto show = [this](std::int64_t seconds) {
        const std::string time = zel::convert::TimeConvert::niceFormatTimeChar(static_cast<double>(seconds));
        _countdown->setText(Core::localString->loadString("Ends in {timer}", time, "{timer}"));
    };
    using Event = OfferButtonSaleTimerEvent;
    // The listener takes its own copy of show, which is a local and gone by the time an event
    // arrives.
    Core::eventBus->add(Event::UPDATE, this, [show](const Event& event) { show(event.secsRemaining); });
    // Events come a second apart, so without this call the text would be empty at first.
    show(Core::injector->getInstance<OfferButtonSaleModel>().secondsLeft());
    return with(create<UIBox>(), {theme.picture("offerbuttonsale.bar"), _clock, _countdown});
}

void OfferButtonSaleDialog::tick(double dt) {
    // The base class has its own work to do each frame, and overriding it without this call would
    // stop that.
    ChromeUIDialog::tick(dt);
    _clock->tick(dt);
}

}  // namespace client::offerbuttonsale
