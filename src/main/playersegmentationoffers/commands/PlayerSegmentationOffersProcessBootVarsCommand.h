/*
 * Fills the model from the boot settings, first with price points and then with one offer for each
 * record, and registers the model with the coin purchases as a source of price points.
 */
#pragma once
#include "main/common/bootvars/BootvarsEvent.h"
#include "main/playersegmentationoffers/models/PlayerSegmentationOfferModel.h"

namespace client::playersegmentationoffers::commands {

// Takes over the offers of the start, and what they sell. They wait for the server's triggers.
class PlayerSegmentationOffersProcessBootVarsCommand : public Command {
public:
    PlayerSegmentationOffersProcessBootVarsCommand(const common::bootvars::BootvarsEvent& event,
                                                   PlayerSegmentationOfferModel& model, CoinPurchaseManager& coins)
        : _event(event), _model(model), _coins(coins) {}

    void execute() override {
        _model.addPricePoints(_event.setting("segmentedPayerPricePoints"));
        const Value& offers = _event.setting("playerSegmentationOffers");
        for (const Value& record : offers.items()) {
            // Its pack is not set yet; PlayerSegmentationOffersPostBootVarsInitPreloadCommand
            // looks it up.
            _model.add(std::make_shared<models::PlayerSegmentationOfferVO>(record));
        }
        // Last, so that the model already has its price points when it is registered.
        _coins.registerCoinPricePointProvider(_model);
    }

private:
    const common::bootvars::BootvarsEvent& _event;
    PlayerSegmentationOfferModel& _model;
    CoinPurchaseManager& _coins;
};

}  // namespace client::playersegmentationoffers::commands
