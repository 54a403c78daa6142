#pragma once
#include "main/ui/panels/tip/touchtip/ITouchTipItem.h"

namespace client::ui::panels::tip::touchtip {

// A message in a rounded box. It stays for its time and fades; a tap anywhere takes it away before.
class TouchTipItem : public Object, public ITouchTipItem {
public:
    TouchTipItem(const std::string& message, double time, TextureGroup& textureGroup, double fontSize = 16);

    bool tick(double dt) override;
    std::shared_ptr<UIBox> getUI() const override { return _chromeUI; }

private:
    void touchH(const SwipeEvent& event);

    const std::shared_ptr<UIBox> _chromeUI = create<UIBox>();
    double _timeLeft;  // seconds; negative while it fades
    bool _isTapped = false;
};

}  // namespace client::ui::panels::tip::touchtip
