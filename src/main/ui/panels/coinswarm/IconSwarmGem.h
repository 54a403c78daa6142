#pragma once
#include "main/ui/panels/coinswarm/Balances.h"
#include "main/ui/panels/coinswarm/IconSwarmCoin.h"

namespace client::ui::panels::coinswarm {

// Flies as a coin does.
class IconSwarmGem : public IconSwarmCoin {
public:
    using IconSwarmCoin::IconSwarmCoin;

    void destroy() override { Balances::addGems(_amount); }
};

}  // namespace client::ui::panels::coinswarm
