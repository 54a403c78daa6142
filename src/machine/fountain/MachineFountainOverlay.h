#pragma once
#include "machine/fountain/CoinCap.h"
#include "machine/fountain/FountainSettings.h"
#include "machine/fountain/FountainSounds.h"
#include "machine/fountain/MachineFountainCoin.h"
#include "machine/fountain/MachineFountainNewPrizeSpawnSet.h"
#include "machine/fountain/MachineFountainPrizeBox.h"
#include "machine/fountain/MachinePrizeSymbol.h"

namespace machine::fountain {

// What may be said about a request for coins, beside how many and what they are worth.
struct CoinOptions {
    double delay = 0;           // seconds before the first coin
    bool instaAutoFly = false;  // no bouncing: straight to the balance
    Milliseconds cheerDelay = 500ms;
    double cheerVolume = 1;
    FountainSettings settings;
};

// Turns an amount into a spray of coins that bounce about the screen and then fly to the HUD, each booking its share as
// it arrives. However a fountain ends, its amount is booked exactly once. Prizes, stickers and boxes fly here too.
//
//     Gui::fountainOverlay->spawnCoins(12, win, {.delay = 0.5});
class MachineFountainOverlay : public Object {
public:
    using SpawnSet = std::shared_ptr<MachineFountainPrizeSpawnSet>;

    static constexpr const char* CHEER_FILE = "machine/CoinFountainCheer.somesfx";  // in a machine's package

    explicit MachineFountainOverlay(TextureGroup& textureGroup);
    ~MachineFountainOverlay() override;

    Signal<> signalCountupComplete;  // all was delivered; also at every stopFountain()

    // A request replaces the one under way, and its coins carry what that had left.
    void spawnCoins(int coinCount, std::int64_t amount, const CoinOptions& options = {});
    void spawnCoinsForTimePeriod(double seconds, std::int64_t amount, const CoinOptions& options = {});
    // One more, outside the schedule. The velocity is in metres a second.
    std::shared_ptr<MachineFountainCoin> emitCustomCoinItem(std::int64_t amount, Point position, Point velocity,
                                                            double scale);
    // Books what no coin carries yet; with `instantCountup` also what those in the air do.
    void stopFountain(bool sendItems = true, bool instantCountup = false);
    void abort();  // everything in the air arrives at once; the emission goes on

    std::int64_t amountRemaining() const { return _countAmountRemaining; }   // that no coin carries yet
    int getItemCount() const { return static_cast<int>(_itemList.size()); }  // without stickers

    void setCheer(std::shared_ptr<SoundItem> cheer) { _sounds.setCheer(std::move(cheer)); }  // none: the game's own
    void clearSettings() { _options.settings = {}; }

    // Told by each screen as it comes to the front.
    void setPrizeScreen(std::weak_ptr<IPrizeScreen> screen) { _prizeScreen = std::move(screen); }
    std::shared_ptr<IPrizeScreen> prizeScreen() const { return _prizeScreen.lock(); }
    std::shared_ptr<HomingItem> spawnPrize(const MachinePrizeSymbol& symbol);  // null if it was awarded at once
    SpawnSet spawnPrizeSet(std::vector<MachinePrizeSymbol> prizes);            // one after the other
    std::shared_ptr<HomingItem> spawnNewPrize(const PrizeSymbolVO& sticker);
    SpawnSet spawnNewPrizeSet(std::vector<PrizeSymbolVO> stickers);  // all at once
    void sendStickersHome();
    std::shared_ptr<MachineFountainPrizeBox> spawnPrizeBox(const std::string& chestType);

    const std::shared_ptr<Container2d>& getDisplay() const { return _display; }
    void setVisible(bool visible) { _display->setVisible(visible); }  // all else goes on
    void resizeH() { _world.buildWalls(); }
    void tick(double dt);
    void destroy();

private:
    using Items = std::vector<std::shared_ptr<MachineFountainItem>>;

    // Coins
    void emitDueCoins(double dt);
    void emitCoin();
    std::shared_ptr<MachineFountainCoin> addCoin(std::int64_t amount, double scale);
    void enforceCap();
    void endEmission();
    void startFlyingHome();
    void flyTriggerH();
    std::int64_t takeCoinsInTheAir();
    void completeCountup();

    Items allItems() const;

    const std::shared_ptr<Container2d> _display = create<Container2d>();
    const CoinFlyIconRaster _coinFrames;
    const std::shared_ptr<CoreTexture> _prizeBackground;
    FountainWorld _world;
    FountainSounds _sounds;
    CoinCap _cap;
    std::weak_ptr<IPrizeScreen> _prizeScreen;

    Items _itemList;      // coins, collection prizes and boxes, oldest first
    Items _newPrizeList;  // stickers
    std::vector<SpawnSet> _spawnSets;

    CoinOptions _options;  // of the current emission; its delay counts down
    std::int64_t _countAmountRemaining = 0;
    int _totalNumCoins = 0;
    int _numCoinsWaitingToEmit = 0;
    int _numCoinsOnScreen = 0;  // emitted since the last request, less those that the cap sent home
    double _spawnTime = 0;      // seconds
    bool _isCountingUp = false;

    platform::Timer _flyWaitTimer;
    platform::Timer _flyTriggerTimer;
    std::shared_ptr<void> _frameSampler;
};

}  // namespace machine::fountain
