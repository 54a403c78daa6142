#pragma once
#include "machine/IMachineComponent.h"
#include "machine/LineResult.h"
#include "machine/component/symbolsfx/ComboWildSound.h"

namespace machine::component::fiverow {

// The stage that shows off the line of a five in a row, after its announcement.
class FiveRowComponent : public IMachineComponentTickable {
public:
    FiveRowComponent(const MachineSettings& settings, ISymbolHighlightComponent& highlight, SymbolSfxComponent& sounds)
        : _settings(settings), _highlight(highlight), _symbolSfx(sounds) {}

    Signal<> signalFiveRowShown;

    void loadResources(MachineResources& resources) override;
    void showFiveRow(const LineResult& result, double seconds);
    void clear() { _wait.reset(); }  // no signal follows
    void tick(double dt) override;

private:
    const MachineSettings& _settings;
    ISymbolHighlightComponent& _highlight;
    SymbolSfxComponent& _symbolSfx;
    symbolsfx::ComboWildSound _comboWild;
    std::optional<TickDelay> _wait;
};

}  // namespace machine::component::fiverow
