/*
 * Gathers the ways to get coins outside the ordinary packs and offers those that are open to the
 * player at the moment. Each activation builds the list anew: a tile and the method that answers
 * it are added in pairs, and a click finds its method by the index of the tile. Events from the
 * piggy bank and the offer manager repeat the activation while the page is visible. A timer keeps
 * the label of a broken piggy bank counting between these rebuilds.
 */
#include "main/shop/views/TabPageExtras.h"

#include "main/Core.h"
#include "main/data/UserData.h"
#include "main/offers/OfferManager.h"
#include "main/piggybank/PBAccountEvent.h"
#include "main/piggybank/PiggyBankDialogs.h"
#include "main/shop/ShopDialogs.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "zel/convert/TimeConvert.h"

namespace client::shop::views {

TabPageExtras::TabPageExtras(const KeysModel& keys, const PBModel& piggyBank, const ItemBuyer& store,
                             const providers::AdvertisingSDKModel& videos)
    : ShopPage({ShopPages::EXTRAS, "Extras", SpecialisedButtonTypes::ICON_TEXT_EXTRAS}),
      _keys(keys),
      _piggyBank(piggyBank),
      _store(store),
      _videos(videos) {
    const auto renew = [this] {
        // Events can arrive before the page has its theme, without which no tile can be made. A
        // hidden page is left as it is.
        if (_theme && getVisible()) activate();
    };
    Core::eventBus->add(piggybank::PBAccountEvent::UPDATED, this, renew);
    const auto videosH = [this, renew] {
        // Both signals lead here, and not each of them changes the answer. Comparing with what the
        // tiles now show avoids a needless rebuild.
        if (_showsVideo != hasVideo()) renew();
    };
    Core::offerManager->rewardVideosEnabledSignal.add(this, videosH);
    Core::offerManager->rewardVideoDisabledSignal.add(this, videosH);
}

bool TabPageExtras::hasVideo() const {
    return _videos.enableInShop && Core::offerManager->canWatchVideos();
}

void TabPageExtras::activate() {
    std::vector<std::shared_ptr<ShopTile>> tiles;
    // The old actions must go before new tiles are added, or the indices would point to methods of
    // the former list.
    _actions.clear();
    const auto word = [this](const std::string& label) { return text(label, TextStyleIDs::SHOP_TILE_PRICE_TEXT); };
    // Kept for the video signals, which compare against it. It has to be set at each rebuild, also
    // when there is no video.
    _showsVideo = hasVideo();
    if (_showsVideo) {
        tiles.push_back(createTile(Core::userData->getPlayerData().videoReward(), "Clapper", word(local("Watch"))));
        // Each block must add one action for its one tile, in the same order. If the video and
        // sign-in tiles are left out, the trade-in has index 0 in both lists.
        _actions.push_back(&TabPageExtras::watchVideo);
    }
    if (Core::isFbLoginEnabled && Core::localMode) {
        tiles.push_back(createTile(Core::bootVars["fbcc"].whole(), "FacebookLogof", word(local("Connect"))));
        _actions.push_back(&TabPageExtras::connect);
    }
    if (!_keys.keyTradeIns().empty()) {
        // Only the first trade-in gets a tile, and tradeIn() opens the first one too.
        const auto& offer = _keys.keyTradeIns().front();
        const auto keys = row("ShopTile_words",
                              {word(std::to_string(offer.keys)),
                               _theme->picture("shop.tabPageExtras.KeyIcon", "ShopTile_keyIcon"), word(local("Keys"))});
        tiles.push_back(createTile(offer.coins, "CoinsPile", keys));
        _actions.push_back(&TabPageExtras::tradeIn);
    }
    if (const PBAccountVO* const account = _piggyBank.getAccount()) {
        tiles.push_back(createPiggyTile(*account));
        _actions.push_back(&TabPageExtras::openPiggyBank);
    }
    showTiles(std::move(tiles), UIObjectIDs::TAB_PAGE_EXTRAS_TILES_HBOX);
}

// While it is mended, the price makes room for the time that this takes.
std::shared_ptr<ShopTile> TabPageExtras::createPiggyTile(const PBAccountVO& account) {
    const std::string price = _store.getFormattedPrice(*account.currentTier().pricePointToBreak);
    const auto label = _theme->text(_textureGroup, price, TextStyleIDs::SHOP_TILE_PRICE_TEXT);
    // Holds the label by shared pointer, so the timer's copy can still write to it after this
    // method has returned.
    const auto countDown = [this, label] {
        label->setText(
            zel::convert::TimeConvert::niceFormatTimeChar(static_cast<double>(_piggyBank.secondsUntilMended())));
    };
    // A rebuild makes a new label. Without the stop, a timer from the last one would go on writing
    // to the old label, even once the bank is whole again.
    _mending.stop();
    if (account.coolDown) {
        // The first call puts the time in place at once; otherwise the price would stand there
        // until the timer's first second is over.
        countDown();
        _mending.every(1s, countDown);
    }
    return createTile(account.balance, account.coolDown ? "PiggyBroken" : "Piggy", label);
}

std::shared_ptr<ShopTile> TabPageExtras::createTile(std::int64_t coins, const char* icon, const Item& action) const {
    // With zero coins or fewer the amount is left out, and the tile has just its picture and its
    // action.
    const Item amount = coins > 0
                            ? row(UIObjectIDs::SHOP_TILE_EXTRAS_TOP_FIELD_HBOX,
                                  {text(amountText(coins), TextStyleIDs::TAB_PAGE_EXTRAS_TILE_DESCRIPTION_GOLD_TEXT),
                                   _theme->picture("shop.tabPageCoins.Coin")})
                            : nullptr;
    return tile("Background_3", UIObjectIDs::TAB_PAGE_EXTRAS_ITEM,
                {light(), picture(std::string("shop.tabPageExtras.") + icon, UIObjectIDs::SHOP_TILE_ICON_UIQUAD),
                 amount, price({action}, WIDE_PRICE)});
}

void TabPageExtras::tileClickedH(std::size_t index) {
    (this->*_actions[index])();
}

void TabPageExtras::watchVideo() {
    Core::offerManager->showRewardedVideo(offers::VideoSources::SHOP);
}

void TabPageExtras::connect() {
    Dialog::openFBLoadingDialog();
    // Signing in also asks to leave the shop, unlike the other actions here, which only open
    // something over it.
    signalLeave.dispatch();
}

void TabPageExtras::openPiggyBank() {
    Dialog::openPiggyBank();
}

void TabPageExtras::tradeIn() {
    Dialog::openKeyTradeIn(_keys.keyTradeIns().front());
}

}  // namespace client::shop::views
