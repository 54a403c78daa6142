#include "main/vip/PlayerVIPPointsChangedCommand.h"

#include "main/vip/UserTierupEvent.h"

namespace client::vip {

void PlayerVIPPointsChangedCommand::execute() {
    if (&_event.user != _users.currentUser()) return;
    // The replies of the start tell the points that he always had.
    if (!_event.user.getPlayerData().isParsed()) return;
    const Tier reached = _helpers.getTier(_event.newValue);
    if (!reached || reached == _helpers.getTier(_event.oldValue)) return;
    _eventBus.dispatchEvent(UserTierupEvent(reached, _event.user));
}

}  // namespace client::vip
