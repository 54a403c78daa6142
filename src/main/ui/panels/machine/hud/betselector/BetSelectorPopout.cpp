/*
 * Builds the grid of bets anew at each show, from the machine's options, the player's level and
 * the jackpot, if there is one. Between two builds only the items' states, the selection and the
 * jackpot's details are refreshed, and those updates do nothing while the popout is hidden. A
 * tapped item hides the popout and sends its bet to the owner, which does the actual change.
 */
#include "main/ui/panels/machine/hud/betselector/BetSelectorPopout.h"

#include "machine/MachineBase.h"
#include "main/data/UserData.h"
#include "main/ui/panels/machine/hud/HudTheme.h"
#include "main/ui/panels/machine/hud/betselector/JackpotBetSelectorDetails.h"
#include "main/ui/panels/machine/hud/betselector/PopoutItem.h"

namespace client::ui::panels::machine::hud::betselector {

namespace {

constexpr int MAX_DISPLAYED_BETS = BetSelectorPopout::NUM_COLS * BetSelectorPopout::TOTAL_ROWS;

// So many of them: the first, the last, and an even spread of those between.
std::vector<int> spread(const std::vector<int>& indexes, int count, int span) {
    std::vector<int> taken{indexes.front()};
    // Ten indexes, a count of 6 and a span of 8 give 0, then 1, 3, 5, 7, then 9. The list must not
    // be empty, and a span no smaller than count - 2 keeps an index from being taken twice.
    for (int step = 0; step < count - 2; ++step) taken.push_back(indexes[1 + step * span / (count - 2)]);
    taken.push_back(indexes.back());
    return taken;
}

}  // namespace

BetSelectorPopout::BetSelectorPopout(const MachineBase& machine, std::shared_ptr<TextureGroup> textureGroup,
                                     std::optional<Jackpot> jackpot)
    : UIBox(nullptr, "BetSelectorPopout"),
      _machine(machine),
      _textureGroup(std::move(textureGroup)),
      _jackpot(std::move(jackpot)) {}

std::vector<int> BetSelectorPopout::chooseOptions(const std::vector<int>& requiredLevels, int playerLevel) {
    std::vector<int> unlocked;
    std::vector<int> locked;
    for (int index = 0; index < std::ssize(requiredLevels); ++index) {
        (requiredLevels[index] <= playerLevel ? unlocked : locked).push_back(index);
    }
    const int count = static_cast<int>(unlocked.size());
    if (count >= MAX_DISPLAYED_BETS) {
        // With nothing locked the spread may fill the whole grid. Otherwise it leaves one place
        // free, and the first locked bet gets it: the rest is cut off below.
        if (locked.empty()) return spread(unlocked, MAX_DISPLAYED_BETS, count - 2);
        unlocked = spread(unlocked, MAX_DISPLAYED_BETS - 1, count - 3);
    }
    unlocked.insert(unlocked.end(), locked.begin(), locked.end());
    if (unlocked.size() > MAX_DISPLAYED_BETS) unlocked.resize(MAX_DISPLAYED_BETS);
    return unlocked;
}

void BetSelectorPopout::show() {
    removeChildren();
    _details = nullptr;
    const auto background = theme().picture(_jackpot ? "panels.machine.hud.betselector.JackpotBG"
                                                     : "panels.machine.hud.betselector.NonJackpotBG");
    background->getQuad().setTouch(true);  // a tap that misses a bet must not spin the reels below
    setFixedSize(background->getWidth(), background->getHeight());
    addChild(background);
    addChild(createGrid());
    if (_jackpot) addJackpot();
    // Has to come before the two updates, which return at once while the popout is hidden.
    setVisible(true);
    updateActiveStates();
    updateBetAmountDisplay();
}

std::shared_ptr<UIObject> BetSelectorPopout::createGrid() {
    const std::vector<std::int64_t> bets = _machine.getTotalBetOptions();
    const std::vector<int> levels = _machine.getTotalBetLevelOptions();
    const int playerLevel = base::number::toInt32(Core::userData->getPlayerData().getLevel()->get());
    const auto grid = create<UIVBox>();
    std::shared_ptr<UIHBox> row;
    _items.clear();
    for (const int index : chooseOptions(levels, playerLevel)) {
        // Counts the items placed, not the option's index, because the chosen indexes can have
        // gaps.
        if (_items.size() % NUM_COLS == 0) {
            row = create<UIHBox>();
            row->attachLeft();
            grid->addChild(row, 0);
        }
        const auto missingLevel = levels[index] > playerLevel ? std::optional(levels[index]) : std::nullopt;
        const auto item =
            create<PopoutItem>(PopoutItem::Bet{index, bets[index], missingLevel}, _textureGroup, _jackpot);
        item->signalClicked.add(this, [this, bet = bets[index]] { popoutItemPressH(bet); });
        row->addChild(item->getUI());
        _items.push_back(item);
    }
    grid->setFixedWidth(NUM_COLS * PopoutItem::WIDTH);
    return theme().styled(grid, _jackpot ? UIObjectIDs::BetSelectorPopout_JACKPOT_ITEMS_GRID_UIVBOX
                                         : UIObjectIDs::BetSelectorPopout_NON_JACKPOT_ITEMS_GRID_UIVBOX);
}

void BetSelectorPopout::addJackpot() {
    const std::vector<std::int64_t> bets = _machine.getTotalBetOptions();
    _details = create<JackpotBetSelectorDetails>();
    // Without options qualifyingIndex gives -1, which must not be used as an index.
    _details->init(_textureGroup, *_jackpot, bets.empty() ? 0 : bets[qualifyingIndex()]);
    addChild(theme().picture("panels.machine.hud.betselector.RainbowJackpotTitle",
                             UIObjectIDs::BetSelectorPopout_HEADER_UIQUAD));
    addChild(theme().styled(_details, "UIObjectIDs_BetSelectorPopout_JACKPOT_DETAILS_UIVBOX"));
}

void BetSelectorPopout::setJackpot(std::optional<Jackpot> jackpot) {
    const std::optional<Jackpot> before = std::exchange(_jackpot, std::move(jackpot));
    if (!isShown()) return;
    // It grows every second: a bet under the finger must stay where it is.
    const bool hasOnlyGrown = before && _jackpot && before->minimumBet == _jackpot->minimumBet;
    // The details exist here: the popout is shown and had a jackpot before, so the last build made
    // them.
    hasOnlyGrown ? _details->setCoins(_jackpot->coinValue) : show();
}

void BetSelectorPopout::updateActiveStates() {
    if (!isShown()) return;
    for (const auto& item : _items) item->setItemActive(_machine.betEligible(item->bet().index));
}

void BetSelectorPopout::updateBetAmountDisplay() {
    if (!isShown()) return;
    const std::int64_t bet = _machine.getCurrentTotalBet();
    for (const auto& item : _items) item->setSelected(item->bet().value == bet);
    if (_details) _details->setQualifies(bet >= _jackpot->minimumBet);
}

void BetSelectorPopout::popoutItemPressH(std::int64_t bet) {
    // Hidden before the signal goes out, because the panel shows its jackpot warning only while
    // the grid is closed.
    hide();
    signalClicked.dispatch(bet);
}

// The last, if no option reaches the jackpot's minimum.
int BetSelectorPopout::qualifyingIndex() const {
    const std::vector<std::int64_t> bets = _machine.getTotalBetOptions();
    // Needs ascending bets. With 100, 200 and 500, a minimum of 150 gives index 1, and a minimum
    // of 900 gives 3, cut to 2. With no bets the result is -1.
    const auto index = std::ranges::lower_bound(bets, _jackpot->minimumBet) - bets.begin();
    return static_cast<int>(std::min(index, std::ssize(bets) - 1));
}

std::optional<std::int64_t> BetSelectorPopout::openingChoice() const {
    const std::int64_t bet = _machine.getCurrentTotalBet();
    if (!_jackpot) return bet;
    const int index = qualifyingIndex();
    if (index < 0 || !_machine.betEligible(index)) return std::nullopt;
    const std::int64_t qualifying = _machine.getTotalBetOptions()[index];
    // The jackpot only ever raises the bet: if 200 is the qualifying one, 100 becomes 200, while
    // 500 is left alone.
    return bet < qualifying ? std::optional(qualifying) : std::nullopt;
}

}  // namespace client::ui::panels::machine::hud::betselector
