#include "main/ui/panels/hud/RightHUDBox.h"

#include "machine/MachineBase.h"
#include "machine/settings/MachineSettings.h"
#include "main/Core.h"
#include "main/theming/IThemeHelper.h"
#include "main/ui/panels/hud/MachineSides.h"

namespace client::ui::panels::hud {

namespace {

constexpr double SALE_GAP = 7;  // its bubble stands out above

}  // namespace

RightHUDBox::RightHUDBox(std::shared_ptr<TextureGroup> textureGroup, const MachineBase& machine)
    : _textureGroup(std::move(textureGroup)),
      _machine(machine),
      _saleButton(create<OfferButtonSaleButtonUI>(_textureGroup, Core::injector->getInstance<IThemeHelper>())),
      _jackpotMeter(create<JackpotMeterGroup>(machine.getPlayableThemeData().getIdName(), _textureGroup,
                                              Core::injector->getInstance<IThemeHelper>())) {}

void RightHUDBox::setUp() {
    addChild(_column);
    if (hasThreeReels()) {
        with(_column, {_saleButton, _jackpotMeter});
        addPayTableButton();
    } else {
        with(_column, {_jackpotMeter, _saleButton});  // the amount may have to stand above the machine's frame
        _column->setGap(SALE_GAP);
    }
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
    constexpr double BELOW_SETTINGS = 55;  // and what a video brings, under its button
    constexpr double BUBBLE = 14;          // of the sale, which stands out above
    const double room = MachineSides::right(_machine);
    const double middle = _machine.getVOffset() + _machine.getMachineSettings().reelOffset.y * _machine.getScale();
    setFixedSize(Core::screenWidth, Core::screenHeight);
    _column->setScale(1, 1);
    _saleButton->setRoom(hasThreeReels() ? JackpotMeterGroup::WIDTH : room);
    if (hasThreeReels()) {
        const double fit = std::clamp((room - AIR) / _column->getWidth(), 0.5, 1.0);
        const double highest = BELOW_SETTINGS + BUBBLE + (_column->getHeight() - Core::screenHeight) / 2;
        _column->setScale(fit, fit);
        _column->attachCenterH((Core::screenWidth - room) / 2);
        _column->attachCenterV(std::max(middle, highest));
        return;
    }
    _jackpotMeter->setRoom(room);
    _saleButton->attachCenterH(std::max(0.0, _column->getWidth() - room) / 2);
    _column->attachRight();
    // The amount is wider than the bar. Where it does not fit beside the machine, it stands above its frame.
    room < _column->getWidth() ? _column->attachTop(BELOW_SETTINGS) : _column->attachCenterV(middle);
}

}  // namespace client::ui::panels::hud
