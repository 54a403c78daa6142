#pragma once
#include "main/vip/VIPTable.h"

namespace client::vip {

// The player's rank: what he still needs for the next one, the table of all, and his points.
class VIPStatus : public UIVBox {
public:
    VIPStatus(const VIPStatusViewModel& status, const IThemeHelper& theme,
              const std::shared_ptr<TextureGroup>& textureGroup, double width);

    void tick(double dt) { _table->tick(dt); }

private:
    const std::shared_ptr<VIPTable> _table;
};

}  // namespace client::vip
