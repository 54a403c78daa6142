#pragma once
#include "main/chests/models/FreeChestsModel.h"
#include "main/shop/views/balancebar/FreeChestAnimation.h"
#include "main/theming/IThemeHelper.h"

namespace client::shop::views::balancebar {

// The free box: a tap collects it once it is full, and until then it tells how long that takes.
class FreeBoxField : public UIBox {
public:
    FreeBoxField(const IThemeHelper& theme, std::shared_ptr<TextureGroup> textureGroup, const FreeChestsModel& model,
                 EventDispatcher& eventBus);

    void tick(double dt);

protected:
    void setUp() override;

private:
    void updateChests();
    void showReady();
    void showWait();
    void updateCoolDownLabel();
    void touchH(const SwipeEvent& event);

    const IThemeHelper& _theme;
    const std::shared_ptr<TextureGroup> _textureGroup;
    const FreeChestsModel& _model;
    EventDispatcher& _eventBus;
    IThemeHelper::Text _countDown;  // while it fills up
    std::shared_ptr<UIObject> _box;
    std::shared_ptr<Quad2d> _glow;  // while it is full
    FreeChestAnimation _bounce;
    GameTween _sweep;
    bool _isOpening = false;
};

}  // namespace client::shop::views::balancebar
