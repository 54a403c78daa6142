#pragma once
#include "main/common/facebook/FacebookUserService.h"
#include "main/data/UserManager.h"
#include "main/jackpots/events/JackpotServerDataEvent.h"
#include "main/jackpots/events/JackpotWinnerEvent.h"
#include "main/jackpots/helpers/JackpotsHelpers.h"

namespace client::jackpots::commands {

// Announces who has won. Players of the social network come with their profiles, which may take a while; nobody else
// waits for these, least of all the player himself.
class JackpotWinnersDataReturnedCommand : public Command {
public:
    JackpotWinnersDataReturnedCommand(const events::JackpotServerDataEvent& event, const JackpotsHelpers& helpers,
                                      EventDispatcher& eventBus, UserManager& users,
                                      common::facebook::FacebookUserService& profiles, Context& context)
        : _winners(event.data),
          _helpers(helpers),
          _eventBus(eventBus),
          _users(users),
          _profiles(profiles),
          _context(context) {}

    void execute() override;

private:
    bool hasProfile(const Value& record) const;
    void announce(const JackpotWinner& winner);
    void announceLate();

    const Value _winners;
    const JackpotsHelpers& _helpers;
    EventDispatcher& _eventBus;
    UserManager& _users;
    common::facebook::FacebookUserService& _profiles;
    Context& _context;
    std::vector<JackpotWinner> _late;
};

}  // namespace client::jackpots::commands
