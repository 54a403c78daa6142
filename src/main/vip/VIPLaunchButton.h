#pragma once
#include "main/theming/IThemeHelper.h"
#include "main/vip/VIPTier.h"
#include "zel/layout/MediatedUIBox.h"

namespace client::vip {

// The badge of the player's tier, which leads to its benefits. It may glow until the first tap. Whoever shows it ticks
// it.
class VIPLaunchButton : public zel::layout::MediatedUIBox {
public:
    VIPLaunchButton(const IThemeHelper& theme, Tier tier, bool glows);

    Signal<> buttonTappedSignal;

    void setTier(const Tier& tier);
    void tick(double dt);

protected:
    void setUp() override;

private:
    void touchH(const SwipeEvent& event);

    const IThemeHelper& _theme;
    Tier _tier;
    std::shared_ptr<UIQuad> _glow;
    std::optional<double> _glowTime;
};

}  // namespace client::vip
