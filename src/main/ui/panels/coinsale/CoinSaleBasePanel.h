#pragma once
#include "main/common/purchasing/managers/coins/CoinSaleData.h"
#include "main/ui/panels/BasePanel.h"
#include "platform/Loop.h"

namespace client::ui::panels::coinsale {

// Counts a sale's time down while it is shown, and hides when the sale is over.
class CoinSaleBasePanel : public BasePanel {
public:
    explicit CoinSaleBasePanel(std::shared_ptr<CoinSaleData> sale)
        : BasePanel(create<UIBox>()), _sale(std::move(sale)) {}

    void show() override;
    void hide() override;

protected:
    void setUp() override;
    virtual void setTimeLeftText(double seconds);

    const std::shared_ptr<CoinSaleData> _sale;
    std::shared_ptr<UIText> _timeLeftText;  // a subclass makes it; without one nothing is counted

private:
    void timerH();

    platform::Timer _timer;
};

}  // namespace client::ui::panels::coinsale
