#pragma once
#include "main/common/purchasing/ItemBuyer.h"
#include "main/common/purchasing/managers/keys/KeysModel.h"
#include "main/piggybank/PBModel.h"
#include "main/providers/AdvertisingSDKModel.h"
#include "main/shop/views/ShopPage.h"

namespace client::shop::views {

// Coins in other ways: for a video, for signing in to the social network, for keys, and out of the piggy bank.
class TabPageExtras : public ShopPage {
public:
    TabPageExtras(const KeysModel& keys, const PBModel& piggyBank, const ItemBuyer& store,
                  const providers::AdvertisingSDKModel& videos);

    void activate() override;

protected:
    void tileClickedH(std::size_t index) override;

private:
    std::shared_ptr<ShopTile> createTile(std::int64_t coins, const char* icon, const Item& action) const;
    std::shared_ptr<ShopTile> createPiggyTile(const PBAccountVO& account);

    bool hasVideo() const;
    void watchVideo();
    void connect();
    void openPiggyBank();
    void tradeIn();

    const KeysModel& _keys;
    const PBModel& _piggyBank;
    const ItemBuyer& _store;
    const providers::AdvertisingSDKModel& _videos;
    std::vector<void (TabPageExtras::*)()> _actions;  // of the tiles
    bool _showsVideo = false;
    platform::Timer _mending;  // of the piggy bank
};

}  // namespace client::shop::views
