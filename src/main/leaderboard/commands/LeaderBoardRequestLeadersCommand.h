#pragma once
#include "main/leaderboard/events/LeaderBoardFilterEvent.h"
#include "main/leaderboard/models/LeaderBoardModel.h"
#include "main/net/ServerManager.h"
#include "main/ui/dialogs/loading/LoadingDialog.h"
#include "rigwork/Context.h"

namespace client::leaderboard::commands {

// Fetches the board that the player wants to see, while he waits.
class LeaderBoardRequestLeadersCommand : public Command {
public:
    LeaderBoardRequestLeadersCommand(const events::LeaderBoardFilterEvent& event, LeaderBoardModel& model,
                                     ServerManager& server, EventDispatcher& eventBus, Context& context)
        : _type(event.leaderBoardType), _model(model), _server(server), _eventBus(eventBus), _context(context) {}

    void execute() override;

private:
    void repliedH(const Value& reply);
    void takeBoard(const Value& reply);
    void askForPictures() const;
    void end();

    const LeaderBoardTypesEnum _type;
    LeaderBoardModel& _model;
    ServerManager& _server;
    EventDispatcher& _eventBus;
    Context& _context;
    std::weak_ptr<ui::dialogs::loading::LoadingDialog> _loading;
};

}  // namespace client::leaderboard::commands
