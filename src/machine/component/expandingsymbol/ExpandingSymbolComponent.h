#pragma once
#include "machine/IMachineComponent.h"
#include "machine/resultdisplay/SymbolOverlay.h"

namespace machine::component::expandingsymbol {

// Lets a stack of one symbol that takes part in a win grow into one tall symbol.
class ExpandingSymbolComponent : public IMachineComponentTickable {
public:
    struct Stack {
        int reel = 0;
        int row = 0;  // its top
        int length = 0;
        int symbol = 0;

        bool operator==(const Stack&) const = default;
    };

    ExpandingSymbolComponent(const MachineSettings& settings, ReelsComponent& reels, SpinResultComponent& spinResult,
                             MachineSymbolList& symbolList, ISymbolHighlightComponent& symbolHighlight,
                             MachineTextureGroup& textureGroup, DisplayComponent& display);

    Signal<> signalExpandComplete;  // all have grown; their loops play on until the next spin

    void initialise() override;
    void setPause(bool paused) { _paused = paused; }
    void startSpin();
    void processSpinResult();
    bool hasStack() const { return !_stacks.empty(); }
    const std::vector<Stack>& stacks() const { return _stacks; }
    void playExpanding();
    void tick(double dt) override;

    void replaceExpanded();  // still tall symbols, which roll away with the reels
    void replaceSingles();

private:
    std::optional<Stack> findStack(int symbol, int reel) const;
    void blankRows(const Stack& stack);

    const MachineSettings& _settings;
    ReelsComponent& _reels;
    SpinResultComponent& _spinResult;
    MachineSymbolList& _symbolList;
    ISymbolHighlightComponent& _symbolHighlight;
    MachineTextureGroup& _textureGroup;
    DisplayComponent& _display;

    const std::shared_ptr<SymbolOverlay> _overlay;
    std::vector<Stack> _stacks;
    bool _paused = false;
};

}  // namespace machine::component::expandingsymbol
