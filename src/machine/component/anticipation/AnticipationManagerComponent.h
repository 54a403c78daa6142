#pragma once
#include "machine/IMachineComponent.h"
#include "machine/component/anticipation/IAnticipationComponent.h"

namespace machine::component::anticipation {

// Makes the controllers that the configuration names, and passes each step of a spin on to all of them. Without any,
// the reels land silently and can't be stopped early. The machine ticks it, after its other components.
class AnticipationManagerComponent : public IMachineComponent {
public:
    AnticipationManagerComponent(const XmlMachineSettings& xml, ReelsComponent& reels,
                                 MachineInjector& machineInjector);

    IAnticipationComponent::ReelCompleteSignal signalAntcipationReelComplete;  // of every controller

    void createSubComponents();
    void addAnticipation(std::shared_ptr<IAnticipationComponent> anticipation);

    void loadResources(MachineResources& resources) override {
        tellAll(&IAnticipationComponent::loadResources, resources);
    }
    void initialise() override { tellAll(&IAnticipationComponent::initialise); }
    void clearResult() { tellAll(&IAnticipationComponent::clearResult); }
    void calculateAnticipationSymbols() { tellAll(&IAnticipationComponent::calculateAnticipationSymbols); }
    void reelSpinComplete(MachineReel& reel) { tellAll(&IAnticipationComponent::reelSpinComplete, reel); }
    void quickStop();
    void allReelsCompleted() { tellAll(&IAnticipationComponent::allReelsCompleted); }
    void tick(double dt) { tellAll(&IAnticipationComponent::tick, dt); }
    void destroy() override;

private:
    template <class F, class... Args>
    void tellAll(F operation, Args&... args) {
        for (std::size_t i = 0; i < _anticipationsList.size() && !_isDestroyed; ++i) {
            std::invoke(operation, *_anticipationsList[i], args...);
        }
    }

    const XmlMachineSettings& _xml;
    ReelsComponent& _reels;
    Injector& _injector;
    std::vector<std::shared_ptr<IAnticipationComponent>> _anticipationsList;
    bool _isDestroyed = false;
};

}  // namespace machine::component::anticipation
