#pragma once
#include <fstream>
#include <thread>

#include "faults/Ledger.h"
#include "faults/PatientPlayer.h"
#include "faults/Windfall.h"
#include "main/app/settings/ProductSettings.h"
#include "main/common/purchasing/IPurchaseController.h"
#include "main/common/purchasing/ItemBuyer.h"
#include "main/common/purchasing/managers/CoinPurchaseManager.h"
#include "main/doubleyourwin/views/DoubleYourWinDialog.h"
#include "main/fb/RequestInManager.h"
#include "main/jackpots/views/JackpotWinDialog.h"
#include "main/offers/OfferManager.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "server/Catalogue.h"
#include "server/features/Spins.h"

namespace support {

// The player whose game or server is killed: he plays up to a moment of chance, and afterwards finds out what is left.
// His device, the server's database and its pipe for orders are in one folder, which outlasts both.
class Survivor : protected PatientPlayer {
public:
    using Path = platform::files::Path;

    // At a machine, elsewhere, and with something that waits for him.
    enum Scene {
        SPIN,
        FREE_SPINS,
        BONUS,
        GAMBLE,
        JACKPOT,
        SHOP,
        LOADING,
        VIDEO,
        BOX,
        CARD,
        TOURNAMENT,
        GIFTS,
        SCENE_COUNT
    };

    static Path database(const Path& folder) { return folder / "players.db"; }
    static Path pipe(const Path& folder) { return folder / "orders"; }

    Survivor(MachineVisit& visit, unsigned seed, const Path& folder, const std::string& serverPath)
        : PatientPlayer(visit, seed), _pipe(pipe(folder)), _ledger(database(folder)) {
        platform::files::remove(platform::files::Folders::storage());  // of the visit, which may never end
        platform::files::Folders::setStorage(folder / "device");
        client::app::settings::ProductSettings::serverPath = serverPath;
    }

    void launch() {
        _visit.launch();
        if (_ledger.isOpen()) return;
        _visit.end();
        waitForOtherThreads();
        _ledger.open([this](server::Player& player) { prepare(player); });
        _visit.launch();
    }

    // Returns at the moment for the kill: some time into the scene, and for every other one in the middle of a message.
    void playInto(Scene scene) {
        _scene = scene;
        _trail = KINDS[scene].name + std::string(":");
        order("seed " + std::to_string(below(1'000'000)));
        if (scene == SHOP) return buyCoins();
        if (scene == VIDEO) return watchVideo();
        if (scene >= BOX) {
            receiveAndTake(scene);
        } else if (!sitDownTo(scene)) {
            return;
        }

        const bool awaitsMessage = below(2) == 0;
        if (!awaitsMessage || (scene != SPIN && !isSending())) {
            playOn(upTo(KINDS[scene].seconds) / (awaitsMessage ? 2 : 1), scene);
        }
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
        const Scene scenes[] = {SHOP, LOADING, VIDEO,      BONUS, GAMBLE,     JACKPOT,
                                BOX,  CARD,    TOURNAMENT, GIFTS, FREE_SPINS, SPIN};
        const auto found = std::ranges::find_if(scenes, [this](Scene scene) { return isIn(scene); });
        return found == std::end(scenes) ? "rest" : KINDS[*found].name;
    }
    static bool isSending() {
        return Core::gameRequestManager->getProtocolRequestLength() > 0 ||
               (Core::requestInManager && Core::requestInManager->isRequestInProgress());
    }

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

protected:
    void order(const std::string& line) { std::ofstream(_pipe) << line << '\n'; }

    // What the ledger begins with: every machine is open to him, and the hostess leaves him alone.
    virtual void prepare(server::Player& player) {
        player.coins = COINS;
        for (const auto& [id, machine] : _catalogue.all()) player.level = std::max(player.level, machine.unlockLevel);
        player.record<server::features::Spins>().count = 1;
    }

private:
    static constexpr std::int64_t COINS = 500'000'000;
    static constexpr int MOST_DEBTS = 6;
    static constexpr int FRAMES_TO_A_MESSAGE = 600;
    static constexpr int FRAMES_TO_A_TAP = 20;
    static constexpr int LONGEST_ANSWER = 1500;  // microseconds, about

    struct Kind {
        const char* name;
        double seconds;    // that it takes, about
        const char* wish;  // for the spin that leads there
    };
    static constexpr Kind KINDS[] = {
        {"spin", 3, R"({"jackpot": 1, "gp": 1, "fsw": 0, "bgw": 0})"},
        {"free-spins", 30, R"({"fsw": 1, "bgw": 0})"},
        {"bonus", 15, R"({"bgw": 1})"},
        {"gamble", 2.5,
         R"({"gp": 1, "bw": 0, "sbw": 0, "mbw": 0, "fsw": 0, "bgw": 0, "bag": 0, "prp": 0, "fiar": 0, "cp": 0})"},
        {"jackpot", 12, R"({"jackpot": 1, "gp": 0, "fsw": 0, "bgw": 0, "cp": 0})"},
        {"shop"},
        {"loading"},
        {"video"},
        {"box", 6},
        {"card", 9},
        {"tournament", 9},
        {"gifts", 4},
    };

