#pragma once
#include "main/common/time/TimeManager.h"
#include "main/jackpots/models/JackpotsModel.h"
#include "main/net/GameRequestManager.h"

namespace client::jackpots::controllers {

// Asks the server for the jackpots when it has not told of them for a while. It stops once the player has not spun for
// some minutes, and with the log-in.
class JackpotsDataRefreshingController : public Object {
public:
    JackpotsDataRefreshingController(const JackpotsModel& model, const TimeManager& time, TickProvider& ticks,
                                     GameRequestManager& requests, EventDispatcher& eventBus);

    void start();

private:
    void tick(double dt);
    void poll();

    const JackpotsModel& _model;
    const TimeManager& _time;
    TickProvider& _ticks;
    GameRequestManager& _requests;
    EventDispatcher& _eventBus;
    Milliseconds _idleTimeMs = 0ms;
    Milliseconds _lastPollMs = 0ms;  // on the server's clock
};

}  // namespace client::jackpots::controllers
