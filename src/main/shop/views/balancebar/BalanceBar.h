#pragma once
#include "main/shop/views/balancebar/BalanceField.h"
#include "main/shop/views/balancebar/FreeBoxField.h"

namespace client::shop::views::balancebar {

// The strip under the shop's tabs. While the shop is open, all coins and gems fly there.
class BalanceBar : public UIBox {
public:
    static constexpr double HEIGHT = 48;

    BalanceBar(const FreeChestsModel& freeBox, TickProvider& ticks, EventDispatcher& eventBus)
        : UIBox(nullptr, "balanceBar"), _freeBoxModel(freeBox), _ticks(ticks), _eventBus(eventBus) {}

    void initialise(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup);
    void setWidth(double width);
    void takeSwarms();
    void releaseSwarms();

private:
    void tick(double dt);

    const FreeChestsModel& _freeBoxModel;
    TickProvider& _ticks;
    EventDispatcher& _eventBus;
    std::shared_ptr<UIQuad> _background;
    std::shared_ptr<FreeBoxField> _freeBox;
    std::shared_ptr<BalanceField> _gems;
    std::shared_ptr<BalanceField> _coins;
};

}  // namespace client::shop::views::balancebar
