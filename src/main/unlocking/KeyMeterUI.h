#pragma once
#include "main/theming/IThemeHelper.h"
#include "main/ui/panels/tip/mousetip/MouseTipItem.h"
#include "zel/layout/MediatedUIBox.h"

namespace client::unlocking {

// Shows how many keys the player has, and lets one fly from there to a lock.
class KeyMeterUI : public zel::layout::MediatedUIBox {
public:
    KeyMeterUI(std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme)
        : MediatedUIBox(nullptr, "KeyMeter"), _textureGroup(std::move(textureGroup)), _theme(theme) {}

    void setMeter(int value);
    void sendKeyToPoint(Point machineToUnlockUIPosition);  // on the screen
    void tick(double dt);
    void destroy() override;

    Signal<> signalKeySentToPostion;

protected:
    void setUp() override;

private:
    const std::shared_ptr<TextureGroup> _textureGroup;
    const IThemeHelper& _theme;
    IThemeHelper::Text _txt;
    std::shared_ptr<ui::panels::tip::mousetip::MouseTipItem> _tooltip;
    std::shared_ptr<UIQuad> _key;
    std::shared_ptr<Quad2d> _spawnKey;
    Point _flightEnd;                  // within the meter
    std::optional<GameTween> _flight;  // from 0 to 1
};

}  // namespace client::unlocking
