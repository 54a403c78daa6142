/*
 * Keeps the machine's prizes and id from setup, so that opening the wheel takes just the won
 * symbol and its row.
 */
#pragma once
#include "machine/MachineSymbol.h"

namespace machine::component::prize {

// Opens the prize wheel on a prize.
class PrizeWheelController : public Object {
public:
    PrizeWheelController(const MachineSettings& settings, SymbolSfxComponent& symbolSfx)
        : _settings(settings), _symbolSfx(symbolSfx) {}

    void setup(Symbols prizes, int machineId);
    std::shared_ptr<DisplayDialog> openPrizeWheel(const MachineSymbol& won, int prizeRow);

private:
    // Held by reference, so both must outlive this controller.
    const MachineSettings& _settings;
    SymbolSfxComponent& _symbolSfx;

    Symbols _prizes;
    int _machineId = 0;
};

}  // namespace machine::component::prize
