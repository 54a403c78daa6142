/*
 * Stands in the lobby's grid for an advert, as an item that needs no updating between frames. The
 * advert's own data decides in isValid() whether it may appear, and init() should run only after
 * that. The box is made together with the object, so getUI() has something to return even before
 * init().
 */
#pragma once
#include "main/data/CrossPromoMachineThemeData.h"
#include "main/theming/IThemeHelper.h"
#include "main/ui/panels/lobby/machineselector/tiles/ILobbyItem.h"

namespace client::ui::panels::lobby::machineselector::tiles {

// The tile of a machine that is played in another app, marked as an advert.
class CrossPromoTileItem : public Object, public ILobbyItem {
public:
    CrossPromoTileItem(std::shared_ptr<data::CrossPromoMachineThemeData> themeData,
                       std::shared_ptr<TextureGroup> tileTextureGroup, const IThemeHelper& theme)
        : _themeData(std::move(themeData)), _tileTextureGroup(std::move(tileTextureGroup)), _theme(theme) {}

    bool isValid() const override { return _themeData->isVisibleInLobby(); }
    void init() override;
    std::shared_ptr<UIBox> getUI() const override { return _ui; }
    void tick(double) override {}
    // Empties the box but keeps it, so a row that still holds it is left with a blank object
    // rather than a dangling one.
    void destroy() override { _ui->removeChildren(); }

private:
    const std::shared_ptr<data::CrossPromoMachineThemeData> _themeData;
    const std::shared_ptr<TextureGroup> _tileTextureGroup;
    // Held by reference, so the theme helper must outlive the tile.
    const IThemeHelper& _theme;
    const std::shared_ptr<UIBox> _ui = create<UIBox>();
    std::shared_ptr<BaseButton> _button;
};

}  // namespace client::ui::panels::lobby::machineselector::tiles
