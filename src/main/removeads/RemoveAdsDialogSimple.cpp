/*
 * Builds the plain form of the remove-ads offer: a description above two cards, one to buy and one
 * to refuse. The buy button is labelled with the price itself, and its card names the coins that
 * come with it. Refusing closes the dialog and then calls declinedH, which the offer brought
 * along.
 */
#include "main/removeads/RemoveAdsDialogSimple.h"

#include "main/Core.h"

namespace client::removeads {

void RemoveAdsDialogSimple::initialise() {
    constexpr const char* BUYER_SOURCE_NAME = "RemoveAdsSimple";
    constexpr double GAP = 14;
    // For an amount of "500" this gives "500 coins" for the description, while gift puts the bare
    // "500" into its own sentence.
    const std::string coins = Core::localString->loadString("{number} coins", _offer.coins(), "{number}");
    const std::string gift =
        Core::localString->loadString("Remove ads forever and get {coins} free coins", _offer.coins(), "{coins}");
    const auto buy = button(_offer.price(), [this] { _purchase->buy(_offer.pricePoint, BUYER_SOURCE_NAME); },
                            {.mode = DefaultButtonModes::PURCHASE, .id = "RemoveAdsDialog_buy"});
    const auto decline = button(local("Keep showing me ads!"), [this] {
        // Keeps the dialog alive past close(), since _offer belongs to it and is needed once more.
        const Hold hold(*this);
        close();
        _offer.declinedH();
    });
    initTitleDialog(column(GAP, {themeHelper().text(_textureGroup, RemoveAdsOffer::describe(_offer.price(), coins),
                                                    "RemoveAdsDialogSimple_description"),
                                 row(GAP, {createCard(gift, buy), createCard(local("No, thanks"), decline)})}),
                    "REMOVE ADS?");
}

std::shared_ptr<UIObject> RemoveAdsDialogSimple::createCard(const std::string& words,
                                                            std::shared_ptr<IButton> answer) const {
    const IThemeHelper& theme = themeHelper();
    return with(create<UIBox>(),
                {theme.picture("dialogs.removeads.simple.contentContainerBG"),
                 theme.styled(column(12, {theme.text(_textureGroup, words, "RemoveAdsDialogSimple_answer"), answer}),
                              "RemoveAdsDialogSimple_card")});
}

}  // namespace client::removeads
