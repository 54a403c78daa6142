#pragma once
#include "main/common/spins/SpinEvent.h"
#include "main/common/time/TimeManager.h"
#include "main/rateapp/RateAppModel.h"

namespace client::rateapp {

// Asks for a rating in the place of a spin: after enough spins, right after a good win, and never again once he has
// rated this version.
class RateAppShowCommand : public Command {
public:
    RateAppShowCommand(const SpinEvent& event, RateAppModel& model, RateAppMetricsModel& metrics,
                       const TimeManager& time, EventDispatcher& eventBus)
        : _event(event), _model(model), _metrics(metrics), _time(time), _eventBus(eventBus) {}

    void execute() override;

private:
    bool hasPlayedEnough() const;
    bool hasJustWon() const;
    bool mayBeAsked() const;

    const SpinEvent& _event;
    RateAppModel& _model;
    RateAppMetricsModel& _metrics;
    const TimeManager& _time;
    EventDispatcher& _eventBus;
};

}  // namespace client::rateapp
