#pragma once

namespace client::ui::panels::hud::xp {

// A skin of the upright experience bar.
class IXpBarView {
public:
    virtual ~IXpBarView() = default;

    virtual void gotoPercentage(double fraction) = 0;  // 0 to 1
    virtual void startIncrease() = 0;
    virtual void stopIncrease() = 0;
    virtual void setLevelText(int level) = 0;
    virtual void doLevelupAnim() = 0;
    virtual void startStarGlow() = 0;
    virtual void toggleXpPanelView(bool on) = 0;  // on: a glow pulses behind it
    virtual void setTextScale(double scale) = 0;  // so that its texts are sharp at that scale
    virtual void tick(double dt) = 0;
};

}  // namespace client::ui::panels::hud::xp
