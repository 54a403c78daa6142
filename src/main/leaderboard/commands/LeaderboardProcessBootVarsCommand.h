/*
 * Declares the step that fills two models from the boot variables: the switch goes to the board's
 * model, the rest to the profile. It has to run before LeaderboardProcessInitDataCommand, which
 * reads the switch and does nothing while it is off. The current user is needed only for his
 * pictures.
 */
#pragma once
#include "main/common/bootvars/BootvarsEvent.h"
#include "main/data/UserManager.h"
#include "main/leaderboard/models/LeaderBoardModel.h"
#include "main/leaderboard/models/LeaderboardCustomProfileModel.h"

namespace client::leaderboard::commands {

// Whether there is a tournament, and what the player tells of himself there.
class LeaderboardProcessBootVarsCommand : public Command {
public:
    LeaderboardProcessBootVarsCommand(const common::bootvars::BootvarsEvent& event, LeaderBoardModel& model,
                                      LeaderboardCustomProfileModel& profile, const UserManager& users,
                                      EventDispatcher& eventBus)
        : _vars(event.vars), _model(model), _profile(profile), _users(users), _eventBus(eventBus) {}

    void execute() override;

private:
    void readProfile(const Value& record);

    const Value _vars;
    LeaderBoardModel& _model;
    LeaderboardCustomProfileModel& _profile;
    const UserManager& _users;
    EventDispatcher& _eventBus;
};

}  // namespace client::leaderboard::commands
