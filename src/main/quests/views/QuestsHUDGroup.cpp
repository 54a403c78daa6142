#include "main/quests/views/QuestsHUDGroup.h"

#include "main/cheststutorial/TouchLimit.h"

namespace client::quests::views {

namespace {

constexpr double UP_DISTANCE = 5;
constexpr double KICK = 0.05;
constexpr double HOLD = 0.1;

}  // namespace

void QuestsHUDGroup::setUp() {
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
    _notificationBox->setIgnoreSize(true, true);
    addChild(_notificationBox);
}

void QuestsHUDGroup::setVerbose(bool verbose) {
    _isVerbose = verbose;
    resetPositions();
}

void QuestsHUDGroup::resetPositions() {
    _kickUpTween.reset();
    _bounceTween.reset();
    _notificationTweenValue = 0;
    if (_notificationBox) _notificationBox->setOffset(0, 0);
}

void QuestsHUDGroup::updateNotificationTweens(double dt) {
    if (!_isVerbose) return;
    if (!_kickUpTween) _kickUpTween = GameTween(0, -UP_DISTANCE, KICK, TweenFcn::outQuad);
    if (!_kickUpTween->isComplete()) {
        _kickUpTween->tick(dt);
        _notificationTweenValue = _kickUpTween->getValue();
        return;
    }
    if (!_bounceTween) {
        _bounceTween = GameTween(-UP_DISTANCE, UP_DISTANCE, KICK, TweenFcn::outBounce);
        _bounceTween->setDelay(HOLD);
    }
    if (_bounceTween->isComplete()) return resetTweens();
    _bounceTween->tick(dt);
    _notificationTweenValue = _bounceTween->getValue();
}

}  // namespace client::quests::views
