#pragma once
#include "main/net/GameRequestManager.h"
#include "main/net/ServerManager.h"
#include "main/prizes/models/PrizeRewardModel.h"
#include "platform/Loop.h"

namespace client::prizes::services {

// Asks the server what is in the prize box of the set that is being collected, and to double it.
class PrizeService : public Object {
public:
    static constexpr const char* REGISTER_REWARD = "prize_reward";  // for staff: the type that they wish for

    PrizeService(PrizeRewardModel& model, GameRequestManager& requests, ServerManager& server,
                 EventDispatcher& eventBus)
        : _model(model), _requests(requests), _server(server), _eventBus(eventBus) {}

    // With the price of a coin offer, if the server names one in time.
    Promise<PrizeReward> loadCollectSymbolRewardData();
    // After a video. What comes when the box is closed already is paid by itself.
    Promise<PrizeReward> loadDoubleUpMysteryBoxData();

private:
    Promise<PrizeReward> ask(std::string_view message, std::string_view forcedType = {});
    Promise<PrizeReward> askForPrice(const PrizeReward& reward);

    PrizeRewardModel& _model;
    GameRequestManager& _requests;
    ServerManager& _server;
    EventDispatcher& _eventBus;
    platform::Timer _patience;
};

}  // namespace client::prizes::services
