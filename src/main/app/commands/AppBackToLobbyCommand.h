#pragma once
#include "main/ads/AdsModel.h"
#include "main/net/AskingCommand.h"
#include "main/recoupyourlosses/RYLModel.h"

namespace client::app::commands {

// Tells the server that the player is in the lobby again, where his daily reward may have become due.
class AppBackToLobbyCommand : public AskingCommand {
public:
    AppBackToLobbyCommand(Context& context, GameRequestManager& requests, UserManager& users, RYLModel& recoup,
                          ads::AdsModel& adverts, EventDispatcher& eventBus)
        : AskingCommand(context),
          _requests(requests),
          _users(users),
          _recoup(recoup),
          _adverts(adverts),
          _eventBus(eventBus) {}

    void execute() override;

private:
    void repliedH(const Value& reply) override;

    GameRequestManager& _requests;
    UserManager& _users;
    RYLModel& _recoup;
    ads::AdsModel& _adverts;
    EventDispatcher& _eventBus;
};

}  // namespace client::app::commands
