#pragma once
#include "machine/Forward.h"

namespace machine::component::prize {

// Opens the prize wheel on the prize of the current result.
class PrizeWheelController : public Object {
public:
    PrizeWheelController(const MachineSettings& settings, SpinResultComponent& spinResult,
                         SymbolSfxComponent& symbolSfx)
        : _settings(settings), _spinResult(spinResult), _symbolSfx(symbolSfx) {}

    void setup(MachineSymbolList& symbolList, std::vector<int> prizeSymbolList, int machineId);
    std::shared_ptr<DisplayDialog> openPrizeWheel(int prizeRow);

private:
    const MachineSettings& _settings;
    SpinResultComponent& _spinResult;
    SymbolSfxComponent& _symbolSfx;

    MachineSymbolList* _symbolList = nullptr;
    std::vector<int> _prizeSymbolList;
    int _machineId = 0;
};

}  // namespace machine::component::prize
