#pragma once
#include "main/effects/ParticleEffects.h"
#include "main/jackpots/models/Jackpot.h"
#include "main/theming/IThemeHelper.h"

namespace client::jackpots::views {

// A bar that fills as a jackpot grows, with the amount over it. The fuller it is, the more it sparkles. It draws around
// the middle of the bar.
class JackpotsMeter : public UIBox {
public:
    JackpotsMeter(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup);

    Signal<> signalClicked;

    void setBarX(double x) { _bar->setX(x); }  // beside the middle of the amount
    void jackpotUpdated(const Jackpot& jackpot);
    void togglePopoutView(bool isOpen);  // while it is explained, it shows all its stars
    void tick(double dt);

protected:
    void setUp() override;

private:
    void keepStars();

    effects::ParticleEffects _movingStars;
    effects::ParticleEffects _risingStars;
    const std::shared_ptr<Container2d> _bar = create<Container2d>();
    const std::shared_ptr<AtlasAnimation2d> _fill;
    const std::shared_ptr<Quad2d> _mask;  // of the fill
    const std::shared_ptr<AtlasAnimation2d> _glow;
    const IThemeHelper::Text _amount;
    double _ratio = 0;
    bool _isPopoutOpen = false;
};

}  // namespace client::jackpots::views
