/*
 * Replaces the current tip with a new one, placed by its measured size within the screen.
 */
#include "main/ui/panels/tip/touchtip/TouchTipManagerPanel.h"

#include "main/Core.h"
#include "main/ui/panels/tip/touchtip/TouchTipItem.h"
#include "zel/gpustage/texture/TextureManager.h"

namespace client::ui::panels::tip::touchtip {

TouchTipManagerPanel::TouchTipManagerPanel()
    : _textureGroup(Core::textureManager->createTextureGroup("GeneralTipManagerPanel_generalTextureGroup")) {}

TouchTipManagerPanel::~TouchTipManagerPanel() {
    _textureGroup->destroy();
}

void TouchTipManagerPanel::openTip(Point position, const std::string& message, double time, double fontSize) {
    clear();
    const auto tip = create<TouchTipItem>(message, time, *_textureGroup, fontSize);
    // In a room of 800, a box of 200 centred on 50 would start at -50 and is moved to 0; centred
    // on 780 it starts at 600, not 680. A box larger than the room keeps its end in view and loses
    // its start.
    const auto start = [](double centre, double size, double room) {
        return std::min(std::max(centre - size / 2, 0.0), room - size);
    };
    UIBox& ui = *tip->getUI();
    ui.attachLeft(start(position.x, ui.getWidth(), Core::screenWidth));
    ui.attachTop(start(position.y, ui.getHeight(), Core::screenHeight));
    add(tip);
}

void TouchTipManagerPanel::openTip(const std::string& message, double time, double fontSize) {
    openTip({Core::screenWidth / 2, Core::screenHeight / 2}, message, time, fontSize);
}

}  // namespace client::ui::panels::tip::touchtip
