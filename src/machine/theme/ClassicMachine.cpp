/*
 * Turns a Theme value into a playable machine. The constructor hands the settings to MachineBase
 * and keeps the look of the line numbers, the maker of the bonus game and, if a register is named,
 * the test spins. Line buttons then come from LineButton, or from the base class when the theme
 * gives no font.
 */
#include "machine/theme/ClassicMachine.h"

#include "machine/MachineTextureGroup.h"
#include "machine/theme/LineButton.h"

namespace machine::theme {

ClassicMachine::ClassicMachine(std::shared_ptr<PlayableMachineThemeData> themeData, Theme theme)
    : MachineBase(std::move(themeData)),
      _lineNumber(std::move(theme.lineNumber)),
      _createBonusGame(theme.createBonusGame) {
    if (theme.testRegister) _tests.emplace(theme.testRegister, std::move(theme.tests));
    setMachineSettings(std::move(theme.settings));
    _bonusScale = theme.bonusScale;
}

void ClassicMachine::setMachineDebugRequest(Value& request) {
    if (_tests) _tests->apply(request);
}

std::shared_ptr<Display2d> ClassicMachine::createLineButtonState(int id, std::uint32_t color, bool leftSide,
                                                                 bool active) {
    if (!_lineNumber.font) return MachineBase::createLineButtonState(id, color, leftSide, active);
    // All defaults, so an active button takes the same path with the theme's own colour and
    // filters at full alpha.
    static constexpr InactiveNumber ACTIVE;
    const InactiveNumber& look = active ? ACTIVE : _lineNumber.inactive;
    // The colour is the inactive look's if the button is inactive and has one, then the theme's,
    // then the line's.
    const TextStyle style(_lineNumber.font, _lineNumber.size, look.color.value_or(_lineNumber.color.value_or(color)),
                          look.hasFilters ? _lineNumber.filters : platform::drawing::FilterList{});
    if (_lineNumber.letterSpacing != 0) style.getFormat().letterSpacing = _lineNumber.letterSpacing;
    const auto picture =
        _lineNumber.hasButton ? MachineBase::createLineButtonState(id, color, leftSide, active) : nullptr;
    const auto button =
        LineButton::create(getMachineTextureGroup(), id, style, picture,
                           leftSide ? _lineNumber.offset : _lineNumber.offsetOnRight, _lineNumber.scale);
    // The number is the last child with or without a picture, so only it fades.
    button->getChildren().back()->setAlpha(look.alpha);
    return button;
}

}  // namespace machine::theme
