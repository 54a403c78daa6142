#pragma once
#include "machine/IMachineComponent.h"

namespace machine::component::highlimit {

// Greets the player of a high-limit machine with the range of its bets.
class HighLimitComponent : public IMachineComponent {
public:
    explicit HighLimitComponent(const XmlMachineSettings& xml) : _xml(xml) {}

    void initialise() override;
    void link(MachineBase& machine);  // before that reports its load
    void destroy() override;
    bool isHighLimit() const { return _isHighLimit; }

    static std::shared_ptr<DisplayDialog> openWelcome(MachineBase& machine);

private:
    void loadCompleteH(MachineBase& machine);

    const XmlMachineSettings& _xml;
    std::weak_ptr<DisplayDialog> _welcome;
    bool _isHighLimit = false;
};

}  // namespace machine::component::highlimit
