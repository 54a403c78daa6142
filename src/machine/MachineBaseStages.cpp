/*
 * Shows and pays the result of a spin once the reels stand. allReelSpinSCompleted plans the stages
 * that the result calls for and credits the line win; then processNextSpinStage picks one stage at
 * a time and runStage starts it. When a stage has been shown, resumeResults strikes it off and
 * goes on to the next, until playLines ends the turn or schedules another spin. The stages and the
 * owed amounts in the turn are the shared state: an owed amount is set to 0 as it is paid, so that
 * no later step pays it again.
 */
#include "machine/MachineBase.h"
#include "machine/MachineLineList.h"
#include "machine/MachineSounds.h"
#include "machine/MachineSymbolList.h"
#include "machine/Turn.h"
#include "machine/component/announcement/AnnounceComponent.h"
#include "machine/component/anticipation/AnticipationManagerComponent.h"
#include "machine/component/background/BackgroundComponent.h"
#include "machine/component/bonus/BonusComponent.h"
#include "machine/component/expandingsymbol/ExpandingSymbolComponent.h"
#include "machine/component/fiverow/FiveRowComponent.h"
#include "machine/component/freespins/IFreeSpinsComponent.h"
#include "machine/component/linecycle/LineCycleComponent.h"
#include "machine/component/mystery/MysteryComponent.h"
#include "machine/component/playsymbolsonreelstop/PlaySymbolsOnReelStopComponent.h"
#include "machine/component/prize/PrizeComponent.h"
#include "machine/component/respin/RespinComponent.h"
#include "machine/component/spinmusic/ISpinMusicComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/component/themefeature/IThemeFeatureComponent.h"
#include "machine/component/winsfx/WinSfxComponent.h"
#include "machine/fountain/MachineFountainOverlay.h"
#include "machine/models/FreeSpinsModel.h"
#include "machine/models/MachineModel.h"
#include "machine/models/WinAmountDisplayNumber.h"
#include "machine/settings/MachineSettings.h"
#include "machine/settings/XmlMachineSettings.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/data/CollectionUserProgress.h"
#include "main/data/PlayerData.h"
#include "main/data/UserData.h"
#include "main/leaderboard/TournamentButtons.h"
#include "main/leaderboard/events/LeaderBoardPointsEvent.h"
#include "main/leaderboard/models/LeaderBoardModel.h"
#include "main/stats/MachineStats.h"
#include "main/stats/UserStat.h"
#include "main/ui/dialogs/RewardDialogs.h"
#include "main/ui/dialogs/endfreespin/EndFreeSpinDialog.h"
#include "main/ui/dialogs/multiXp/MultiXpDialogs.h"
#include "main/ui/dialogs/spinwin/FireworkManager.h"
#include "main/ui/panels/hud/HudPanelPersistent.h"
#include "main/ui/panels/machine/MachinePanel.h"
#include "main/ui/panels/machine/hud/MachineHudPanel.h"

