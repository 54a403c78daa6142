#pragma once
#include <map>
#include <random>

#include "base/ClassName.h"
#include "base/Random.h"
#include "main/chests/events/ChestsPanelEvent.h"
#include "main/chests/models/ChestsModel.h"
#include "server/Game.h"
#include "support/Holdings.h"
#include "support/MachineVisit.h"
#include "support/OtherThreads.h"
#include "support/StoreSheet.h"

namespace support {

// The player of long runs, who knows no screen by heart. Whatever was done to the game, he must find his way to rest,
// and there the server's books. His choices follow from a seed.
class PatientPlayer {
public:
    // 1 is a quick device. A slow one does several steps of the game for each picture, which makes long runs cheap.
    int stepsAFrame = MOST_STEPS_A_FRAME;

protected:
    static constexpr int MOST_STEPS_A_FRAME = 5;

    PatientPlayer(MachineVisit& visit, unsigned seed) : _visit(visit), _whim(seed) {
        base::seedRandom(seed);
        _visit.server.with([this](server::Game& game) { _serverClock = &game.clock; });
        tellServerTheTime();
        for (const char* struck : {".net::", "zel.cache.", "CacheLoader", "SoundPlayList"}) {
            _visit.allowError(struck);  // by a server that fails
        }
    }

    virtual ~PatientPlayer() = default;

    int below(std::size_t count) { return static_cast<int>(_whim() % count); }
    double upTo(double most) { return most * below(1000) / 1000; }
    Point anywhere() { return {upTo(Core::screenWidth), upTo(Core::screenHeight)}; }

    // Unlike Program::run(), it lets the game hear from other threads only once a frame, when all have done their work:
    // so nothing depends on which is quicker. The server's clock goes with the game's.
    void wait(double seconds) {
        for (int left = static_cast<int>(std::ceil(seconds / MainBase::FIXED_DT)); left > 0; left -= stepsAFrame) {
            waitForOtherThreads();
            platform::Clock::step(Seconds(std::min(left, stepsAFrame) * MainBase::FIXED_DT));
            tellServerTheTime();
            platform::Loop::frame();
            noteWhatOpens();
        }
    }

    // While the game is closed.
    void passTime(std::chrono::seconds time) {
        platform::Clock::hold(platform::Clock::now(), platform::Clock::epoch() + time);
        tellServerTheTime();
    }

    void waitUntil(const std::function<bool()>& isSo, const std::string& what) {
        for (double left = Program::PATIENCE; left > 0 && !isSo(); left -= 0.25) wait(0.25);
        _visit.waitUntil(isSo, what);
    }

    // At the store or the network, which take no yes from the second click of a double one.
    void acceptSheet() {
        waitUntil(StoreSheet::isOpen, "the sheet of the store or the network");
        wait(0.6);
        StoreSheet::answer(true);
    }

    std::optional<Point> anyButton() {
        const Sight sight;
        std::vector<const Thing*> buttons = sight.find("*");
        std::erase_if(buttons, [&](const Thing* thing) { return !thing->button || !sight.obstacle(*thing).empty(); });
        if (buttons.empty()) return {};
        const Thing& chosen = *buttons[below(buttons.size())];
        _trail += "(" + chosen.name() + ")";
        return chosen.middle();
    }
    // No frame follows the finger: what it has begun has only just begun.
    void touch(Point from, Point to, double seconds) {
        const int moves = from.x == to.x && from.y == to.y ? 1 : MOVES_OF_A_SWIPE;
        _visit.touch(PointerEvent::DOWN, from);
        for (int move = 1; move <= moves; ++move) {
            wait(seconds / moves);
            if (moves > 1) _visit.touch(PointerEvent::MOVE, from + (to - from) * (double(move) / moves));
        }
        _visit.touch(PointerEvent::UP, to);
    }
    void tapAt(Point place) { touch(place, place, 0.05); }
    void tapReels() { tapAt({Core::screenWidth / 2, Core::screenHeight * 0.4}); }
    void tapAnywhere() { tapAt(anywhere()); }
    void swipeAnywhere() { touch(anywhere(), anywhere(), 0.1); }
    void tapButton() { tapAt(anyButton().value_or(anywhere())); }
    bool tapIfThere(const Query& what) {
        if (!_visit.canTap(what)) return false;
        tapAt(Sight().find(what).front()->middle());
        return true;
    }
    void back() {
        for (const bool isDown : {true, false}) {
            base::Gate::enter([&] { _visit.stage->sendKey({"Back", isDown, false, false}); });
        }
    }
    void spin() {
        const int before = Core::spinCount;
        for (int taps = 0; taps < BLIND_TAPS && Core::spinCount == before; ++taps) {
            wait(0.5);
            if (tapIfThere("SPIN")) continue;
            _visit.dialog() ? back() : tapReels();  // the tray of boxes may lie over them, and ask about a box
        }
        waitUntil([&] { return Core::spinCount > before; }, "a spin");
    }

