#pragma once
#include "main/ui/panels/coinswarm/IconSwarmItem.h"

namespace client::ui::panels::coinswarm {

// Shrinks and turns once on a curve from its start to the balance.
class IconSwarmCoin : public IconSwarmItem {
public:
    IconSwarmCoin(std::shared_ptr<CoreTexture> texture, Point start, Point target, double delay, std::int64_t amount);

    void destroy() override;

protected:
    void pose(double age) override;

    const std::int64_t _amount;

private:
    const Point _start;
    const Point _target;
    const double _startAngle;
    const double _turn;
};

}  // namespace client::ui::panels::coinswarm
