#pragma once
#include "main/common/bootvars/BootvarsModel.h"
#include "main/common/time/TimeManager.h"
#include "main/jackpots/models/JackpotDisplayValueEstimator.h"
#include "main/jackpots/models/JackpotsModel.h"

namespace client::jackpots::controllers {

// Lets the jackpots grow between two answers of the server, from the log-in to the next restart. With "jpsmooth" in the
// start-up configuration they grow as fast as the server says, and else just so that one sees them creep.
class JackpotsEstimationController : public Object {
public:
    JackpotsEstimationController(JackpotsModel& model, const common::bootvars::BootvarsModel& bootVars,
                                 const TimeManager& time, TickProvider& ticks, EventDispatcher& eventBus);

    void beginEstimating();
    void takeReal(const Jackpots& jackpots);  // that the server has just sent

private:
    void tick(double dt);
    void publish(Jackpots jackpots);

    JackpotsModel& _model;
    const common::bootvars::BootvarsModel& _bootVars;
    const TimeManager& _time;
    TickProvider& _ticks;
    std::map<std::string, models::JackpotDisplayValueEstimator> _estimators;  // by machine
    bool _isSmooth = false;
    double _period = 0;  // seconds
    double _sinceLast = 0;
};

}  // namespace client::jackpots::controllers
