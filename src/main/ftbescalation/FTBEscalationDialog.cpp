/*
 * Shows the purchase offer that the model holds. initialise() gathers picture, prices, labels and
 * buttons into one box, opens it as a popup and has it styled from the offer's own pack. From then
 * on tick() keeps the countdown up to date. The model is held by reference and read on each tick,
 * so it must outlive the dialog.
 */
#include "main/ftbescalation/FTBEscalationDialog.h"

#include "main/Core.h"
#include "main/common/purchasing/ItemBuyer.h"
#include "main/common/purchasing/StoreModel.h"
#include "vq/sfx/Sounds.h"
#include "zel/convert/TimeConvert.h"
#include "zel/layout/UILine.h"
#include "zel/styling/StylingHelpers.h"
#include "zel/styling/TextureGroupStylingInfoProvider.h"

namespace client::ftbescalation {

void FTBEscalationDialog::initialise() {
    constexpr const char* BUYER_SOURCE_NAME = "FTUEsclation";
    XMLLocalString& words = *Core::localString;
    // By now the model must have a loaded pack and a price point, as isDue() demands; both are
    // dereferenced below.
    const std::shared_ptr<TextureGroup>& pack = _model.textureGroup();
    const CoinPricePoint& goods = _model.pricePoint();
    enableDefaultClose();

    const auto background = create<UIQuad>(GpuHelper::quad2dFromTexture(pack->getTextureId("bg")), "background");
    // The handler captures its own copy of the pointer to the price point, so the button buys what
    // it shows even if the model is reset meanwhile.
    const auto buy =
        button(Core::buyer->getFormattedPrice(*goods), [this, goods] { _purchase->buy(goods, BUYER_SOURCE_NAME); },
               {.mode = DefaultButtonModes::PURCHASE, .id = "FTBEscalationDialog_buy"});
    buy->getUI()->id = "buyBtn";
    const auto close =
        themeHelper().getCloseButton(_textureGroup, {StyleContextTypes::DIALOG}, ButtonIDs::FTB_ESCALATION_DLG_CLOSE);
    close->getUI()->id = ButtonIDs::FTB_ESCALATION_DLG_CLOSE;
    close->setClickSoundClass(vq::sfx::LobbyCancelClick);
    close->signalClicked.add(this, closing());
    // Created without a text; the first tick with at least one second left fills it in.
    _timeRemaining = create<UIText>(_textureGroup, true, "timeRemainingTxt");
    const int left = _model.packagesLeft();
    const std::string packages = words.loadNumber(left > 1 ? "{number} Packages Left" : "{number} Package Left", left);

    const auto content =
        with(create<UIBox>(),
             {background, label("coinsAmountTxt", words.calculateCurrency(static_cast<double>(goods->coins))),
              label("coinsLabelTxt", local("COINS")), label("previousPriceTxt", previousPrice()),
              create<zel::layout::UILine>(_textureGroup, "previousPriceStrikeThrough"), buy->getUI(),
              label("expiresInLabelTxt", local("Expires in")), _timeRemaining, label("packagesRemainingTxt", packages),
              close->getUI()});
    initialisePopup(content);
    Core::styling->styleUntilCloseWithInfoProvider(
        *this, *content,
        std::make_shared<zel::styling::TextureGroupStylingInfoProvider>(pack, "", "styles", "stylesSrc"));
}

// That of a dearer product, if the offer names one and both are in the same money; else the coins that the same money
// buys in the shop.
std::string FTBEscalationDialog::previousPrice() const {
    const CoinPricePoint& goods = _model.pricePoint();
    const std::string dearer = goods->rawData["dummyPointer"].text();
    // Kept in a local for the whole method, because the iterator found below points into it.
    const Skus all = Core::injector->getInstance<common::purchasing::StoreModel>().getInAppPurchasePricePoints();
    const auto found = std::ranges::find(all, dearer, &StockKeepingUnit::rawInAppPriceID);
    // The test for an empty id keeps an offer that names no product from matching one whose own id
    // is empty.
    const bool isKnown = !dearer.empty() && found != all.end();
    if (isKnown && (Core::buyer->localiseComponent().isLocalised(**found) || goods->isFormatInUSD())) {
        return Core::buyer->getFormattedPrice(**found);
    }
    // This amount is in coins, not money. Where the offer has none, "$$$" stands in, so the
    // strike-through still has something to cross out.
    return goods->originalCoins > 0 ? Core::localString->calculateCurrency(static_cast<double>(goods->originalCoins))
                                    : "$$$";
}

// Once the time is over, its last second stands; he may still buy.
void FTBEscalationDialog::tick(double dt) {
    PopupDialog::tick(dt);
    const auto seconds = static_cast<std::int64_t>(std::floor(_model.secondsLeft()));
    // The order matters: at 0 the method returns before the exchange and leaves the text alone.
    // Otherwise 59.9 and 59.2 both floor to 59, so the second finds the value already stored and
    // the label is set once a second, not on each tick.
    if (seconds <= 0 || std::exchange(_shownSeconds, seconds) == seconds) return;
    _timeRemaining->setText(zel::convert::TimeConvert::formatTime(static_cast<double>(seconds), false));
}

}  // namespace client::ftbescalation
