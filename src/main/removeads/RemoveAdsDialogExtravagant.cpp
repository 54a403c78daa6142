/*
 * Builds the poster form of the remove-ads offer and joins its two buttons to the purchase and to
 * the refusal. initialise() fetches the localised words, nests the labels and buttons in boxes
 * with ids and hands the result to initialisePopup(). The rows and columns have no gaps of their
 * own, because styleUntilClose() does the styling afterwards.
 */
#include "main/removeads/RemoveAdsDialogExtravagant.h"

#include "main/Core.h"
#include "zel/styling/StylingHelpers.h"

namespace client::removeads {

namespace {

// Sets the id and returns the same box, so that an id can be given in the middle of a nested
// layout.
std::shared_ptr<UIBox> named(std::shared_ptr<UIBox> box, const char* id) {
    box->id = id;
    return box;
}

}  // namespace

void RemoveAdsDialogExtravagant::initialise() {
    constexpr const char* BUYER_SOURCE_NAME = "RemoveAdsExtravagant";
    XMLLocalString& words = *Core::localString;
    const auto golden = [](const std::string& text) { return "<font color='#F9C712'>" + text + "</font>"; };
    // If _offer.coins() gives "500", this reads "500 coins" in English. The label coinValueTxt
    // below takes the bare "500" instead.
    const std::string coins = words.loadString("{number} coins", _offer.coins(), "{number}");
    const auto buy = button(local("BUY"), [this] { _purchase->buy(_offer.pricePoint, BUYER_SOURCE_NAME); },
                            {.mode = DefaultButtonModes::PURCHASE, .id = "RemoveAdsDialog_buy"});
    const auto decline = button(local("No, thanks (keep showing me ads)"), [this] {
        // close() may drop the last owner of this dialog, and the next line still reads the member
        // _offer, hence the Hold.
        const Hold hold(*this);
        close();
        _offer.declinedH();
    });
    const std::string cost = words.loadString("only {price}", _offer.price(), "{price}");
    const auto top = named(row(0, {label("getTxt", local("get")), label("coinValueTxt", _offer.coins()),
                                   label("freeCoinsTxt", local("free coins"))}),
                           "offerSectionTopRowContainer");
    const auto bottom = named(row(0, {label("costTxt", cost), buy}), "offerSectionBottomRowContainer");
    const auto message =
        named(column(0, {label("descriptionTxt", RemoveAdsOffer::describe(golden(_offer.price()), golden(coins))),
                         named(column(0, {top, bottom}), "offerSectionContainer"), decline}),
              "contentContainer");
    const auto content =
        with(create<UIBox>(), {themeHelper().picture("dialogs.removeads.extravagant.background"), message});
    initialisePopup(content);
    Core::styling->styleUntilClose(*this, *content, sharedFrom(&IThemeHelper::globalGuiTextureGroup()),
                                   "removeads.extravagant");
}

}  // namespace client::removeads
