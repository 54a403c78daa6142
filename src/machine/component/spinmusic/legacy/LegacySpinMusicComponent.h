#pragma once
#include "machine/component/spinmusic/ISpinMusicComponent.h"
#include "machine/component/spinmusic/legacy/LoopPlayerOptions.h"
#include "machine/settings/XmlSection.h"

namespace machine::component::spinmusic::legacy {

// The loop player: one loop for paid spins and one for free spins, by fixed rules. Themes may derive from it.
// Where the package lacks a loop, a silent one stands in, so that no rule has to ask; other sounds may be null.
class LegacySpinMusicComponent : public ISpinMusicComponent {
public:
    LegacySpinMusicComponent(MachineSettings& settings, PlayableMachineThemeData& themeData,
                             const XmlMachineSettings& xml, const WinSfxComponent& winSfx);

    void loadResources(MachineResources& resources) override;
    void loadComplete() override;
    using ISpinMusicComponent::initialise;
    void initialise(bool pendingBonus) override;
    void startSpin(bool isFreeSpin) override;
    void earlyStop() override;
    void duckAnticipation() override;
    void cancelAnticipationDuck(bool cancelNow) override;
    void duckSpinMusicWin(std::int64_t winAmount, int freeSpinCount, bool hasMystery) override;
    void allReelsCompleted(const Outcome& outcome) override;
    void machineTurnComplete(bool isFreeSpin) override;
    void playFreeSpinIntroMusic() override;
    void stopFreeSpinMusic() override;
    void tick(double dt) override;
    void destroy() override;

    int getNumSpinSoundSlices() const override { return _options.numSpinSoundSlices; }
    const std::vector<std::shared_ptr<SoundItem>>* getReelsBgSfxList() const override { return &_reelsBgSfxList; }
    std::shared_ptr<SoundItem> getSpinLoopNormalMusic() const override { return _spinLoopNormalMusic; }

    const std::shared_ptr<SoundItem>& spinStartSfx() const { return _spinStartSfx; }
    void playSpinStartMusic(bool freeSpins);

protected:
    void setUp() override;
    virtual void countupCompleteH();
    void getNextSpinMusicTrack();

    MachineSettings& _machineSettings;
    LegacySpinMusicComponentSettings& _spinMusicComponentSettings;
    XmlSection _xmlSettings;  // read by loadComplete()

    std::shared_ptr<SoundItem> _spinLoopNormalMusic;
    std::shared_ptr<SoundItem> _spinLoopFreeSpinMusic;
    std::shared_ptr<SoundItem> _spinLoopMusic;    // the current one of these two
    std::shared_ptr<SoundItem> _spinLoopNoMusic;  // the whir of the reels
    std::shared_ptr<SoundItem> _spinFreeSpinIntrolMusic;
    double _spinLoopNormalVolume = 1;
    double _spinLoopFreeSpinsVolume = 1;

    double _spinLoopFadeDelay = 0;                  // seconds until the current loop fades away; 0: it does not
    std::optional<GameTween> _spinLoopVolumeTween;  // of the current loop
    std::optional<GameTween> _freespinVolumeTween;

private:
    void firstRenderH();
    std::size_t nextBackground();
    void startDuckedFreeSpin();
    void startDuckedSpin();
    void startUnduckedSpin(bool isFreeSpin);
    void startCurrentLoop(bool isFreeSpin);
    void completeDucked(const Outcome& outcome);
    void completeUnducked(const Outcome& outcome);
    void switchLoop(const std::shared_ptr<SoundItem>& loop);
    std::shared_ptr<SoundItem> playingLoop() const;  // null if neither plays
    bool stopsOnReelStop() const;
    bool stopsOnWin(bool inFreeSpins) const;
    bool isSliced() const { return !_options.weightedSpinSoundSliceIds.empty(); }
    void tweenLoop(double from, double to, double seconds);

    PlayableMachineThemeData& _themeData;
    const WinSfxComponent& _winSfx;
    LoopPlayerOptions _options;

    std::shared_ptr<SoundItem> _machineIntroSound;
    std::shared_ptr<SoundItem> _ambientMachineMusic;
    std::shared_ptr<SoundItem> _earlyStop;
    std::shared_ptr<SoundItem> _spinStartSfx;
    std::vector<std::shared_ptr<SoundItem>> _reelsBgSfxList;

    std::optional<Milliseconds> _spinMusicPosition;  // where a win stopped the loop
    bool _canEarlyStop = false;
};

}  // namespace machine::component::spinmusic::legacy
