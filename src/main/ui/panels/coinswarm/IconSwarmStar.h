#pragma once
#include "main/ui/panels/coinswarm/IconSwarmItem.h"

namespace client::ui::panels::coinswarm {

// Experience on its way: it swells as it climbs past its target, and drops into it.
class IconSwarmStar : public IconSwarmItem {
public:
    IconSwarmStar(std::shared_ptr<CoreTexture> texture, Point start, Point target, double delay, std::int64_t amount);

    bool isSlowState() const override { return _way > 0.9; }
    void destroy() override;

protected:
    void pose(double age) override;

private:
    const Point _start;
    const Point _control;
    const Point _target;
    const std::int64_t _amount;
    double _way = 0;  // along its curve, from 0 to 1
};

}  // namespace client::ui::panels::coinswarm
