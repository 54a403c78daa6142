/*
 * Declares a command for each answer to the rating dialogs: a rating, a refusal, feedback sent and
 * feedback given up. They share RateAppMetricsModel, which gathers marks from step to step, while
 * the rating stays in RateAppModel so that the feedback command can read it later. The members are
 * references, so a command owns none of what it works on.
 */
#pragma once
#include "main/common/time/TimeManager.h"
#include "main/rateapp/RateAppEvent.h"
#include "main/rateapp/RateAppModel.h"

namespace client::rateapp {

// Keeps the rating. A good one leads to the store, any other to the form for what he misses.
class RateAppUserRatedCommand : public Command {
public:
    RateAppUserRatedCommand(const RateAppUserActionEvent& event, RateAppModel& model, RateAppMetricsModel& metrics,
                            const TimeManager& time, EventDispatcher& eventBus)
        : _event(event), _model(model), _metrics(metrics), _time(time), _eventBus(eventBus) {}

    void execute() override;

private:
    // Kept by reference: the event must live until execute() has run.
    const RateAppUserActionEvent& _event;
    RateAppModel& _model;
    RateAppMetricsModel& _metrics;
    const TimeManager& _time;
    EventDispatcher& _eventBus;
};

// He does not want to rate now, and has a week's rest.
class RateAppUserCancelledCommand : public Command {
public:
    // In seconds, 604800, to match the serverTimeSec() it is added to.
    static constexpr std::int64_t ONE_WEEK = 7 * 24 * 60 * 60;

    RateAppUserCancelledCommand(RateAppModel& model, RateAppMetricsModel& metrics, const TimeManager& time,
                                EventDispatcher& eventBus)
        : _model(model), _metrics(metrics), _time(time), _eventBus(eventBus) {}

    void execute() override;

private:
    RateAppModel& _model;
    RateAppMetricsModel& _metrics;
    const TimeManager& _time;
    EventDispatcher& _eventBus;
};

// What he misses reaches the game's makers.
class RateAppFeedbackSubmitedCommand : public Command {
public:
    RateAppFeedbackSubmitedCommand(const RateAppFeedbackEvent& event, const RateAppModel& model,
                                   RateAppMetricsModel& metrics, EventDispatcher& eventBus)
        : _event(event), _model(model), _metrics(metrics), _eventBus(eventBus) {}

    void execute() override;

private:
    const RateAppFeedbackEvent& _event;
    // Const, since the rating was stored by RateAppUserRatedCommand and is only read here.
    const RateAppModel& _model;
    RateAppMetricsModel& _metrics;
    EventDispatcher& _eventBus;
};

// The form was given up: marks that, and sends the metrics without any feedback.
class RateAppFeedbackCancelledCommand : public Command {
public:
    RateAppFeedbackCancelledCommand(RateAppMetricsModel& metrics, EventDispatcher& eventBus)
        : _metrics(metrics), _eventBus(eventBus) {}

    void execute() override;

private:
    RateAppMetricsModel& _metrics;
    EventDispatcher& _eventBus;
};

}  // namespace client::rateapp
