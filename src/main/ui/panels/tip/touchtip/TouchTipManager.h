#pragma once
#include "main/ui/panels/BasePanel.h"
#include "main/ui/panels/tip/touchtip/ITouchTipItem.h"

namespace client::ui::panels::tip::touchtip {

// A layer of tips, each shown until it has ended.
class TouchTipManager : public BasePanel {
public:
    TouchTipManager() : BasePanel(create<UIBox>()) {}

    void clear();
    void tick(double dt);

protected:
    void add(std::shared_ptr<ITouchTipItem> tip);

private:
    std::vector<std::shared_ptr<ITouchTipItem>> _itemList;  // oldest first
};

}  // namespace client::ui::panels::tip::touchtip
