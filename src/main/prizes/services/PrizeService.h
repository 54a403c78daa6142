#pragma once
#include "main/app/events/AppEvent.h"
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
        : _model(model), _requests(requests), _server(server), _eventBus(eventBus) {
        _eventBus.add(app::events::AppEvent::SOFT_RESET, this, [this] { _patience.stop(); });
    }

    // With the price of a coin offer.
    Promise<PrizeReward> loadCollectSymbolRewardData();
    // After a video. What comes when the box is closed already is paid by itself.
    Promise<PrizeReward> loadDoubleUpMysteryBoxData();

private:
    Promise<PrizeReward> ask(std::string_view message, std::string_view forcedType = {});
    void askForPrice(const PrizeReward& reward, const Deferred<PrizeReward>& answer, int tries);

    PrizeRewardModel& _model;
    GameRequestManager& _requests;
    ServerManager& _server;
    EventDispatcher& _eventBus;
    platform::Timer _patience;
};

}  // namespace client::prizes::services
