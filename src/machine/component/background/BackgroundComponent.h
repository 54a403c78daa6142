#pragma once
#include "machine/IMachineComponent.h"
#include "machine/IReelMovement.h"
#include "machine/component/background/BackgroundTextureProvider.h"
#include "machine/component/background/FreeSpinFade.h"

namespace machine::component::background {

// The machine's backdrop, with that of free spins, those who stand beside the reels, its title and its glow after a
// win; and the veil that dims the reels.
class BackgroundComponent : public IMachineComponentTickable, public IReelMovement {
public:
    BackgroundComponent(const MachineSettings& settings, DisplayComponent& display, BackgroundTextureProvider& provider,
                        MachineTextureGroup& textureGroup);

    void initialise() override;  // the provider as well
    void tick(double dt) override;

    bool hasFreeSpinBg() const { return _bgBQuad != nullptr; }
    void setFade(double ratio, double time);  // 1: the backdrop of free spins
    void showWinBG() { fadeWinTo(1); }
    void hideWinBG() { fadeWinTo(0); }
    void setOverlayVisible(bool visible) { _backgroundOverlayContainer->setVisible(visible); }
    void setTitleVisibility(bool visible);
    void applyReelMovement(int /*reelId*/, double x, double /*y*/) override { _bgContainer->setX(x); }

    std::shared_ptr<CoreTexture> getMaskTexture() const;                // of the reels' window; may be null
    const std::shared_ptr<Quad2d>& getTitle() const { return _title; }  // may be null
    const std::shared_ptr<CoreTexture>& getBgTexture() const;           // the one that shows
    double getBgPivotX() const { return _bgAQuad->getPivotX(); }
    double getBgPivotY() const { return _bgAQuad->getPivotY(); }
    std::shared_ptr<Display2d> getBackgroundProxy() const;  // draws the backdrop once more, wherever it is put

private:
    std::shared_ptr<Quad2d> addPicture(const std::shared_ptr<CoreTexture>& texture);
    std::shared_ptr<Quad2d> makeVeil() const;
    void fitBystanders();
    void setBlending(bool enabled);
    void fadeWinTo(double alpha);

    const MachineSettings& _settings;
    DisplayComponent& _display;
    BackgroundTextureProvider& _provider;
    MachineTextureGroup& _textureGroup;

    const std::shared_ptr<Container2d> _bgContainer = create<Container2d>();
    const std::shared_ptr<Container2d> _backgroundOverlayContainer = create<Container2d>();
    std::shared_ptr<Quad2d> _bgAQuad;
    std::shared_ptr<Quad2d> _bgBQuad;
    std::vector<std::shared_ptr<Quad2d>> _bystanders;
    std::shared_ptr<Quad2d> _title;
    std::shared_ptr<Quad2d> _winBgQuad;
    FreeSpinFade _fade;
    std::optional<GameTween> _fadeWinTween;
    double _winAlpha = 0;
};

}  // namespace machine::component::background
