/*
 * Starts the tracking of the period once the log-in data is there, provided that the boot
 * variables have enabled the tournament. The end time must be in the model before, because the
 * countdown reads it at its first tick.
 */
#pragma once
#include "main/data/InitDataEvent.h"
#include "main/data/Record.h"
#include "main/leaderboard/events/LeaderBoardTimerEvent.h"
#include "main/leaderboard/models/LeaderBoardModel.h"

namespace client::leaderboard::commands {

// At the log-in: the countdown begins. The end of the period has come with the same reply.
class LeaderboardProcessInitDataCommand : public Command {
public:
    LeaderboardProcessInitDataCommand(const data::InitDataEvent& event, LeaderBoardModel& model,
                                      EventDispatcher& eventBus)
        : _event(event), _model(model), _eventBus(eventBus) {}

    void execute() override {
        using events::LeaderBoardTimerEvent;
        if (!_model.enabled) return;
        // Stored before the dispatch, so that listeners to START_TRACKING find the level in the
        // model.
        _model.tieredLeaderboardMinLevel = data::toInt(_event.data["tieredLeaderboardMinLevel"]);
        _eventBus.dispatchEvent(LeaderBoardTimerEvent(LeaderBoardTimerEvent::START_TRACKING));
    }

private:
    const data::InitDataEvent& _event;
    LeaderBoardModel& _model;
    EventDispatcher& _eventBus;
};

}  // namespace client::leaderboard::commands
