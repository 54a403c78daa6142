#include "main/playersegmentationoffers/commands/PlayerSegmentationOfferDestroyAllCommand.h"

#include "main/common/purchasing/ItemBuyer.h"
#include "main/common/purchasing/StoreModel.h"
#include "main/net/ServerDataEvent.h"
#include "main/net/ServerManager.h"
#include "rigwork/Context.h"

namespace client::playersegmentationoffers::commands {

void PlayerSegmentationOfferDestroyAllCommand::execute() {
    while (!_model.offerVOs().empty()) _model.remove(_model.offerVOs().front()->id());
    const auto request = create<ServerRequest>("remote/latestBootvars.php", false, false, /*dialogRetry=*/true);
    request->addGetVar("vars[0]", "offers");
    request->addGetVar("vars[1]", "segmentedPayerPricePoints");
    await(_server.executeRequest(request));
}

// An offer is taken only if the store knows what it sells.
void PlayerSegmentationOfferDestroyAllCommand::repliedH(const Value& reply) {
    const Value& pricePoints = reply["segmentedPayerPricePoints"];
    if (pricePoints.size() > 0) {
        _model.addPricePoints(pricePoints);
        _store.localiseComponent().registerPrices(_goods.getInAppPurchasePricePoints());
        _store.localiseComponent().loadPriceList();
    }
    _eventBus.dispatchEvent(net::ServerDataEvent(net::ServerDataEvent::RETURNED, reply));
}

}  // namespace client::playersegmentationoffers::commands
