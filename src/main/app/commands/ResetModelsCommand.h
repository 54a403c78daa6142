#pragma once
#include "Vocabulary.h"
#include "main/analytics/IAppsFlyerSDK.h"
#include "main/chests/models/ChestsModel.h"
#include "main/leaderboard/models/LeaderBoardModel.h"
#include "main/quests/models/QuestsModel.h"

namespace client::app::commands {

// At a restart: the models that have no command of their own for it forget the session.
class ResetModelsCommand : public Command {
public:
    ResetModelsCommand(ChestsModel& chests, quests::models::QuestsModel& quests, LeaderBoardModel& tournament,
                       analytics::IAppsFlyerSDK& attribution)
        : _chests(chests), _quests(quests), _tournament(tournament), _attribution(attribution) {}

    void execute() override {
        _chests.reset();
        _quests.reset();
        _tournament.reset();
        _attribution.destroy();
    }

private:
    ChestsModel& _chests;
    quests::models::QuestsModel& _quests;
    LeaderBoardModel& _tournament;
    analytics::IAppsFlyerSDK& _attribution;
};

}  // namespace client::app::commands
