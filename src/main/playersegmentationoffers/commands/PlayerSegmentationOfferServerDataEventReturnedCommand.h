/*
 * Takes the offers part of a server event and applies it to the model of offers. The packs and the
 * store are only read here; loading and unloading packs, like setting up and killing triggers, is
 * asked for over the event bus. The order is decided in execute alone, and each helper handles one
 * list or one record.
 */
#pragma once
#include "main/common/purchasing/StoreModel.h"
#include "main/genericassets/events/GenericAssetsEvent.h"
#include "main/genericassets/models/GenericAssetsModel.h"
#include "main/net/ServerDataEvent.h"
#include "main/playersegmentationoffers/events/PlayerSegmentationOfferTriggerEvent.h"
#include "main/playersegmentationoffers/models/PlayerSegmentationOfferModel.h"

namespace client::playersegmentationoffers::commands {

// Does to the offers what a reply of the server asks for, in an order in which one reply can replace an offer, fill it
// in and have it open.
class PlayerSegmentationOfferServerDataEventReturnedCommand : public Command {
public:
    PlayerSegmentationOfferServerDataEventReturnedCommand(const net::ServerDataEvent& event,
                                                          PlayerSegmentationOfferModel& model,
                                                          const genericassets::models::GenericAssetsModel& packs,
                                                          const common::purchasing::StoreModel& store,
                                                          EventDispatcher& eventBus)
        : _operations(event.data["offers"]), _model(model), _packs(packs), _store(store), _eventBus(eventBus) {}

    void execute() override;

private:
    using AssetsEvent = genericassets::events::GenericAssetsEvent;
    using TriggerEvent = events::PlayerSegmentationOfferTriggerEvent;

    void tellPacks(const char* operation, AssetsEvent::Type type) const;
    // Passes the whole record on, since the trigger's type and action are read from it later; a
    // record without a known offer is logged and skipped.
    void tellTriggers(const char* operation, TriggerEvent::Type type) const;
    void create(const Value& record) const;
    void update(const Value& record) const;

    // Kept as a value, so the command holds no reference to the event.
    const Value _operations;
    PlayerSegmentationOfferModel& _model;
    const genericassets::models::GenericAssetsModel& _packs;
    const common::purchasing::StoreModel& _store;
    EventDispatcher& _eventBus;
};

}  // namespace client::playersegmentationoffers::commands
