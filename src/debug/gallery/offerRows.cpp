#include "debug/gallery/DialogGallery.h"
#include "main/Core.h"
#include "main/Words.h"
#include "main/common/purchasing/managers/CoinPurchaseManager.h"
#include "main/common/time/TimeManager.h"
#include "main/genericassets/events/GenericAssetsEvent.h"
#include "main/genericassets/models/GenericAssetsModel.h"
#include "main/genericassets/views/GenericDialog.h"
#include "main/net/ServerDataEvent.h"
#include "main/playersegmentationoffers/models/PlayerSegmentationOfferModel.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "zel/convert/TimeConvert.h"

namespace debug::gallery {

namespace {

using namespace client::genericassets;
using client::playersegmentationoffers::models::PlayerSegmentationOfferTypes;
using events::GenericAssetsEvent;

// All packs that draw a screen.
constexpr const char* PACKS[] = {
    "queensGift",
    "bottomhud_zinnia_offer_assets",
    "onetimeonly_gems_coins_offer_assets",
    "onetimeonly_offer_assets",
    "personalofferjustforyou_offer_assets",
    "sales_new_highlight_offer_assets",
    "shopdialog_onetimeonely_gems_coins_oa",
    "shopdialog_onetimeonely_offer_assets",
    "specialofferjustforyou_gems_coins_oa",
    "testParticle_assets",
};

// As an offer does. The figures that stand in the packs themselves are English.
void fillIn(views::GenericDialog& dialog) {
    dialog.replaceText("TEXT_AMOUNT", client::amountText(80'000'000));
    dialog.replaceText("TEXT_BONUS", "+" + client::percentText(150));
    dialog.replaceText("TEXT_TIMER", zel::convert::TimeConvert::niceFormatTimeChar(19'380));
}

// A pack that is still on its way opens its dialog when it has come. It leaves with that, unless an offer needs it: the
// next time it comes as it then is.
void openPack(const std::string& id) {
    auto& packs = Core::injector->getInstance<models::GenericAssetsModel>();
    const bool isNeeded = packs.getGenericAssetVOByAssetID(id) != nullptr;
    Core::eventBus->dispatchEvent(GenericAssetsEvent(GenericAssetsEvent::LOAD_ASSETS, id));
    const auto pack = packs.getGenericAssetVOByAssetID(id);
    if (!pack) return;
    const auto open = [shown = pack.get(), id, isNeeded] {
        auto& factory = Core::injector->getInstance<views::GenericLayoutProviderFactory>();
        const auto dialog =
            Dialog::open<views::GenericDialog>(Dialog::Turn::LAST, factory.produceViewModel(nullptr, *shown), factory);
        dialog->signalPreOpen.add(dialog.get(), [dialog = dialog.get()] { fillIn(*dialog); });
        dialog->signalButtonClicked.add(dialog.get(), &views::GenericDialog::close);
        if (isNeeded) return;
        const auto unload = [id] {
            Core::eventBus->dispatchEvent(GenericAssetsEvent(GenericAssetsEvent::UNLOAD_ASSETS, id));
        };
        dialog->signalPostClose.add(dialog.get(), unload, {.top = true});  // the dialog engine then ends it
    };
    if (pack->isLoaded()) return open();
    Core::eventBus->add(GenericAssetsEvent::ASSETS_LOADED, pack.get(), [open, id](const GenericAssetsEvent& event) {
        if (event.assetID == id) open();
    });
}

// As if the server had just sent it, for half a minute.
void openOffer(const std::string& id, const std::string& sku) {
    const double end = static_cast<double>(Core::timeManager->serverTimeSec()) + 30;
    const Value goods = Value::list({Value::object({{"id", "sku_1"}, {"value", sku}})});
    const Value update = Value::object({{"id", id}, {"expiryTime", end}, {"skus", goods}});
    const Value trigger =
        Value::object({{"id", id}, {"type", "immediate"}, {"trigger_action", "open"}, {"queued", true}});
    const Value operations = Value::object({{"update", Value::list({update})}, {"trigger", Value::list({trigger})}});
    using client::net::ServerDataEvent;
    Core::eventBus->dispatchEvent(ServerDataEvent(ServerDataEvent::RETURNED, Value::object({{"offers", operations}})));
}

// Those that this player has now, with goods of the shop.
void openOffers() {
    const auto goods = Core::coinPurchaseManager->getStorePricePoints();
    DialogGallery::Steps steps;
    for (const auto& offer : Core::injector->getInstance<PlayerSegmentationOfferModel>().offerVOs()) {
        Log::debug("Offers", offer->debug());
        if (offer->type != PlayerSegmentationOfferTypes::TYPE_DIALOG || goods.empty()) continue;
        steps.push_back([id = offer->id(), sku = goods.back()->sku] { openOffer(id, sku); });
    }
    if (steps.empty()) {
        Dialog::openAlert("The server has no offers for this player.", "Ok", true);
    } else {
        DialogGallery::runInTurn(std::move(steps));
    }
}

}  // namespace

GalleryRows offerRows() {
    return {
        {"GenericDialog", [] { std::ranges::for_each(PACKS, openPack); }},
        {"PlayerSegmentationDialogs", openOffers},
    };
}

}  // namespace debug::gallery
