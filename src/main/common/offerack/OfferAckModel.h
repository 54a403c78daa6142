#pragma once
#include <unordered_set>

#include "main/common/offerack/OfferAckVO.h"

namespace client::common::offerack {

// The rewards that wait to be shown, or to be acknowledged.
class OfferAckModel {
public:
    void addItems(const Value& records, bool areAwardedInSession);  // none for a second time
    void removeItemByTxnID(const std::string& txnId);
    void clear();

    const OfferAcks& getOfferAckVOs() const { return _items; }
    OfferAcks inState(OfferAckVO::State state) const;

    bool valid = false;  // the server takes part

private:
    OfferAcks _items;
    std::unordered_set<std::string> _known;  // since the log-in
};

}  // namespace client::common::offerack
