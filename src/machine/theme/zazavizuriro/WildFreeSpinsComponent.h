#pragma once
#include "machine/MachineSymbolData.h"
#include "machine/component/freespins/FreeSpinsComponent.h"
#include "machine/component/symbolhighlight/ISymbolHighlightComponent.h"
#include "machine/settings/MachineSettings.h"

namespace machine::theme::zazavizuriro {

// Free spins that come out of a sack, with the voice of WEST.
class WildFreeSpinsComponent : public component::freespins::FreeSpinsComponent {
public:
    using FreeSpinsComponent::FreeSpinsComponent;

    void showFreeSpinSymbols(double delay) override {
        _symbolHighlight.clearResult();
        showSymbolsOfType(_settings.freeSpinSettings.symbols, true);
        _symbolHighlight.startGroupDisplay(MachineSymbolData::SRV_ID_BONUS);
        _cycleTimeLeft = delay;
    }
};

}  // namespace machine::theme::zazavizuriro
