/*
 * Adds a glow to the button part and swaps its background for a grey picture while it is disabled.
 * The normal texture is remembered at construction, before any swap, so that it can be put back.
 * The glow is found by adding "Glow" to the picture's name, so a picture used here needs a partner
 * of that name.
 */
#include "main/ui/panels/machine/hud/buttons/SpinButtonBase.h"

#include "main/Gui.h"
#include "main/ui/panels/machine/hud/HudTheme.h"

namespace client::ui::panels::machine::hud::buttons {

SpinButtonBase::SpinButtonBase(std::string id, const std::string& picture)
    : MainButtonPart(std::move(id), picture),
      _upTexture(_background->getQuad().getTexture()),
      _disabledTexture(Gui::guiTextureGroup->getTextureId("panels.machine.hud.GreyButton")),
      _glow(theme().picture(picture + "Glow")) {
    _face->addChild(_glow);
    setGlow(0);
}

void SpinButtonBase::setState(int state) {
    MainButtonPart::setState(state);
    _background->getQuad().setTexture(_currentState == DISABLED_STATE ? _disabledTexture : _upTexture);
}

void SpinButtonBase::setGlow(double alpha) {
    _glow->alpha(alpha);
    // Hidden altogether at zero, not just transparent.
    _glow->setVisible(alpha > 0);
}

}  // namespace client::ui::panels::machine::hud::buttons
