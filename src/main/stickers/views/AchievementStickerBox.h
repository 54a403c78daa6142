#pragma once
#include "main/stickers/views/HUDSticker.h"
#include "zel/layout/MediatedUIBox.h"

namespace client::stickers::views {

// The achievements of the player's cards that he can earn on this machine.
class AchievementStickerBox : public zel::layout::MediatedUIBox {
public:
    enum class Context { MACHINE_HUD, TRAY };  // one above the other, or side by side

    AchievementStickerBox(std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme, Context context)
        : context(context), _textureGroup(std::move(textureGroup)), _theme(theme) {}

    const Context context;
    Signal<Sticker> signalTouched;

    void update(const Stickers& achievements);
    void spinFinished();
    void tick(double dt);

protected:
    void setUp() override;

private:
    std::shared_ptr<HUDSticker> createSticker(const Sticker& sticker);

    const std::shared_ptr<TextureGroup> _textureGroup;
    const IThemeHelper& _theme;
    std::shared_ptr<UIBox> _container;
    std::vector<std::shared_ptr<HUDSticker>> _stickers;
};

}  // namespace client::stickers::views
