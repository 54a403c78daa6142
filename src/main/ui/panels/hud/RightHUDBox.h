#pragma once
#include "machine/Forward.h"

namespace client::ui::panels::hud {

// The column at the right of the reels. Beside three reels there is room for the paytable's button and the number of
// lines, and it stands in the middle of that room, smaller where that is narrow; else it keeps to the screen's edge.
class RightHUDBox : public UIBox {
public:
    RightHUDBox(std::shared_ptr<TextureGroup> textureGroup, const MachineBase& machine)
        : _textureGroup(std::move(textureGroup)), _machine(machine) {}

    Signal<> paytableButtonTappedSignal;

    void resizeH();

protected:
    void setUp() override;

private:
    bool hasThreeReels() const;
    void addPayTableButton();

    const std::shared_ptr<TextureGroup> _textureGroup;
    const MachineBase& _machine;
    const std::shared_ptr<UIVBox> _column = create<UIVBox>();
};

}  // namespace client::ui::panels::hud
