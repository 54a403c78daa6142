#pragma once
#include "main/data/UserManager.h"
#include "main/vip/UserVIPPointsChangedEvent.h"
#include "main/vip/VIPTierHelpers.h"

namespace client::vip {

// Announces it when the player's points have carried him into another tier.
class PlayerVIPPointsChangedCommand : public Command {
public:
    PlayerVIPPointsChangedCommand(const UserVIPPointsChangedEvent& event, const UserManager& users,
                                  const VIPTierHelpers& helpers, EventDispatcher& eventBus)
        : _event(event), _users(users), _helpers(helpers), _eventBus(eventBus) {}

    void execute() override;

private:
    const UserVIPPointsChangedEvent& _event;
    const UserManager& _users;
    const VIPTierHelpers& _helpers;
    EventDispatcher& _eventBus;
};

}  // namespace client::vip
