/*
 * Goes through the offers known at the start and gives each the pack that the assets model has for
 * its asset source. If there is none, the offer's own settings decide: load it now, unload it for
 * a dialog that doesn't load at the start, or do nothing. Loading and unloading are only asked
 * for, by events on the bus.
 */
#pragma once
#include "main/genericassets/events/GenericAssetsEvent.h"
#include "main/genericassets/models/GenericAssetsModel.h"
#include "main/playersegmentationoffers/models/PlayerSegmentationOfferModel.h"

namespace client::playersegmentationoffers::commands {

// Gives the offers of the start their packs. Of a dialog that loads its own later, what an earlier run has left goes.
class PlayerSegmentationOffersPostBootVarsInitPreloadCommand : public Command {
public:
    PlayerSegmentationOffersPostBootVarsInitPreloadCommand(const PlayerSegmentationOfferModel& model,
                                                           const genericassets::models::GenericAssetsModel& packs,
                                                           EventDispatcher& eventBus)
        : _model(model), _packs(packs), _eventBus(eventBus) {}

    void execute() override {
        using genericassets::events::GenericAssetsEvent;
        // A copy of the list, so that the loop stays valid if a handler of these events adds or
        // removes offers.
        for (const models::Offer& offer : std::vector(_model.offerVOs())) {
            offer->genericAssetsModelVO = _packs.getGenericAssetVOByAssetID(offer->assetSourceID);
            // A pack that is already known needs no event.
            if (offer->genericAssetsModelVO) continue;
            if (offer->loadAssetsOnStartUp) {
                _eventBus.dispatchEvent(
                    GenericAssetsEvent(GenericAssetsEvent::LOAD_ASSETS, offer->assetSourceID, /*loadOnStartup=*/true));
            } else if (offer->type == models::PlayerSegmentationOfferTypes::TYPE_DIALOG) {
                _eventBus.dispatchEvent(GenericAssetsEvent(GenericAssetsEvent::UNLOAD_ASSETS, offer->assetSourceID));
            }
        }
    }

private:
    const PlayerSegmentationOfferModel& _model;
    const genericassets::models::GenericAssetsModel& _packs;
    EventDispatcher& _eventBus;
};

}  // namespace client::playersegmentationoffers::commands
