/*
 * Links a freshly loaded asset pack to the offers waiting for it. The event names the pack, the
 * pack model supplies its record, and each offer with that assetSourceID gets the record and is
 * then announced by ASSETS_LOADED. Several offers may share a pack, so the search does not stop at
 * the first match.
 */
#pragma once
#include "main/genericassets/events/GenericAssetsEvent.h"
#include "main/genericassets/models/GenericAssetsModel.h"
#include "main/playersegmentationoffers/events/PlayerSegmentationOfferEvent.h"
#include "main/playersegmentationoffers/models/PlayerSegmentationOfferModel.h"

namespace client::playersegmentationoffers::commands {

// Gives a pack that has loaded to the offers that it draws.
class PlayerSegmentationOfferAssetsLoadedCommand : public Command {
public:
    PlayerSegmentationOfferAssetsLoadedCommand(const genericassets::events::GenericAssetsEvent& event,
                                               const PlayerSegmentationOfferModel& model,
                                               const genericassets::models::GenericAssetsModel& packs,
                                               EventDispatcher& eventBus)
        : _event(event), _model(model), _packs(packs), _eventBus(eventBus) {}

    void execute() override {
        using events::PlayerSegmentationOfferEvent;
        // Walks over a copy of the list, since a listener to ASSETS_LOADED may add or remove
        // offers, which would break a loop over the model's own.
        for (const models::Offer& offer : std::vector(_model.offerVOs())) {
            if (offer->assetSourceID != _event.assetID) continue;
            // Set before the event goes out, so that its listeners find the pack on the offer.
            offer->genericAssetsModelVO = _packs.getGenericAssetVOByAssetID(_event.assetID);
            _eventBus.dispatchEvent(PlayerSegmentationOfferEvent(PlayerSegmentationOfferEvent::ASSETS_LOADED, offer));
        }
    }

private:
    const genericassets::events::GenericAssetsEvent& _event;
    const PlayerSegmentationOfferModel& _model;
    const genericassets::models::GenericAssetsModel& _packs;
    EventDispatcher& _eventBus;
};

}  // namespace client::playersegmentationoffers::commands
