#pragma once
#include "main/Words.h"
#include "main/shop/ShopPages.h"
#include "main/shop/views/ShopTile.h"

namespace client::shop::views {

// One page of the shop: a row of tiles under a line of text. A page makes its tiles anew whenever it comes to the
// front, since prices and offers may have changed.
class ShopPage : public UIBox {
public:
    struct Tab {
        std::string_view id;
        const char* name = nullptr;  // of the page's tab, if it has one
        std::string_view icon = {};  // of SpecialisedButtonTypes
    };

    explicit ShopPage(const Tab& itsTab);

    void initialise(const IThemeHelper& theme, std::shared_ptr<TextureGroup> textureGroup);
    void setRoom(double width, double height);
    virtual void activate() = 0;
    virtual void destroy() {}  // the shop ends

    Signal<> signalLeave;  // it has opened something in place of the shop

    const Tab tab;

protected:
    using Item = std::shared_ptr<UIObject>;  // an empty one is left out
    using Items = std::initializer_list<Item>;

    virtual std::shared_ptr<UIObject> createNote() { return nullptr; }  // over the tiles
    virtual std::shared_ptr<UIObject> createFoot() { return nullptr; }  // under them
    virtual void tileClickedH(std::size_t index) = 0;

    static constexpr std::size_t TILES = 6;  // narrow ones, side by side
    static constexpr std::string_view WIDE_PRICE = "ShopTile_widePrice";

    // The pieces of a tile; the rows of their ids say where they stand.
    Item text(const std::string& label, std::string_view id) const;
    Item row(std::string_view id, const Items& items) const;
    Item picture(const std::string& textureId, std::string_view id) const;
    Item price(const Items& items, std::string_view id = UIObjectIDs::SHOP_TILE_BOTTOM_FIELD_HBOX) const;  // on gold
    Item tag(const char* name, const char* label) const;
    Item light() const;  // around a wide one
    std::shared_ptr<ShopTile> tile(const char* background, std::string_view id, const Items& items) const;
    void showTiles(std::vector<std::shared_ptr<ShopTile>> tiles, std::string_view rowId);
    void showOverTiles(Item strip);  // in place of the last one; before the tiles, which take the room that is left

    const IThemeHelper* _theme = nullptr;
    std::shared_ptr<TextureGroup> _textureGroup;

private:
    void fitIn();

    const std::shared_ptr<UIVBox> _content = create<UIVBox>();
    const std::shared_ptr<UIHBox> _row = create<UIHBox>();
    Item _strip;
    std::vector<std::shared_ptr<ShopTile>> _tiles;
};

}  // namespace client::shop::views
