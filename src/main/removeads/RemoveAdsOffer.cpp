/*
 * Supplies the texts that both remove-ads dialogs share: price, coin amount and description.
 * price() and coins() dereference pricePoint, so it must not be null.
 */
#include "main/removeads/RemoveAdsOffer.h"

#include "main/Core.h"
#include "main/common/purchasing/ItemBuyer.h"

namespace client::removeads {

std::string RemoveAdsOffer::price() const {
    return Core::buyer->getFormattedPrice(*pricePoint);
}

std::string RemoveAdsOffer::coins() const {
    return Core::localString->calculateCurrency(static_cast<double>(pricePoint->coins));
}

// load() leaves its text in the shared XMLLocalString, and each replaceString() works on that
// text. The game's name is therefore fetched first, as loading it later would displace the
// sentence. The last replacement returns the finished text.
std::string RemoveAdsOffer::describe(const std::string& price, const std::string& coins) {
    XMLLocalString& words = *Core::localString;
    const std::string game = words.load("ApplicationName");
    words.load(
        "We're displaying ads in order to keep {ApplicationName} free to play. You can remove ads forever and support "
        "our efforts for only {price} (and we'll give you {coins} as a thank you!).");
    words.replaceString(game, "{ApplicationName}");
    words.replaceString(price, "{price}");
    return words.replaceString(coins, "{coins}");
}

}  // namespace client::removeads
