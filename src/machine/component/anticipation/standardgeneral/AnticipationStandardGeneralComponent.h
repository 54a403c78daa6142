#pragma once
#include "machine/component/anticipation/XmlAnticipationSettings.h"
#include "machine/component/anticipation/standardgeneral/AnticipationSetting.h"

namespace machine::component::anticipation::standardgeneral {

// Suspense for whatever symbols its configuration names, scattered or on lines, with any kind of tracer.
class AnticipationStandardGeneralComponent : public CountingComponent {
public:
    AnticipationStandardGeneralComponent(const XmlMachineSettings& xml, const XmlAnticipationSettings& group,
                                         const MachineLineList& lines, const MachineModel& model,
                                         SymbolSfxComponent& symbolSfx, MachineInjector& machineInjector);

    void loadResources(MachineResources& resources) override;
    void quickStop() override;
    void allReelsCompleted() override;

private:
    void calculate() override;
    void collectSymbols();
    void planTracers();
    void reelLanded(MachineReel& reel) override;
    void finishSequence();
    void lastTracerCompleteH() override { finishSequence(); }
    void groupAnimationCompletedH() override { finishSequence(); }
    const TracerTrack& delayingTrack() const override { return _track; }

    const MachineModel& _model;
    SymbolSfxComponent& _symbolSfx;
    std::vector<AnticipationSetting> _modes;  // the default one first
    const AnticipationSetting* _mode;         // of this spin
    TracerTrack _track;
    bool _hasWindUps = false;  // the view closes the sequence, not the last reel
};

}  // namespace machine::component::anticipation::standardgeneral
