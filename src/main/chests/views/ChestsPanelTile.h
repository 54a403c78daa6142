/*
 * Declares one place of the tray, which owns the view for its slot's state and a burst of stars,
 * and reports clicks with its slot number.
 */
#pragma once
#include "main/chests/views/ChestsPanelTileStates.h"
#include "main/ui/dialogs/spinwin/StarBurstManager.h"

namespace client::chests::views {

// One place of the tray.
class ChestsPanelTile : public UIBox {
public:
    ChestsPanelTile(int slotId, std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme);

    Signal<int> signalTouched;  // with its slot

    void setState(const ChestSlotVO& slot, int bakingSlot);
    // An empty place answers without asking its view.
    bool isClickable() const { return !_slot.isEmpty() && !_view->isDisabled(); }
    // This and enableSlotOnSpin need a view, so setState must have run at least once.
    void disableSlotOnSpin() { _view->disable(); }
    void enableSlotOnSpin() { _view->enable(); }
    void triggerBurst();
    void tick(double dt, const TrayAnimators& shared);

protected:
    void setUp() override;

private:
    std::shared_ptr<BaseChestsPanelTileState> createView() const;
    void playChange(ChestSlotStateTypesEnum before) const;

    const int _slotId;
    const std::shared_ptr<TextureGroup> _textureGroup;
    const IThemeHelper& _theme;
    ChestSlotVO _slot;  // as it is shown
    std::shared_ptr<BaseChestsPanelTileState> _view;
    StarBurstManager _burst;
};

}  // namespace client::chests::views