    int machineFor(Scene scene) {
        std::vector<int> fitting;
        for (const auto& [id, machine] : _catalogue.all()) {
            const server::slots::Tables& tables = machine.tables;
            const bool lacksIt = ((scene == SPIN || scene == JACKPOT) && !machine.jackpot) ||
                                 (scene == BONUS && !tables.bonus) ||
                                 (scene == FREE_SPINS && tables.freeSpins.awards.empty() && tables.sacks.empty());
            if (!lacksIt) fitting.push_back(id);
        }
        return fitting[below(fitting.size())];
    }

    // False if it ends on the way there.
    bool sitDownTo(Scene scene) {
        const int machine = machineFor(scene);
        const auto open = MachineBase::open();
        if (scene == LOADING || !open || open->getPlayableThemeData().getId() != machine) {
            goToLobby();
            goToMachine(machine);
            if (scene == LOADING) {
                wait(upTo(below(2) == 0 ? 1 : 10));  // cached, or with its download
                return false;
            }
            comeToRest();
        }
        if (scene == SPIN || scene == JACKPOT) {  // a low bet can't win that
            _visit.machine().setTotalBet(_visit.machine().getTotalBetOptions().back());
        }
        if (scene == JACKPOT) _ledger.endJackpotsRests();
        order(std::string("spin ") + KINDS[scene].wish);
        spin();
        if (scene == FREE_SPINS) playUntil(isInFreeSpins, "the free spins");
        if (scene == BONUS) playUntil([] { return bool(Gui::bonus); }, "the bonus game");
        if (scene == GAMBLE) sitDownToGamble();
        if (scene == JACKPOT) {
            using client::jackpots::views::JackpotWinDialog;
            playUntil([this] { return _visit.dialog<JackpotWinDialog>() != nullptr; }, "the jackpot");
        }
        return true;
    }

    // He finds it as he comes back. His last touch is the one that asks the server for it.
    void receiveAndTake(Scene scene) {
        if (scene == GIFTS && Core::localMode) signIn();
        _visit.end();
        waitForOtherThreads();
        int card = 0;
        _ledger.change([&](server::Player& player) {
            if (scene == BOX) Windfall::boxes(player);
            if (scene == CARD) card = Windfall::card(player);
            if (scene == TOURNAMENT) Windfall::tournament(player);
            if (scene == GIFTS) Windfall::gifts(player);
        });
        _visit.launch();
        comeToRest();  // what greets him may lead him to a machine
        goToLobby();
        if (scene == BOX) tap("ButtonIDs_LOBBY_HUD_CHESTS_BTN"), tap("PrizeBox_" + std::to_string(below(2)));
        if (scene == CARD) fillCard("Goal_" + std::to_string(card));
        if (scene == TOURNAMENT) tap("LEADERBOARDS"), tap("Claim Rewards");
        if (scene == GIFTS) tap("REQUESTS"), tap("RequestsMenu"), tap("RequestsMenu_collect");
    }
    void tap(const Query& what) {
        waitUntil([&] { return _visit.canTap(what); }, what.toString());
        tapIfThere(what);
    }
    void signIn() {
        base::Gate::enter([] { client::Dialog::openFBLoadingDialog(); });
        acceptSheet();
        waitUntil([] { return hasLoaded() && !Core::localMode; }, "the new start");
        comeToRest();
    }
    void fillCard(const std::string& card) {
        tap("GOALS");
        tap(Query("Open").in(card));
        const std::string sticker = "Sticker_" + std::to_string(server::economy::FIRST_BOX_STICKERS[0]);
        waitUntil([&] { return _visit.shows(sticker); }, sticker);
        wait(1);
        touch(placeOf(sticker), placeOf("Slot_0"), 0.4);
    }
    static Point placeOf(const Query& what) { return Sight().find(what).front()->middle(); }

    // He has paid, and the order is somewhere between the store, the game and the server.
    void buyCoins() {
        const auto packs = Core::coinPurchaseManager->getStorePricePoints();
        Core::injector->getInstance<IPurchaseController>().purchase(packs[below(packs.size())], _noCancel, "test");
        acceptSheet();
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
        if (scene == JACKPOT || scene >= BOX) return scene == _scene && (_visit.dialog() || isSending());
        return scene == FREE_SPINS ? isInFreeSpins() : machine && !isAtRest();
    }

    void tapInto(Scene scene) {
        if (scene == GAMBLE) below(4) == 0 ? tapButton() : void(tapIfThere("RED"));
        if (scene == BONUS || scene == JACKPOT || scene >= BOX) below(2) == 0 ? tapAnywhere() : tapButton();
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
            wait(0.6);
            tapIfThere("DOUBLE!");
        }
        wait(0.6);
        _trail += isIn(GAMBLE) ? " seated" : " no offer";
    }

    const Path _pipe;
    const server::Catalogue _catalogue{platform::files::Folders::application().string()};
    Ledger _ledger;
    Signal<> _noCancel;
    Scene _scene = SPIN;         // the last
    std::int64_t _answered = 0;  // spins, when the server was killed
};

}  // namespace support
