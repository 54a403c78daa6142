/*
 * Shows one sticker offer with a button for a single piece and one for several, and sends each
 * purchase as an event. The dialog keeps just the sticker's id and looks the offer up in the model
 * whenever it needs it. updateView fills the labels and prices, first from initialise and then on
 * each change of the stock or the gems. _isBuying holds back further orders from a press until
 * onResume.
 */
#include "main/shop/views/PurchaseStickersConfirmationDialog.h"

#include "main/Core.h"
#include "main/Words.h"
#include "main/data/PlayerData.h"
#include "main/data/UserData.h"
#include "main/shop/events/PurchaseStickersEvent.h"
#include "main/shop/events/ShopStickersDataEvent.h"

namespace client::shop::views {

using events::PurchaseStickersEvent;
using events::ShopStickersDataEvent;

PurchaseStickersConfirmationDialog::PurchaseStickersConfirmationDialog(std::string stickerId)
    : _stickerId(std::move(stickerId)),
      _model(Core::injector->getInstance<ShopModel>()),
      _gems(Core::userData->getPlayerData().getGems()) {}

void PurchaseStickersConfirmationDialog::initialise() {
    enableDefaultClose();
    const PurchaseStickersVO* const offer = _model.getPurchaseStickerVoById(_stickerId);
    // Leaves before any listener is added, so updateView can't be called by one while the labels
    // and buttons are still null.
    if (!offer) return initialiseChrome(text(local("SOLD OUT")));
    _owned = text(" ", 15, ACCENT);
    _left = text(" ", 17);
    _several = text(" ", 17);
    // The "0" and the blank texts are placeholders, which the updateView() below replaces.
    _buyAll = buyButton(true);
    _buyOne = buyButton(false);
    const auto offers = column(5, {_several, _buyAll, space(6), text(local("Buy 1 prize"), 17), _buyOne});
    const auto sticker = column(6, {createSticker(*offer), text(local("Prizes left:"), 17), _left});
    initialiseChrome(column(10, {heading(offer->stickerVO->name), _owned, row(40, {sticker, offers})}));
    updateView();
    Core::eventBus->add(ShopStickersDataEvent::UPDATED, this, &PurchaseStickersConfirmationDialog::updateView);
    // A refresh closes the dialog, where an update just changes its numbers.
    Core::eventBus->add(ShopStickersDataEvent::REFRESHED, this, closing());
    _gems->signalUpdated().add(this, &PurchaseStickersConfirmationDialog::updateView);
}

std::shared_ptr<UIObject> PurchaseStickersConfirmationDialog::createSticker(const PurchaseStickersVO& offer) {
    constexpr double SCALE = 1.8;
    // Both layers get the same scale, so the picture of the type and that of the sticker stay
    // matched.
    const auto layer = [](const std::string& textureId) {
        const auto quad = themeHelper().picture(textureId);
        quad->setScale(SCALE, SCALE);
        return quad;
    };
    return with(create<UIBox>(),
                {layer("stickers." + offer.stickerVO->type), layer("stickers." + offer.stickerVO->id)});
}

std::shared_ptr<IButton> PurchaseStickersConfirmationDialog::buyButton(bool all) {
    return button("0", [this, all] { buy(all); },
                  {.mode = DefaultButtonModes::PURCHASE,
                   .id = all ? ButtonIDs::PURCHASE_STICKERS_CONFIRMATION_DIALOG_BUY_SEVERAL_STICKERS_BUTTON
                             : ButtonIDs::PURCHASE_STICKERS_CONFIRMATION_DIALOG_BUY_SINGLE_STICKER_BUTTON,
                   .types = {SpecialisedButtonTypes::ICON_TEXT_GEMS}});
}

// A button that he can't afford is dim, and leads to the chips.
void PurchaseStickersConfirmationDialog::updateView() {
    // The offer may have gone since the last call, and then there is nothing left to sell.
    const PurchaseStickersVO* const offer = _model.getPurchaseStickerVoById(_stickerId);
    if (!offer) return close();
    ILocalString& texts = *Core::localString;
    _owned->setText(texts.loadNumber("You have {number}", offer->amountUserHas));
    _left->setText("x" + amountText(offer->amountLeft));
    _several->setText(offer->isSoldOut() ? local("Buy several prizes")
                                         : texts.loadNumber("Buy {number} prizes", offer->multipleBuyNum));
    // With 3 on offer both buttons show, the upper under "Buy 3 prizes". With 1 the upper would
    // repeat the lower, so it is hidden with its label.
    const bool areSeveral = offer->multipleBuyNum != 1;  // the last one is on offer below
    _several->setVisible(areSeveral);
    _buyAll->setVisible(areSeveral);
    for (const auto& [button, price] : {std::pair{_buyAll, offer->itemsLeftPrice}, {_buyOne, offer->price}}) {
        button->setDynamicProperty(ButtonDynamicProperties::LABEL_TEXT,
                                   offer->isSoldOut() ? local("SOLD OUT") : texts.calculateCurrency(price));
        // Two separate states: a sold out offer makes the button inactive, too few gems merely
        // take away its enabled look, and buy() deals with that case.
        button->setActive(!offer->isSoldOut());
        button->enabled(_gems->get() >= price);
    }
}

void PurchaseStickersConfirmationDialog::buy(bool all) {
    const PurchaseStickersVO* const offer = _model.getPurchaseStickerVoById(_stickerId);
    if (!offer || _isBuying) return;
    const int price = all ? offer->itemsLeftPrice : offer->price;
    // Takes its own count and price before anything is closed or sent, so it doesn't depend on
    // what the model holds afterwards.
    const PurchaseStickersEvent order({_stickerId, all ? offer->multipleBuyNum : 1, price});
    const Hold hold(*this);
    // Set before the dispatch, so that a second press can't send the same order again.
    _isBuying = true;
    // The order goes out even then: with 30 gems and a price of 50 the dialog closes first, and
    // the event follows.
    if (_gems->get() < price) close();  // the next dialog leads to the chips
    Core::eventBus->dispatchEvent(order);
}

// The one place that lifts the lock set by buy(); without it the dialog, which stays open, would
// sell just once.
void PurchaseStickersConfirmationDialog::onResume() {
    ChromeUIDialog::onResume();
    _isBuying = false;
}

}  // namespace client::shop::views
