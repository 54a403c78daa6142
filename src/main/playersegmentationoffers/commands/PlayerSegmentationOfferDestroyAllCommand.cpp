/*
 * Swaps the player's offers for those the server has now. execute() empties the model and sends
 * the request; repliedH() registers the new price points, then passes the reply on as ordinary
 * server data.
 */
#include "main/playersegmentationoffers/commands/PlayerSegmentationOfferDestroyAllCommand.h"

#include "main/common/purchasing/ItemBuyer.h"
#include "main/common/purchasing/StoreModel.h"
#include "main/net/ConfigurationRequest.h"
#include "main/net/ServerDataEvent.h"
#include "main/net/ServerManager.h"
#include "rigwork/Context.h"

namespace client::playersegmentationoffers::commands {

using net::ConfigurationRequest;

// Each remove() has to shorten the list, or the loop would not end.
void PlayerSegmentationOfferDestroyAllCommand::execute() {
    while (!_model.offerVOs().empty()) _model.remove(_model.offerVOs().front()->id());
    const ConfigurationRequest::Names names = {"offers", "segmentedPayerPricePoints"};
    await(_server.executeRequest(create<ConfigurationRequest>(names, /*dialogRetry=*/true)));
}

// An offer is taken only if the store knows what it sells.
void PlayerSegmentationOfferDestroyAllCommand::repliedH(const Value& reply) {
    const Value& pricePoints = reply["segmentedPayerPricePoints"];
    if (pricePoints.size() > 0) {
        _model.addPricePoints(pricePoints);
        // The prices are collected from the store's goods, so the model must have taken the new
        // price points first.
        _store.localiseComponent().registerPrices(_goods.getInAppPurchasePricePoints());
        _store.localiseComponent().loadPriceList();
    }
    _eventBus.dispatchEvent(net::ServerDataEvent(net::ServerDataEvent::RETURNED, reply));
}

}  // namespace client::playersegmentationoffers::commands
