/*
 * Sells up to three packs of keys for money, as long as the player still has locked games. The
 * constructor sorts and trims the packs, and activation turns them into tiles of the same order.
 * Once nothing is locked, the packs are dropped and a message takes their place; an unlocking
 * event brings this about while the page is open.
 */
#include "main/shop/views/TabPageKeys.h"

#include "main/Core.h"
#include "main/unlocking/MachineUnlockingEvent.h"

namespace client::shop::views {

TabPageKeys::TabPageKeys(const KeysModel& keys, const unlocking::UnlockingHelpers& unlocking, const ItemBuyer& store,
                         IPurchaseController& purchases)
    : MoneyPage({ShopPages::KEYS, "Keys", SpecialisedButtonTypes::ICON_TEXT_KEYS}, store, purchases),
      _unlocking(unlocking),
      _packs(keys.storeKeyPricePoints()) {
    constexpr std::size_t WIDE_TILES = 3;
    // Sort before the cut, so that the smallest packs are the ones kept: 50, 5, 20 and 10 keys
    // become 5, 10 and 20. Packs with equal numbers keep their order.
    std::ranges::stable_sort(_packs, {}, [](const auto& pack) { return pack->machineKeys; });
    _packs.resize(std::min(_packs.size(), WIDE_TILES));
    // The last spin may bring the level that opens the last game.
    Core::eventBus->add(unlocking::MachineUnlockingEvent::UPDATE, this, [this] {
        // While locks remain the tiles are still right, so nothing is rebuilt.
        if (_theme && getVisible() && !_unlocking.hasLocks()) activate();
    });
}

void TabPageKeys::activate() {
    constexpr const char* PICTURES[] = {"KeyRing", "KeyBunch", "KeyHeap"};
    std::vector<std::shared_ptr<ShopTile>> tiles;
    // This is for good: the list is filled only in the constructor.
    if (!_unlocking.hasLocks()) _packs.clear();  // the last game may have opened since the log-in
    if (_packs.empty()) {
        const auto message = create<UIVBox>();
        message->setGap(12);
        showOverTiles(with(message, {_theme->picture("shop.tabPageExtras.KeyHeap"),
                                     text(local("All games are open!"), "TabPageKeys_done")}));
    }
    for (const auto& pack : _packs) {
        const std::string amount = std::to_string(pack->machineKeys) + " " + local("Keys");
        // The number of tiles made so far picks the picture, from the ring to the heap. The
        // constructor's limit of three keeps it within PICTURES, so a higher limit needs more
        // pictures.
        tiles.push_back(tile(
            "Background_3", UIObjectIDs::TAB_PAGE_EXTRAS_ITEM,
            {light(),
             picture(std::string("shop.tabPageExtras.") + PICTURES[tiles.size()], UIObjectIDs::SHOP_TILE_ICON_UIQUAD),
             row(UIObjectIDs::SHOP_TILE_EXTRAS_TOP_FIELD_HBOX,
                 {text(amount, TextStyleIDs::TAB_PAGE_EXTRAS_TILE_DESCRIPTION_TEXT)}),
             price({text(priceOf(*pack), TextStyleIDs::SHOP_TILE_PRICE_TEXT)}, WIDE_PRICE)}));
    }
    showTiles(std::move(tiles), UIObjectIDs::TAB_PAGE_EXTRAS_TILES_HBOX);
}

void TabPageKeys::tileClickedH(std::size_t index) {
    buy(_packs[index], "KEY_SHOP_PURCHASE_SOURCE");
}

}  // namespace client::shop::views
