/*
 * Drives the game client from a test, while the test decides through the server it owns what the
 * spins will bring. Outcomes are queued on the server before the taps that use them up. Time
 * passes in game frames through the inherited run and wait methods, and what happened is read
 * straight from the client's globals. A usual visit changes the server first, then launches,
 * enters a machine, spins, comes to rest and compares the holdings of both sides.
 */
#pragma once
#include <gtest/gtest.h>

#include "machine/MachineBase.h"
#include "machine/component/linecycle/LineCycleComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/fountain/MachineFountainOverlay.h"
#include "machine/models/MachineModel.h"
#include "main/app/RtAppMain.h"
#include "main/common/machines/MachinesModel.h"
#include "main/common/time/TimeManager.h"
#include "main/data/PlayerData.h"
#include "main/data/UserData.h"
#include "main/net/GameRequestManager.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "main/ui/dialogs/error/ErrorDialog.h"
#include "server/Game.h"
#include "support/Holdings.h"
#include "support/Program.h"

namespace support {

// The player at a machine:
//
//     support::MachineVisit visit;
//     visit.open();
//     visit.spin(R"({"mbw": 1})");  // as GameServer::forceSpin() reads it
//     visit.waitForReels();
//     visit.shoot("mega-win");
//     visit.comeToRest();
//     visit.expectBalancedBooks();
class MachineVisit : public Program {
public:
    static constexpr int AMBER_SAVANNA = 1;
    static constexpr int LANTERN_BAZAAR = 2;
    static constexpr int DRAGONS_HOARD = 3;
    static constexpr int CRAB_COVE = 4;
    static constexpr int VOLCANO_VALLEY = 5;
    static constexpr int HARVEST_HILL = 6;
    static constexpr int RATTLEBONE_RUINS = 7;
    static constexpr int MARBLE_THUNDER = 8;
    static constexpr int MIDNIGHT_MIX = 9;
    static constexpr int CORAL_WRECK = 10;
    static constexpr int LAPIS_TOMB = 11;
    static constexpr int FLORAL = 12;
    static constexpr int PUPPY_PATCH = 13;
    static constexpr int CIRCUS = 14;
    static constexpr int PEARL_PIRATES = 15;
    static constexpr int EMERALD_GLEN = 16;
    static constexpr int CANYON_BELLE = 17;
    static constexpr int SILVER_SCREEN = 18;
    static constexpr int DUCKLING_DECK = 19;
    static constexpr int PORCELAIN_PARLOUR = 20;
    static constexpr int TIGER_TEMPLE = 21;
    static constexpr int PEACOCK_TERRACE = 22;
    static constexpr int GOLDEN_SEVENS = 23;
    static constexpr int WILD_COMET = 24;
    static constexpr int IVORY_VOWS = 25;
    static constexpr int FROG_PRINCE = 26;
    static constexpr int RACCOON_VAULT = 27;
    static constexpr int MOON_MASQUERADE = 28;

    static constexpr const char* LOSS = R"({"gp": 0, "fsw": 0, "cp": 0})";
    static constexpr const char* SMALL_WIN = R"({"gp": 1, "bw": 0, "fiar": 0, "fsw": 0, "cp": 0})";
    static constexpr const char* FREE_SPINS = R"({"fsw": 1, "cp": 0})";
    static constexpr const char* BONUS_GAME = R"({"bgw": 1, "fsw": 0, "cp": 0})";

    // In the client's catalogue.
    static std::shared_ptr<PlayableMachineThemeData> entryOf(int machineId) {
        return Core::injector->getInstance<MachinesModel>().getThemeDataById(machineId);
    }

