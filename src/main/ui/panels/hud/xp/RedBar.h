#pragma once
#include "main/ui/panels/hud/xp/XpBarSkin.h"

namespace client::ui::panels::hud::xp {

// The bar of double experience, filled with fire, over the time that is left of that.
class RedBar : public XpBarSkin {
public:
    explicit RedBar(std::shared_ptr<TextureGroup> textureGroup) : XpBarSkin(std::move(textureGroup), "red", 0x560828) {}

    void gotoPercentage(double fraction) override;
    void startIncrease() override { burn(_grow); }
    void stopIncrease() override {}
    void doLevelupAnim() override;
    void setTextScale(double scale) override;
    void tick(double dt) override;

    void SetMultiXpText(const std::string& text) { _timeText->setText(text); }
    void animateXPText() { _textGrowth = GameTween::fromTo(0, 1, 1, TweenFcn::outBack); }

protected:
    void setUp() override;

private:
    void burn(const std::shared_ptr<AtlasAnimation2d>& flame);

    std::shared_ptr<AtlasAnimation2d> _loop;
    std::shared_ptr<AtlasAnimation2d> _grow;  // flares once, and gives way to the loop
    std::shared_ptr<AtlasAnimation2d> _explosion;
    std::shared_ptr<UIBox> _timeBox;
    std::shared_ptr<UIText> _timeText;
    std::optional<GameTween> _textGrowth;
};

}  // namespace client::ui::panels::hud::xp
