#pragma once
#include "main/common/offerack/OfferAckModel.h"
#include "main/common/offerack/OfferAcknowledgementEvent.h"
#include "main/net/GameRequestManager.h"
#include "main/net/ServerManager.h"

namespace client::common::offerack {

// Learns of the rewards that the server has granted, and tells it which of them the player has seen.
class OfferService : public Object {
public:
    OfferService(OfferAckModel& model, ServerManager& server, GameRequestManager& requests, EventDispatcher& eventBus)
        : _model(model), _server(server), _requests(requests), _eventBus(eventBus) {}

    void loadOffersToAcknowledgeInSession();  // once the player is through with those that are known
    void acknowledgeTxns(const OfferAcks& items);
    void reset();  // at a restart

private:
    void fetch();
    void acknowledgedH(const Value& reply);

    OfferAckModel& _model;
    ServerManager& _server;
    GameRequestManager& _requests;
    EventDispatcher& _eventBus;
    std::shared_ptr<ServerRequest> _request;
    bool _loadsAgain = false;  // once the server has heard what he has seen
};

}  // namespace client::common::offerack
