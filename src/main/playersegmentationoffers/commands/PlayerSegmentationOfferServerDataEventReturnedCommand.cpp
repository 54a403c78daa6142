/*
 * Works through the lists of one server reply in a fixed order: what goes comes first, then what
 * is new or changed, and the triggers to set up come last. Offers are found in the model by ID, so
 * a step sees what the earlier ones have done to it. Packs and triggers are only told by events,
 * while the offers are changed here directly.
 */
#include "main/playersegmentationoffers/commands/PlayerSegmentationOfferServerDataEventReturnedCommand.h"

namespace client::playersegmentationoffers::commands {

void PlayerSegmentationOfferServerDataEventReturnedCommand::execute() {
    if (!_operations.isObject()) return;
    tellPacks("destroyGenericAssets", AssetsEvent::UNLOAD_ASSETS);
    // Has to precede the removal below: tellTriggers looks the offer up by ID and would find
    // nothing to send once it is gone.
    tellTriggers("killtrigger", TriggerEvent::KILL);
    for (const Value& record : _operations["destroy"].items()) _model.remove(record["id"].text());
    tellPacks("loadGenericAssets", AssetsEvent::LOAD_ASSETS);
    // Creation precedes updates and triggers, so one reply can add an offer, fill it in and then
    // trigger it under the same ID.
    for (const Value& record : _operations["create"].items()) create(record);
    for (const Value& record : _operations["update"].items()) update(record);
    tellTriggers("trigger", TriggerEvent::SETUP);
}

void PlayerSegmentationOfferServerDataEventReturnedCommand::tellPacks(const char* operation,
                                                                      AssetsEvent::Type type) const {
    for (const Value& record : _operations[operation].items()) {
        _eventBus.dispatchEvent(AssetsEvent(type, record["id"].text()));
    }
}

void PlayerSegmentationOfferServerDataEventReturnedCommand::tellTriggers(const char* operation,
                                                                         TriggerEvent::Type type) const {
    for (const Value& record : _operations[operation].items()) {
        const models::Offer offer = _model.getOfferVOByID(record["id"].text());
        if (offer) {
            _eventBus.dispatchEvent(TriggerEvent(type, offer, record));
        } else {
            Log::debug(this, "no such offer", operation, record);
        }
    }
}

void PlayerSegmentationOfferServerDataEventReturnedCommand::create(const Value& record) const {
    const auto offer = std::make_shared<models::PlayerSegmentationOfferVO>(record);
    offer->genericAssetsModelVO = _packs.getGenericAssetVOByAssetID(offer->assetSourceID);
    _model.add(offer);
}

// An offer of goods that the store does not know must not open.
void PlayerSegmentationOfferServerDataEventReturnedCommand::update(const Value& record) const {
    const models::Offer offer = _model.getOfferVOByID(record["id"].text());
    if (!offer) return Log::debug(this, "no such offer", "update", record);
    const auto isSold = [&](const Value& entry) { return _store.getStockUnit(entry["value"].text()) != nullptr; };
    // An empty list passes and the update goes ahead; with two entries of which the store knows
    // only one, the whole record is refused.
    if (std::ranges::all_of(record["skus"].items(), isSold)) {
        offer->updateDynamicData(record);
    } else {
        Log::debug(this, "the store does not sell it", "update", record);
        offer->dynamicTextUpdated = false;
    }
}

}  // namespace client::playersegmentationoffers::commands
