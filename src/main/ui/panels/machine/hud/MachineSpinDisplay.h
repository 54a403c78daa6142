#pragma once
#include "machine/Forward.h"
#include "main/ui/panels/BasePanel.h"
#include "zel/layout/core/TextLeaf.h"

namespace client::ui::panels::machine::hud {

// The band over the bottom bar that counts the free spins down. It is hidden while there are none.
class MachineSpinDisplay : public BasePanel {
public:
    MachineSpinDisplay(MachineBase& machine, const std::shared_ptr<TextureGroup>& textureGroup);

    void setFreeSpins(int freeSpins);
    void decrementFreeSpins();  // the number rolls down; after the last the band fades
    void setWidth(double width);
    void tick(double dt);

protected:
    void setUp() override;

private:
    using Text = std::shared_ptr<zel::layout::core::TextLeaf>;

    void updateLabel();
    void setRoll(double amount);

    MachineBase& _machine;
    const std::shared_ptr<UIQuad> _band;
    const Text _label;
    const Text _countText;
    const Text _rollText;  // the number before
    int _count = 0;
    std::optional<GameTween> _roll;
    std::optional<GameTween> _fade;
};

}  // namespace client::ui::panels::machine::hud
