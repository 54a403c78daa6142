/*
 * Turns the server's records into rewards and keeps them in order of arrival until they are
 * removed by transaction ID. Between two calls of clear an ID is accepted just once, even after
 * its reward is gone.
 */
#include "main/common/offerack/OfferAckModel.h"

#include "main/data/Record.h"
#include "main/offers/AdvertisingSDKVideoProvider.h"

namespace client::common::offerack {

OfferAckVO::OfferAckVO(const Value& record, bool isAwardedInSession)
    : dateString(record["date"].text()),
      typeId(data::toInt(record["type_id"])),
      description(record["desc"].text()),
      coinValue(record["val"].whole()),
      txnId(record["transId"].toText()),
      awardedInSession(isAwardedInSession) {}

bool OfferAckVO::isVideo() const {
    return typeId == offers::AdvertisingSDKVideoProvider::POINTS_TYPE_ID;
}

void OfferAckModel::addItems(const Value& records, bool areAwardedInSession) {
    for (const Value& record : records.items()) {
        const auto item = std::make_shared<OfferAckVO>(record, areAwardedInSession);
        // insert reports whether the ID is new: after 1 and 2, a list of 2 and 3 adds only 3.
        if (_known.insert(item->txnId).second) _items.push_back(item);
    }
}

void OfferAckModel::removeItemByTxnID(const std::string& txnId) {
    std::erase_if(_items, [&](const OfferAck& item) { return item->txnId == txnId; });
}

void OfferAckModel::clear() {
    _items.clear();
    // Forgotten as well, or else rewards that are listed again after a restart would be dropped.
    _known.clear();
}

OfferAcks OfferAckModel::inState(OfferAckVO::State state) const {
    OfferAcks found;
    // Copies pointers, so a change to a found reward's state is a change in the model.
    std::ranges::copy_if(_items, std::back_inserter(found), [=](const OfferAck& item) { return item->state == state; });
    return found;
}

}  // namespace client::common::offerack
