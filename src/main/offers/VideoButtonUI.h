#pragma once
#include "main/theming/IThemeHelper.h"
#include "main/ui/panels/tip/mousetip/MouseTipItem.h"

namespace client::offers {

// The way to a video from a top bar, with what it brings. While there is none, it says so.
class VideoButtonUI : public UIBox {
public:
    VideoButtonUI(std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme)
        : _textureGroup(std::move(textureGroup)), _theme(theme) {}

    void destroy() { _tooltip->destroy(); }

protected:
    void setUp() override;

private:
    std::shared_ptr<UIBox> createReward() const;
    void enableVideos(bool canWatch);
    void tappedH();

    const std::shared_ptr<TextureGroup> _textureGroup;
    const IThemeHelper& _theme;
    std::shared_ptr<IButton> _button;
    std::shared_ptr<UIBox> _reward;
    std::shared_ptr<ui::panels::tip::mousetip::MouseTipItem> _tooltip;
    Signal<> _signalShowToolTip;
};

}  // namespace client::offers
