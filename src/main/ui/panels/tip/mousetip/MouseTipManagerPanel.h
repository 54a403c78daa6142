#pragma once
#include "main/ui/panels/BasePanel.h"
#include "main/ui/panels/tip/mousetip/MouseTipItem.h"

namespace platform::window {
struct PointerEvent;
}

namespace client::ui::panels::tip::mousetip {

// The layer of the tooltips. It holds each until that has ended, and shows one at a time, up to the next press.
class MouseTipManagerPanel : public BasePanel {
public:
    MouseTipManagerPanel();

    std::shared_ptr<MouseTipItem> addMouseTip(std::shared_ptr<MouseTipItem> toolTip);
    void closeActiveTip();
    void tick(double dt);

private:
    void rollOverH(MouseTipItem& toolTip);
    void rollOutH();
    void stagePointerH(const platform::window::PointerEvent& event);
    void release(const std::shared_ptr<MouseTipItem>& toolTip);

    MouseTipItem::Look _look;
    std::vector<std::shared_ptr<MouseTipItem>> _itemList;
    std::shared_ptr<MouseTipItem> _pending;
    std::shared_ptr<MouseTipItem> _shown;
    double _delayTime = 0;  // seconds since the pending one was asked for
};

}  // namespace client::ui::panels::tip::mousetip
