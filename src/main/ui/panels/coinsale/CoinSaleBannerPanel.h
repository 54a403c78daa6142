#pragma once
#include "main/ui/panels/coinsale/CoinSaleBasePanel.h"

namespace client::ui::panels::coinsale {

// A ribbon with the name of a coin sale, over the time that is left of it.
class CoinSaleBannerPanel : public CoinSaleBasePanel {
public:
    CoinSaleBannerPanel(std::shared_ptr<TextureGroup> textureGroup, std::shared_ptr<CoinSaleData> sale)
        : CoinSaleBasePanel(std::move(sale)), _textureGroup(std::move(textureGroup)) {}

protected:
    void setUp() override;
    void setTimeLeftText(double seconds) override;

private:
    const std::shared_ptr<TextureGroup> _textureGroup;
};

}  // namespace client::ui::panels::coinsale
