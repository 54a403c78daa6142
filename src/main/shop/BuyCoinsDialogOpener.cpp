/*
 * Opens the shop in two steps: it asks the server for the current sale behind a loading dialog,
 * then opens the shop and resolves the promise. _opening holds the request in between and marks
 * that one is under way. Answer and failure both end in open(), which returns early if a soft
 * reset has dropped the request.
 */
#include "main/shop/BuyCoinsDialogOpener.h"

#include "main/Core.h"
#include "main/app/events/AppEvent.h"
#include "main/net/ServerManager.h"
#include "main/shop/views/ShopDialog.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/loading/LoadingDialog.h"
#include "zel/gpustage/GpuStage.h"

namespace client::shop {

BuyCoinsDialogOpener::BuyCoinsDialogOpener(ServerManager& server, CoinPurchaseManager& coins, ShopModel& model,
                                           EventDispatcher& eventBus)
    : _server(server), _coins(coins), _model(model) {
    eventBus.add(app::events::AppEvent::SOFT_RESET, this, [this] { _opening.reset(); });
}

Promise<BuyCoinsDialogOpener::Shop> BuyCoinsDialogOpener::openDialog(const std::string& source, std::string_view page,
                                                                     Dialog::Turn turn) {
    Log::debug(this, "openShopDialog", "source", source, "page", page, "openNext", turn == Dialog::Turn::NEXT,
               "priority", turn == Dialog::Turn::PRIORITY);
    // A call during an opening gets the promise of the first one, and its own source, page and
    // turn are ignored.
    if (!_opening) {
        _opening.emplace(Opening{.source = source, .page = std::string(page), .turn = turn});
        _opening->wait = Dialog::openLoading("BuyCoinsDialogOpener");
        askForSale();
    }
    return _opening->shop.promise();
}

// Without an answer the shop opens with what it has.
void BuyCoinsDialogOpener::askForSale() {
    constexpr auto PATIENCE = 4s;
    _server.askConfiguration({"psale"}, PATIENCE)
        .then(this,
              [this](const Value& vars) {
                  // Must come before open(), so that the shop starts with the new sale. A reply
                  // without one leaves the sale as it is.
                  if (vars.has("psale")) _coins.resetSale(vars["psale"]);
                  open();
              })
        .otherwise(this, &BuyCoinsDialogOpener::open);
}

void BuyCoinsDialogOpener::open() {
    // Takes the request out before anything else, so that a call from here on starts a new opening
    // and doesn't join this one.
    const auto opening = std::exchange(_opening, std::nullopt);
    if (!opening) return;
    _model.source = opening->source;
    const Shop shop = Dialog::open<views::ShopDialog>(opening->turn, opening->page);
    // The shop has its place in the queue after the next picture. Before that, another dialog would come up in between.
    if (const auto wait = opening->wait.lock()) {
        Core::gpuStage->signalNextPostRender.addOnce(wait.get(), &ui::dialogs::loading::LoadingDialog::close);
    }
    opening->shop.resolve(shop);
}

}  // namespace client::shop
