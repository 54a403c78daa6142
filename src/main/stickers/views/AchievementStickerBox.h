#pragma once
#include "main/stickers/views/HUDSticker.h"
#include "zel/layout/MediatedUIBox.h"

namespace client::stickers::views {

// The achievements of the player's cards that he can earn on this machine, one above the other.
class AchievementStickerBox : public zel::layout::MediatedUIBox {
public:
    AchievementStickerBox(std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme)
        : _textureGroup(std::move(textureGroup)), _theme(theme) {}

    Signal<Sticker> signalTouched;

    void update(const Stickers& achievements);
    void spinFinished();
    void tick(double dt);

protected:
    void setUp() override;

private:
    const std::shared_ptr<TextureGroup> _textureGroup;
    const IThemeHelper& _theme;
    const std::shared_ptr<UIVBox> _column = create<UIVBox>();
    std::vector<std::shared_ptr<HUDSticker>> _stickers;
};

}  // namespace client::stickers::views
