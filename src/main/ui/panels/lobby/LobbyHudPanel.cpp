/*
 * Joins the two bars in one box of the screen's size, top and bottom, and passes resizing, ticks
 * and destruction on to both.
 */
#include "main/ui/panels/lobby/LobbyHudPanel.h"

#include "main/Core.h"

namespace client::ui::panels::lobby {

LobbyHudPanel::LobbyHudPanel(std::shared_ptr<ILobbyHudPanelTop> top, std::shared_ptr<LobbyHudPanelBottom> bottom)
    : BasePanel(create<UIBox>()), _top(std::move(top)), _bottom(std::move(bottom)) {
    _top->getUIObject()->attachTop();
    _bottom->attachBottom();
    with(BasePanel::getUI(), {_top->getUIObject(), _bottom});
    resize();
}

void LobbyHudPanel::resize() {
    _top->resizeH();
    // The bottom bar is attached to this box's lower edge, so it needs no resize call of its own.
    BasePanel::getUI()->setFixedSize(Core::screenWidth, Core::screenHeight);
}

void LobbyHudPanel::tick(double dt) {
    _top->tick(dt);
    _bottom->tick(dt);
}

void LobbyHudPanel::destroy() {
    _top->destroy();
    _bottom->destroy();
}

}  // namespace client::ui::panels::lobby
