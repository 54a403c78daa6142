#include "main/ui/panels/hud/RightHUDBox.h"

#include "machine/MachineBase.h"
#include "machine/settings/MachineSettings.h"
#include "main/Core.h"
#include "main/theming/IThemeHelper.h"

namespace client::ui::panels::hud {

void RightHUDBox::setUp() {
    addChild(_column);
    if (hasThreeReels()) addPayTableButton();
    resizeH();
}

bool RightHUDBox::hasThreeReels() const {
    return _machine.getMachineSettings().reelCount == 3;
}

void RightHUDBox::addPayTableButton() {
    const IThemeHelper& theme = Core::injector->getInstance<IThemeHelper>();
    const auto button = theme.button(_textureGroup, Core::localString->load("PAYTABLE"),
                                     {.contexts = {StyleContextTypes::UI_SMALL}, .id = ButtonIDs::HUD_PAYTABLE});
    button->signalClicked.add(this, [this] { paytableButtonTappedSignal.dispatch(); });
    const int lines = _machine.getMaxLines();
    const std::string label = Core::localString->loadNumber(lines == 1 ? "1 Line" : "{number} Lines", lines);
    _column->addChild(button->getUI());
    _column->addSpacer(3);
    _column->addChild(with(create<UIBox>(), {theme.picture("panels.machine.hud.LinesPlate"),
                                             theme.text(_textureGroup, label, TextStyleIDs::rightHudBox_LINES_TEXT)}));
}

void RightHUDBox::resizeH() {
    constexpr double REEL_BORDER = 28;  // in the machine's units
    constexpr double AIR = 6;
    const MachineSettings& settings = _machine.getMachineSettings();
    const double scale = _machine.getScale();
    const double screenEdge = Core::screenWidth / 2;
    const double reelEdge = (settings.getReelWidth() / 2 + REEL_BORDER + settings.reelOffset.x) * scale;
    setFixedSize(Core::screenWidth, Core::screenHeight);
    if (hasThreeReels()) {
        _column->setScale(1, 1);
        const double fit = std::clamp((screenEdge - reelEdge - AIR) / _column->getWidth(), 0.5, 1.0);
        _column->setScale(fit, fit);
        _column->attachCenterH((reelEdge + screenEdge) / 2);
    } else {
        _column->attachRight();
    }
    _column->attachCenterV(_machine.getVOffset() + settings.reelOffset.y * scale);
}

}  // namespace client::ui::panels::hud
