#pragma once
#include "main/leaderboard/events/LeaderBoardPollEvent.h"
#include "main/leaderboard/models/LeaderBoardModel.h"
#include "main/net/GameRequestManager.h"
#include "platform/Loop.h"
#include "rigwork/Context.h"

namespace client::leaderboard::commands {

// Asks the server how the tournament stands, until it knows. One poll at a time; a spin ends it, since that tells the
// same.
class LeaderboardPollCommand : public Command {
public:
    LeaderboardPollCommand(const events::LeaderBoardPollEvent& event, LeaderBoardModel& model,
                           GameRequestManager& requests, EventDispatcher& eventBus, Context& context)
        : _delay(event.delay), _model(model), _requests(requests), _eventBus(eventBus), _context(context) {}

    void execute() override;

private:
    void askAfter(Seconds delay);
    void ask();
    void repliedH(const Value& reply);
    void end();

    const Seconds _delay;
    LeaderBoardModel& _model;
    GameRequestManager& _requests;
    EventDispatcher& _eventBus;
    Context& _context;
    platform::Timer _timer;
};

}  // namespace client::leaderboard::commands
