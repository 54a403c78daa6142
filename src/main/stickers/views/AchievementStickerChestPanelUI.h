#pragma once
#include "main/stickers/views/AchievementStickerBox.h"

namespace client::stickers::views {

// The lowest part of the tray: the achievements of the machine, and the switch that keeps boxes and achievements from
// interrupting the play.
class AchievementStickerChestPanelUI : public zel::layout::MediatedUIBox {
public:
    AchievementStickerChestPanelUI(std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme)
        : _textureGroup(std::move(textureGroup)), _theme(theme) {}

    Signal<bool> signalEventToggleClicked;  // with what he wants now

    void showToggle(bool isOn);
    void tick(double dt) { _stickers->tick(dt); }

protected:
    void setUp() override;

private:
    std::shared_ptr<UIObject> createToggleBox();

    const std::shared_ptr<TextureGroup> _textureGroup;
    const IThemeHelper& _theme;
    std::shared_ptr<AchievementStickerBox> _stickers;
    std::shared_ptr<UIQuad> _on;
    std::shared_ptr<UIQuad> _off;
    std::shared_ptr<BaseButton> _toggle;
};

}  // namespace client::stickers::views
