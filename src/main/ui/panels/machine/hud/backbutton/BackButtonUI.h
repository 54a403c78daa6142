#pragma once
#include "main/ui/buttons/IButton.h"
#include "zel/layout/MediatedUIBox.h"

namespace client::ui::panels::machine::hud::backbutton {

// HOME, the way back to the lobby. A padlock springs open on it when a machine can be unlocked there.
class BackButtonUI : public zel::layout::MediatedUIBox {
public:
    explicit BackButtonUI(const std::shared_ptr<TextureGroup>& textureGroup);

    Signal<> clicked;

    void animateLockHighlight();  // from then on, over and over
    void tick(double dt);

protected:
    void setUp() override;

private:
    const std::shared_ptr<IButton> _button;
    const std::shared_ptr<AtlasAnimation2d> _padlock;
};

}  // namespace client::ui::panels::machine::hud::backbutton
