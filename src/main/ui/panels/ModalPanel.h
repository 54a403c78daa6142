#pragma once
#include "main/ui/panels/BasePanel.h"

namespace client::ui::panels {

// Dims the whole screen and takes its touches; panels inside it stand in the middle. It starts hidden.
class ModalPanel : public BasePanel {
public:
    ModalPanel() : BasePanel(create<UIBox>()) {}

    // Again whenever the group has been cleared.
    void init(TextureGroup& textureGroup);
    void resizeH();
    void showInternalPanel(BasePanel& panel);
    void removeInternalPanel(BasePanel& panel);  // hides the layer, whatever else is in it

protected:
    void setUp() override { hide(); }
    virtual std::shared_ptr<Quad2d> generateModalDisplay(TextureGroup& textureGroup);

    std::shared_ptr<Quad2d> _modalDisplay;
};

}  // namespace client::ui::panels
