#pragma once
#include "main/theming/IThemeHelper.h"
#include "main/ui/panels/hud/ButtonBurst.h"
#include "zel/layout/MediatedUIBox.h"

namespace client::ui::panels::hud {

// A button of a bottom bar with an icon, a notice that hops above it, and a burst of stars after which it pulses. A
// subclass brings the icon, the notice and its hop. Its owner ticks it.
class HudNotificationGroup : public zel::layout::MediatedUIBox {
public:
    static constexpr double BOUNCE_INTERVAL_SEC = 0.8;

    HudNotificationGroup(std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme)
        : _textureGroup(std::move(textureGroup)), _theme(theme), _burst(*_textureGroup) {}

    virtual void notificationShow();
    virtual void notificationHide();
    virtual void setVerbose(bool verbose);  // false for a player who wants no interruptions: the notice stands still
    virtual void tick(double dt);
    void triggerBurst() { _burst.start(); }
    void enableHudPanelButton(bool enabled);
    void activateDisabledPrompt();  // for good: it only tells where this can be switched on again
    void destroy() override;

    IButton& hudPanelButton() const { return *_button; }
    const std::shared_ptr<TextureGroup>& textureGroup() const { return _textureGroup; }

    bool buttonAnimationsEnabled = true;
    Signal<> signalClicked;

protected:
    struct Hop {
        double restY = 0;  // where it starts and ends
        double height = 0;
        double seconds = 0;  // of the way up, and of the way back
        double hold = 0;     // between them
    };

    void setUp() override;

    virtual std::string_view getButtonStyle() const { return ButtonIDs::UNDEFINED; }
    virtual std::string getIconTextureID() const { return "icons.BLANK.STD"; }
    virtual void createIcon();
    virtual void createNotificationIcon() {}  // makes `_notificationBox`, and adds it

    virtual Hop hop() const { return {}; }
    virtual void updateNotificationPosition() { _notificationBox->setOffset(0, _notificationTweenValue); }
    virtual void updateButtonAnimations(double /*dt*/) {}
    bool isAtTop() const { return _bounceTween && _bounceTween->getRemainingTime() > hop().seconds; }

    const std::shared_ptr<TextureGroup> _textureGroup;
    const IThemeHelper& _theme;
    std::shared_ptr<UIQuad> _icon;
    const std::shared_ptr<UIBox> _buttonOverlay = create<UIBox>();  // for effects on the button
    std::shared_ptr<UIBox> _notificationBox;
    double _notificationTweenValue = 0;
    double _notificationDelay = 0;  // seconds until the next hop
    bool _isVerbose = true;

private:
    void tickNotification(double dt);
    void updateNotificationTweens(double dt);
    void resetPositions();

    std::optional<GameTween> _kickUpTween;
    std::optional<GameTween> _bounceTween;
    std::shared_ptr<IButton> _button;
    ButtonBurst _burst;
};

}  // namespace client::ui::panels::hud
