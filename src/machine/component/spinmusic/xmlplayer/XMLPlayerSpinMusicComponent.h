#pragma once
#include "machine/component/spinmusic/ISpinMusicComponent.h"
#include "machine/component/spinmusic/xmlplayer/SoundTrigger.h"

namespace machine::component::spinmusic::xmlplayer {

// The playlist player: it has no rules of its own, but turns whatever happens into the id of a sound trigger of the
// machine's configuration. It also keeps the beat on which composite tracks come in.
class XMLPlayerSpinMusicComponent : public ISpinMusicComponent {
public:
    XMLPlayerSpinMusicComponent(const XmlMachineSettings& xml, PlayableMachineThemeData& themeData,
                                const SpinResultComponent& result, EventDispatcher& eventBus, const MachineModel& model,
                                MachineBase& machine);

    void loadResources(MachineResources& resources) override;
    using ISpinMusicComponent::initialise;
    void initialise(bool pendingBonus) override;
    void startSpin(bool isFreeSpin) override;
    void earlyStop() override;
    void duckAnticipation() override;
    void cancelAnticipationDuck(bool cancelNow) override;
    void allReelsCompleted(const Outcome& outcome) override;
    void machineTurnComplete(bool isFreeSpin) override;
    void tick(double dt) override;
    void destroy() override;

    // Triggers on the reels' stop and on the bus's events do all of this.
    void loadComplete() override {}
    void duckSpinMusicWin(std::int64_t /*winAmount*/, int /*freeSpinCount*/, bool /*hasMystery*/) override {}
    void playFreeSpinIntroMusic() override {}
    void stopFreeSpinMusic() override {}

    int getNumSpinSoundSlices() const override { return 0; }
    const std::vector<std::shared_ptr<SoundItem>>* getReelsBgSfxList() const override { return nullptr; }
    std::shared_ptr<SoundItem> getSpinLoopNormalMusic() const override { return nullptr; }

protected:
    void setUp() override;

private:
    using Triggers = std::map<std::string, std::vector<SoundTrigger>, std::less<>>;  // by id

    static Triggers readTriggers(const XmlSection& mode, const PlayListLookup& playLists);
    void trigger(std::string_view id);  // in the machine's mode
    void attemptTrigger(bool inFreeSpins, std::string_view id);
    bool meets(const SoundTrigger& conditions) const;
    void updateTempo();
    void startBonusGameH();

    const XmlMachineSettings& _xml;
    PlayableMachineThemeData& _themeData;
    const SpinResultComponent& _result;
    EventDispatcher& _eventBus;
    const MachineModel& _model;
    MachineBase& _machine;
    DebugRegister& _tempoOverride;

    std::vector<std::shared_ptr<playlist::PlayList>> _playLists;
    std::map<std::string, Triggers, std::less<>> _triggersByMode;
    double _configuredTempo = 1;
    double _tempo = 1;  // seconds a beat
    double _sinceBeat = 0;
};

}  // namespace machine::component::spinmusic::xmlplayer
