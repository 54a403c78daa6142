/*
 * Builds an advert tile from a picture that works as a button, a caption and an ad badge, and
 * passes clicks on to whoever listens.
 */
#include "main/ui/panels/lobby/machineselector/tiles/CrossPromoTileItem.h"

#include "main/Core.h"
#include "main/ui/panels/lobby/machineselector/tiles/TileArt.h"

namespace client::ui::panels::lobby::machineselector::tiles {

void CrossPromoTileItem::init() {
    const auto art = create<TileArt>(_theme, TileArt::textureIdOf(_themeData->getIdName()));
    art->id = "Advert_" + _themeData->getIdName();
    _button = create<BaseButton>(art->getDisplay());
    _button->soundEnabled(false);
    _button->signalClicked.add(this, [this] { signalClicked.dispatch(); });

    const auto caption = _theme.styled(create<UIHBox>(), UIObjectIDs::LOBBY_TILE_CROSSPROMO_UIHBOX);
    caption->addChild(
        _theme.text(_tileTextureGroup, Core::localString->load("PLAY ON"), TextStyleIDs::LOBBY_TILES_CROSSPROMO_TEXT));
    const std::string logo = "machine.CrossPromoLogo_" + _themeData->targetAppId;
    // The logo goes by the target app's id; without such a texture the caption holds the text
    // alone.
    if (_theme.globalGuiTextureGroup().getTextureId(logo, false)) {
        caption->addChild(_theme.picture(logo, UIObjectIDs::LOBBY_TILE_CROSSPROMO_LOGO_UIQUAD));
    }
    // Caption and badge follow the picture, so that they are drawn above it.
    with(_ui, {art, caption, _theme.picture("lobby.tileAssets.adbadge", UIObjectIDs::LOBBY_TILE_CROSSPROMO_AD)});
}

}  // namespace client::ui::panels::lobby::machineselector::tiles
