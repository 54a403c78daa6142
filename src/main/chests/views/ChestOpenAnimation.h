#pragma once
#include "main/chests/views/ChestLootItemCounter.h"
#include "main/ui/components/GlowParticle.h"
#include "zel/anim/Timeline.h"

namespace client::chests::views {

// A box falls in, squeezes and springs open; it hops with each thing that it hands out, and shines until it is empty.
// It stands about the middle of the screen.
class ChestOpenAnimation : public UIBox {
public:
    ChestOpenAnimation(std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme, std::string boxType,
                       int items);

    Signal<> openChestSignal;               // the lid is up
    Signal<> introAnimationCompleteSignal;  // it stands still

    void hop();
    void showNextItem(int itemsLeft, bool isCoins);
    void tick(double dt);

protected:
    void setUp() override;

private:
    void place(double y, double scaleX, double scaleY);
    void squeezeH();
    void openH();
    void shine();
    void breathe();
    void tickSparks(double dt);

    const std::shared_ptr<TextureGroup> _textureGroup;
    const IThemeHelper& _theme;
    const std::string _boxType;
    int _itemsLeft;

    const std::shared_ptr<UIBox> _box = create<UIBox>();
    const std::shared_ptr<UIBox> _shadow = create<UIBox>();
    const std::shared_ptr<UIQuad> _closed;
    const std::shared_ptr<UIQuad> _opened;
    const std::shared_ptr<UIQuad> _light;
    std::array<std::shared_ptr<ui::components::ChestGlowParticleEngine2d>, 2> _sparks;
    std::shared_ptr<ui::components::ChestGlowParticleEngine2d> _coins;
    std::shared_ptr<ChestLootItemCounter> _counter;

    Timeline _motion;  // of the box
    Timeline _glow;    // of its light
    bool _isOpen = false;
};

}  // namespace client::chests::views
