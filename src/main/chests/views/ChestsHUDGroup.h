#pragma once
#include "main/stickers/vos/StickerVO.h"
#include "main/ui/panels/hud/HudNotificationGroup.h"
#include "main/ui/panels/hud/TagWithText.h"

namespace client::chests::views {

// The button of the tray: it shows the next box and how many spins it is away, and a tag tells of a box that can be
// opened or unlocked. To a player who wants no interruptions it tells that, and of achievements, by small signs.
class ChestsHUDGroup : public ui::panels::hud::HudNotificationGroup {
public:
    using HudNotificationGroup::HudNotificationGroup;

    void updateBoxIcon(const std::string& boxType);
    void updateText(const std::string& label, bool isTrayFull);
    void updateNotifications(bool canOpen, bool canStart);
    void setCounterVisibility(bool visible) { _counter->setVisible(visible); }
    void startCounterAnimation() { _maySweep = true; }
    void setVerbose(bool verbose) override;
    void setAchievementStickerNotif(const Sticker& sticker);
    void clearAchievementStickerNotif() { _stickerPlace->removeChildren(); }
    void notificationShow() override;
    void tick(double dt) override;

protected:
    void setUp() override;

    std::string_view getButtonStyle() const override;
    void createIcon() override;
    void createNotificationIcon() override;
    Hop hop() const override { return {.restY = -30, .height = 15, .seconds = 0.025, .hold = 0.15}; }
    void updateNotificationPosition() override;
    void updateButtonAnimations(double dt) override;

private:
    std::shared_ptr<UIBox> _iconPlace;
    const std::shared_ptr<UIBox> _counter = create<UIBox>();
    IThemeHelper::Text _counterText;
    std::shared_ptr<UIQuad> _shine;
    std::optional<GameTween> _shineTween;
    std::shared_ptr<UIBox> _notices;
    std::shared_ptr<ui::panels::hud::TagWithText> _openTag;
    std::shared_ptr<ui::panels::hud::TagWithText> _startTag;
    const std::shared_ptr<UIHBox> _signs = create<UIHBox>();  // in place of the tags
    std::shared_ptr<UIBox> _signPlace;
    const std::shared_ptr<UIBox> _stickerPlace = create<UIBox>();
    bool _canOpen = false;
    bool _canStart = false;
    bool _maySweep = false;  // the light over the button waits for the first spin
    double _shake = 0;
};

}  // namespace client::chests::views
