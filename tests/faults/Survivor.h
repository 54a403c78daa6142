#pragma once
#include <fstream>
#include <thread>

#include "faults/Ledger.h"
#include "faults/PatientPlayer.h"
#include "main/app/settings/ProductSettings.h"
#include "main/common/purchasing/IPurchaseController.h"
#include "main/common/purchasing/ItemBuyer.h"
#include "main/common/purchasing/managers/CoinPurchaseManager.h"
#include "main/doubleyourwin/views/DoubleYourWinDialog.h"
#include "main/offers/OfferManager.h"
#include "server/Catalogue.h"
#include "support/StoreSheet.h"

namespace support {

// The player whose game or server is killed: he plays up to a moment of chance, and afterwards finds out what is left.
// His device, the server's database and its pipe for orders are in one folder, which outlasts both.
class Survivor : PatientPlayer {
public:
    using Path = platform::files::Path;

    enum Scene { SPIN, FREE_SPINS, BONUS, GAMBLE, SHOP, LOADING, VIDEO, SCENE_COUNT };
    static constexpr const char* SCENE_NAMES[] = {"spin", "free-spins", "bonus", "gamble", "shop", "loading", "video"};

    static Path database(const Path& folder) { return folder / "players.db"; }
    static Path pipe(const Path& folder) { return folder / "orders"; }

    Survivor(MachineVisit& visit, unsigned seed, const Path& folder, const std::string& serverPath)
        : PatientPlayer(visit, seed), _pipe(pipe(folder)), _ledger(database(folder)) {
        platform::files::Folders::setStorage(folder / "device");
        client::app::settings::ProductSettings::serverPath = serverPath;
    }

    void launch() {
        _visit.launch();
        if (_ledger.isOpen()) return;
        _visit.end();
        waitForOtherThreads();
        int level = 1;
        for (const auto& [id, machine] : _catalogue.all()) level = std::max(level, machine.unlockLevel);
        _ledger.open(COINS, level);
        _visit.launch();
    }

    // Returns at the moment for the kill: some time into the scene, and for every other one in the middle of a message.
    void playInto(Scene scene) {
        _trail = SCENE_NAMES[scene] + std::string(":");
        order("seed " + std::to_string(below(1'000'000)));
        if (scene == SHOP) return buyCoins();
        if (scene == VIDEO) return watchVideo();
        const int machine = machineFor(scene);
        const auto open = MachineBase::open();
        if (scene == LOADING || !open || open->getPlayableThemeData().getId() != machine) {
            goToLobby();
            goToMachine(machine);
            if (scene == LOADING) return wait(upTo(below(2) == 0 ? 1 : 10));  // cached, or with its download
            comeToRest();
        }
        order(std::string("spin ") + WISHES[scene]);
        spin();
        if (scene == FREE_SPINS) playUntil(isInFreeSpins, "the free spins");
        if (scene == BONUS) playUntil([] { return bool(Gui::bonus); }, "the bonus game");
        if (scene == GAMBLE) sitDownToGamble();

        const bool awaitsMessage = below(2) == 0;
        if (!awaitsMessage || scene != SPIN) playOn(upTo(LENGTHS[scene]) / (awaitsMessage ? 2 : 1), scene);
        if (!awaitsMessage) return;
        for (int frame = 0; frame < FRAMES_TO_A_MESSAGE && !isSending() && isIn(scene); ++frame) {
            wait(MainBase::FIXED_DT);
            if (frame % FRAMES_TO_A_TAP == 0 && !isSending()) tapInto(scene);
        }
        _trail += isSending() ? " sending" : "";
        std::this_thread::sleep_for(std::chrono::microseconds(below(LONGEST_ANSWER)));
    }

    // Where the kill finds him: the scene may be over, or another may have come of it.
    std::string whereabouts() const {
        const Scene scenes[] = {SHOP, LOADING, VIDEO, BONUS, GAMBLE, FREE_SPINS, SPIN};
        const auto found = std::ranges::find_if(scenes, [this](Scene scene) { return isIn(scene); });
        return found == std::end(scenes) ? "rest" : SCENE_NAMES[*found];
    }
    static bool isSending() { return Core::gameRequestManager->getProtocolRequestLength() > 0; }

    // He does not know yet that the server has gone.
    void playOnAlone() {
        _answered = MachineBase::open() ? _visit.machine().getLastSpinObject()["udata"]["s"].whole() : 0;
        for (double left = upTo(below(2) == 0 ? 1 : 30); left > 0; left -= 0.5) {
            wait(std::min(left, 0.5));
            if (below(2) == 0) helpOn();
        }
    }

