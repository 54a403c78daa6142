/*
 * Keeps the coin packs of the start-up configuration, the sales that may replace them and the
 * features that offer packs of their own. The shop gets one list, that of the current sale or else
 * the regular packs, whereas the list of all price points joins every source. `reset` fills packs
 * and sales, and `resetSale` later swaps the sales alone. Coins that have been bought fly in from
 * the middle of the screen.
 */
#include "main/common/purchasing/managers/CoinPurchaseManager.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/data/PlayerData.h"
#include "main/data/UserManager.h"
#include "main/net/GameRequestManager.h"
#include "main/shop/ShopDialogs.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/sale/SalesDialog.h"
#include "main/ui/panels/coinswarm/IconSwarmPanel.h"

namespace client::common::purchasing::managers {

using coins::CoinPricePointData, coins::readPricePoints;

void CoinPurchaseManager::registerCoinPricePointProvider(ICoinPricePointProvider& provider) {
    if (std::ranges::count(_providers, &provider) == 0) _providers.push_back(&provider);
}

void CoinPurchaseManager::reset(const Value& vars) {
    // An empty list keeps the misc packs that were read before.
    if (vars["miscPricePoints"].size() > 0) _miscPricePoints = readPricePoints(vars["miscPricePoints"]);
    // The order decides: `getCurrentSale` takes the first active one, so `sale` goes before
    // `psale` when both are active.
    _sales = {create<CoinSaleData>(vars["sale"]), create<CoinSaleData>(vars["psale"])};
    _pricePoints = readPricePoints(vars["pricePoints"]);
    // Largest first; the stable sort leaves packs with equal coins in the order of the
    // configuration.
    std::ranges::stable_sort(_pricePoints, std::greater(), &CoinPricePointData::coins);
    signalLoadedSalesInitialised.dispatch();
}

void CoinPurchaseManager::resetSale(const Value& periodic) {
    _sales = {create<CoinSaleData>(periodic)};
}

std::shared_ptr<CoinSaleData> CoinPurchaseManager::getCurrentSale() const {
    const auto current = std::ranges::find_if(_sales, &CoinSaleData::isActive);
    return current == _sales.end() ? nullptr : *current;
}

CoinPricePoints CoinPurchaseManager::getStorePricePoints() const {
    const auto sale = getCurrentSale();
    // A sale that brings no packs of its own leaves the regular ones on show.
    return sale && sale->replacementPricePoints ? *sale->replacementPricePoints : _pricePoints;
}

CoinPricePoint CoinPurchaseManager::getDefaultBuyCoinsPricePointMatchingCoinAmount(std::int64_t coins) const {
    const auto found = std::ranges::find(_pricePoints, coins, &CoinPricePointData::coins);
    return found == _pricePoints.end() ? nullptr : *found;
}

Skus CoinPurchaseManager::getInAppPurchasePricePoints() const {
    Skus all;
    const auto add = [&](const CoinPricePoints& some) { all.insert(all.end(), some.begin(), some.end()); };
    for (const auto* provider : _providers) add(provider->getCoinPricePoints());
    add(_miscPricePoints);
    // Packs of inactive sales are listed too. Nothing is filtered, so an id that two sources share
    // appears twice.
    for (const auto& sale : _sales) add(sale->replacementPricePoints.value_or(CoinPricePoints()));
    add(_pricePoints);
    return all;
}

void CoinPurchaseManager::showDialogOnAppLoad() {
    const auto sale = getCurrentSale();
    if (!sale || sale->promoDialogUrl.empty()) return;
    const auto poster = Dialog::openSalesDialog(sale->promoDialogUrl);
    poster->signalPostClose.add(this, [this](DisplayDialog& closed) { signalSaleDialogClose.dispatch(closed); });
    poster->signalClicked.add(poster.get(),
                              [] { Dialog::openShopDialog("sales_dialog", ShopPages::COINS, Dialog::Turn::NEXT); });
}

void CoinPurchaseManager::updateCoinAmount() {
    Core::gameRequestManager->sendEach("uData").then(
        this, [](const Value& reply) { setUserCoinsAfterPurchase(reply["cr"].whole()); });
}

void CoinPurchaseManager::setUserCoinsAfterPurchase(std::int64_t newTotal, std::int64_t added) {
    const double balance = Core::userManager->currentPlayer()->getCoins()->get();
    // If `added` is 0, the difference to the player's present balance flies in: a new total of
    // 1500 against 1200 gives 300.
    const std::int64_t coins = added != 0 ? added : newTotal - base::number::toInt64(balance);
    Gui::iconSwarm->coinSwarm({Core::screenWidth / 2, Core::screenHeight / 2}, coins, coins);
}

}  // namespace client::common::purchasing::managers
