#pragma once
#include "machine/IMachineComponent.h"
#include "machine/IReelMovement.h"
#include "machine/ISymbolLayer.h"
#include "machine/MachineReel.h"
#include "machine/ReelModifier.h"

namespace machine::component::reels {

// All reels of the machine: it starts them together, tells each when to stop and on what, and announces the end of the
// spin once all stand, no modifier holds it back, and the bumps are over.
class ReelsComponent : public IMachineComponentTickable, public ISymbolLayer, public IReelMovement {
public:
    using Texture = std::shared_ptr<CoreTexture>;
    using Display = std::shared_ptr<Container2d>;

    ReelsComponent(const MachineSettings& settings, const SpinResultComponent& spinResult,
                   const MachineSymbolList& symbolList, const PlayableMachineThemeData& themeData,
                   BackgroundComponent& background, const XmlMachineSettings& xml, MachineTextureGroup& textureGroup,
                   TimeManager& time, EventDispatcher& eventBus, const FreeSpinsModel& freeSpins);

    Signal<MachineReel&> signalSpinComplete;  // whenever a reel reports that it stands
    Signal<> signalAllReelsComplete;
    Signal<> signalStopStarted;  // the first reel slows down

    // Its life, in the order of the machine's calls
    void setNiceReelStopsIndex(const Value& niceStops);  // counted from 1; anything else: by chance
    void loadResources(MachineResources& resources) override;
    void initialise() override { initialise(_reelStopSfx); }
    virtual void initialise(std::shared_ptr<SoundItem> reelStopSfx);
    void addReelModifier(ReelModifier& reelModifier);  // which lives as long as the machine
    void start(int freeSpinCount);
    void tick(double dt) override;
    void destroy() override { _isDestroyed = true; }

    // A spin
    void spin(bool useFreeSpinDynamics);
    virtual void processResult(bool wasFreeSpin, bool autoSpinMode);
    void quickStop();  // once for each result
    void setRapidWithTest(bool rapid) { _rapidSpin = rapid && _rapidDynamics; }
    void setFreeSpinTotalSpinTime(double seconds) { _forceFreeSpinTotalSpinTime = seconds; }  // 0: as it comes
    bool areReelsFinished() const;
    bool bumpingFinished() const;
    bool areWheelsSpinning() const { return _wheelsAreSpinning; }
    Milliseconds getTimeSinceWheelsStoppedMs() const;
    double getReelStaggerStartDelay() const { return _reelDynamics.reelStaggerStartMultiplier; }
    const ReelDynamics& getStandardReelDynamics() const { return _reelDynamics; }
    const std::shared_ptr<SoundItem>& reelStopSfx() const { return _reelStopSfx; }  // may be null

    // The reels
    MachineReel& getReel(int index) const { return *_reelList.at(index); }
    MachineReel& getLastReel() const { return *_reelList.back(); }
    const std::vector<std::shared_ptr<MachineReel>>& getReels() const { return _reelList; }
    Symbols idListToSymbolList(const std::vector<int>& symbolIdList) const;
    void swapSymbolList(bool freeSpinMode, bool instant, bool clear);  // nothing without strips for free spins
    void swapReelBackground(bool freeSpinMode, double fadeTime);
    void setReelIndexes(const std::vector<int>& indexes);  // one for each reel
    int getNiceReelStopsLength() const { return static_cast<int>(_niceReelStops.size()); }
    const std::vector<std::string>& getNiceReelStopsByIndex(int index) const { return _niceReelStops.at(index); }

    // Their cells; one that is not on the grid is ignored
    void replaceDisplay(int reelId, int rowId, std::shared_ptr<Display2d> display);
    void hideAt(int reelId, int rowId, bool hideBg, const std::shared_ptr<Display2d>& display = nullptr) override;
    void showAt(int reelId, int rowId) override;
    void showAll() override;
    void showAllRows(int reelId);
    void applyReelMovement(int reelId, double x, double y) override;

    // Their picture
    const Display& getReelDisplay() const { return _reelContainer; }
    const Display& getReelBgDisplay() const { return _reelBgContainer; }
    const Display& getReelSideDisplay() const { return _reelSideContainer; }
    const Display& getReelReflectionDisplay() const { return _reelReflectionContainer; }
    const Display& getReelFgDisplay() const { return _reelFgContainer; }
    const Texture& getReelsBgTexture() const { return _bgTexture; }  // behind a symbol; may be null
    bool tiles() const { return _standard.background != nullptr; }
    void applyReelMask();
    void removeReelMask();
    void removeHacks();
    void restoreHacks();
    void applyDarken(bool value);

protected:
    virtual std::shared_ptr<MachineReel> setReel(int id);
    virtual void allReelsComplete();
    int startIndexOf(int reelId) const;

    const MachineSettings& _machineSettings;
    MachineTextureGroup& _textureGroup;
    std::vector<std::shared_ptr<MachineReel>> _reelList;
    std::shared_ptr<SoundItem> _reelStopSfx;

private:
    struct Strip {
        Symbols symbols;
        std::set<int> ids;
    };
    // What the reels show in the base game, or in free spins.
    struct Look {
        std::vector<Strip> strips;
        std::vector<Texture> tiles;
        Texture background;
        Texture borderedBackground;
    };

    void findTextures();
    void chooseNiceReelStops();
    void addReel(int id);
    std::vector<Strip> readStrips(const Value& reels) const;
    int visibleBuffer(bool freeSpinMode) const;
    MachineReel* findReel(int reelId) const;
    const ReelDynamics& dynamicsFor(bool freeSpin) const;
    std::vector<double> planStops(bool wasFreeSpin, bool autoSpinMode);
    void playStopSfxH(MachineReel& reel);
    void spinCompleteH(MachineReel& reel);

    const SpinResultComponent& _spinResult;
    const MachineSymbolList& _symbolList;
    const PlayableMachineThemeData& _themeData;
    BackgroundComponent& _background;
    const XmlMachineSettings& _xml;
    TimeManager& _time;
    EventDispatcher& _eventBus;
    const FreeSpinsModel& _freeSpinsModel;

    const Display _reelContainer = create<Container2d>();
    const Display _reelBgContainer = create<Container2d>();
    const Display _reelSideContainer = create<Container2d>();
    const Display _reelReflectionContainer = create<Container2d>();
    const Display _reelFgContainer = create<Container2d>();
    Look _standard;
    Look _freeSpin;
    Texture _bgTexture;

    std::vector<std::vector<std::string>> _niceReelStops;  // places at which the reels show no win
    std::optional<int> _niceReelStopsIndex;

    ReelDynamics _reelDynamics;
    std::optional<ReelDynamics> _rapidDynamics;
    std::vector<ReelModifier*> _reelModifierList;
    double _forceFreeSpinTotalSpinTime = 0;
    Milliseconds _serverTimeWhenWheelsStoppedMs = 0ms;
    bool _rapidSpin = false;
    bool _quickStopped = false;
    bool _finishReelsPoll = false;  // a modifier holds the end back
    bool _wheelsAreSpinning = false;
    bool _isDestroyed = false;
};

}  // namespace machine::component::reels