    // He plays all that he is owed; then game, server and ledger must agree.
    void expectNothingLost() {
        EXPECT_GE(_ledger.spins(), _answered) << "the server has forgotten a spin that it had answered";
        for (int tries = 0; tries < MOST_DEBTS; ++tries) {
            comeToRest();
            expectBooks(_ledger.player());
            if (_ledger.owesBonus() || _ledger.owesOrder()) {
                _visit.comeBack();  // a start offers the one, and takes up the other
            } else if (const int machine = _ledger.machineWithFreeSpins()) {
                goToLobby();
                goToMachine(machine);
            } else {
                break;
            }
        }
        _ledger.expectSettled();
        EXPECT_FALSE(testing::Test::HasFailure()) << "after " << _trail;
    }

private:
    static constexpr std::int64_t COINS = 500'000'000;
    static constexpr int MOST_DEBTS = 6;
    static constexpr int FRAMES_TO_A_MESSAGE = 600;
    static constexpr int FRAMES_TO_A_TAP = 20;
    static constexpr int LONGEST_ANSWER = 1500;            // microseconds, about
    static constexpr double LENGTHS[] = {3, 30, 15, 2.5};  // seconds of each scene, about
    static constexpr const char* WISHES[] = {
        R"({"jackpot": 1, "gp": 1, "fsw": 0, "bgw": 0})",
        R"({"fsw": 1, "bgw": 0})",
        R"({"bgw": 1})",
        R"({"gp": 1, "bw": 0, "sbw": 0, "mbw": 0, "fsw": 0, "bgw": 0, "bag": 0, "prp": 0, "fiar": 0, "cp": 0})",
    };

    void order(const std::string& line) { std::ofstream(_pipe) << line << '\n'; }

    int machineFor(Scene scene) {
        std::vector<int> fitting;
        for (const auto& [id, machine] : _catalogue.all()) {
            const server::slots::Tables& tables = machine.tables;
            const bool lacksIt = (scene == SPIN && !machine.jackpot) || (scene == BONUS && !tables.bonus) ||
                                 (scene == FREE_SPINS && tables.freeSpins.awards.empty() && tables.sacks.empty());
            if (!lacksIt) fitting.push_back(id);
        }
        return fitting[below(fitting.size())];
    }

    // He has paid, and the order is somewhere between the store, the game and the server.
    void buyCoins() {
        const auto packs = Core::coinPurchaseManager->getStorePricePoints();
        Core::injector->getInstance<IPurchaseController>().purchase(packs[below(packs.size())], _noCancel, "test");
        waitUntil(StoreSheet::isOpen, "the store's sheet");
        StoreSheet::answer(true);
        wait(upTo(below(2) == 0 ? 0.1 : 2));
    }

    // It plays, or is over, and its reward is somewhere between the game and the server.
    void watchVideo() {
        const auto& videos = *Core::offerManager;
        if (!videos.canWatchVideosBasedOnOurRestrictions()) return;
        waitUntil([&] { return videos.canWatchVideos(); }, "a video");
        Core::offerManager->showRewardedVideo(client::offers::VideoSources::HUD);
        wait(4.5 + upTo(below(2) == 0 ? 0.7 : 4));
    }

    static bool isInFreeSpins() {
        const auto machine = MachineBase::open();
        return machine && machine->model().mode() == MachineModel::MODE_FREESPINS;
    }
    bool isIn(Scene scene) const {
        const auto machine = MachineBase::open();
        if (scene == LOADING) return !machine && Core::app->isMachineOpen();
        if (scene == SHOP) return Core::buyer->sessionPurchaseInProgress();
        if (scene == VIDEO) return Core::stage->overlays().front() != nullptr;
        if (scene == BONUS) return bool(Gui::bonus);
        if (scene == GAMBLE) return bool(_visit.dialog<client::doubleyourwin::views::DoubleYourWinDialog>());
        return scene == FREE_SPINS ? isInFreeSpins() : machine && !isAtRest();
    }

    void tapInto(Scene scene) {
        if (scene == GAMBLE) below(4) == 0 ? tapButton() : void(tapIfThere("RED"));
        if (scene == BONUS) below(2) == 0 ? tapAnywhere() : tapButton();
        if (scene == FREE_SPINS && _visit.dialog()) helpOn();
    }
    void playOn(double seconds, Scene scene) {
        for (double left = seconds; left > 0 && isIn(scene); left -= 0.4) {
            tapInto(scene);
            wait(std::min(left, 0.4));
        }
    }
    void playUntil(const std::function<bool()>& isSo, const std::string& what) {
        for (int second = 1; second < Program::PATIENCE && !isSo(); ++second) {
            wait(1);
            if (second % 3 == 0 && !isSo()) helpOn();
        }
        _visit.waitUntil(isSo, what);
    }
    // A new level may take the offer's place.
    void sitDownToGamble() {
        for (int tries = 0; tries < 20 && !isIn(GAMBLE); ++tries) {
            wait(0.5);
            tapIfThere("DOUBLE!");
        }
        wait(0.6);
        _trail += isIn(GAMBLE) ? " seated" : " no offer";
    }

    const Path _pipe;
    const server::Catalogue _catalogue{platform::files::Folders::application().string()};
    Ledger _ledger;
    Signal<> _noCancel;
    std::int64_t _answered = 0;  // spins, when the server was killed
};

}  // namespace support
