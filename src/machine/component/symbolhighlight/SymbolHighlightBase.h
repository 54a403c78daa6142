#pragma once
#include "machine/ReelState.h"
#include "machine/component/symbolhighlight/ISymbolHighlightComponent.h"
#include "machine/resultdisplay/SymbolAnimation.h"

namespace machine::component::symbolhighlight {

// What both ways to highlight share: which cells a line has, which animation a cell gets, the lockout and the pause.
// They show what most other components hold, and some of those use them: so they reach them through the machine.
class SymbolHighlightBase : public ISymbolHighlightComponent {
public:
    void setHighlightLockout(int reel, int row, bool locked) override;
    void clearHighlightLockout() override { _lockedOut.clear(); }
    void drawStack(const std::string& /*stackId*/, int /*reel*/) override {}
    void spinRequestComplete() override {}
    void pause(bool paused) override { _isPaused = paused; }

protected:
    explicit SymbolHighlightBase(MachineBase& machine) : _machine(machine) {}

    static void play(SoundItem* sound);

    MachineLine* getLine(const LineResult& result) const;  // null if the machine has no such line
    Cells getCells(const LineResult& result) const;
    const MachineSymbol* getSymbol(Cell cell) const;                   // that pays there; null if unknown
    std::shared_ptr<SymbolAnimation> getSymbolMovie(Cell cell) const;  // a new one; null for an unknown symbol
    bool isLockedOut(Cell cell) const { return _lockedOut.contains({cell.reel, cell.row}); }

    MachineBase& _machine;
    bool _isPaused = false;

private:
    std::set<std::pair<int, int>> _lockedOut;
};

}  // namespace machine::component::symbolhighlight
