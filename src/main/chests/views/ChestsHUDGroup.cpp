/*
 * Draws the tray's button: the picture of the next box, a strip of text at its foot, a light that
 * sweeps over it, and notices that a box can be opened or started. The notices come in two forms,
 * text tags or small signs, and one flag picks between them. Callers push data in through the
 * update methods, which remember what a later redraw needs. The per-frame methods then move the
 * light, the hop and its shake. The notices must have been created before updateNotifications or
 * setVerbose is called, since both reach into the tags.
 */
#include "main/chests/views/ChestsHUDGroup.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/chests/enums/ChestTypes.h"
#include "main/stickerapplicator/BaseSticker.h"
#include "main/ui/UIHelper.h"

namespace client::chests::views {

using ui::panels::hud::TagTipTexturesEnum;
using ui::panels::hud::TagWithText;

std::string_view ChestsHUDGroup::getButtonStyle() const {
    return ButtonIDs::LOBBY_HUD_PANEL_BOTTOM_CHESTS_BTN;
}

void ChestsHUDGroup::setUp() {
    HudNotificationGroup::setUp();
    id = "ChestsHUDGroup";
    hudPanelButton().getUI()->id = "BOXES";
    _shine = _theme.picture("chests.buttonShine");
    // It stays invisible until updateButtonAnimations gives it an alpha.
    _shine->alpha(0);
    _buttonOverlay->addChild(_shine);

    constexpr double STRIP_MARGIN = 12;
    constexpr double STRIP_HEIGHT = 14;
    const auto strip = with(create<UIBox>(), {ui::UIHelper::createSolidFill(_textureGroup, 0x000000, 0.65)});
    strip->setFixedSize(hudPanelButton().getUI()->getWidth() - STRIP_MARGIN, STRIP_HEIGHT);
    _counterText = _theme.text(_textureGroup, "",
                               {.mode = TextMode::UNDEFINED, .id = TextStyleIDs::SPIN_COUNTER_TEXT, .dynamic = true});
    addChild(with(_counter, {strip, _counterText}));
    _counter->attachBottom(9);
    _counter->setVisible(false);
}

void ChestsHUDGroup::createIcon() {
    _iconPlace = _theme.styled(create<UIBox>(), UIObjectIDs::CHESTS_HUD_GROUP_ICON_WRAPPER_UIBOX);
    _iconPlace->setFixedSize(0, 0);
    addChild(_iconPlace);
    // Puts a first picture in place, so that the button has an icon before a caller names a box.
    updateBoxIcon({});
}

void ChestsHUDGroup::updateBoxIcon(const std::string& boxType) {
    // A type that ChestTypes doesn't know gets the golden box, so the picture name is built from a
    // known type.
    const std::string_view shown = ChestTypes::isKnown(boxType) ? std::string_view(boxType) : ChestTypes::GOLDEN;
    _icon = _theme.picture("chests." + std::string(shown));
    // The picture is new on each call and has no darkening yet, so an inactive button must darken
    // it again.
    if (!hudPanelButton().isActive()) _icon->getQuad().darkenChildren({});
    _iconPlace->removeChildren();
    _iconPlace->addChild(_icon);
}

void ChestsHUDGroup::createNotificationIcon() {
    constexpr double GAP = 5;
    constexpr Point CORNER{20, -18};  // of the button
    constexpr double SIGNS_SCALE = 1.5;
    const auto tag = [this](const char* background, const char* pointer, const std::string& text) {
        return _theme.styled(create<TagWithText>(_theme, background, pointer, text, _textureGroup),
                             UIObjectIDs::CHESTS_HUD_GROUP_NOTIFICATION_UIBOX);
    };
    _startTag =
        tag(TagTipTexturesEnum::BKG_BLUE, TagTipTexturesEnum::POINTER_BLUE, Core::localString->loadExt("Start", "box"));
    _openTag = tag(TagTipTexturesEnum::BKG_GREEN, TagTipTexturesEnum::POINTER_GREEN, Core::localString->load("Open"));
    const auto sign = _theme.picture("panels.hud.Notification", UIObjectIDs::CHESTS_HUD_GROUP_GENERIC_NOTIF_ICON);
    _signPlace = _theme.styled(with(create<UIBox>(), {sign}), UIObjectIDs::CHESTS_HUD_GROUP_GENERIC_NOTIF_ICON_WRAP);
    _signs->setGap(GAP);
    _signs->setOffset(CORNER.x, CORNER.y);
    _signs->setScale(SIGNS_SCALE, SIGNS_SCALE);
    _notices = with(create<UIBox>(), {_signs, _startTag, _openTag});
    // Two boxes, one in the other: tick shows and hides the inner one every frame, while the outer
    // one carries the hop and its own visibility. Neither has to know what the other wants.
    _notificationBox = with(create<UIBox>(), {_notices});
    _notificationBox->setFixedSize(0, 0);
    _notificationBox->getDisplay()->setTouch(true);
    _notificationBox->getDisplay()->signalTouch.add(this, [this](const SwipeEvent& event) {
        // A click on a notice counts as a click on the button, and is dropped while the button is
        // inactive.
        if (event.getType() == SwipeEvent::CLICK && hudPanelButton().isActive()) signalClicked.dispatch();
    });
    addChild(_notificationBox);
}

void ChestsHUDGroup::setVerbose(bool verbose) {
    _isVerbose = verbose;
    // Runs the last known flags again, so the tags and signs swap at once without waiting for new
    // data.
    updateNotifications(_canOpen, _canStart);
}

void ChestsHUDGroup::setAchievementStickerNotif(const Sticker& sticker) {
    const auto view = create<stickerapplicator::BaseSticker>(sticker, _textureGroup, _theme);
    _stickerPlace->removeChildren();
    _stickerPlace->addChild(
        _theme.styled(with(create<UIBox>(), {_theme.styled(view, UIObjectIDs::CHESTS_HUD_GROUP_STICKER_NOTIF_ICON)}),
                      UIObjectIDs::CHESTS_HUD_GROUP_STICKER_NOTIF_ICON_WRAP));
    // The sticker shows even when no box can be opened or started.
    _notificationBox->setVisible(true);
}

void ChestsHUDGroup::updateText(const std::string& label, bool isTrayFull) {
    _counter->setVisible(!label.empty());
    // When the tray is full the label is replaced by a fixed word, but it must still be non-empty
    // for the strip to appear.
    if (!label.empty()) _counterText->setText(isTrayFull ? Core::localString->load("Full!") : label);
    // A sweep that waits or runs is not restarted, and a full tray starts none.
    if (!_shineTween && !isTrayFull) _shineTween = GameTween::fromTo(0, 1, 1);
}

void ChestsHUDGroup::updateNotifications(bool canOpen, bool canStart) {
    _canOpen = canOpen;
    _canStart = canStart;
    _openTag->setVisible(_isVerbose && canOpen);
    _startTag->setVisible(_isVerbose && canStart);
    _signs->setVisible(!_isVerbose);
    // The row is filled afresh each time, so the box sign comes and goes while the sticker place
    // stays last.
    _signs->removeChildren();
    if (canOpen || canStart) _signs->addChild(_signPlace);
    _signs->addChild(_stickerPlace);
    canOpen || canStart ? notificationShow() : notificationHide();
}

void ChestsHUDGroup::notificationShow() {
    constexpr double DELAY = 0.05;
    HudNotificationGroup::notificationShow();
    _notificationDelay = DELAY;
}

void ChestsHUDGroup::tick(double dt) {
    HudNotificationGroup::tick(dt);
    _notices->setVisible(!Gui::closeFocusFcn);  // the open grid of bets reaches there
}

// It shakes at the top of its hop.
void ChestsHUDGroup::updateNotificationPosition() {
    constexpr double SHAKE = -3;
    constexpr double SHAKE_LEFT = -0.8;  // after each step
    // Each step flips the sign and keeps four fifths: 2.4, then -1.92, then 1.536. Away from the
    // top it is reset to 0, so the next hop starts again at 2.4.
    _shake = !isAtTop() ? 0 : (_shake == 0 ? SHAKE : _shake) * SHAKE_LEFT;
    _notificationBox->setOffset(0, _notificationTweenValue + _shake);
}

void ChestsHUDGroup::updateButtonAnimations(double dt) {
    // A sweep asked for before startCounterAnimation is kept, and plays once that has been called.
    if (!_shineTween || !_maySweep) return;
    _shineTween->tick(dt);
    const double way = _shineTween->getValue();
    // Full strength for the first third of the way, then it fades to nothing: at 0.5 the alpha is
    // 0.75, at 1 it is 0. Meanwhile the width grows from 0.4 to 0.9.
    _shine->alpha(std::min(1.5 * (1 - way), 1.0));
    _shine->scaleX(0.4 + 0.5 * way);
    if (_shineTween->isComplete()) _shineTween.reset();
}

}  // namespace client::chests::views
