#pragma once
#include "machine/Forward.h"

namespace client::doubleyourwin::models {
class DoubleYourWinModel;
}

namespace client::doubleyourwin::views {

// DOUBLE!, which pops up in a machine's HUD soon after the reels have stopped on a win that may be gambled.
class DoubleYourWinHudButton : public UIBox {
public:
    DoubleYourWinHudButton(const models::DoubleYourWinModel& model, const MachineBase& machine,
                           std::shared_ptr<TextureGroup> textureGroup)
        : UIBox(nullptr, "DoubleButton"), _model(model), _machine(machine), _textureGroup(std::move(textureGroup)) {}

    Signal<> tapped;

    void tick(double dt);

protected:
    void setUp() override;

private:
    bool shouldShow() const;

    const models::DoubleYourWinModel& _model;
    const MachineBase& _machine;
    const std::shared_ptr<TextureGroup> _textureGroup;
    std::shared_ptr<AtlasAnimation2d> _animation;
    std::shared_ptr<UIBox> _text;
    std::optional<GameTween> _textScale;
    bool _isWinTold = false;
};

}  // namespace client::doubleyourwin::views
