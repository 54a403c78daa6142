#pragma once
#include "main/stickerapplicator/BaseSticker.h"
#include "main/stickerapplicator/StickerEffects.h"

namespace client::stickers::views {

// An achievement that is under way, over the bar of a machine: how far it is, and a celebration once it is complete.
class HUDSticker : public UIBox {
public:
    HUDSticker(Sticker sticker, std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme)
        : _sticker(std::move(sticker)), _textureGroup(std::move(textureGroup)), _theme(theme) {}

    Signal<Sticker> signalTouched;

    const StickerVO& stickerVO() const { return *_sticker; }
    void update(Sticker sticker);  // shows at once only what gives no result away
    void spinFinished();
    void tick(double dt);

protected:
    void setUp() override;

private:
    void show();
    void showProgress(double percent);
    void activate();
    void tickHop(double dt);

    Sticker _sticker;
    const std::shared_ptr<TextureGroup> _textureGroup;
    const IThemeHelper& _theme;
    std::shared_ptr<UIBox> _body;  // hops
    std::shared_ptr<UIBox> _progress;
    std::shared_ptr<UIQuad> _fill;
    std::shared_ptr<UIQuad> _glow;
    std::shared_ptr<UIQuad> _checkMark;
    std::shared_ptr<stickerapplicator::SunburstEffect> _sunburst;
    std::shared_ptr<stickerapplicator::HighlightEffect> _sparkles;
    double _hopTime = 0;
};

}  // namespace client::stickers::views
