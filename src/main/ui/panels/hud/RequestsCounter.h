#pragma once
#include "main/ui/panels/hud/HudControls.h"

namespace client::ui::panels::hud {

// How much waits in the inbox. Whatever comes makes it hop until the player has looked.
class RequestsCounter : public UIBox {
public:
    explicit RequestsCounter(const HudParts& parts);

    void setActive(bool active);            // false: grey
    void startAnim(bool hasDelay = false);  // it hops until the player has looked
    void finishAnim() { _isSeen = true; }
    void tick(double dt);

protected:
    void setUp() override;

private:
    void update();
    void arrivedH();

    const std::shared_ptr<CoreTexture> _bright;
    const std::shared_ptr<UIQuad> _background;
    const IThemeHelper::Text _number;
    int _count = 0;
    std::optional<double> _hopTime;
    bool _isSeen = false;
};

}  // namespace client::ui::panels::hud
