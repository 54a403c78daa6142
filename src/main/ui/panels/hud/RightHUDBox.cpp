/*
 * Stacks the sale button, the jackpot meter and, with three reels, a paytable button and the
 * number of lines in one column, and fits that beside the machine. resizeH does all the placing;
 * setUp runs it once, and the resize signals of the sale and the meter run it again. The machine
 * is held by reference and must outlive this box.
 */
#include "main/ui/panels/hud/RightHUDBox.h"

#include "machine/MachineBase.h"
#include "machine/settings/MachineSettings.h"
#include "main/Core.h"
#include "main/theming/IThemeHelper.h"
#include "main/ui/panels/hud/MachineSides.h"

namespace client::ui::panels::hud {

RightHUDBox::RightHUDBox(std::shared_ptr<TextureGroup> textureGroup, const MachineBase& machine)
    : _textureGroup(std::move(textureGroup)),
      _machine(machine),
      _saleButton(create<OfferButtonSaleButtonUI>(_textureGroup, Core::injector->getInstance<IThemeHelper>())),
      _jackpotMeter(create<JackpotMeterGroup>(machine.getPlayableThemeData().getIdName(), _textureGroup,
                                              Core::injector->getInstance<IThemeHelper>())) {}

void RightHUDBox::setUp() {
    addChild(with(_column, {_saleButton, _jackpotMeter}));
    if (hasThreeReels()) addPayTableButton();
    _column->bringToTop(*_jackpotMeter);
    _jackpotMeter->signalResize.add(this, &RightHUDBox::resizeH);
    _saleButton->signalResize.add(this, &RightHUDBox::resizeH);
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
    constexpr double AIR = 6;
    constexpr double BELOW_SETTINGS = 50;
    constexpr double BUBBLE = 14;  // of the sale, which stands out above
    constexpr double AMOUNT_HEIGHT = 32;
    constexpr double ABOVE_WIN = 90;  // of the screen's bottom: the last win stands over the main button
    const double room = MachineSides::right(_machine);
    const double middle = _machine.getVOffset() + _machine.getMachineSettings().reelOffset.y * _machine.getScale();
    setFixedSize(Core::screenWidth, Core::screenHeight);
    _column->setScale(1, 1);
    // The amount is wider than its bar. Where it does not fit beside the machine, it stands above the numbers of the
    // lines, and the sale above it shrinks.
    const bool isNarrow = !hasThreeReels() && _jackpotMeter->getWidth() > room;
    const double above = MachineSides::aboveNumbers(_machine) - BELOW_SETTINGS - AMOUNT_HEIGHT;
    _column->setGap(isNarrow ? -AIR : 0);
    // With three reels the sale gets the meter's own width, as the whole column is scaled
    // afterwards. A narrow column stands above the line numbers, so there the free height limits
    // the sale as well.
    _saleButton->setRoom(hasThreeReels() ? JackpotMeterGroup::WIDTH : isNarrow ? std::min(room, above) : room);
    if (hasThreeReels()) {
        const double height = _column->getHeight();
        // Centred on the reels, but never higher than 64. On a screen 640 high, a column of 300
        // with middle at 0 gets (640 - 300) / 2 = 170.
        const double top = std::max(BELOW_SETTINGS + BUBBLE, middle + (Core::screenHeight - height) / 2);
        const double fit =
            std::min((room - AIR) / _column->getWidth(), (Core::screenHeight - ABOVE_WIN - top) / height);
        // The tighter of width and height decides. A room of 106 and a column 125 wide allow 100 /
        // 125 = 0.8. The column is never enlarged, and half size is the floor.
        const double scale = std::clamp(fit, 0.5, 1.0);
        _column->setScale(scale, scale);
        _column->attachCenterH((Core::screenWidth - room) / 2);
        _column->attachTop(top);
        return;
    }
    _jackpotMeter->setRoom(room);
    // The column is attached to the right edge and may be wider than the room. Half the excess
    // moves the sale to the middle of the room: 300 in a room of 200 gives 50.
    _saleButton->attachCenterH(std::max(0.0, _column->getWidth() - room) / 2);
    _column->attachRight();
    isNarrow ? _column->attachTop(BELOW_SETTINGS) : _column->attachCenterV(middle);
}

}  // namespace client::ui::panels::hud
