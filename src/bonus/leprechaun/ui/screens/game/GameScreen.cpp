/*
 * Plays one prize reel per wish, a reel at a time, over the machine's reels, and counts up what
 * they win. A swipe on the waiting reel spins it; when it stops, its prize joins the total, coins
 * fly from it, and the turn passes to the next reel. After the last one the screen pauses and
 * reports itself complete. The result must be set before init, because each reel takes its wish
 * when it is built, and start needs the reels that init has made. The movement of reels, coins and
 * number depends on tick.
 */
#include "bonus/leprechaun/ui/screens/game/GameScreen.h"

#include "bonus/leprechaun/ui/screens/Lettering.h"
#include "bonus/leprechaun/ui/screens/game/CoinParticle.h"
#include "machine/MachineBase.h"
#include "machine/settings/MachineSettings.h"
#include "main/Core.h"

namespace bonus::leprechaun::ui::screens::game {

namespace {

constexpr int COINS = 20;
constexpr double COUNT_UP = 0.5;  // seconds
constexpr double PAUSE = 3;       // after the last reel

}  // namespace

void GameScreen::loadResources(BonusResources& resources) {
    BaseGameScreen::loadResources(resources);
    _sounds.load(resources, {{"BonusTick"}, {"ReelStopAndWin"}});
}

void GameScreen::setResultObject(const Value& resultObject) {
    BaseGameScreen::setResultObject(resultObject);
    _wishes = Wishes::read(resultObject);
    _payout = resultObject["winAmount"].whole();
}

void GameScreen::init() {
    _box->setFixedSize(0, 0);
    addReels();
    addTotal();
    _coins = create<zel::particle::ParticleEngine2d>([] { return std::make_unique<CoinParticle>(); },
                                                     _resources->getBonusTexture("CoinParticle"));
    // Added after the reels and the plaque, so that the coins fly in front of them.
    _box->getContainer()->addChild(_coins);
    setUI(_box);
}

// The outer reels of the machine grow dark.
void GameScreen::addReels() {
    const MachineSettings& grid = MachineBase::open()->getMachineSettings();
    const double width = grid.symbolWidth + grid.reelGap;
    // These are the first and the last column; the wishes take the columns from 1 on.
    for (const int side : {0, grid.reelCount - 1}) {
        const auto shade = _resources->createQuad("GameShade");
        shade->setScale(width / shade->getWidth(), GameReel::HEIGHT / shade->getHeight());
        shade->setPosition(grid.reelOffset.x + grid.getSymbolX(side, true), grid.reelOffset.y);
        _box->getContainer()->addChild(shade);
        _timeline.wait(1).fadeIn(shade, 0.5, TweenFcn::linear);
    }
    for (std::size_t wish = 0; wish < Wishes::COUNT; ++wish) {
        const int column = static_cast<int>(wish) + 1;
        const auto reel = create<GameReel>(*this, _wishes[wish], static_cast<int>(wish), width);
        reel->setPosition(grid.reelOffset.x + grid.getSymbolX(column, true), grid.reelOffset.y);
        // The handler keeps the index and not the pointer: a reel held by its own signal would
        // keep itself alive.
        reel->signalSwiped.add(this, [this, wish] {
            _sounds["BonusTick"].play();
            _reels[wish]->spin();
        });
        reel->signalSpinComplete.add(this, &GameScreen::spinCompleteH);
        _box->getContainer()->addChild(reel);
        reel->alpha(0);  // but not hidden: the first can be swiped from the start
        // The waits are staggered: 1 second for wish 0, 1.5 for wish 1, 2 for wish 2.
        _timeline.wait(1 + 0.5 * static_cast<double>(wish)).fade(reel, 1, 0.5, TweenFcn::linear);
        _reels.push_back(reel);
    }
}

void GameScreen::addTotal() {
    const MachineSettings& grid = MachineBase::open()->getMachineSettings();
    // A reel reaches 210 below its middle, so the plaque's middle lies 250 below that of the
    // reels.
    const Point middle{grid.reelOffset.x, grid.reelOffset.y + GameReel::HEIGHT / 2 + 40};
    const auto plaque = _resources->createQuad("GameTotalWinBox");
    plaque->setPosition(middle.x, middle.y);
    _box->getContainer()->addChild(plaque);
    const std::string words = base::text::toUpper(Core::localString->load("Total win:"));
    _box->getContainer()->addChild(label(words, carved(28, CLOVER), 150, {middle.x - 124, middle.y}));
    _amount = label("0", carved(38, GOLD), 230, {middle.x + 84, middle.y});
    _amount->setId(TOTAL_ID);
    _box->getContainer()->addChild(_amount);
}

// The last prize ends at what the server pays.
void GameScreen::spinCompleteH() {
    const Wish& wish = _reels[_turn]->wish();
    const bool isLast = _turn + 1 == Wishes::COUNT;
    // If the payout is 500 and 250 has been counted so far, the last reel adds 250, whatever its
    // own wish says. So the total shown cannot drift from the payout.
    const std::int64_t won = isLast ? _payout - _total : wish.won();
    // A wish without a highest prize counts as share 0, which avoids a division by zero. With 250
    // won of 1000 the share is 0.25, the volume 0.75 and the coins' scale 2.
    const double share = wish.highest() > 0 ? static_cast<double>(won) / static_cast<double>(wish.highest()) : 0;
    countTo(_total + won);
    throwCoins(share);
    _sounds["ReelStopAndWin"].setVolume(std::clamp(0.5 + share, 0.5, 1.5));
    _sounds["ReelStopAndWin"].play();
    // The turn stays on the last reel here, as there is none after it to wake.
    if (isLast) return _tickTimeout.add(PAUSE, this, [this] { signalComplete.dispatch(); });
    // The turn moves on only now, since the wish and the coins above belong to the reel that has
    // stopped.
    _reels[++_turn]->setStatus(GameReel::Status::WAITING);
}

// The total jumps at once while the shown number follows. Starting from what is shown, a new count
// goes on without a leap even if the former one has not ended.
void GameScreen::countTo(std::int64_t total) {
    _total = total;
    _countUp = GameTween::fromTo(_shown, static_cast<double>(total), COUNT_UP, TweenFcn::linear);
}

void GameScreen::throwCoins(double share) {
    const GameReel& reel = *_reels[_turn];
    const double scale = std::clamp(1 + 4 * share, 1.0, 5.0);
    for (int coin = 0; coin < COINS; ++coin) {
        // The cast holds because the engine's factory in init makes nothing but CoinParticle.
        static_cast<CoinParticle&>(_coins->spawn()).setup({reel.x(), reel.y() + reel.getWishY()}, scale);
    }
}

void GameScreen::tick(double dt) {
    BaseGameScreen::tick(dt);
    _coins->tick(dt);
    for (const auto& reel : _reels) reel->tick(dt);
    if (!_countUp) return;
    _countUp->tick(dt);
    _shown = _countUp->getValue();
    _amount->write(std::to_string(static_cast<std::int64_t>(_shown)));
    // Dropped only after its value has been written, so that the last number on the label is the
    // tween's end.
    if (_countUp->isComplete()) _countUp.reset();
}

}  // namespace bonus::leprechaun::ui::screens::game
