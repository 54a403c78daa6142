#pragma once
#include "machine/component/foreground/ForegroundComponent.h"

namespace machine::theme::dorezudazadov {

// The leaves that sweep over the machine before a round of free spins, and after it.
class DorezudAzadovForegroundComponent : public ForegroundComponent {
public:
    DorezudAzadovForegroundComponent(MachineBase& machine, EventDispatcher& eventBus)
        : ForegroundComponent(machine), _eventBus(eventBus) {}

    void loadResources(MachineResources& resources) override;
    void performAction(const std::string& actionId) override;
    void tick(double dt) override;
    void destroy() override;

    bool hasLeaves() const { return _leaves != nullptr; }

private:
    void sweepIn(bool endsFreeSpins);
    void sweepOut();
    void endFreeSpins();
    void removeLeaves();

    EventDispatcher& _eventBus;
    std::shared_ptr<AtlasAnimation2d> _leaves;
    std::shared_ptr<SoundItem> _transitionIn;
    std::shared_ptr<SoundItem> _transitionOut;
};

}  // namespace machine::theme::dorezudazadov
