#pragma once
#include "machine/IMachineComponent.h"
#include "machine/LineResult.h"

namespace machine::component::symbolhighlight {

// Shows winning lines and feature symbols over the reels. Whoever starts a new display calls clearResult() first.
class ISymbolHighlightComponent : public IMachineComponentTickable {
public:
    // The symbols of a feature: each cell, and then the group, whose symbol gives the sound.
    virtual void showCurrentSymbolAt(int reel, int row, bool hideReelSymbol = true, int symbolId = -1) = 0;
    virtual void startGroupDisplay(int symbolId = 0) = 0;

    // A cell that is locked out shows something of its own, which lines leave alone.
    virtual void setHighlightLockout(int reel, int row, bool locked) = 0;
    virtual void clearHighlightLockout() = 0;

    virtual void showLineResult(const LineResult& result, bool still, SoundItem* winSfx = nullptr,
                                SoundItem* comboSfx = nullptr) = 0;
    virtual void renderLines(std::span<const LineResult> results) = 0;
    virtual void showAllLineResultAnimated(SoundItem* winSfx = nullptr, SoundItem* comboSfx = nullptr) = 0;
    virtual void drawStack(const std::string& stackId, int reel) = 0;  // a movie of the atlas, over the whole reel
    virtual void clearResult() = 0;

    virtual void spinRequestComplete() = 0;
    virtual void pause(bool paused) = 0;
};

}  // namespace machine::component::symbolhighlight
