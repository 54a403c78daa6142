#pragma once
#include "machine/IMachineComponent.h"
#include "machine/ISymbolLayer.h"
#include "machine/ReelState.h"
#include "machine/component/lockedfreespin/LockedWildItem.h"
#include "machine/resultdisplay/SymbolOverlay.h"

namespace machine::component::lockedfreespin {

// The layer of locked wilds over the reels. Which cells are locked is the spin result's to say.
class LockedFreeSpinComponent : public IMachineComponentTickable, public ISymbolLayer {
public:
    LockedFreeSpinComponent(SpinResultComponent& spinResult, DisplayComponent& display, const MachineSettings& settings,
                            MachineTextureGroup& textureGroup);

    void intialise();
    void initialise() override { intialise(); }
    void initLockedWilds(const Cells& lockedWildPositions);
    void startSpin();
    void reelSpinComplete(MachineReel& reel);
    void clear();
    void tick(double dt) override;

    void hide();  // the whole layer
    void show();
    void hidePrizeReelLockedSymbols();  // those of the last reel, until showAll()
    std::shared_ptr<FrameMovie2d> getLockedWinMovie(int reelId, int rowId) const;  // none where no wild stands
    const std::vector<LockedWildItem>& items() const { return _items; }

    void showAll() override;
    void showAt(int reel, int row) override;
    void hideAt(int reel, int row, bool hideBg, const std::shared_ptr<Display2d>& display = nullptr) override;

private:
    const LockedWildItem* itemAt(int reel, int row) const;
    void addItem(int reel, int row);
    bool showsTrigger(int reel, int row) const;

    SpinResultComponent& _spinResult;
    DisplayComponent& _display;
    const MachineSettings& _settings;
    MachineTextureGroup& _textureGroup;

    const std::shared_ptr<SymbolOverlay> _overlay;
    std::vector<LockedWildItem> _items;
};

}  // namespace machine::component::lockedfreespin
