#pragma once
#include "main/chests/models/ChestsModel.h"
#include "main/chests/views/ChestsPanelTile.h"
#include "main/ui/panels/BasePanel.h"
#include "main/ui/panels/hud/HudControls.h"
#include "main/ui/panels/tip/infoballoon/InfoBalloon.h"
#include "platform/Loop.h"

namespace client::chests::views {

// The tray with the player's prize boxes, over the lobby and every machine. It is hidden until somebody asks for it.
class ChestsPanel : public ui::panels::BasePanel {
public:
    ChestsPanel(std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme);

    Signal<int> signalTileTouched;  // with the slot of a box
    Signal<> signalAttemptHide;     // the player wants it closed
    Signal<> signalPostClosed;      // a moment after it was hidden: the tap that did it is over

    void show() override;
    void hide() override;
    void resize();  // the screen has another shape
    void placeOver(bool isMachineOpen);
    void updateChestsData(const ChestsModel& model);
    void updateGemsAmount(double gems);
    void darkenAllButFirst();
    void disableSlotsOnSpin();  // what unlocks or is ready turns grey, and can't be touched
    void enableSlotsOnSpin();
    void doBurstTileByID(int slotId) { _tiles[static_cast<std::size_t>(slotId)]->triggerBurst(); }
    Point getTilePointByID(int slotId) const;  // the middle, on the screen
    void tick(double dt);

protected:
    void setUp() override;

private:
    std::shared_ptr<UIObject> createGemsField();
    std::shared_ptr<UIObject> createTiles();
    void tileTouchedH(int slotId);

    const std::shared_ptr<TextureGroup> _textureGroup;
    const IThemeHelper& _theme;
    const std::shared_ptr<UIBox> _outside = create<UIBox>();
    const std::shared_ptr<UIBox> _frame = create<UIBox>();
    const IThemeHelper::Text _gems;
    const std::shared_ptr<IButton> _closeButton;
    std::array<std::shared_ptr<ChestsPanelTile>, ChestsModel::SLOTS> _tiles;
    const HudControl _achievements;
    std::shared_ptr<ui::panels::tip::infoballoon::InfoBalloon> _balloon;
    TrayAnimators _animators;
    platform::Timer _postCloseTimer;
};

}  // namespace client::chests::views
