/*
 * Declares the sticker page, which draws its tiles from the shared shop model and listens on the
 * event bus for new offers and for the time left.
 */
#pragma once
#include "main/shop/events/ShopStickersTimerEvent.h"
#include "main/shop/models/ShopModel.h"
#include "main/shop/views/ShopPage.h"

namespace client::shop::views {

// The prize shop: stickers for gems, others every few hours.
class TabPageStickers : public ShopPage {
public:
    TabPageStickers(const ShopModel& model, EventDispatcher& eventBus);

    void activate() override;

protected:
    std::shared_ptr<UIObject> createNote() override;
    void tileClickedH(std::size_t index) override;

private:
    std::shared_ptr<ShopTile> createTile(const PurchaseStickersVO& offer, bool isBig) const;
    void timerH(const events::ShopStickersTimerEvent& event);

    // Read afresh at each use, so a tile's index holds only until the offers change and the tiles
    // are rebuilt.
    const ShopModel& _model;
    EventDispatcher& _eventBus;
    // Empty until createNote() has run; timerH() writes to it without a test, so it is subscribed
    // only after that.
    IThemeHelper::Text _countDown;
};

}  // namespace client::shop::views
