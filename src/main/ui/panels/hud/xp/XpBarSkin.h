#pragma once
#include "Vocabulary.h"
#include "main/ui/panels/hud/xp/IXpBarView.h"

namespace client::ui::panels::hud::xp {

// What the two skins share: the layers of the bar around its middle, and the star with the level on top.
class XpBarSkin : public UIBox, public IXpBarView {
public:
    static constexpr double STAR_Y = -62;

    void setLevelText(int level) override;
    void doLevelupAnim() override;
    void startStarGlow() override { _starGlow = GameTween::fromTo(0, 2, 2); }
    void toggleXpPanelView(bool on) override;
    void setTextScale(double scale) override;
    void tick(double dt) override;

protected:
    XpBarSkin(std::shared_ptr<TextureGroup> textureGroup, const std::string& colour, std::uint32_t glowColor)
        : _textureGroup(std::move(textureGroup)), _prefix("panels.hud.xp." + colour + "."), _glowColor(glowColor) {}

    void setUp() override;
    std::shared_ptr<Quad2d> createQuad(const std::string& name) const;
    std::shared_ptr<AtlasAnimation2d> createAnimation(const std::string& name, bool loop) const;
    // Replaces what `box` holds with a text that is drawn `scale` times as large, and shrunk by as much.
    std::shared_ptr<UIText> drawText(UIBox& box, double size, double scale) const;
    std::shared_ptr<UIBox> addTextBox(double y);

    const std::shared_ptr<TextureGroup> _textureGroup;
    const std::shared_ptr<Container2d> _fill = create<Container2d>();
    std::shared_ptr<Quad2d> _mask;  // of the fill

private:
    void tickLevelUp(double dt);

    const std::string _prefix;  // of its pictures
    const std::uint32_t _glowColor;
    std::shared_ptr<Quad2d> _backgroundGlow;
    std::shared_ptr<Quad2d> _shadow;
    std::shared_ptr<Quad2d> _glowingBar;
    std::shared_ptr<Quad2d> _burstingStar;
    std::shared_ptr<UIBox> _levelBox;
    std::shared_ptr<UIText> _levelText;
    int _level = 0;
    double _pulseTime = 0;
    std::optional<GameTween> _starGlow;  // 0 to 1 rises, 1 to 2 falls
    std::optional<double> _levelUpTime;  // seconds since it began
};

}  // namespace client::ui::panels::hud::xp
