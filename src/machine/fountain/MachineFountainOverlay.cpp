/*
 * Spreads an amount over coins and steers them, driven by tick(): spawn sets, the world and the
 * two item lists advance first, then the coins that are due are emitted. The last coin starts a
 * timer, after which a repeating one sends the items home one by one; once the main list is empty,
 * the count-up is reported as complete. An amount waits in _countAmountRemaining until a coin
 * takes its share, and stopFountain() can book from both places. Arrivals may call back into the
 * overlay, so items are ticked by index and ended from copies of the lists.
 */
#include "machine/fountain/MachineFountainOverlay.h"

#include "machine/fountain/CoinFountainEvent.h"
#include "main/Core.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/textures/DrawnAsset.h"
#include "main/ui/panels/coinswarm/Balances.h"
#include "vq/sfx/Sounds.h"
#include "zel/data/Cookie.h"

namespace machine::fountain {

namespace {

using client::ui::panels::coinswarm::Balances;
using ItemState = MachineFountainItem::State;

constexpr auto COIN_RETURN_DELAY = 3s;  // from the last coin's start to the flight home
// At most one item of the main list and one sticker set off at each shot, so 50 coins need roughly
// half a second.
constexpr auto COIN_RETURN_INTERVAL = 10ms;
constexpr int COINS_PER_SECOND = 5;
constexpr int MOST_COINS_WITHOUT_CHEER = 10;
constexpr std::size_t MOST_ITEMS_WITHOUT_JINGLE = 3;

// By index, and holding each: whoever hears of an arrival may add to the list, or stop the fountain.
template <class T>
void tickAndSweep(std::vector<std::shared_ptr<T>>& list, double dt, bool (T::*hasEnded)() const) {
    // The size is read anew each round: an entry added meanwhile gets its first tick in this pass,
    // and a list emptied by abort() ends the loop.
    for (std::size_t i = 0; i < list.size(); ++i) {
        const std::shared_ptr<T> entry = list[i];
        entry->tick(dt);
    }
    // Erasing inside the loop would move the next entry onto the current index and skip its tick.
    std::erase_if(list, std::mem_fn(hasEnded));
}

// Passes over items that are already returning, so repeated calls work through the list from the
// front; false means that none was left to send.
bool sendFirstHome(const std::vector<std::shared_ptr<MachineFountainItem>>& items) {
    const auto first = std::ranges::find_if(
        items, [](const auto& item) { return !item->isComplete() && item->state() != ItemState::RETURNING; });
    if (first == items.end()) return false;
    (*first)->sendToDestination();
    return true;
}

}  // namespace

MachineFountainOverlay::MachineFountainOverlay(TextureGroup& textureGroup)
    : _coinFrames(textureGroup),
      _prizeBackground(client::textures::DrawnAsset::texture("MachineFountainPrizeA", textureGroup)),
      _cap(Core::cookie->getData("coinFountainMaxCoinsCookie")) {
    Core::eventBus->add(CoinFountainEvent::SPAWN_COINS, this,
                        [this](const CoinFountainEvent& event) { spawnCoins(event.numCoins, event.value); });
    _frameSampler = platform::Loop::onFrame([this] {
        if (!_itemList.empty()) _cap.countFrame();
    });
}

// Others may still hold an item, which must not keep a body of this world.
MachineFountainOverlay::~MachineFountainOverlay() {
    for (const auto& item : allItems()) item->abandon();
}

// Parts of a second are dropped: 2.9 seconds give 10 coins, and less than one second gives none,
// so spawnCoins() books the amount at once.
void MachineFountainOverlay::spawnCoinsForTimePeriod(double seconds, std::int64_t amount, const CoinOptions& options) {
    spawnCoins(base::number::toInt32(std::trunc(seconds) * COINS_PER_SECOND), amount, options);
}

void MachineFountainOverlay::spawnCoins(int coinCount, std::int64_t amount, const CoinOptions& options) {
    Log::debug(this, "Coin fountain start with amount: " + base::number::toText(amount) +
                         ". Added to running amount of: " + base::number::toText(_countAmountRemaining));
    // Set before the early return, so that a request without coins also gets its completion
    // signal, from a later tick.
    _isCountingUp = true;
    if (coinCount <= 0) return Balances::addCoins(amount);

    _options = options;
    _cap.load();
    _numCoinsOnScreen = 0;
    _totalNumCoins = _numCoinsWaitingToEmit = coinCount;
    _spawnTime = 0;
    // Added, not set: with 30 left over, 5 new coins for 100 carry 26 each.
    _countAmountRemaining += amount;
    _sounds.startEmitting();
    if (coinCount > MOST_COINS_WITHOUT_CHEER) _sounds.cheerAfter(options.cheerDelay, options.cheerVolume);
}

void MachineFountainOverlay::tick(double dt) {
    const Hold hold(*this);
    // Sets go first, so that what they throw is already listed when the items tick in the same
    // frame.
    tickAndSweep(_spawnSets, dt, &MachineFountainPrizeSpawnSet::isDone);
    _world.step(dt);
    tickAndSweep(_itemList, dt, &MachineFountainItem::isComplete);
    tickAndSweep(_newPrizeList, dt, &MachineFountainItem::isComplete);

    // The delay holds back emission, completion and jingle, but not what moved above. The frame
    // that uses it up still returns, so the emission clock starts with the next one.
    if (_options.delay > 0) {
        _options.delay -= dt;
        return;
    }
    if (_numCoinsWaitingToEmit > 0) {
        emitDueCoins(dt);
    } else if (_itemList.empty() && _isCountingUp) {
        completeCountup();
    }
    if (_itemList.size() > MOST_ITEMS_WITHOUT_JINGLE) {
        _sounds.jingle(static_cast<int>(std::ranges::count(_itemList, ItemState::NORMAL, &MachineFountainItem::state)));
    }
}

void MachineFountainOverlay::emitDueCoins(double dt) {
    constexpr double ROUNDING = 1e-9;  // twelve sixtieths are a fifth
    _spawnTime += dt;
    const auto nextCoinTime = [this] {
        return (_totalNumCoins - _numCoinsWaitingToEmit + 1) * _options.settings.secondsPerCoin;
    };
    while (_numCoinsWaitingToEmit > 0 && nextCoinTime() <= _spawnTime + ROUNDING) emitCoin();
    enforceCap();
    if (_numCoinsWaitingToEmit == 0) endEmission();
}

// The first coins carry what doesn't divide evenly.
void MachineFountainOverlay::emitCoin() {
    // Dividing by the coins still waiting, this one included, leaves no remainder behind: 10 over
    // 4 coins goes out as 3, 3, 2, 2. At least one coin must be waiting, which the caller's loop
    // checks.
    const std::int64_t share =
        _countAmountRemaining / _numCoinsWaitingToEmit + (_countAmountRemaining % _numCoinsWaitingToEmit > 0 ? 1 : 0);
    _countAmountRemaining -= share;
    --_numCoinsWaitingToEmit;

    const FountainSettings& settings = _options.settings;
    const auto coin = addCoin(share, settings.coinScale);
    if (_options.instaAutoFly) return coin->flyDirectly();
    coin->toss(_world, FountainWorld::screenCentre() + settings.centerOffset, FountainWorld::randomVelocity());
}

std::shared_ptr<MachineFountainCoin> MachineFountainOverlay::emitCustomCoinItem(std::int64_t amount, Point position,
                                                                                Point velocity, double scale) {
    const auto coin = addCoin(amount, scale);
    coin->toss(_world, position, velocity);
    return coin;
}

// Custom coins come through here too, so they count towards the cap, while their amount is
// separate from _countAmountRemaining.
std::shared_ptr<MachineFountainCoin> MachineFountainOverlay::addCoin(std::int64_t amount, double scale) {
    const auto coin = create<MachineFountainCoin>(_coinFrames, amount, scale);
    _display->addChild(coin->getDisplay());
    _itemList.push_back(coin);
    ++_numCoinsOnScreen;
    return coin;
}

// Oldest first. Those that are on their way already count towards the excess.
void MachineFountainOverlay::enforceCap() {
    int excess = static_cast<int>(_numCoinsOnScreen - _cap.maxCoins());
    if (excess <= 0) return;
    for (const auto& item : _itemList) {
        // Prizes and boxes share the list, but were never counted in _numCoinsOnScreen.
        if (!dynamic_cast<const MachineFountainCoin*>(item.get())) continue;
        if (!item->isFlying()) {
            item->sendToDestination();
            --_numCoinsOnScreen;
        }
        if (--excess == 0) break;
    }
    _cap.noteReached();
}

void MachineFountainOverlay::endEmission() {
    _flyWaitTimer.once(COIN_RETURN_DELAY, [this] { startFlyingHome(); });
    for (const auto& item : _itemList) item->rest();
    _sounds.stopEmitting();
}

void MachineFountainOverlay::startFlyingHome() {
    _flyTriggerTimer.every(COIN_RETURN_INTERVAL, [this] { flyTriggerH(); });
    if (!_itemList.empty()) Core::sfxEngine->playQuickSfx(vq::sfx::GotCoinS);
}

void MachineFountainOverlay::flyTriggerH() {
    const Hold hold(*this);
    if (!sendFirstHome(_itemList)) _flyTriggerTimer.stop();
    sendFirstHome(_newPrizeList);
}

void MachineFountainOverlay::completeCountup() {
    // Cleared before the signal goes out: a listener that asks for more coins sets it anew, and
    // clearing it afterwards would swallow the completion of that request.
    _isCountingUp = false;
    _cap.save();
    signalCountupComplete.dispatch();
}

void MachineFountainOverlay::stopFountain(bool sendItems, bool instantCountup) {
    const Hold hold(*this);
    _sounds.cancelCheer();
    signalCountupComplete.dispatch();
    Log::debug(this, "stopFountain");
    if (!Balances::exist()) return;

    if (instantCountup) {
        // Taken off the coins, so that their arrival doesn't book it again.
        const std::int64_t inTheAir = takeCoinsInTheAir();
        Log::debug(this, "liveActiveCoinsBalance :" + base::number::toText(inTheAir));
        Balances::addCoins(inTheAir);
    }
    // Coins that carry nothing are only for show, and keep coming.
    if (_countAmountRemaining != 0) {
        Log::debug(this, "amountRemaining :" + base::number::toText(_countAmountRemaining));
        Log::debug(this, "_numCoinsWaitingToEmit :" + std::to_string(_numCoinsWaitingToEmit) + " setting to zero");
        _numCoinsWaitingToEmit = 0;
        _sounds.stopEmitting();
        Log::debug(this, "stopFountain A:" + base::number::toText(Balances::coins()));
        // The remainder is zeroed before the booking runs, so whatever reacts to the new balance
        // finds nothing left to book.
        Balances::addCoins(std::exchange(_countAmountRemaining, 0));
        Log::debug(this, "stopFountain B:" + base::number::toText(Balances::coins()));
    }
    if (sendItems) {
        // Both loops run over copies, because an arrival may change the lists.
        for (const auto& item : allItems()) item->sendToDestination();
        for (const SpawnSet& set : std::vector(_spawnSets)) set->forceClose();
    }
    // No time passes, but this sweeps out what has just ended and can complete the count-up
    // without waiting for the next frame.
    tick(0);
}

std::int64_t MachineFountainOverlay::takeCoinsInTheAir() {
    std::int64_t sum = 0;
    for (const auto& item : _itemList) {
        if (auto* coin = dynamic_cast<MachineFountainCoin*>(item.get())) sum += coin->removeCoinAmount();
    }
    return sum;
}

void MachineFountainOverlay::abort() {
    const Hold hold(*this);
    const Items items = allItems();
    // Emptied before the items finish, so a listener to an arrival finds none of them still
    // listed; the copy keeps them alive meanwhile.
    _itemList.clear();
    _newPrizeList.clear();
    for (const auto& item : items) item->finish();
}

// Stops whatever would act later: timers, frame sampler, spawn sets and emission. Items in the air
// stay listed until the destructor abandons them.
void MachineFountainOverlay::destroy() {
    endConnections();
    _flyWaitTimer.stop();
    _flyTriggerTimer.stop();
    _frameSampler.reset();
    _spawnSets.clear();
    _numCoinsWaitingToEmit = 0;
    _sounds.cancelCheer();
    _sounds.stopEmitting();
}

MachineFountainOverlay::Items MachineFountainOverlay::allItems() const {
    Items items = _itemList;
    items.insert(items.end(), _newPrizeList.begin(), _newPrizeList.end());
    return items;
}

}  // namespace machine::fountain
