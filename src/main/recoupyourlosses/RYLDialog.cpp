/*
 * Lays out the offer to buy back lost coins: a sentence with the loss and the machine's name, the
 * coin amount, and a buy button with the formatted price. The same loss is shown as text and
 * passed to the purchase, so the player is offered just what he reads.
 */
#include "main/recoupyourlosses/RYLDialog.h"

#include "main/Core.h"
#include "main/common/purchasing/ItemBuyer.h"
#include "main/ui/dialogs/PictureBackground.h"

namespace client::recoupyourlosses {

void RYLDialog::initialise() {
    constexpr const char* PURCHASE_SOURCE = "PurchaseSourceTypes_RYL";
    const IThemeHelper& theme = themeHelper();
    XMLLocalString& words = *Core::localString;
    const std::string amount = words.calculateCurrency(static_cast<double>(_offer.loss));
    // Fills in the amount first. The next call receives only a name and its placeholder, so it
    // works on the sentence loaded here, and no other text may be loaded in between.
    words.loadHyperlink("You used {lossAmount} coins on {machineName}.", amount,
                        theme.textStyleFactory().getStyleColor("RYLDialog_loss"), false, "{lossAmount}");
    // Escaped because the sentence carries markup for the amount, and a machine's name must not be
    // read as such.
    const std::string loss = words.replaceString(base::text::escapeMarkup(_offer.machineName), "{machineName}");
    const auto coins = theme.styled(row(6, {theme.picture("shop.Coin", UIObjectIDs::RYL_SMALL_COIN),
                                            theme.text(_textureGroup, amount, TextStyleIDs::RYL_COINS)}),
                                    UIObjectIDs::RYL_HBOX);
    const auto buy = button(Core::buyer->getFormattedPrice(*_offer.price),
                            [this] { _purchase->buy(_offer.price, PURCHASE_SOURCE, _offer.loss); },
                            {.mode = DefaultButtonModes::PURCHASE, .id = "RYLDialog_buy"});
    const auto offer = theme.styled(
        column(10,
               {theme.text(_textureGroup, loss, "RYLDialog_sentence"),
                theme.text(_textureGroup, local("Recoup your coins for this special low price!"), "RYLDialog_sentence"),
                coins, buy}),
        UIObjectIDs::RYL_VBOX);
    // A local whose address is passed below, so it has to live until initTitleDialog returns.
    ui::dialogs::PictureBackground background(theme, "ryl.bg");
    initTitleDialog(with(background.createContentBox(), {offer}), "Recoup Your Losses",
                    {.hasCloseButton = true, .background = &background});
}

}  // namespace client::recoupyourlosses
