/*
 * Offers to break the piggy bank for the price set by the account's current tier. Whether the
 * account is full decides the picture, the title, the hint and the note, all read once while the
 * dialog is built.
 */
#include "main/piggybank/BreakThePBDialog.h"

#include "main/Core.h"
#include "main/common/purchasing/ItemBuyer.h"
#include "main/piggybank/PBAccountEvent.h"
#include "main/piggybank/PBPicture.h"

namespace client::piggybank {

void BreakThePBDialog::initialise() {
    constexpr const char* PURCHASE_SOURCE = "BreakPiggyBank";
    XMLLocalString& words = *Core::localString;
    const IThemeHelper& theme = themeHelper();
    const Sku& hammer = _account.currentTier().pricePointToBreak;
    const bool isFull = _account.isFull();
    enableDefaultClose();
    // Closing hangs on the success event; the button below only starts the purchase.
    Core::eventBus->add(PBSessionPurchaseEvent::SUCCESS, this, closing());

    const auto saved =
        column(0, {theme.text(_textureGroup, local("You have saved"), "PiggyBank_words"),
                   theme.text(_textureGroup, words.loadCurrency("{number}", static_cast<double>(_account.balance)),
                              "PiggyBank_coins"),
                   theme.text(_textureGroup, local("coins!"), "PiggyBank_words")});
    const std::string price = words.loadString("Break now for {str}", Core::buyer->getFormattedPrice(*hammer), "{str}");
    // The lambda copies hammer, though it is a reference here, so the button keeps the price point
    // it was labelled with.
    const auto buy = button(price, [this, hammer] { _purchase->buy(hammer, PURCHASE_SOURCE); },
                            {.mode = DefaultButtonModes::PURCHASE, .id = "BreakThePBDialog_buy"});
    const std::string hint =
        isFull ? "Break now to start saving again!" : "With every spin, we add more coins to your piggy bank!";
    // Translated already, unlike hint, because the underline tags have to go around the translated
    // words.
    const std::string more = isFull ? local("A new piggy will be available after this one has been broken.")
                                    : "<u>" + local("100% on the house!") + "</u>";
    // Upper case comes before escaping, which would otherwise have its escape sequences changed as
    // well.
    const std::string title = words.loadString(isFull ? "YOUR {string} IS FULL!" : "TAP TO BREAK {string}",
                                               base::text::escapeMarkup(base::text::toUpper(_account.name)));
    initTitleDialog(column(8, {row(18, {createPicture(), saved}), buy, space(2),
                               theme.text(_textureGroup, local(hint), "PiggyBank_hint"),
                               theme.text(_textureGroup, more, "PiggyBank_note")}),
                    title, {.hasCloseButton = true});
}

// A full bank shows the theme's large picture instead of the account's icon, at the same height of
// 150.
std::shared_ptr<UIObject> BreakThePBDialog::createPicture() const {
    constexpr double HEIGHT = 150;
    if (!_account.isFull()) {
        return create<PBPicture>(_textureGroup, _account.iconUrl, "shop.tabPageExtras.Piggy", HEIGHT);
    }
    auto picture = themeHelper().picture("piggy.fullLarge");
    picture->scaleToHeight(HEIGHT);
    return picture;
}

}  // namespace client::piggybank
