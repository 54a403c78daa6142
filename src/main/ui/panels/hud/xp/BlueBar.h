#pragma once
#include "main/effects/ParticleEffects.h"
#include "main/ui/panels/hud/xp/StarArrayManager.h"
#include "main/ui/panels/hud/xp/XpBarSkin.h"

namespace client::ui::panels::hud::xp {

// The bar of ordinary play, which sparkles while it fills.
class BlueBar : public XpBarSkin {
public:
    explicit BlueBar(std::shared_ptr<TextureGroup> textureGroup);

    void gotoPercentage(double fraction) override;
    void startIncrease() override;
    void stopIncrease() override;
    void toggleXpPanelView(bool on) override;
    void tick(double dt) override;

protected:
    void setUp() override;

private:
    effects::ParticleEffects _stars;
    effects::ParticleEffects _risingStars;
    effects::ParticleEffects _movingStars;  // on the surface of the fill
    StarArrayManager _starArray;
    bool _isSparkling = false;
};

}  // namespace client::ui::panels::hud::xp