namespace machine {

using client::leaderboard::events::LeaderBoardPointsEvent;

namespace {

// Seconds
constexpr double BONUS_SYMBOLS_TIME = 3;
constexpr double FIVE_ROW_TIME = 2;
constexpr double SMALL_FOUNTAIN_DELAY = 0.5;
constexpr double BRIEF_FOUNTAIN = 2;
constexpr double LONGEST_FOUNTAIN = 25;

constexpr int BONUS_BET_LINES = 30;  // a bonus names its bet per line

double ratioOf(std::int64_t win, std::int64_t bet) {
    return bet > 0 ? static_cast<double>(win) / static_cast<double>(bet) : 0;
}

// For a win above the bet that is not large.
int smallFountainCoins(std::int64_t win, std::int64_t bet) {
    // A win of 150 at a bet of 100 gives 4 x 1.5 - 2 = 4 coins. A win of 75 at a bet of 50 has the
    // same ratio, but gets 3, as it is below 100.
    const int coins = base::number::toInt32(std::floor(4 * ratioOf(win, bet) - 2));
    return win < 100 ? std::min(coins, 3) : coins;
}

fountain::CoinOptions fountainOptions(const MachineBase& machine, double delay = 0) {
    return {.delay = delay,
            .instaAutoFly = !machine.canAffordNextBet(),
            .settings = fountain::FountainSettings::fromXml(machine.xmlSettings().fountain().node())};
}

void announceMultiXp(MachineBase& machine) {
    const double seconds = Core::userData->getPlayerData().getPendingDXPSeconds();
    // The dialog takes minutes, so 900 seconds become 15. The stage lasts until the dialog has
    // closed.
    Dialog::openMultiXpWinDialog(seconds / 60)->signalPostClose.add(&machine, [&machine] {
        Log::debug(&machine, "haltForMultiXP after continue");
        machine.resumeResults();
    });
}

}  // namespace

// Called when all reels stand, which happens twice in a turn with a respin. The first call plans
// the turn; the second finds ANNOUNCE_RESPIN still set and only ends that stage. Since doSpin
// clears the stages, a first stop is not taken for a second.
void MachineBase::allReelSpinSCompleted() {
    const Hold hold(*this);
    Turn& turn = *_turn;
    if (turn.stages.has(Stage::ANNOUNCE_RESPIN)) {  // their second stop
        resumeResults();
        if (screen()) {
            screen()->getHud()->playRespin();
            if (_spinResult->getFreeSpins() > 0) screen()->getHud()->showWinState(false);  // as after a mystery
        }
        return;
    }
    // Lets one stop through for each spin; a repeated report would plan and credit the turn again.
    if (!std::exchange(turn.isSpinning, false)) return;
    Log::debug(this, "All reels done! ", "spinTime", turn.spinTime);

    const SpinResultComponent& result = *_spinResult;
    recordFirstWins();
    // Has to come before the ducking, which reads the stages, and before the theme's feature,
    // which is handed the planned turn.
    planStages();
    duckMusicForWin();
    _themeFeature->plan(turn);
    // Registered before any stage shows it, because settleOnLeaving does so only while the reels
    // are still turning.
    if (result.hasCollectionPrize()) {
        Core::collectionUserProgress->registerPendingPrize(_themeData->getId(), result.getCollectionPrizeId());
    }
    // Needed for the next line: the end of a round counts as a win for music and background, even
    // if its last spin won nothing.
    turn.awaitsEndFreeSpinsDialog = _freeSpinsModel->isRoundOver();
    const bool wonSomething = result.wonSomething() || turn.awaitsEndFreeSpinsDialog;
    _spinMusic->allReelsCompleted({.wonSomething = wonSomething,
                                   .prize = result.hasCollectionPrize(),
                                   .bonus = result.hasBonus(),
                                   .startFreeSpins = result.getFreeSpins() != 0,
                                   .endFreeSpins = turn.awaitsEndFreeSpinsDialog,
                                   .freeSpinsModeEnabled = result.hasFreeSpins(),
                                   .hasMystery = result.hasMystery()});
    _anticipation->allReelsCompleted();
    _announce->reelSpinComplete();
    signalReelSpinComplete.dispatch();
    if (_isDestroyed) return;

    // Comes before the first stage is picked, as it may still take the large win out of the plan.
    creditWin();
    if (wonSomething) _background->showWinBG();
    processNextSpinStage();
}

// Marks what this result has to show. Several stages can be set at once, and the order of the
// lines here is not the order of play, which stages.next() decides.
void MachineBase::planStages() {
    const SpinResultComponent& result = *_spinResult;
    Turn& turn = *_turn;
    ResultStages& stages = turn.stages;
    const std::int64_t win = result.getTotalWin();
    const bool wonFreeSpins = result.getFreeSpins() != 0;  // which outshine every other win
    // hasStack is asked further down, so the result has to be processed first.
    _expandingSymbol->processSpinResult();

    stages.set(Stage::ANNOUNCE_RESPIN, result.hasRespin());
    stages.set(Stage::PLAY_RESPIN, result.hasRespin());
    stages.set(Stage::ANNOUNCE_MYSTERY, result.hasMystery());
    stages.set(Stage::PLAY_EXPANDING_SYMBOL, _expandingSymbol->hasStack());
    stages.set(Stage::ANNOUNCE_BONUS, result.hasBonus());
    stages.set(Stage::PLAY_SYMBOLS_ON_REEL_STOP, _playSymbols->playSymbolsOnReelStop());
    stages.set(Stage::PLAY_BONUS, result.hasBonus());
    stages.set(Stage::ANNOUNCE_BONUS_WIN, result.hasBonus());
    stages.set(Stage::ANNOUNCE_LARGE_WIN, result.isLargeWin() && !wonFreeSpins);
    stages.set(Stage::ANNOUNCE_FIVE_ROW, result.hasFiveInARow() && !wonFreeSpins);
    stages.set(Stage::PLAY_MULTI_XP, getLastSpinObject()["dxpWon"].whole() > 0);
    stages.set(Stage::PLAY_FREE_SPINS, wonFreeSpins);
    stages.set(Stage::ANNOUNCE_FREE_SPINS, wonFreeSpins);
    stages.set(Stage::ANNOUNCE_PRIZE, result.hasCollectionPrize());
    // The plain announcement is for wins that none of these five stages tells, so it is decided
    // after them. A large win with free spins has no large-win stage, but ANNOUNCE_FREE_SPINS
    // still rules this one out.
    stages.set(Stage::ANNOUNCE_WIN,
               win != 0 && !stages.hasAny({Stage::ANNOUNCE_BONUS, Stage::ANNOUNCE_FIVE_ROW, Stage::ANNOUNCE_FREE_SPINS,
                                           Stage::ANNOUNCE_PRIZE, Stage::ANNOUNCE_LARGE_WIN}));
    stages.set(Stage::SHOW_LEADERBOARD_POINTS,
               client::leaderboard::TournamentButtons::isOpen() && !result.isFreeSpin() &&
                   ratioOf(win, result.getBetTotalAmount()) >= LeaderBoardModel::BETS_TO_SCORE);
    // Planned for every result, even one without a win, because playLines is the step that ends
    // the turn.
    stages.set(Stage::PLAY_LINES);

    // The two flags are not opposites: both are false for a large win, and for a positive win that
    // comes with free spins.
    turn.isPositiveWin = !result.isLargeWin() && result.isPositiveWin() && !wonFreeSpins;
    turn.isNegativeWin = !result.isLargeWin() && !result.isPositiveWin();
}

void MachineBase::recordFirstWins() const {
    const SpinResultComponent& result = *_spinResult;
    // Of the three sizes only the highest is recorded: a mega win that also counts as super and
    // big gives the mega step alone. The other steps are independent, so one spin can record
    // several.
    const bool isSuperOrMore = result.isMegaBigWin() || result.isSuperBigWin();
    const std::pair<bool, UserStat> steps[] = {
        {result.hasMystery(), UserStat::TYPE_FIRST_MYSTERY_SPIN},
        {result.hasBonus(), UserStat::TYPE_FIRST_BONUS_SPIN},
        {result.hasFiveInARow(), UserStat::TYPE_FIRST_5INAROW_SPIN},
        {result.getFreeSpins() != 0, UserStat::TYPE_FIRST_FREESPIN_SPIN},
        {result.hasCollectionPrize(), UserStat::TYPE_FIRST_PRIZE_SPIN},
        {result.isMegaBigWin(), UserStat::TYPE_FIRST_MEGA_SPIN},
        {result.isSuperBigWin() && !result.isMegaBigWin(), UserStat::TYPE_FIRST_SUPER_SPIN},
        {result.isBigWin() && !isSuperOrMore, UserStat::TYPE_FIRST_BIG_SPIN},
    };
    for (const auto& [isReached, step] : steps) {
        if (isReached) Core::recordUserStat(step);
    }
}

// Called after the planning and again when PLAY_MYSTERY has ended. A bonus or free spins alone do
// not duck the music here.
void MachineBase::duckMusicForWin() {
    const ResultStages& stages = _turn->stages;
    if (stages.hasAny(
            {Stage::ANNOUNCE_WIN, Stage::ANNOUNCE_LARGE_WIN, Stage::ANNOUNCE_FIVE_ROW, Stage::ANNOUNCE_PRIZE})) {
        _spinMusic->duckSpinMusicWin(_spinResult->getTotalWin(), getFreeSpinCount(),
                                     stages.has(Stage::ANNOUNCE_MYSTERY));
    }
}

// Books the line win in one of three ways: a large win pours for a time that depends on its size,
// a positive one sends a few coins, and any other is added at once. Each of them empties
// owed.lines.
void MachineBase::creditWin() {
    const SpinResultComponent& result = *_spinResult;
    Turn& turn = *_turn;
    const std::int64_t win = result.getTotalWin();
    if (win == 0) return;

    if (result.isLargeWin()) {
        if (result.hasBonus() || _themeFeature->hasAward()) {
            // A bonus or the theme's award follows, so the large win loses its own announcement.
            // The stage has to go before the test below, which sets the displayed amount because
            // no large-win stage will.
            turn.stages.clear({Stage::ANNOUNCE_LARGE_WIN});
            credit(turn.owed.lines);
        } else {
            // If free spins were won too, the large-win stage is not set, and the duration comes
            // out as BRIEF_FOUNTAIN.
            pourCoins(turn.owed.lines, getCoinFountainDuration(win));
        }
        if (!turn.stages.has(Stage::ANNOUNCE_LARGE_WIN)) _winAmountDisplayNumber->set(static_cast<double>(win));
    } else if (turn.isPositiveWin) {
        Gui::fountainOverlay->spawnCoins(smallFountainCoins(win, result.getBetTotalAmount()),
                                         std::exchange(turn.owed.lines, 0),
                                         fountainOptions(*this, SMALL_FOUNTAIN_DELAY));
    } else {
        credit(turn.owed.lines);
    }
}

void MachineBase::credit(std::int64_t& owed) {
    // The amount is set to 0 before the balance changes, so a second call, even one made by a
    // listener meanwhile, adds nothing.
    if (owed != 0) _coins->add(static_cast<double>(std::exchange(owed, 0)));
}

// A fountain too short for a single coin credits at once.
void MachineBase::pourCoins(std::int64_t& owed, double seconds) {
    Gui::fountainOverlay->spawnCoinsForTimePeriod(seconds, std::exchange(owed, 0), fountainOptions(*this));
}

// Gives a fountain one second for each whole bet won, up to LONGEST_FOUNTAIN: 1250 at a bet of 100
// runs for 12 seconds. Small wins, tunes and auto spin change this further down.
double MachineBase::getCoinFountainDuration(std::int64_t amount, bool isBonus) const {
    const SpinResultComponent& result = *_spinResult;
    const Turn& turn = *_turn;
    const bool hasOtherNews = result.hasBonus() || result.hasFiveInARow() || result.getFreeSpins() != 0;
    // The line win is not the main news here, so its fountain is kept short.
    if (!isBonus && !turn.isPositiveWin && !turn.stages.has(Stage::ANNOUNCE_LARGE_WIN) && hasOtherNews) {
        return BRIEF_FOUNTAIN;
    }

    double seconds = 0;
    if (result.hasResult()) {
        seconds = std::floor(ratioOf(amount, result.getBetTotalAmount()));
        // Just below a big win it is brief.
        const double bigWinRatio = _themeData->bigWinMinRatio();
        // Scaled so that the big-win ratio would give BRIEF_FOUNTAIN: if that ratio is 10, a win
        // of 700 at a bet of 100 takes 7 x 2 / 10 = 1.4 seconds.
        if (turn.isPositiveWin && bigWinRatio > 0) seconds *= BRIEF_FOUNTAIN / bigWinRatio;
    } else if (turn.bonusResult) {
        // Without a spin result the bet comes from the bonus. A win of 9000 is 300 per line, which
        // at a line bet of 10 makes 30 seconds, cut to 25 below.
        seconds = std::floor(ratioOf(amount / BONUS_BET_LINES, turn.bonusResult->betAmount));
    }
    seconds = std::min(seconds, LONGEST_FOUNTAIN);
    const bool hasTune = isBonus || !turn.isNegativeWin;
    // Applied after the cap, so a tune can make the fountain longer than LONGEST_FOUNTAIN. Auto
    // spin still cuts it to BRIEF_FOUNTAIN.
    if (const double tune = _winSfx->getOverrideDuration(amount); tune > 0 && hasTune) seconds = tune;
    return turn.isAutoSpinMode ? std::min(seconds, BRIEF_FOUNTAIN) : seconds;
}

// A report that no stage waits for changes nothing.
void MachineBase::resumeResults() {
    const Hold hold(*this);
    const std::optional<Stage> ended = _turn->stages.resume();
    if (!ended) return;
    // The symbols are replaced before the next stage starts, so that lines shown from here on
    // belong to what the reels display.
    if (ended == Stage::PLAY_MYSTERY) {
        _mystery->replaceMystery();
        duckMusicForWin();
    }
    processNextSpinStage();
}

void MachineBase::processNextSpinStage() {
    const Hold hold(*this);
    if (const std::optional<Stage> stage = _turn->stages.next()) runStage(*stage);
}

// Starts a stage. Its report resumes the results, perhaps inside this call.
void MachineBase::runStage(Stage stage) {
    const SpinResultComponent& result = *_spinResult;
    switch (stage) {
        case Stage::ANNOUNCE_RESPIN:
            playWinBracketSound(result.getTotalWin());
            // The display holds the win as it was before the respin, although the sound above is
            // chosen by the total.
            _winAmountDisplayNumber->set(static_cast<double>(result.getPreRespinWin()));
            return _respin->announceRespin();
        case Stage::PLAY_RESPIN:
            return _respin->playRespinResult();
        case Stage::PLAY_MYSTERY:
            return _mystery->showMystery();
        case Stage::PLAY_EXPANDING_SYMBOL:
            return _expandingSymbol->playExpanding();
        case Stage::ANNOUNCE_BONUS:
            _lineCycle->showAll();
            return _announce->machineAnnounceBonusGame(result.getBestBonusCount(_lineList->rowLists()));
        case Stage::PLAY_SYMBOLS_ON_REEL_STOP:
            return _playSymbols->showSymbols();
        case Stage::PLAY_BONUS:
            // With an award from the theme the symbols are not shown, but those who wait for the
            // signal still get it.
            if (_themeFeature->hasAward()) return _bonus->signalBonusShown.dispatch();
            return _bonus->showBonus(BONUS_SYMBOLS_TIME);
        case Stage::ANNOUNCE_WILD_WIN:
            _turn->bonusResult = result.getBag();
            // Moved and not copied: announceBonusWin pours owed.bonus, and playLines would credit
            // the bag again if it still held the amount.
            _turn->owed.bonus += std::exchange(_turn->owed.bag, 0);
            return announceBonusWin();
        case Stage::ANNOUNCE_BONUS_WIN:
            return announceBonusWin();
        case Stage::ANNOUNCE_LARGE_WIN:
        case Stage::ANNOUNCE_WIN:
            return announceWin();
        case Stage::ANNOUNCE_FIVE_ROW:
            return announceFiveRow();
        case Stage::PLAY_FIVE_ROW:
            Log::debug(this, "FiveRowResult: ", "line", result.getFiveRowLineResult()->getLineId());
            // Played here if winGeneric is set and in announceFiveRow if it is not, so the two
            // places don't both play it.
            if (_sounds->winGeneric) MachineSounds::play(_sounds->fiveInRow);
            return _fiveRow->showFiveRow(*result.getFiveRowLineResult(), FIVE_ROW_TIME);
        case Stage::PLAY_MULTI_XP:
            return announceMultiXp(*this);
        case Stage::PLAY_FREE_SPINS:
            _lineCycle->showlinesOverride = true;
            return _freeSpins->showFreeSpinSymbols(_machineSettings->freeSpinAnnounceTime);
        case Stage::ANNOUNCE_FREE_SPINS:
            return announceFreeSpins();
        case Stage::ANNOUNCE_PRIZE:
            MachineSounds::play(_sounds->prize);
            return _announce->machineAnnouncePrize();
        case Stage::PLAY_PRIZE:
            return _prize->playPrize();
        case Stage::SHOW_LEADERBOARD_POINTS:
            // No report will come for this stage, so it is struck off by hand and the next one is
            // started directly.
            _turn->stages.clear({stage});
            Core::eventBus->dispatchEvent(LeaderBoardPointsEvent(result.getTotalWin()));
            return processNextSpinStage();
        case Stage::PLAY_LINES:
            return playLines();
        default:
            // A stage that has no case above is offered to the theme's feature. If that has
            // nothing to play, no report would follow and the turn would stand still, so the
            // results go on from here.
            if (!_themeFeature->run(stage)) resumeResults();  // nothing to show
    }
}

void MachineBase::mysteryShownH() {
    if (screen()) {
        screen()->getHud()->setGamePay(_spinResult->getTotalWin());
        // No win is announced before free spins, so that STOP would stay.
        if (_spinResult->getFreeSpins() > 0) screen()->getHud()->showWinState(false);
    }
    resumeResults();
}

void MachineBase::setBonusResult(const Value& result) {
    Log::debug(this, "setBonusResult: ", "result", result);
    _turn->bonusResult = BonusResult::parse(result);
    // Replaces the owed amount instead of adding to it, unlike the bag's win in runStage.
    _turn->owed.bonus = _turn->bonusResult->winAmount;
    _winSfx->setBonusResult(_turn->bonusResult);
}

// Takes up a bonus without spinning first: only its win and the closing lines are planned.
// setBonusResult has to come before this, or announceBonusWin finds no result and goes on without
// paying.
void MachineBase::resumePendingBonus() {
    const Hold hold(*this);
    _turn->isComplete = false;
    _turn->stages.set(Stage::ANNOUNCE_BONUS_WIN);
    _turn->stages.set(Stage::PLAY_LINES);
    signalTurnStarted.dispatch();
    processNextSpinStage();
}

void MachineBase::announceBonusWin() {
    if (!_turn->bonusResult) return resumeResults();
    // A copy, so the amounts used below stay the same whatever the calls in between do to the
    // turn.
    const BonusResult bonus = *_turn->bonusResult;
    const double duration = getCoinFountainDuration(bonus.winAmount, true);
    Core::machineStats->addBonusGameComplete(_themeData->getId(), bonus.winAmount);
    Core::analyticsManager->logEvent(
        "bonus_game", Value::object({{"machine_id", _themeData->getId()}, {"coins_won", bonus.winAmount}}));

    prepareMachineForTakeWin();
    if (_isDestroyed) return;
    playWinBracketSound(bonus.winAmount);
    _lineCycle->checkForEarlyLinesAnimation(getFreeSpinCount());
    pourCoins(_turn->owed.bonus, duration);
    _announce->machineAnnounceBonusWin(bonus, duration);
}

void MachineBase::announceWin() {
    const std::int64_t win = _spinResult->getTotalWin();
    // A win that is not positive can't be taken on its own, except within a free-spin round.
    if (!_turn->isNegativeWin || _freeSpinsModel->turnFreeSpinCount != 0) prepareMachineForTakeWin();
    if (_isDestroyed) return;
    playWinBracketSound(win);
    // A win can come without line results; then there are no lines to show.
    if (!_spinResult->getLineResultList().empty()) {
        _lineCycle->checkForEarlyLinesAnimation(getFreeSpinCount());
        _lineCycle->showAll();
    }
    _announce->machineAnnounceWin(getCoinFountainDuration(win));
}

void MachineBase::announceFiveRow() {
    prepareMachineForTakeWin();
    if (_isDestroyed) return;
    // With a bonus result the display is left alone, so that the line win doesn't replace the
    // bonus amount.
    if (!_turn->bonusResult) _winAmountDisplayNumber->set(static_cast<double>(_spinResult->getTotalWin()));
    if (!_sounds->winGeneric) MachineSounds::play(_sounds->fiveInRow);
    if (!_spinResult->isLargeWin()) _lineCycle->showAll();
    _announce->machineAnnounceFiveRow();
}

void MachineBase::dispatchFiveInARow() {
    // The order of the tests counts: the turn is marked as told only if the stage is set, so a
    // call that comes too early doesn't use up the one dispatch. doSpin clears the mark.
    if (!_turn->stages.has(Stage::PLAY_FIVE_ROW) || std::exchange(_turn->wasFiveInARowTold, true)) return;
    const int id = _spinResult->getFiveRowLineResult()->getItemId();
    signalFiveInARow.dispatch(_symbolList->getMachineSymbolById(id), id);
}

void MachineBase::resultDisplayFreeSpinsShownH() {
    const Hold hold(*this);
    const int won = _spinResult->getFreeSpins();
    if (!_turn->stages.has(Stage::ANNOUNCE_FREE_SPINS)) {  // the theme's feature has told them
        // announceFreeSpins will not run in this case, so its change of mode is made here.
        _machineModel->setMode(MachineModel::MODE_FREESPINS);
        _freeSpins->fadeBackdrops(1);
    }
    // The count equals the number just won only if no spins were left: 10 won with none left can
    // be announced by the theme, while 10 won with 3 left makes 13 and goes out by the signal.
    const bool themeAnnounces = _machineSettings->freeSpinSettings.customAnnounce && getFreeSpinCount() == won;
    if (!themeAnnounces) signalGotFreeSpins.dispatch(won);
    resumeResults();
}

void MachineBase::announceFreeSpins() {
    _machineModel->setMode(MachineModel::MODE_FREESPINS);
    if (Gui::persistentHud) Gui::persistentHud->hideXpBar();
    _freeSpins->beginAnnounceFreeSpins();
    _lineCycle->showAll();
    _announce->machineAnnounceScatter(getAnnounceFreeSpinsDialog());
}

std::shared_ptr<AnnounceBaseDialog> MachineBase::getAnnounceFreeSpinsDialog() {
    if (auto styled = _freeSpins->getAnnounceFreeSpinsDialog(_themeData->getIdName())) return styled;
    const bool isRetrigger = _freeSpinsModel->turnFreeSpinCount > 0;
    // On a retrigger the backdrops have been faded already, when the round began.
    if (!isRetrigger) _freeSpins->fadeBackdrops(1);
    return _announce->openAnnounceFreeSpins();
}

std::shared_ptr<DisplayDialog> MachineBase::openEndFreeSpinsDialog(int freeSpinCount, std::int64_t turnFreeSpinPayout) {
    const auto dialog = Dialog::openEndFreeSpins(freeSpinCount, turnFreeSpinPayout);
    if (!_isDestroyed) dialog->signalPostClose.add(this, [this] { _freeSpins->fadeBackdrops(0); });
    return dialog;
}

void MachineBase::endFreeSpinsDialogShown() {
    if (_isDestroyed) return;
    const Hold hold(*this);
    if (Gui::persistentHud) Gui::persistentHud->showXpBar();
    _freeSpins->endFreeSpinsDialogShown();
    // While this was set, finishLastTurn refused to start a paid spin.
    _turn->awaitsEndFreeSpinsDialog = false;
    _machineModel->setMode(MachineModel::MODE_DEFAULT);
    if (_freeSpinsModel->turnFreeSpinCount == 0 && getFreeSpinCount() == 0) _turn->isTakeWinEnabled = true;
    // The bet of the round may no longer be offered, or may be above the player's level. Both are
    // put right before the delay for the next paid spin is set.
    dropUnlistedBet();
    if (getCurrentTotalBet() > getMaxBet()) autoAdjustBet();
    if (_turn->isAutoSpinMode) doSelfSpin(_machineSettings->freeSpinCycleTimeDelay / 2);  // it was refused meanwhile
    resumeResults();
}

void MachineBase::playLines() {
    // Nothing reports the end of this stage, so it strikes itself off.
    _turn->stages.clear({Stage::PLAY_LINES});
    credit(_turn->owed.bag);  // that no stage has announced

    const bool hasWon = _spinResult->getTotalWin() != 0;
    const bool hasFreeSpinsLeft = getFreeSpinCount() > 0;
    if (!hasWon) _lineCycle->showNoWin();
    // With free spins left the turn stays open for the next one, unless auto spin is on, where it
    // is ended each time.
    if (!hasFreeSpinsLeft || _turn->isAutoSpinMode) endTurn();
    if (_isDestroyed) return;

    // The end of the turn may have opened a dialog, which ends auto spin.
    if (hasFreeSpinsLeft || _turn->isAutoSpinMode) {
        const double afterWin = _machineSettings->freeSpinCycleTimeDelay;
        const double afterLoss = _machineSettings->freeSpinCycleNoWinTimeDelay;
        // If the delay after a win is 4 and none is set for a loss, a loss waits 4 / 2 = 2
        // seconds; a loss delay of 1 would be used as it is.
        doSelfSpin(hasWon ? afterWin : afterLoss != 0 ? afterLoss : afterWin / 2);
    }
    if (!_lineCycle->showlinesOverride) _lineCycle->startLineCycle();
}

void MachineBase::playWinBracketSound(std::int64_t amount) {
    std::shared_ptr<SoundItem>& sound = _turn->activeWinSound;
    // The old sound must stop reporting to the machine, or its end would call winSoundCompleteH
    // and stop the coins of the new win.
    if (sound) std::exchange(sound, nullptr)->signalComplete.removeOwner(*this);
    // A small-win sound replaces the bracket sound, and activeWinSound then stays null.
    if (_spinResult->getFreeSpinsRemaining() != 0 && _winSfx->playSmallWinFreeSpinSound(amount)) return;
    if (!_machineSettings->useWinBracketSounds) return;

    sound = _winSfx->getWinBracketSnd(amount, _turn->bonusResult);
    if (!sound) return;
    sound->play();
    sound->signalComplete.addOnce(this, &MachineBase::winSoundCompleteH);
}

// Coins and fireworks end with the win sound, even if the fountain's own time has not run out.
void MachineBase::winSoundCompleteH() {
    Gui::fountainOverlay->stopFountain(false);
    Gui::fireworkManager->stop();
}

bool MachineBase::isRespinComplete() const {
    // The stage stays set from the planning until the second stop of the reels resumes the
    // results.
    return !_turn->stages.has(Stage::ANNOUNCE_RESPIN);
}

std::shared_ptr<SoundItem> MachineBase::getActiveWinSound() const {
    return _turn->activeWinSound;
}

}  // namespace machine
