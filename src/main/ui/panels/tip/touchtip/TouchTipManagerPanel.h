#pragma once
#include "main/ui/panels/tip/touchtip/TouchTipManager.h"

namespace client::ui::panels::tip::touchtip {

// Answers a tap with a short message, one at a time.
class TouchTipManagerPanel : public TouchTipManager {
public:
    TouchTipManagerPanel();
    ~TouchTipManagerPanel() override;

    // Centred on `position` as far as the screen allows, for `time` seconds.
    void openTip(Point position, const std::string& message, double time = 1, double fontSize = 16);
    void openTip(const std::string& message, double time = 1, double fontSize = 16);  // in the middle of the screen

private:
    const std::shared_ptr<TextureGroup> _textureGroup;
};

}  // namespace client::ui::panels::tip::touchtip
