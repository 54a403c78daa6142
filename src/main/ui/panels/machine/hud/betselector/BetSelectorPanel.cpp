/*
 * Turns presses on the two buttons, taps on the bet and choices in the grid into calls of
 * setBetAmount. That hands the bet to the machine, then reads the machine's bet back to fill the
 * text, the buttons' states and the grid's selection. A press is a small record with a timer: a
 * short one steps at its release, a long one while it lasts. The tap, the delay that tick counts
 * and the focus function all close the grid through hide, which also clears the closing state.
 */
#include "main/ui/panels/machine/hud/betselector/BetSelectorPanel.h"

#include "machine/MachineBase.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "main/Gui.h"
#include "main/data/UserData.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/stats/UserStat.h"
#include "main/ui/panels/machine/hud/HudTheme.h"
#include "main/ui/panels/machine/hud/betselector/BetSelectorPopout.h"
#include "vq/sfx/Sounds.h"
#include "zel/gpustage/GpuStage.h"
#include "zel/gpustage/touch/TouchData.h"

namespace client::ui::panels::machine::hud::betselector {

namespace {

namespace sfx = vq::sfx;

constexpr auto HOLD_TIME = 200ms;  // a shorter press is one step
constexpr auto CYCLE_INTERVAL = 300ms;
constexpr int CYCLE_COUNT = 5;       // repeated steps, after which the bet jumps to the end
constexpr double CLOSE_DELAY = 0.2;  // seconds from the release of any touch, which can still choose a bet

constexpr double EXTRA_GAP = 30;
constexpr double MIN_BET_TEXT_WIDTH = 90;
constexpr double CLOSED_HIT_ZONE_HEIGHT = 90;

constexpr double BET_CHANGE_SOUND_VOLUME = 0.3;
constexpr double BET_EXTREME_SOUND_VOLUME = 0.5;
constexpr std::array NOTES{sfx::c1S, sfx::e1S, sfx::g1S, sfx::c2S, sfx::e2S, sfx::g2S, sfx::c3S};

void playEnd(bool isHighest) {
    Core::sfxEngine->playQuickSfx(isHighest ? sfx::c4S : sfx::c0S, BET_EXTREME_SOUND_VOLUME);
}

std::shared_ptr<IButton> selectorButton(const std::shared_ptr<TextureGroup>& textureGroup, const std::string& label,
                                        std::string_view id, StyleIds types = {}) {
    const auto button = theme().button(
        textureGroup, label,
        {.mode = DefaultButtonModes::BET_SELECTOR, .contexts = {StyleContextTypes::HUD}, .id = id, .types = types});
    button->getUI()->id = id;
    return button;
}

std::shared_ptr<UIText> createBetText(const std::shared_ptr<TextureGroup>& textureGroup) {
    const auto text = std::dynamic_pointer_cast<UIText>(theme().text(textureGroup, "0",
                                                                     {.mode = TextMode::UNDEFINED,
                                                                      .contexts = {StyleContextTypes::HUD},
                                                                      .id = TextStyleIDs::BET_SELECTOR_PANEL_BET_TEXT,
                                                                      .dynamic = true}));
    if (!text) throw base::Error("Unable to set fit mode for bet text. UIText not available.");
    text->id = "Bet";
    return text;
}

}  // namespace

BetSelectorPanel::BetSelectorPanel(MachineBase& machine, const std::shared_ptr<TextureGroup>& textureGroup,
                                   const std::optional<Jackpot>& jackpot)
    : _machine(machine),
      _jackpot(jackpot),
      _popout(create<BetSelectorPopout>(machine, textureGroup, jackpot)),
      _warnings(create<JackpotsWarnings>(textureGroup)),
      _background(selectorButton(textureGroup, "", ButtonIDs::BET_SELECTOR_BETS_BG_BTN)),
      _hitZone(create<UIQuad>(GpuHelper::colorQuad(*textureGroup, 0xFF00FF, 0.01), "BetHitZone")),
      _minus(selectorButton(textureGroup, "-", ButtonIDs::BET_SELECTOR_MINUS_BTN,
                            {SpecialisedButtonTypes::ICON_BETSELECTOR_MINUS})),
      _betText(createBetText(textureGroup)),
      _plus(selectorButton(textureGroup, "+", ButtonIDs::BET_SELECTOR_PLUS_BTN,
                           {SpecialisedButtonTypes::ICON_BETSELECTOR_PLUS})) {}

void BetSelectorPanel::setUp() {
    _popout->setIgnoreSize();
    _warnings->setIgnoreSize();
    _background->getUI()->setIgnoreSize();
    // The background serves as a picture only; taps on the bet are taken by the hit zone.
    _background->getDisplay()->setTouch(false, false);
    _hitZone->setIgnoreSize();
    _hitZone->getQuad().setTouch(true);
    _hitZone->getQuad().setAlpha(0);  // nobody sees it, and drawing it would part the bar in two
    with(sharedFrom(this), {
                               theme().styled(_popout, UIObjectIDs::BetSelectorPanel_POPUP_UIBOX),
                               _background->getUI(),
                               theme().styled(_hitZone, UIObjectIDs::BetSelectorPanel_HIT_ZONE_UIQUAD),
                               with(_row, {_minus->getUI(), _betText, _plus->getUI()}),
                               theme().styled(_warnings, "UIObjectIDs_BetSelectorPanel_JACKPOTS_WARNINGS_UIBOX"),
                           });

    _popout->signalClicked.add(this, &BetSelectorPanel::chosenH);
    _hitZone->getQuad().signalTouch.add(this, &BetSelectorPanel::hitZoneTouchH);
    _minus->signalPressed.add(this, [this] { pressedH(DOWN); });
    _plus->signalPressed.add(this, [this] { pressedH(UP); });
    _minus->signalGlobalReleased.add(this, &BetSelectorPanel::releasedH);
    _plus->signalGlobalReleased.add(this, &BetSelectorPanel::releasedH);
    Core::gpuStage->signalTouch.add(this, &BetSelectorPanel::stageTouchH);
    Core::userData->getPlayerData().getCoins()->signalUpdated().add(this, [this] { _popout->updateActiveStates(); });
    hide();
    updateBetAmount();
}

// The timer's callback holds a bare this, so the press has to end here too. The final hide
// withdraws the function left with Gui, if the grid had the focus.
void BetSelectorPanel::cleanup() {
    endConnections();
    endPress();
    hide();
}

std::string BetSelectorPanel::formatBetAmount(std::int64_t amount) {
    constexpr std::int64_t MILLION = 1'000'000;
    constexpr std::int64_t BILLION = 1000 * MILLION;
    if (amount < 10 * MILLION) return Core::localString->calculateCurrency(static_cast<double>(amount));
    // Cut, not rounded: 999,990,000 is not yet 1000.0M.
    const std::int64_t unit = amount < BILLION ? MILLION : BILLION;
    // One decimal at most: 12,540,000 leaves 540,000, which divided by 100,000 gives 5, so 12.5M.
    // A whole 12,000,000 gets no decimal at all.
    const std::string decimal = amount % unit == 0 ? "" : "." + std::to_string(amount % unit / (unit / 10));
    return std::to_string(amount / unit) + decimal + (unit == MILLION ? "M" : "B");
}

void BetSelectorPanel::setFixedWidth(double width) {
    UIBox::setFixedWidth(width);
    const double buttonsWidth = _minus->getUI()->getWidth() + _plus->getUI()->getWidth();
    // With a width of 400 and two buttons of 60, the text gets 400 - 30 - 120 = 250 and the
    // background 250 + 60 = 310, so that it reaches in under the buttons. With a width of 200 only
    // 50 would be left, and the minimum of 90 holds.
    const double textWidth = std::max(MIN_BET_TEXT_WIDTH, width - EXTRA_GAP - buttonsWidth);
    _betText->setFixedWidth(textWidth);
    _betText->setFitMode(UIText::SCALEX_FIT, textWidth);
    _betText->redraw();
    _hitZone->setFixedWidth(textWidth);
    _background->getUI()->setFixedWidth(textWidth + buttonsWidth / 2);
}

void BetSelectorPanel::setActive(bool active) {
    constexpr std::uint32_t ACTIVE_COLOR = 0xFFFFFF;
    constexpr std::uint32_t INACTIVE_COLOR = 0xA98AA6;
    _isActive = active;
    _hitZone->setVisible(active);
    _background->setActive(active);
    _betText->setColor(active ? ACTIVE_COLOR : INACTIVE_COLOR);
    updateButtons();
    if (active) return;
    endPress();
    hide();
    _warnings->spinStarted();
}

void BetSelectorPanel::tick(double dt) {
    _warnings->tick(dt);
    if (!_closeDelay) return;
    _closeDelay->tick(dt);
    if (_closeDelay->isComplete()) hide();
}

void BetSelectorPanel::onMachineLoaded() {
    if (_machine.getFreeSpinCount() != 0) return;
    // Without a jackpot the choice is the bet that the machine already has. Setting it again makes
    // no sound, but fills _betAmount, so that the next change counts as an adjustment.
    if (const auto bet = _popout->openingChoice()) chosenH(*bet);
    show();
}

void BetSelectorPanel::setJackpot(const std::optional<Jackpot>& jackpot) {
    const bool hadJackpot = std::exchange(_jackpot, jackpot).has_value();
    _popout->setJackpot(jackpot);
    if (hadJackpot != jackpot.has_value()) updateWarning();
}

// The grid tells the same, and free spins play for no jackpot.
void BetSelectorPanel::updateWarning() {
    if (_jackpot && _isActive && !_popout->isShown()) {
        _warnings->showWarning(*_jackpot, _machine.getTotalBetOptions(), _machine.getCurrentTotalBet());
    } else {
        _warnings->hideWarning();
    }
}

void BetSelectorPanel::show() {
    _hitZone->setFixedHeight(_background->getUI()->getHeight());  // not into the grid
    _isClosing = false;
    _closeDelay.reset();
    _popout->show();
    updateWarning();
    _hasFocus = true;
    // Gui may keep the function longer than the panel lives, hence the weak pointer.
    Gui::closeFocusFcn = [panel = weakFrom(this)] {
        if (const auto held = panel.lock()) held->hide();
    };
}

void BetSelectorPanel::hide() {
    _hitZone->setFixedHeight(CLOSED_HIT_ZONE_HEIGHT);
    _isClosing = false;
    _closeDelay.reset();
    _popout->hide();
    // hide also runs at set-up and whenever the panel is made inactive, often with no grid open.
    // Only a panel that took the focus may clear the function; otherwise it would wipe out one
    // that somebody else has set.
    if (!std::exchange(_hasFocus, false)) return;
    Gui::closeFocusFcn = nullptr;
    updateWarning();
}

void BetSelectorPanel::stageTouchH(const SwipeEvent& event) {
    if (event.getType() != SwipeEvent::DOWN || !_popout->isShown()) return;
    _isClosing = true;
    // The grid closes after the touch, not at once, so that the same touch can still choose a bet.
    // A tap on the hit zone may be handled before or after the end of the touch: show and hide
    // clear both the flag and the delay, so in neither order does a late close follow.
    event.getTouchData().signalEnded.addOnce(this, [this] {
        if (std::exchange(_isClosing, false)) _closeDelay.emplace(CLOSE_DELAY);
    });
}

void BetSelectorPanel::hitZoneTouchH(const SwipeEvent& event) {
    if (event.getType() != SwipeEvent::CLICK) return;
    Core::gpuStage->ignoreSecondClick();
    signalUserInteracted.dispatch();
    const bool wasShown = _popout->isShown();
    Core::sfxEngine->playQuickSfx(wasShown ? sfx::LobbyMenuSlideClose : sfx::LobbyMenuSlideOpen);
    wasShown ? hide() : show();
}

void BetSelectorPanel::pressedH(Direction direction) {
    _press = Press{direction};
    _holdTimer.once(HOLD_TIME, [this] { heldH(); });
}

void BetSelectorPanel::releasedH() {
    // The press is copied and ended before the step. Both buttons report here, and a second call
    // for the same release then finds no press and doesn't step again.
    const std::optional<Press> press = _press;
    endPress();
    if (press && !press->isHeld) incOrDecBetAmount(press->direction);
}

void BetSelectorPanel::heldH() {
    // Marks the press first, so that the release adds no further step to those made while holding.
    _press->isHeld = true;
    _holdTimer.every(CYCLE_INTERVAL, [this] { repeatH(); });
    incOrDecBetAmount(_press->direction);
}

// A held button steps at 200 ms, then at 500, 800, 1100, 1400 and 1700 ms. The last of these is
// the fifth repeat, which steps and then jumps to the end, unless an end was reached earlier and
// stopped the timer.
void BetSelectorPanel::repeatH() {
    if (Core::gpuStage->getTouchCount() == 0) return endPress();  // the stage dropped the finger without a word
    const Direction direction = _press->direction;
    const bool jumps = ++_press->repeats >= CYCLE_COUNT;
    incOrDecBetAmount(direction);
    if (jumps) {
        setBetAmount(_machine.getTotalBetOptions()[direction == UP ? std::max(highestEligibleIndex(), 0) : 0]);
        playEnd(direction == UP);
        show();
    }
    if (jumps || currentIndex() == 0 || currentIndex() == highestEligibleIndex()) endPress();
}

void BetSelectorPanel::endPress() {
    _press.reset();
    _holdTimer.stop();
}

// Down it skips what can't be played, and ends at the lowest in any case. Up it stops before that.
void BetSelectorPanel::incOrDecBetAmount(Direction direction) {
    const std::vector<std::int64_t> bets = _machine.getTotalBetOptions();
    const int from = currentIndex();
    // If the machine's bet is not among the options, from is -1, and the clamp takes both
    // directions to the first option.
    int to = std::clamp(from + direction, 0, static_cast<int>(bets.size()) - 1);
    while (direction == DOWN && to > 0 && !_machine.betEligible(to)) --to;
    const bool moves = to != from && (direction == DOWN || _machine.betEligible(to));
    // With 4 as the highest playable index, a step up from 3 sets the bet, plays the note and the
    // end sound, and opens the grid.
    const bool isAtEnd = to == (direction == DOWN ? 0 : highestEligibleIndex());
    if (moves) {
        setBetAmount(bets[to]);
        playNote(direction);
        if (isAtEnd) playEnd(direction == UP);
    }
    if (isAtEnd) show();
}

void BetSelectorPanel::chosenH(std::int64_t bet) {
    // Read before the change, since afterwards the machine no longer has the old bet to compare
    // with.
    const std::int64_t before = _machine.getCurrentTotalBet();
    setBetAmount(bet);
    if (bet == before) return;
    playNote(bet > before ? UP : DOWN);
    // If only the first bet can be played it is both ends at once, and the sound for the highest
    // wins.
    const bool isHighest = currentIndex() == std::max(highestEligibleIndex(), 0);
    if (isHighest || currentIndex() == 0) playEnd(isHighest);
}

void BetSelectorPanel::playNote(Direction direction) {
    constexpr int COUNT = NOTES.size();
    // Adding COUNT keeps the remainder from going negative. From the initial -1, a step up gives
    // (-1 + 1 + 7) % 7 = 0 and a step down (-1 - 1 + 7) % 7 = 5.
    _currentNoteIndex = (_currentNoteIndex + direction + COUNT) % COUNT;
    Core::sfxEngine->playQuickSfx(NOTES[_currentNoteIndex], BET_CHANGE_SOUND_VOLUME);
}

void BetSelectorPanel::setBetAmount(std::int64_t bet) {
    const std::int64_t last = std::exchange(_betAmount, bet);
    // The first bet set is no adjustment, as there is none to compare it with. The signal goes out
    // before the machine changes the bet, so a listener that asks the machine still gets the old
    // one.
    if (last != 0 && last != bet) signalUserAdjusted.dispatch();
    Log::debug(this, "setBetAmount newBetAmount:", bet);
    _machine.changeBet(bet);
    updateBetAmount();
    updateWarning();
    Core::recordUserStat(UserStat::TYPE_FIRST_MANUAL_BET_PER_LINE_CHANGE);
}

void BetSelectorPanel::updateBetAmount() {
    const std::int64_t bet = _machine.getCurrentTotalBet();
    _popout->updateBetAmountDisplay();
    _betText->setText(formatBetAmount(bet));
    updateButtons();
    signalBetValueChanged.dispatch(bet);
}

void BetSelectorPanel::updateBetAmounts() {
    const std::vector<std::int64_t> bets = _machine.getTotalBetOptions();
    if (bets.empty()) return;
    const double balance = Core::userData->getPlayerData().getCoins()->get();
    auto bet = std::ranges::find(bets, _machine.getSpinResultComponent().getBetTotalAmount());
    // The options have to be in ascending order. With 100, 200 and 500, a last bet of 500 and a
    // balance of 300, the bet becomes 200. A balance of 50 ends at 100 all the same, and a last
    // bet that is no longer offered starts from the lowest.
    if (bet == bets.end()) bet = bets.begin();
    while (bet != bets.begin() && static_cast<double>(*bet) > balance) --bet;
    setBetAmount(*bet);
    // Only the grid is rebuilt for the new options; the panel's own show would also cancel a close
    // that is under way.
    if (_popout->isShown()) _popout->show();
}

void BetSelectorPanel::updateButtons() {
    const auto enable = [this](IButton& button, bool hasStep) {
        const bool active = _isActive && hasStep;
        if (active != button.isActive()) button.setActive(active);  // one that is held stays down
    };
    // An index of -1, for a bet that is not an option, turns minus off but leaves plus on if any
    // bet can be played.
    enable(*_minus, currentIndex() > 0);
    enable(*_plus, currentIndex() < highestEligibleIndex());
}

int BetSelectorPanel::currentIndex() const {
    const std::vector<std::int64_t> bets = _machine.getTotalBetOptions();
    const auto found = std::ranges::find(bets, _machine.getCurrentTotalBet());
    return found == bets.end() ? -1 : static_cast<int>(found - bets.begin());
}

int BetSelectorPanel::highestEligibleIndex() const {
    int index = static_cast<int>(_machine.getTotalBetOptions().size()) - 1;
    while (index >= 0 && !_machine.betEligible(index)) --index;
    return index;
}

}  // namespace client::ui::panels::machine::hud::betselector
