#pragma once
#include "machine/component/anticipation/CountingComponent.h"
#include "machine/component/anticipation/legacyfreebonus/AnticipationLegacyFreeBonusSettings.h"

namespace machine::component::anticipation::legacyfreebonus {

// Suspense for the bonus symbol and the scatter, each with its own wind-ups and tracers. A reel counts once for each.
class AnticipationLegacyFreeBonusComponent : public CountingComponent {
public:
    AnticipationLegacyFreeBonusComponent(const XmlMachineSettings& xml, const FreeSpinsModel& freeSpinsModel,
                                         const RespinComponent& respin, MachineInjector& machineInjector);

    void loadResources(MachineResources& resources) override;
    void quickStop() override;
    void allReelsCompleted() override;

private:
    struct Feature {
        const AnticipationLegacyFreeBonusSettings::Feature& settings;
        TracerTrack stacks;
        std::array<std::shared_ptr<SoundItem>, 3> windUps;  // of its first symbols; any sound may be missing
        std::shared_ptr<SoundItem> furtherSound;
    };

    static void loadWindUps(MachineResources& resources, Feature& feature, const std::string& stem);

    void calculate() override;
    bool canShow(int reelId, const std::set<int>& ids) const;
    void calculateSymbols(const Feature& feature, double trigger);
    void addSymbol(const AnticipationSymbol& symbol);
    void calculateStacks(Feature& feature, double required);

    void reelLanded(MachineReel& reel) override;
    void lastTracerCompleteH() override;
    bool awaitsLastTracer() const override { return _isFlashArmed; }
    void groupAnimationCompletedH() override;
    void finishComponentSequence();
    const TracerTrack& delayingTrack() const override { return _freeSpins.stacks; }

    const AnticipationLegacyFreeBonusSettings _settings;
    const FreeSpinsModel& _freeSpinsModel;
    const RespinComponent& _respin;
    Feature _bonus{_settings.bonus};
    Feature _freeSpins{_settings.freeSpins};
    bool _hasWindUps = false;  // the feature that was searched last is won
    bool _isFlashArmed = false;
    bool _hasLastTracerEnded = false;
    bool _isDucking = false;
};

}  // namespace machine::component::anticipation::legacyfreebonus
