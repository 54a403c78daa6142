#pragma once
#include "main/net/ServerRequest.h"
#include "main/playersegmentationoffers/models/PlayerSegmentationOfferModel.h"

namespace client::common::purchasing {
class StoreModel;
}

namespace client::playersegmentationoffers::commands {

// After a purchase the server may have other offers: it drops all, and asks for those of now.
class PlayerSegmentationOfferDestroyAllCommand : public Command {
public:
    PlayerSegmentationOfferDestroyAllCommand(PlayerSegmentationOfferModel& model, ServerManager& server,
                                             common::purchasing::ItemBuyer& store,
                                             const common::purchasing::StoreModel& goods, EventDispatcher& eventBus,
                                             Context& context)
        : _model(model), _server(server), _store(store), _goods(goods), _eventBus(eventBus), _context(context) {}

    void execute() override;

private:
    void repliedH(const Value& reply);

    PlayerSegmentationOfferModel& _model;
    ServerManager& _server;
    common::purchasing::ItemBuyer& _store;
    const common::purchasing::StoreModel& _goods;
    EventDispatcher& _eventBus;
    Context& _context;
};

}  // namespace client::playersegmentationoffers::commands
