#pragma once
#include "Vocabulary.h"
#include "platform/store/Billing.h"

namespace client::common::purchasing {

class StockKeepingUnit;

// A record of every attempt to buy something, of the last two weeks. The server gets them all whenever one is added,
// and with every receipt.
class PurchaseMetaDataComponent {
public:
    explicit PurchaseMetaDataComponent(const platform::store::Billing& store);

    void add(const StockKeepingUnit& sku, const std::string& localisedPrice, const std::string& origin,
             std::int64_t customCoins);
    void cancelLastMetaData(std::string_view productId);  // if the last attempt was about it
    std::string getMetaDataSerialised() const;

private:
    void save();  // here and on the server

    const platform::store::Billing& _store;
    const std::shared_ptr<CookieData> _stored;
    Value _records = Value::list();  // oldest first
};

}  // namespace client::common::purchasing
