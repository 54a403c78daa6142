/*
 * Keeps a dimmed quad of screen size behind the panels in its root box, and shows or hides that
 * layer as panels enter and leave.
 */
#include "main/ui/panels/ModalPanel.h"

#include "main/Core.h"

namespace client::ui::panels {

void ModalPanel::init(TextureGroup& textureGroup) {
    constexpr double DIMMING = 0.3;
    // A second init() must take out the former quad: two at 0.3 would together dim by about 0.51.
    if (_modalDisplay) _modalDisplay->removeSelf();
    _modalDisplay = generateModalDisplay(textureGroup);
    _modalDisplay->setAlpha(DIMMING);
    _modalDisplay->setTouch(true, true);
    // Index 0 puts the quad behind panels that are already there.
    getUI()->getContainer()->addChild(_modalDisplay, 0);
    resizeH();
}

std::shared_ptr<Quad2d> ModalPanel::generateModalDisplay(TextureGroup& textureGroup) {
    return GpuHelper::colorQuad(textureGroup, 0x000000);
}

void ModalPanel::resizeH() {
    // Before init() there is no quad, but the box still gets its size.
    if (_modalDisplay) _modalDisplay->setDimensions(Core::screenWidth, Core::screenHeight);
    getUI()->setFixedSize(Core::screenWidth, Core::screenHeight);
}

void ModalPanel::showInternalPanel(BasePanel& panel) {
    show();
    getUI()->addChild(panel.getUI());
}

void ModalPanel::removeInternalPanel(BasePanel& panel) {
    hide();
    // The panel may not be in here, as when it is hidden twice; the layer is hidden either way.
    if (getUI()->hasChild(*panel.getUI())) getUI()->removeChild(*panel.getUI());
}

}  // namespace client::ui::panels
