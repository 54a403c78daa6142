#pragma once
#include "Vocabulary.h"

namespace client::ui::panels::machine::hud {

namespace backbutton {
class BackButtonUI;
}

// The buttons in the upper corners of a machine: the way home at the left, the settings at the right.
class MachineHudTop : public UIBox {
public:
    explicit MachineHudTop(std::shared_ptr<TextureGroup> textureGroup);

    UIBox& leftBox() const { return *_leftBox; }
    void tick(double dt);
    void destroy();

protected:
    void setUp() override;

private:
    std::shared_ptr<UIObject> createSettingsButton();

    const std::shared_ptr<TextureGroup> _textureGroup;
    const std::shared_ptr<UIVBox> _leftBox = create<UIVBox>();
    const std::shared_ptr<backbutton::BackButtonUI> _backButton;
};

}  // namespace client::ui::panels::machine::hud
