/*
 * Builds the page of one tier: a line of text above a row of tiles, one for each kind of box that
 * holds prizes there. createContent() looks up each known type among the page's boxes and hands
 * the type and its count to a TierPerkTile, which stacks name, picture and number.
 */
#include "main/leaderboard/views/TierSubpage.h"

#include "main/Core.h"

namespace client::leaderboard::views {

TierPerkTile::TierPerkTile(std::string_view boxType, int prizes, const std::shared_ptr<TextureGroup>& textureGroup,
                           const IThemeHelper& theme, bool isNamed) {
    theme.uiObjectStylerFactory().produceAndStyleByContext(*this, UIObjectIDs::TIER_PERK_TILE_VBOX, {});
    if (isNamed) {
        addChild(theme.text(textureGroup, Core::localString->load(ChestTypes::getShortNameByType(boxType)),
                            TextStyleIDs::TIERPERKTILE_BOX_NAME_TEXT));
    }
    // The type completes the picture's name, so each type shown needs a picture under that prefix.
    // A string_view can't be joined with + here, hence the copy into a string.
    addChild(with(theme.styled(create<UIBox>(), UIObjectIDs::TIER_PERK_ICON_UIBOX),
                  {theme.picture("chests." + std::string(boxType))}));
    addChild(
        with(theme.styled(create<UIHBox>(), UIObjectIDs::TIER_PERK_INFO_HBOX),
             {theme.picture("stickers.iconall", UIObjectIDs::TIER_PERK_STICKERS_UIQUAD),
              theme.text(textureGroup, std::to_string(prizes), TextStyleIDs::CHESTS_PANEL_BASE_TILE_STATE_INFO_TEXT)}));
}

// Kinds without a number for this tier hold no prizes, or the same in all.
void TierSubpage::createContent() {
    const auto tiles = _themeHelper.styled(create<UIHBox>(), UIObjectIDs::TABPAGEPERKS_TIERS_WRAPPER_UIHBOX);
    // Going through ALL instead of _boxes gives the tiles one fixed order, however the boxes were
    // delivered. If a type occurs twice, the first box counts.
    for (const std::string_view type : ChestTypes::ALL) {
        const auto box = std::ranges::find(_boxes, type, &ChestVO::type);
        if (box == _boxes.end()) continue;
        const int prizes = box->stickersInTier(_tier.index());
        // Counts of 3, 0 and 5 make two tiles. They are named, as isNamed keeps its default.
        if (prizes > 0) tiles->addChild(create<TierPerkTile>(type, prizes, _subpageTextureGroup, _themeHelper));
    }
    const auto words = _themeHelper.text(
        _subpageTextureGroup, Core::localString->load("The number of prizes in each box depends on the tier."),
        TextStyleIDs::LEADERBOARD_PERKS_SUBPAGE_REGULAR_TEXT);
    _contentWrapper->addChild(with(create<UIVBox>(), {words, tiles}));
    updateContentsScale();
}

}  // namespace client::leaderboard::views
