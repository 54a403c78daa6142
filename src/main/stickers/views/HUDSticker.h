#pragma once
#include "main/benefit/ProgressIndicator.h"
#include "main/stickerapplicator/BaseSticker.h"
#include "main/stickerapplicator/StickerEffects.h"

namespace client::stickers::views {

// An achievement that is under way, over the bar of a machine or in the tray: how far it is, and a celebration once it
// is complete. Until then a touch tells how to earn it.
class HUDSticker : public UIBox {
public:
    HUDSticker(Sticker sticker, std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme, bool isHeard)
        : _sticker(std::move(sticker)), _textureGroup(std::move(textureGroup)), _theme(theme), _isHeard(isHeard) {}

    Signal<Sticker> signalTouched;

    const StickerVO& stickerVO() const { return *_sticker; }
    void update(Sticker sticker);  // shows at once only what gives no result away
    void spinFinished();
    void tick(double dt);

protected:
    void setUp() override;

private:
    void addTip();
    void touchH(const SwipeEvent& event);
    void show();
    void showLabel(const std::string& label);
    void activate();
    void deactivate();
    void tickHop(double dt);

    Sticker _sticker;
    const std::shared_ptr<TextureGroup> _textureGroup;
    const IThemeHelper& _theme;
    const bool _isHeard;
    std::shared_ptr<UIBox> _body;  // hops
    std::shared_ptr<UIBox> _label;
    std::shared_ptr<benefit::ProgressIndicator> _progress;
    IThemeHelper::Text _text;  // in its place, if the server counts in words
    std::shared_ptr<UIQuad> _shadow;
    std::shared_ptr<UIQuad> _glow;
    std::shared_ptr<UIQuad> _checkMark;
    Signal<> _signalTip;
    std::shared_ptr<stickerapplicator::SunburstEffect> _sunburst;
    std::shared_ptr<stickerapplicator::HighlightEffect> _sparkles;
    bool _isActive = false;
    double _hopTime = 0;
};

}  // namespace client::stickers::views
