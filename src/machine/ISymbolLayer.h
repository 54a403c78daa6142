#pragma once
#include "machine/Forward.h"

namespace machine {

// A layer of symbols, as one that covers some of its cells sees it.
class ISymbolLayer {
public:
    virtual ~ISymbolLayer() = default;

    virtual void showAt(int reelId, int rowId) = 0;
    // `display` is what covers the cell.
    virtual void hideAt(int reelId, int rowId, bool hideBg, const std::shared_ptr<Display2d>& display = nullptr) = 0;
    virtual void showAll() = 0;
};

}  // namespace machine

using machine::ISymbolLayer;
