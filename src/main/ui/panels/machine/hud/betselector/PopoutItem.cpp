/*
 * Builds one cell of the bet grid from a background, a frame and a column of text, and changes the
 * style of the amount as the cell is enabled or disabled. The constructor picks one of three fixed
 * looks from the bet and the jackpot, and the cell keeps it for life, so a different jackpot needs
 * new cells. Being enabled and being selected are separate: the first restyles the amount, the
 * second only shows or hides the frame.
 */
#include "main/ui/panels/machine/hud/betselector/PopoutItem.h"

#include "main/ui/panels/machine/hud/HudTheme.h"
#include "main/ui/panels/machine/hud/betselector/BetSelectorPanel.h"

namespace client::ui::panels::machine::hud::betselector {

struct PopoutItem::Look {
    const char* background;
    const char* frame;
    std::string_view activeText;
    std::string_view inactiveText;
    std::string_view levelText;
};

// Returns a static constant, so the reference kept in _look stays valid. With a minimum bet of
// 500, a bet of 500 qualifies and one of 499 is too low; without a jackpot nothing is compared.
const PopoutItem::Look& PopoutItem::lookOf(std::int64_t value, const std::optional<Jackpot>& jackpot) {
    static constexpr Look PLAIN{
        "panels.machine.hud.betselector.BetBg", "panels.machine.hud.betselector.NonJackpotBetFrame",
        TextStyleIDs::POPOUT_NON_JACKPOT_BET_TEXT, TextStyleIDs::POPOUT_NON_JACKPOT_DISABLED_BET_TEXT,
        TextStyleIDs::POPOUT_NON_JACKPOT_LEVEL_TEXT};
    static constexpr Look QUALIFYING{
        "panels.machine.hud.betselector.betSelectJackpotEligableBetBg",
        "panels.machine.hud.betselector.JackpotBetFrame", TextStyleIDs::POPOUT_JACKPOT_BET_TEXT,
        TextStyleIDs::POPOUT_JACKPOT_DISABLED_BET_TEXT, TextStyleIDs::POPOUT_JACKPOT_LEVEL_TEXT};
    static constexpr Look TOO_LOW{
        "panels.machine.hud.betselector.BetBg", "panels.machine.hud.betselector.NotEnoughJackpotBetFrame",
        TextStyleIDs::POPOUT_JACKPOT_NOT_ENOUGH_BET_TEXT, TextStyleIDs::POPOUT_JACKPOT_NOT_ENOUGH_DISABELD_BET_TEXT,
        TextStyleIDs::POPOUT_JACKPOT_LEVEL_TEXT};
    if (!jackpot) return PLAIN;
    return value >= jackpot->minimumBet ? QUALIFYING : TOO_LOW;
}

// The base reads the display from ui before _ui takes the box over. _look has to be declared
// before _frame and _amount, since both are built from it.
PopoutItem::PopoutItem(std::shared_ptr<UIBox> ui, const Bet& bet, const std::shared_ptr<TextureGroup>& textureGroup,
                       const std::optional<Jackpot>& jackpot)
    : BaseButton(ui->getDisplay()),
      _bet(bet),
      _look(lookOf(bet.value, jackpot)),
      _ui(std::move(ui)),
      _frame(theme().picture(_look.frame)),
      _amount(theme().text(textureGroup, BetSelectorPanel::formatBetAmount(bet.value), {.id = _look.activeText})) {
    constexpr double LINE_GAP = -8;
    const auto lines = with(create<UIVBox>(), {_amount->getUI()});
    lines->setGap(LINE_GAP);
    // Only a bet that still waits for a level gets a second line.
    if (bet.missingLevel) {
        const std::string level = Core::localString->loadNumber("Level {number}", *bet.missingLevel);
        lines->addChild(theme().text(textureGroup, level, {.id = _look.levelText}));
    }
    _ui->setFixedSize(WIDTH, HEIGHT);
    _ui->getContainer()->setTounchBounds(Rectangle{0, 0, WIDTH, HEIGHT});
    with(_ui, {theme().picture(_look.background), _frame, lines});
}

void PopoutItem::setUp() {
    BaseButton::setUp();
    setTouchBorder(0, 0);
}

void PopoutItem::setItemActive(bool active) {
    // An unchanged state skips the restyling, so repeated calls cost little.
    if (active == isActive()) return;
    setActive(active);
    theme().textStyleFactory().style(*_amount, {.id = active ? _look.activeText : _look.inactiveText});
}

}  // namespace client::ui::panels::machine::hud::betselector
