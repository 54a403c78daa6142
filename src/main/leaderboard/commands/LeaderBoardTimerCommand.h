/*
 * Declares the countdown, a command that stays in the context and owns its timer. It reads the end
 * time from the model anew at each tick, so a later server reply moves the countdown without a
 * restart.
 */
#pragma once
#include "main/common/time/TimeManager.h"
#include "main/data/UserManager.h"
#include "main/leaderboard/models/LeaderBoardModel.h"
#include "platform/Loop.h"
#include "rigwork/Context.h"

namespace client::leaderboard::commands {

// Counts down to the end of each period, until the next restart.
class LeaderBoardTimerCommand : public Command {
public:
    LeaderBoardTimerCommand(LeaderBoardModel& model, const UserManager& users, const TimeManager& time,
                            EventDispatcher& eventBus, Context& context)
        : _model(model), _users(users), _time(time), _eventBus(eventBus), _context(context) {}

    void execute() override;

private:
    void secondH();
    void endPeriod();

    LeaderBoardModel& _model;
    const UserManager& _users;
    const TimeManager& _time;
    EventDispatcher& _eventBus;
    Context& _context;
    platform::Timer _timer;
    // Set by the tick that closes a period, and cleared when time is left again.
    bool _hasEnded = false;
};

}  // namespace client::leaderboard::commands
