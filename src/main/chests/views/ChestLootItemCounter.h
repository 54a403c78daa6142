#pragma once
#include "main/theming/IThemeHelper.h"

namespace client::chests::views {

// How many things are still in the box. It fades in, and pulses with each that comes out.
class ChestLootItemCounter : public UIBox {
public:
    ChestLootItemCounter(int items, const std::shared_ptr<TextureGroup>& textureGroup, const IThemeHelper& theme);

    void pulse();
    void tick(double dt);

protected:
    void setUp() override;

private:
    int _items;
    const std::shared_ptr<UIQuad> _background;
    const std::shared_ptr<UIQuad> _bright;
    const IThemeHelper::Text _number;
    std::optional<GameTween> _pulse;
};

}  // namespace client::chests::views
