/*
 * Fills the lists of key packs and trade-ins from the server's records. Packs gather over repeated
 * calls, while trade-ins are replaced as a whole.
 */
#include "main/common/purchasing/managers/keys/KeysModel.h"

namespace client::common::purchasing::managers::keys {

void KeysModel::addPricePoints(const Value& records) {
    if (records.isMissing()) {
        Log::debug(this, "Property: [machineUnlockPricePoints] was not sent by BE, using default value: []");
    }
    for (const Value& record : records.items()) addNew(_pricePoints, record);
}

void KeysModel::setKeyTradeIns(const Value& records) {
    // Emptied first, so that an empty list from the server leaves no old trade-ins.
    _tradeIns.clear();
    for (const Value& record : records.items()) {
        _tradeIns.push_back({.keys = data::toInt(record["keys"]), .coins = record["cr"].whole()});
    }
}

}  // namespace client::common::purchasing::managers::keys
