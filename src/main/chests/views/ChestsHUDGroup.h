#pragma once
#include "main/ui/panels/hud/HudNotificationGroup.h"
#include "main/ui/panels/hud/TagWithText.h"

namespace client::chests::views {

// The button of the tray: it shows the next box and how many spins it is away, and a tag tells of a box that can be
// opened or unlocked.
class ChestsHUDGroup : public ui::panels::hud::HudNotificationGroup {
public:
    using HudNotificationGroup::HudNotificationGroup;

    void updateBoxIcon(const std::string& boxType);
    void updateText(const std::string& label, bool isTrayFull);
    void updateNotifications(bool canOpen, bool canStart);
    void setCounterVisibility(bool visible) { _counter->setVisible(visible); }
    void notificationShow() override;

protected:
    void setUp() override;

    std::string_view getButtonStyle() const override;
    void createIcon() override;
    void createNotificationIcon() override;
    void resetPositions() override;
    void updateNotificationTweens(double dt) override;
    void updateNotificationPosition() override;
    void updateButtonAnimations(double dt) override;

private:
    static constexpr double REST_Y = -30;  // of the tags

    std::shared_ptr<UIBox> _iconPlace;
    const std::shared_ptr<UIBox> _counter = create<UIBox>();
    IThemeHelper::Text _counterText;
    std::shared_ptr<UIQuad> _shine;
    std::optional<GameTween> _shineTween;
    std::shared_ptr<ui::panels::hud::TagWithText> _openTag;
    std::shared_ptr<ui::panels::hud::TagWithText> _startTag;
    double _shake = 0;
};

}  // namespace client::chests::views
