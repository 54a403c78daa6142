#pragma once
#include "machine/IMachineComponent.h"

namespace machine::component::bonus {

// The stage that shows off the bonus symbols before their game starts.
class BonusComponent : public IMachineComponentTickable {
public:
    BonusComponent(const MachineSettings& settings, const SpinResultComponent& result,
                   ISymbolHighlightComponent& highlight)
        : _settings(settings), _result(result), _highlight(highlight) {}

    Signal<> signalBonusShown;

    void showBonus(double seconds);
    void tick(double dt) override;

private:
    const MachineSettings& _settings;
    const SpinResultComponent& _result;
    ISymbolHighlightComponent& _highlight;
    std::optional<TickDelay> _wait;
};

}  // namespace machine::component::bonus
