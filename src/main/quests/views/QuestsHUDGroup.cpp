/*
 * Gives the goals button and its container the ids by which the tutorial's touch limit names them,
 * and builds the badge of stickers for notifications.
 */
#include "main/quests/views/QuestsHUDGroup.h"

#include "main/cheststutorial/TouchLimit.h"

namespace client::quests::views {

void QuestsHUDGroup::setUp() {
    // The base comes first, so the ids set below are the ones that stay.
    HudNotificationGroup::setUp();
    id = "QuestsHUDGroup";
    hudPanelButton().getUI()->id = "GOALS";
    getContainer()->setId(cheststutorial::TouchLimit::GOALS);
    hudPanelButton().getDisplay()->setId(cheststutorial::TouchLimit::GOALS_BUTTON);
}

void QuestsHUDGroup::createNotificationIcon() {
    const auto badge =
        with(create<UIBox>(), {_theme.picture("stickers.iconallGlow"), _theme.picture("stickers.iconall")});
    _notificationBox = _theme.styled(badge, UIObjectIDs::HUD_GROUP_NOTIFICATION_QUESTS);
    _notificationBox->id = "GoalsBadge";
    _notificationBox->setIgnoreSize();
    addChild(_notificationBox);
}

}  // namespace client::quests::views