    static bool hasLoaded() { return Core::app && Core::app->isPreloaded() && Core::userData; }
    static bool isAtRest() {
        if (!hasLoaded() || Gui::bonus || Core::stage->overlays().front() || !MachineVisit::isAtRest()) return false;
        const auto machine = MachineBase::open();
        return machine ? !machine->autoSpinMode() : !Core::app->isMachineOpen();
    }

    void comeToRest() {
        _trail += " REST";
        for (int second = 1, calm = 0; calm < 2; ++second) {
            if (second == LONGEST_WAY_TO_REST) _visit.waitUntil(isAtRest, "the game to come to rest");
            wait(1);
            calm = isAtRest() ? calm + 1 : 0;
            if (calm == 0 && (second % PATIENCE == 0 || Gui::bonus)) helpOn();
        }
    }
    // Only what a screen asks for: a machine must go on by itself.
    virtual void helpOn() {
        if (_visit.shows("Account Deletion Request Sent")) {  // From there only a new start leads on.
            base::Gate::enter([] { Core::app->restart(); });
        } else if (_visit.stage->overlays().front() && below(2) == 0) {
            for (int taps = 0; taps < BLIND_TAPS && _visit.stage->overlays().front(); ++taps) tapAnywhere();
        } else if (_visit.dialog()) {
            const int choice = below(4);
            choice == 0 ? back() : choice == 1 ? tapAnywhere() : tapButton();
        } else if (Gui::bonus) {
            tapButton();
            for (int taps = 0; taps < BLIND_TAPS / 3 && Gui::bonus; ++taps) {
                taps % 4 == 3 ? swipeAnywhere() : tapAnywhere();
            }
        } else if (Core::injector->getInstance<ChestsModel>().isTrayOpen) {  // free spins wait for it
            base::Gate::enter([] { Core::eventBus->dispatchEvent(ChestsPanelEvent(ChestsPanelEvent::ATTEMPT_HIDE)); });
        } else if (const auto machine = MachineBase::open(); machine && machine->autoSpinMode()) {
            const auto goesOn = [&] { return machine->isSpinning() || !machine->autoSpinMode() || _visit.dialog(); };
            waitUntil([&] { return goesOn() || MachineBase::open() != machine; }, "the next auto spin");
            tapIfThere("AUTO");
        }
    }

    // At once, from a game at rest.
    void goToLobby() {
        if (Core::app->isMachineOpen()) base::Gate::enter([] { Core::app->gotoLobby(); });
        comeToRest();
    }
    void goToMachine(int id) {
        _trail += " machine(" + std::to_string(id) + ")";
        const auto entry = Core::injector->getInstance<MachinesModel>().getThemeDataById(id);
        base::Gate::enter([&] { Core::app->gotoMachineFromLobby(entry, false); });
    }

    void expectBooks(const server::Player& player) {
        const std::string onServer = holdingsOnServer(player);
        const std::string balance = Core::localString->calculateCurrency(player.coins);
        const auto agrees = [&] { return holdingsInGame() == onServer && _visit.shows(balance); };
        for (int second = 0; second < LONGEST_FLIGHT && !agrees(); ++second) wait(1);
        EXPECT_EQ(holdingsInGame(), onServer);
        EXPECT_EQ(_visit.textOf("Balance"), balance);
    }

    virtual void opensH(const DisplayDialog&) {}

    MachineVisit& _visit;
    std::string _trail;               // what he has done since he last knew that all was well
    std::map<std::string, int> _met;  // how often each dialog, and a bonus game, has opened

private:
    using PointerEvent = platform::window::PointerEvent;

    static constexpr int MOVES_OF_A_SWIPE = 5;
    static constexpr int LONGEST_WAY_TO_REST = 1200;  // seconds
    static constexpr int LONGEST_FLIGHT = 10;         // seconds, of coins to the balance
    static constexpr int PATIENCE = 2;                // seconds with what waits for him
    static constexpr int BLIND_TAPS = 12;             // on what Sight can't see the buttons of

    void tellServerTheTime() { _serverClock->set(base::number::toInt64(Seconds(platform::Clock::epoch()).count())); }

    void noteWhatOpens() {
        const auto dialog = _visit.dialog();
        if (dialog && dialog != _lastDialog.lock()) {
            _lastDialog = dialog;
            ++_met[base::shortClassName(typeid(*dialog))];
            opensH(*dialog);
        }
        if (!std::exchange(_wasInBonus, bool(Gui::bonus)) && Gui::bonus) ++_met["BonusGame"];
    }

    std::mt19937 _whim;
    server::Clock* _serverClock = nullptr;
    std::weak_ptr<DisplayDialog> _lastDialog;
    bool _wasInBonus = false;
};

}  // namespace support
