#pragma once
#include "machine/IMachineComponent.h"
#include "machine/component/background/FreeSpinFade.h"

namespace machine::component::reelforeground {

class ReelForegroundOverlayController;

// What plays above the reels: the machine's own loop, the overlays of its configuration, and on single reels the sheen
// of a spin, the glow of a symbol that builds suspense, and the marks of a respin. The atlas may lack any of them.
class ReelForegroundComponent : public IMachineComponentTickable {
public:
    ReelForegroundComponent(const MachineSettings& settings, MachineTextureGroup& textureGroup,
                            DisplayComponent& display, BackgroundComponent& background,
                            const SpinResultComponent& spinResult, ReelsComponent& reels,
                            AnticipationManagerComponent& anticipation, const MachineModel& model,
                            EventDispatcher& eventBus);

    void setXmlSettings(const XmlSection& reelForeground);  // a faulty overlay is an error
    void initialise() override;                             // after the background's
    void tick(double dt) override;
    void destroy() override;

    void startSpin();
    void quickStop();
    void clear();  // glows, and the marks of a respin
    void addLockedReelAnimation(int reelId, int activatingSymbolId);
    void addReSpinReelAnimation(int reelId, int activatingSymbolId);
    void addBlinkingReelAnimation(int reelId);

    bool hasFreeSpinBg() const { return _fade.hasFreeSpinLook(); }
    void setFade(double ratio, double time) { _fade.fadeTo(ratio, time); }

private:
    using Animation = std::shared_ptr<AtlasAnimation2d>;

    struct Flash {
        std::shared_ptr<Quad2d> quad;
        double age = 0;  // seconds
    };

    Animation addLoop(const std::string& id);
    void buildSpinOverlays();
    bool addReelAnimation(const std::string& stem, int reelId, int symbolId, const char* unsupported);
    bool isOuterReel(int reelId) const;
    void placeOnReel(Display2d& display, int reelId) const;
    void hideSpinOverlay(int reelId);
    void fadeOutReelAnimations();
    void anticipationH(int reelId, int symbolId, bool finished);
    void allReelsCompleteH();

    const MachineSettings& _settings;
    MachineTextureGroup& _textureGroup;
    DisplayComponent& _display;
    BackgroundComponent& _background;
    const SpinResultComponent& _spinResult;
    ReelsComponent& _reels;
    AnticipationManagerComponent& _anticipation;
    const std::shared_ptr<ReelForegroundOverlayController> _overlays;

    const std::shared_ptr<Container2d> _machineForegroundContainer = create<Container2d>();
    const std::shared_ptr<Container2d> _reelSpinningContainer = create<Container2d>();
    const std::shared_ptr<Container2d> _reelForeGroundContainer = create<Container2d>();
    Animation _bgNormalSpinAtlasAnim;
    Animation _bgFreeSpinAtlasAnim;
    background::FreeSpinFade _fade;
    std::vector<Animation> _baseReelAnims;                      // the sheen of each reel
    std::map<std::pair<int, int>, Animation> _lockedReelAnims;  // by reel and symbol
    std::vector<Flash> _flashes;
    bool _quickstop = false;
    bool _ignoreFailedAnticipationClear = false;
};

}  // namespace machine::component::reelforeground
