#pragma once
#include "main/shop/models/ShopModel.h"
#include "main/shop/views/ShopPage.h"

namespace client::shop::views {

// Prize boxes for gems. One that is bought never enters the tray: it opens at once.
class TabPageChests : public ShopPage {
public:
    TabPageChests(const ShopModel& model, EventDispatcher& eventBus);

    void activate() override;

protected:
    std::shared_ptr<UIObject> createNote() override;
    void tileClickedH(std::size_t index) override;

private:
    std::shared_ptr<ShopTile> createTile(const ChestVO& box) const;

    const std::vector<ChestVO> _boxes;
    EventDispatcher& _eventBus;
};

}  // namespace client::shop::views
