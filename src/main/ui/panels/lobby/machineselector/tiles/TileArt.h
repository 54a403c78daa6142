/*
 * Stacks a machine's picture and a nine-slice frame in a box of fixed size, the frame added last
 * so that it covers the picture's edges.
 */
#pragma once
#include "main/theming/IThemeHelper.h"
#include "main/ui/panels/lobby/machineselector/tiles/ILobbyItem.h"

namespace client::ui::panels::lobby::machineselector::tiles {

// The picture of a tile in its gold frame.
class TileArt : public UIBox {
public:
    // For the id name "abc" this gives "machine.abc.LobbyTile".
    static std::string textureIdOf(const std::string& machineIdName) {
        return "machine." + machineIdName + ".LobbyTile";
    }

    TileArt(const IThemeHelper& theme, const std::string& textureId) : _picture(theme.picture(textureId)) {}

protected:
    void setUp() override {
        setFixedSize(168, 88);
        // In a box of 168 by 88 the picture of 160 by 79 leaves 4 at either side and 9 in height
        // to share above and below.
        _picture->setFixedSize(ILobbyItem::ITEM_WIDTH, ILobbyItem::ITEM_HEIGHT);
        _picture->attachCenterV(-0.75);  // the frame has its shadow below
        addChild(_picture);
        addChild(IThemeHelper::nineSlice("lobby.tileAssets.tileFrame", 15));
    }

private:
    const std::shared_ptr<UIQuad> _picture;
};

}  // namespace client::ui::panels::lobby::machineselector::tiles
