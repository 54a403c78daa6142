#pragma once
#include "machine/fountain/MachinePrizeSymbol.h"

namespace machine::fountain {

// Gives prizes of a collection their pictures, which only the open machine has:
//
//     loader->symbols = {{.symbolId = 3, .machineId = machineId}};
//     loader->loadSpriteSheet();
class RequestDialogMachinePrizeSymbolLoader : public Object {
public:
    explicit RequestDialogMachinePrizeSymbolLoader(int machineId, unsigned width = 50, unsigned height = 50)
        : machineId(machineId), _width(width), _height(height) {}

    Signal<RequestDialogMachinePrizeSymbolLoader&> signalTexturesLoaded;  // a given name, which nobody hears

    void loadSpriteSheet();

    const int machineId;
    std::vector<MachinePrizeSymbol> symbols;

private:
    const unsigned _width;
    const unsigned _height;
};

}  // namespace machine::fountain
