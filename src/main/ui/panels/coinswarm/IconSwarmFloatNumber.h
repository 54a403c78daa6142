#pragma once
#include "main/ui/panels/coinswarm/IconSwarmItem.h"

namespace client::ui::panels::coinswarm {

// A text that rises from a point and fades.
class IconSwarmFloatNumber : public IconSwarmItem {
public:
    IconSwarmFloatNumber(TextureGroup& textureGroup, Point start, const std::string& message);

protected:
    void pose(double age) override;

private:
    const Point _start;
};

}  // namespace client::ui::panels::coinswarm
