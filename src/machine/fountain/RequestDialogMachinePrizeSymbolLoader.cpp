/*
 * Looks up each prize's symbol in the open machine and wraps its still picture in a quad of fixed
 * size.
 */
#include "machine/fountain/RequestDialogMachinePrizeSymbolLoader.h"

#include "machine/MachineBase.h"
#include "machine/MachineSymbolList.h"

namespace machine::fountain {

void RequestDialogMachinePrizeSymbolLoader::loadSpriteSheet() {
    const auto machine = MachineBase::open();
    for (MachinePrizeSymbol& prize : symbols) {
        const auto* const symbol = machine ? machine->getSymbolList().getMachineSymbolById(prize.symbolId) : nullptr;
        // Such a prize keeps the symboldQuad it had, and the signal still goes out at the end.
        if (!symbol || !symbol->getStatic()) continue;
        prize.symboldQuad = create<UIQuad>(GpuHelper::quad2dFromTexture(symbol->getStatic()));
        prize.symboldQuad->setFixedSize(_width, _height);
    }
    signalTexturesLoaded.dispatch(*this);
}

}  // namespace machine::fountain
