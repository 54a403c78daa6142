/*
 * Reads the table of tiers from the server's configuration, and keeps in the store whether the
 * badge was tapped. Each update builds the table anew and drops tiers still waiting to be
 * announced.
 */
#include "main/vip/VIPModel.h"

namespace client::vip {

void VIPModel::init() {
    _lobbyVIPTierBadgeTapped = _store.getData(BADGETAPPED_PERSISTANCEID, false).toBool();
}

void VIPModel::updateFromServer(const Value& data) {
    if (data.isMissing()) throw base::Error("Cannot update from server when data is null.");
    if (!data.has("vip")) throw base::Error("Missing vip from server data!");
    const auto records = data["vip"]["tiers"].items();
    Tiers& tiers = _tiers.emplace();
    unannounced.clear();
    for (const Value& record : records) {
        // Of three records, the last is met with two tiers in the table: 2 + 1 = 3.
        const bool isFinal = tiers.size() + 1 == records.size();
        tiers.push_back(_factory.produceFromServerData(record, static_cast<int>(tiers.size()), isFinal));
    }
}

void VIPModel::setLobbyVIPTierBadgeTapped(bool value) {
    _lobbyVIPTierBadgeTapped = value;
    _store.setData(BADGETAPPED_PERSISTANCEID, value);
}

}  // namespace client::vip
