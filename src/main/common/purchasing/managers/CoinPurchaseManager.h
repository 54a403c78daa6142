#pragma once
#include "main/common/purchasing/IPurchaseable.h"
#include "main/common/purchasing/managers/coins/CoinSaleData.h"

namespace client::common::purchasing::managers {

// Features that sell coins of their own, such as offers.
class ICoinPricePointProvider {
public:
    virtual ~ICoinPricePointProvider() = default;
    virtual CoinPricePoints getCoinPricePoints() const = 0;
};

// The packs of coins, and the sale that replaces them for a time. It lives as long as the program.
class CoinPurchaseManager : public Object, public IPurchaseable {
public:
    void registerCoinPricePointProvider(ICoinPricePointProvider& provider);  // for good; each once
    void reset(const Value& vars);                                           // the start-up configuration
    void resetSale(const Value& periodic);                                   // a later one, in place of all

    std::shared_ptr<CoinSaleData> getCurrentSale() const;  // or null
    CoinPricePoints getStorePricePoints() const;           // what the shop shows: a sale's, or the largest first
    CoinPricePoint getDefaultBuyCoinsPricePointMatchingCoinAmount(std::int64_t coins) const;  // or null
    Skus getInAppPurchasePricePoints() const override;

    void showDialogOnAppLoad();  // the sale's poster, if there is one

    // Given names, which nobody hears.
    Signal<> signalLoadedSalesInitialised;  // the start-up configuration has been read
    Signal<DisplayDialog&> signalSaleDialogClose;

    // For coins of which only the new balance is known: the difference flies in.
    void updateCoinAmount();
    static void setUserCoinsAfterPurchase(std::int64_t newTotal, std::int64_t added = 0);

    static constexpr std::int64_t convertFbc2UsdCents(std::int64_t credits) { return credits * 10; }

private:
    std::vector<ICoinPricePointProvider*> _providers;
    std::vector<std::shared_ptr<CoinSaleData>> _sales;
    CoinPricePoints _pricePoints;
    CoinPricePoints _miscPricePoints;  // that may be offered later
};

}  // namespace client::common::purchasing::managers

using client::common::purchasing::managers::CoinPurchaseManager;