    void setLevel(int level) {
        server.changePlayer([level](server::Player& player) { player.level = level; });
    }
    void unlock(int machineId) {
        server.with([&](server::Game& game) {
            // Works on a copy and hands it back through add(), so that all other settings of the
            // machine stay as the catalogue had them.
            server::Machine unlocked = game.catalogue.at(machineId);
            unlocked.unlockLevel = 1;
            unlocked.keys = 0;
            game.catalogue.add(unlocked);
        });
    }
    // For both sides: the game asks for the time only as it logs in.
    void passTime(std::chrono::seconds time) {
        server.passTime(time);
        // The client moves on from its own idea of the server's time by the same amount, so a
        // difference that the two had before stays as it was.
        Core::timeManager->updateTimeFromServer(Core::timeManager->serverTimeMs() + time);
    }
    // Changes to the server's player and catalogue come before this.
    void open(const Shape& shape = TELEVISION, int machineId = FLORAL, Caller caller = Caller::current()) {
        launch(shape, caller);
        enter(machineId, caller);
    }
    // From the lobby.
    void enter(int machineId = FLORAL, Caller caller = Caller::current()) {
        Core::app->gotoMachineFromLobby(entryOf(machineId), false);
        // machine() and result() dereference this pointer without a check, so neither may be used
        // before this wait is over.
        waitUntil([] { return MachineBase::open() != nullptr; }, "the machine", caller);
        run(0.6);  // a new screen takes no touches at first
    }
    // At once, whatever the machine is doing.
    void leave(Caller caller = Caller::current()) {
        Core::app->gotoLobby();
        waitUntil([] { return !Core::app->isMachineOpen(); }, "the lobby", caller);
    }

    MachineBase& machine() const { return *MachineBase::open(); }
    SpinResultComponent& result() const { return machine().getSpinResultComponent(); }
    std::int64_t coins() const { return base::number::toInt64(Core::userData->getPlayerData().getCoins()->get()); }

    // Decide the spins to come.
    void force(std::initializer_list<const char*> spins) {
        for (const char* forced : spins) server.forceSpin(forced);
    }
    void force(const std::string& forced, int times = 1) {
        for (int each = 0; each < times; ++each) server.forceSpin(forced);
    }
    // The reels wait until the socket sends its request again.
    void loseNextReply() {
        allowError(".net::");
        server.faults().add({.kind = server::Fault::Kind::DROP, .name = "spin"});
    }

