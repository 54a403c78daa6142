/*
 * Declares a command that works in two steps, with a wait for the server between them: execute()
 * asks, and repliedH() takes the answer that AskingCommand hands over.
 */
#pragma once
#include "main/net/AskingCommand.h"
#include "main/net/ServerRequest.h"
#include "main/playersegmentationoffers/models/PlayerSegmentationOfferModel.h"

namespace client::common::purchasing {
// Used here only by reference, so this declaration is enough.
class StoreModel;
}

namespace client::playersegmentationoffers::commands {

// After a purchase the server may have other offers: it drops all, and asks for those of now.
class PlayerSegmentationOfferDestroyAllCommand : public AskingCommand {
public:
    // The context goes to the base class. The others are kept as references and have to last until
    // the reply has been dealt with.
    PlayerSegmentationOfferDestroyAllCommand(PlayerSegmentationOfferModel& model, ServerManager& server,
                                             common::purchasing::ItemBuyer& store,
                                             const common::purchasing::StoreModel& goods, EventDispatcher& eventBus,
                                             Context& context)
        : AskingCommand(context), _model(model), _server(server), _store(store), _goods(goods), _eventBus(eventBus) {}

    void execute() override;

private:
    void repliedH(const Value& reply) override;

    PlayerSegmentationOfferModel& _model;
    ServerManager& _server;
    common::purchasing::ItemBuyer& _store;
    // Only read, to gather the price points that the store must know.
    const common::purchasing::StoreModel& _goods;
    EventDispatcher& _eventBus;
};

}  // namespace client::playersegmentationoffers::commands
