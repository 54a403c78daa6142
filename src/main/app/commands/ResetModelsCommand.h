#pragma once
#include "Vocabulary.h"
#include "main/analytics/IAppsFlyerSDK.h"
#include "main/chests/models/ChestsModel.h"
#include "main/quests/models/QuestsModel.h"

namespace client::app::commands {

// At a restart: the models that have no command of their own for it forget the session.
class ResetModelsCommand : public Command {
public:
    ResetModelsCommand(ChestsModel& chests, quests::models::QuestsModel& quests, analytics::IAppsFlyerSDK& attribution)
        : _chests(chests), _quests(quests), _attribution(attribution) {}

    void execute() override {
        _chests.reset();
        _quests.reset();
        _attribution.destroy();
    }

private:
    ChestsModel& _chests;
    quests::models::QuestsModel& _quests;
    analytics::IAppsFlyerSDK& _attribution;
};

}  // namespace client::app::commands
