/*
 * Shows the queued winners one at a time: a tick ages the present toast, drops it when it is over,
 * and puts up the next once the corner is free.
 */
#include "main/jackpots/views/JackpotWinnerNotificationsContainer.h"

#include "main/jackpots/views/JackpotsMeterPopOut.h"

namespace client::jackpots::views {

void JackpotWinnerNotificationsContainer::tick(double dt) {
    const bool isCornerTaken = JackpotsMeterPopOut::isShown();
    if (_shown && isCornerTaken) _shown->fadeOut();
    // _shown is emptied here, so the next winner can follow within the same tick.
    if (_shown && !_shown->tick(dt)) std::exchange(_shown, nullptr)->remove();
    if (_shown || _waiting.empty() || isCornerTaken) return;
    _shown = create<JackpotWinnerNotificationView>(_waiting.front(), _textureGroup, _theme);
    _waiting.pop_front();
    _shown->attachTop();
    _shown->attachRight();
    addChild(_shown);
}

}  // namespace client::jackpots::views
