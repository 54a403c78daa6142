/*
 * Supplies the gallery rows for piggy bank, special offer and ad removal dialogs. Most of them
 * take a price point from the store through packOfCoins() and put made-up amounts beside it, so
 * the store's list must not be empty when they are opened. The FTBEscalationDialog row works
 * differently: it feeds its model and shows ten designs in turn through
 * DialogGallery::runInTurn().
 */
#include "debug/gallery/DialogGallery.h"
#include "main/Core.h"
#include "main/Dialog.h"
#include "main/common/purchasing/managers/gems/GemsModel.h"
#include "main/ftbescalation/FTBEscalationDialog.h"
#include "main/nonpayerspecial/NPSDialog.h"
#include "main/offerbuttonsale/OfferButtonSaleDialog.h"
#include "main/piggybank/BreakThePBDialog.h"
#include "main/piggybank/PBCoolDownDialog.h"
#include "main/piggybank/PBPurchaseCompleteDialog.h"
#include "main/recoupyourlosses/RYLDialog.h"
#include "main/removeads/RemoveAdsDialogExtravagant.h"
#include "main/removeads/RemoveAdsDialogSimple.h"

namespace debug::gallery {

namespace {

constexpr Dialog::Turn FIRST = Dialog::Turn::PRIORITY;

CoinPricePoint packOfCoins() {
    return Core::injector->getInstance<CoinPurchaseManager>().getStorePricePoints().back();
}

void openPiggyBank(std::int64_t coins) {
    // The single tier ends in 300'000: a balance of 123'456 stays below that, and the row named
    // Full reaches it exactly.
    Dialog::open<client::piggybank::BreakThePBDialog>(FIRST, PBAccountVO{.name = Core::localString->load("Piggy Bank"),
                                                                         .tiers = {{packOfCoins(), 5000, 300'000}},
                                                                         .balance = coins});
}

void openFirstOffer(int design) {
    auto& model = Core::injector->getInstance<FTBEscalationModel>();
    const Value offer = Value::object(
        {{"PricePoint", packOfCoins()->rawData}, {"initialMins", 30}, {"itemsLeft", 2}, {"dlgId", design}});
    model.reset(Value::object({{"ftbEscalation", offer}}));
    // The dialog waits for the model's loaded signal, and addOnce keeps later loads from opening
    // it again. The model is captured by reference, so it must outlive the wait.
    model.signalLoaded.addOnce(&model, [&model] { Dialog::open<FTBEscalationDialog>(FIRST, model); });
}

void openFirstOffers() {
    constexpr int DESIGNS = 10;
    DialogGallery::Steps steps;
    // runInTurn() takes steps from the back: design 10 opens at once, and each runNext() goes one
    // lower, down to 1.
    for (int design = 1; design <= DESIGNS; ++design) steps.push_back([design] { openFirstOffer(design); });
    DialogGallery::runInTurn(std::move(steps));
}

// One body serves both designs. An instance of it takes no arguments and so fits GalleryRow::open
// directly; the offer's callback does nothing.
template <class D>
void openRemoveAds() {
    Dialog::open<D>(FIRST, client::removeads::RemoveAdsOffer{packOfCoins(), [] {}});
}

}  // namespace

GalleryRows bargainRows() {
    using namespace client;
    return {
        {"BreakThePBDialog", [] { openPiggyBank(123'456); }},
        {"BreakThePBDialog Full", [] { openPiggyBank(300'000); }},
        {"PBCoolDownDialog",
         [] { Dialog::open<piggybank::PBCoolDownDialog>(FIRST, Core::injector->getInstance<PBModel>()); }},
        {"PBPurchaseCompleteDialog", [] { Dialog::open<piggybank::PBPurchaseCompleteDialog>(FIRST, 0, ""); }},
        {"RYLDialog",
         [] {
             Dialog::open<RYLDialog>(FIRST, RYLDialog::Offer{"TEST MACHINE NAME", 99'999'999, packOfCoins()});
         }},
        {"NPSDialog",
         [] {
             Dialog::open<NPSDialog>(FIRST, NPSDialog::Offer{250'000, 30, packOfCoins()});
         }},
        {"OfferButtonSaleDialog", [] { Dialog::open<offerbuttonsale::OfferButtonSaleDialog>(FIRST, packOfCoins()); }},
        {"OfferButtonSaleDialog Gems",
         [] {
             // Here the price point comes from the gem store, whose list must not be empty either.
             const Sku chips = Core::injector->getInstance<GemsModel>().storeGemPricePoints().front();
             Dialog::open<offerbuttonsale::OfferButtonSaleDialog>(FIRST, chips);
         }},
        {"FTBEscalationDialog", openFirstOffers},
        {"RemoveAdsDialogSimpl", openRemoveAds<RemoveAdsDialogSimple>},
        {"RemoveAdsDialogExtravagant", openRemoveAds<RemoveAdsDialogExtravagant>},
    };
}

}  // namespace debug::gallery
