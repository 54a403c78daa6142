/*
 * Joins the text that the base class makes with a gem picture in one row, the text first. That
 * text starts empty, so setPrice has to be called before a price can be seen.
 */
#pragma once
#include "main/chests/views/FigureButton.h"

namespace client::chests::views {

// Opens a box that is still locked, for chips.
class OpenNowButton : public FigureButton {
public:
    OpenNowButton(const IThemeHelper& theme, std::shared_ptr<TextureGroup> textureGroup)
        : FigureButton(theme, std::move(textureGroup), "Open Now", TextStyleIDs::OPEN_NOW_BUTTON_PRICE_TEXT) {
        const auto gem = theme.picture("shop.ShopTileGem", UIObjectIDs::OPEN_NOW_BUTTON_GEM_UIQUAD);
        _ui->addChild(with(theme.styled(create<UIHBox>(), UIObjectIDs::OPEN_NOW_BUTTON_PRICE_HBOX), {_figure, gem}));
    }

    void setPrice(std::int64_t price) { _figure->setText(base::number::toText(price)); }
};

}  // namespace client::chests::views