    void tapShade() { tapAt({20, Core::screenHeight / 2}); }  // beside a dialog
    void tapReels() { tapAt({Core::screenWidth / 2, Core::screenHeight * 0.4}); }
    // Each time elsewhere, and in time all over the screen.
    void tapAnywhere() {
        // Both fractions wrap at 1, and the last place is kept between calls. From 0, 0 the taps
        // land at 0.7549, 0.5698 and then at 0.5098, 0.1396 of the screen. No chance is involved,
        // so a repeated test taps the same places.
        _aim = {std::fmod(_aim.x + 0.7549, 1), std::fmod(_aim.y + 0.5698, 1)};
        tapAt({_aim.x * Core::screenWidth, _aim.y * Core::screenHeight});
    }
    void clickTwice(const Query& what) {
        waitFor(what);
        run(1);
        // Read once, after a second in which it can come to a stop. The second tap goes to the
        // same point even if the first has moved or removed the thing.
        const Point place = boundsOf(what).middle();
        tapAt(place);
        run(0.2);
        tapAt(place);
        run(1);
    }
    // Taps until the reels turn. Without `forced`, chance decides.
    void spin(const std::string& forced = {}, Caller caller = Caller::current()) {
        if (!forced.empty()) server.forceSpin(forced);
        // A count tells a new spin from one that is still turning, which isSpinning() could not.
        const int before = Core::spinCount;
        for (int taps = 0; taps < 20 && Core::spinCount == before; ++taps) {
            if (taps > 0) run(0.5);
            // Asked again after the pause, because the tap before may have taken effect during it,
            // and reels that turn should get no further tap.
            if (Core::spinCount == before) tapReels();
        }
        waitUntil([&] { return Core::spinCount > before; }, "a spin", caller);
    }
    // Until the first of them, which all lose.
    void winFreeSpins(Caller caller = Caller::current()) {
        constexpr int MOST_SPINS = 60;
        spin(FREE_SPINS, caller);
        // These go behind the spin that wins, so they fall to the ones after it. Sixty is an upper
        // bound, not the number of free spins won.
        force(LOSS, MOST_SPINS);
        waitUntil([this] { return machine().model().wasFreeSpin; }, "the free spins", caller);
    }
    void waitForReels(Caller caller = Caller::current()) {
        waitUntil([this] { return !machine().isSpinning(); }, "the reels to stand", caller);
    }
    // Gives up quietly: a result of 1000 means that the reels may still be turning.
    int framesUntilReelsStand() {
        int frames = 0;
        for (; machine().isSpinning() && frames < 1000; ++frames) frame();
        return frames;
    }
    // Through all free spins, until the last coin has arrived. A bonus game he plays blindly. A dialog that waits for
    // him he closes, but not one that tells of an error: after its restart any books balance.
    void comeToRest(Caller caller = Caller::current()) {
        constexpr int MOST_SECONDS = 900;
        constexpr int SECONDS_WITH_A_DIALOG = 35;  // longer than any that ends by itself
        std::weak_ptr<DisplayDialog> last;
        // Rest has to be seen twice in a row, a second apart, because a gap between two animations
        // can look like it. Rest, unrest, rest counts 1, 0, 1 and goes on.
        for (int second = 0, calm = 0, waited = 0; calm < 2; ++second) {
            if (second == MOST_SECONDS || dialog<client::ui::dialogs::error::ErrorDialog>()) {
                // A condition that can't come true: the wait runs out and throws Stuck with the
                // full report and a picture.
                waitUntil([] { return false; }, "the machine to come to rest", caller);
            }
            run(1);
            for (int taps = 0; taps < 10 && Gui::bonus; ++taps) canTap("BonusSkip") ? tap("BonusSkip") : tapAnywhere();
            calm = isAtRest() ? calm + 1 : 0;
            const auto shown = dialog();
            // Counts the seconds that the same dialog has been there; another one, or none, starts
            // at 0 again. The weak pointer keeps no closed dialog alive.
            waited = shown && shown == last.lock() ? waited + 1 : 0;
            last = shown;
            // Equal, not at least, so that one dialog is told to close only once.
            if (waited == SECONDS_WITH_A_DIALOG) shown->close();
        }
    }
    void play(const std::string& forced = {}, Caller caller = Caller::current()) {
        spin(forced, caller);
        comeToRest(caller);
    }

    void expectBalancedBooks(Caller caller = Caller::current()) {
        // Makes a failure name the line of the test that asked, not only the one below.
        const testing::ScopedTrace trace(caller.file_name(), static_cast<int>(caller.line()), "the books");
        EXPECT_EQ(holdingsInGame(), holdingsOnServer(server.player()));
    }

    // Also answers without an open machine: then only dialogs, flying rewards and requests count.
    // An open request matters because its answer can still change what the player holds.
    static bool isAtRest() {
        const auto machine = MachineBase::open();
        if (machine && (!machine->isTurnComplete() || machine->getFreeSpinCount() > 0)) return false;
        // A machine that has not spun yet has no result, and so no line cycle to wait for.
        if (machine && machine->getSpinResultComponent().hasResult() &&
            !machine->getLineCycleComponent().isCycleComplete()) {
            return false;
        }
        if (machine && machine->model().mode() == MachineModel::MODE_FREESPINS) return false;
        return Core::dialogEngine->isEmpty() && Gui::fountainOverlay->amountRemaining() == 0 &&
               Gui::fountainOverlay->getItemCount() == 0 && Core::gameRequestManager->getProtocolRequestLength() == 0;
    }

private:
    // The last place of tapAnywhere(), as fractions of the screen's width and height.
    Point _aim;
};

}  // namespace support
