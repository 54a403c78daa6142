/*
 * Presses the game with weighted random moves, some of which make the server fail, and then checks
 * that the game recovers. play() repeats one round: some moves from the table, a wait for rest
 * with the faults cleared, a comparison of both sides' books and one more spin. Its own choices
 * come from one seeded generator, so adding, removing or reordering draws changes what a seed
 * plays. Rounds go on until the server has counted enough spins or the test has failed.
 */
#pragma once
#include <atomic>
#include <future>
#include <random>
#include <thread>

#include "base/Random.h"
#include "main/data/UserManager.h"
#include "server/Game.h"
#include "support/MachineVisit.h"

namespace support {

// Plays without sense while the server fails it, in rounds. After each a patient player takes over: he must come to
// rest, find the server's books on his screen, and be able to spin. The same seed does the same again.
class Monkey {
public:
    // Before the launch. Odd seeds are new players; even ones find every lock open.
    Monkey(MachineVisit& visit, unsigned seed) : _visit(visit), _whim(seed) {
        // Replaces the fixed seed that Program's constructor set. The client, the server and the
        // monkey each have a generator, and one left out would play the same whatever the seed.
        base::seedRandom(seed);
        for (const char* struck : {".net::", "zel.cache.", "SoundPlayList"})
            _visit.allowError(struck);  // by the faults
        _visit.server.seed(seed);
        _visit.server.restoreGreetings();
        _visit.server.changePlayer([seed](server::Player& player) {
            player.coins = COINS;
            player.level = seed % 2 == 1 ? 1 : HIGH_LEVEL;
        });
        _visit.server.with([spins = _spins](server::Game& running) {
            // Captures the shared counter and not the monkey, because the server belongs to the
            // visit and may still call this when the monkey is gone.
            running.afterSpin.add([spins](server::Game& game, server::Player&, const server::Spin& spin, Value&) {
                ++*spins;
                // Drawn after one spin and queued for a later one, so the first spin has no wish.
                game.forcedSpins.push_back(luckOn(spin.machine, game.chance));
            });
        });
    }

    std::vector<int> machines;  // to which it is taken between two rounds; empty: all that are open to it

    void play(int spins) {
        _visit.start();
        // The count is looked at only between rounds, so a run may make more spins than asked for.
        for (int round = 1; *_spins < spins && !testing::Test::HasFailure(); ++round) {
            _trail = "round " + std::to_string(round) + ":";
            try {
                // Between 1 and 60 moves.
                for (int left = 1 + below(MOST_MOVES); left > 0; --left) move(MOVES);
                comeToRest();
                compareBooks();
                spinOnce();
            } catch (const Stuck& stuck) {
                // Turned into a failure, which ends the loop and lets the trail be reported below,
                // instead of leaving the test as an exception.
                ADD_FAILURE() << stuck.what();
            }
        }
        // Adds the trail to a failure. It is begun anew in each round, so it holds just the moves
        // of the round that failed.
        EXPECT_FALSE(testing::Test::HasFailure()) << "in " << _trail;
    }

private:
    static constexpr std::int64_t COINS = 500'000'000;
    static constexpr int HIGH_LEVEL = 100;
    static constexpr int MOST_MOVES = 60;
    static constexpr int LONGEST_WAY_TO_REST = 1200;  // seconds
    static constexpr int PATIENCE = 3;                // seconds with what waits for him
    static constexpr int BLIND_TAPS = 12;             // on a native overlay, whose buttons Sight can't see

    struct Move {
        const char* name;
        int weight;
        void (Monkey::*make)();
    };

    // What is rare in a real evening comes every few spins.
    static Value luckOn(const server::Machine& machine, server::Chance& chance) {
        const server::slots::Tables& tables = machine.tables;
        const std::pair<const char*, bool> wishes[] = {
            {"gp", true},
            {"gp", true},
            {"bw", true},
            {"cp", true},
            {"fiar", tables.reelCount() == 5},
            {"prp", tables.respin.has_value()},
            {"bgw", tables.bonus.has_value()},
            {"fsw", !tables.freeSpins.awards.empty() && chance.below(3) == 0},
        };
        // Draws from twice as many numbers as there are wishes: of 16, the numbers 8 to 15 grant
        // nothing. "gp" is listed twice and so comes in 2 of 16. A wish that this machine can't
        // fulfil also ends as an empty object, and "fsw" passes its own draw of 1 in 3 as well,
        // which makes it 1 in 48 at best.
        const auto drawn = static_cast<std::size_t>(chance.below(2 * std::size(wishes)));
        const bool isGranted = drawn < std::size(wishes) && wishes[drawn].second;
        return isGranted ? Value::object({{wishes[drawn].first, 1}}) : Value::object();
    }

    // From 0 to count - 1. The count must not be 0, as it is the divisor.
    int below(std::size_t count) { return static_cast<int>(_whim() % count); }
    // In a thousand steps, and always short of the most: upTo(2) ends at 1.998.
    double upTo(double most) { return most * below(1000) / 1000; }
    // Braces evaluate from left to right, so x is always drawn before y. Arguments of a function
    // call would have no such order.
    Point anywhere() { return {upTo(Core::screenWidth), upTo(Core::screenHeight)}; }

    void move(std::span<const Move> moves) {
        int total = 0;
        for (const Move& each : moves) total += each.weight;
        int drawn = below(total);
        // Takes the weights off the drawn number until it falls below 0. With the whole table, 130
        // less 120 for "reels" is 10, less 60 for "button" is -50: a button. The number is smaller
        // than the total, so one move is always found. The test changes the number, so the moves
        // have to be visited in order, each once.
        const Move& chosen = *std::ranges::find_if(moves, [&](const Move& each) { return (drawn -= each.weight) < 0; });
        _trail += std::string(" ") + chosen.name;
        (this->*chosen.make)();
        // One move in four is followed by up to 3 seconds, the others by up to 0.4, so touches
        // fall both into running animations and after them.
        _visit.run(upTo(below(4) == 0 ? 3 : 0.4));
    }

    // Its fingers

    std::optional<Point> anyButton() {
        const Sight sight;
        std::vector<const Thing*> buttons = sight.find("*");
        // A button with something over it is left out, since the touch would reach what covers it.
        std::erase_if(buttons, [&](const Thing* thing) { return !thing->button || !sight.obstacle(*thing).empty(); });
        if (buttons.empty()) return {};
        const Thing& chosen = *buttons[below(buttons.size())];
        _trail += "(" + chosen.name() + ")";
        return chosen.middle();
    }
    void tapReels() { _visit.tapReels(); }
    void tapAnywhere() { _visit.tapAt(anywhere()); }
    // anywhere() is evaluated even when a button was found, so two numbers are drawn for it in
    // either case. A lazy choice would change what every seed plays.
    void tapButton() { _visit.tapAt(anyButton().value_or(anywhere())); }
    void tapTwice() {
        // Drawn once, so that both taps hit the same point.
        const Point place = anyButton().value_or(anywhere());
        _visit.tapAt(place);
        _visit.tapAt(place);
    }
    void holdButton() { _visit.dragAt(anyButton().value_or(anywhere()), {}, upTo(2.5)); }
    void swipe() {
        const Point from = anywhere();
        _visit.dragAt(from, anywhere() - from, upTo(0.4));
    }
    void back() { _visit.back(); }

    // Its device

    void goToBackground() {
        // Away and back again, so the game is active when the move ends.
        for (const bool isActive : {false, true}) {
            base::Gate::enter([&] { _visit.stage->sendActive(isActive); });
            _visit.run(upTo(2));
        }
    }
    void resize() {
        const Shape shape = std::array{TELEVISION, TABLET, LONG_PHONE}[below(3)];
        base::Gate::enter([&] { _visit.stage->resize(shape.width, shape.height); });
    }
    void restart() {
        // The app may not exist yet, or may still be loading, if a quit came shortly before.
        if (hasLoaded()) base::Gate::enter([] { Core::app->restart(); });
    }
    // start() ends the running game before it makes a new one, while the server and its books go
    // on.
    void quit() { _visit.start(); }

    // Its server

    void spoilAnswer() {
        using Kind = server::Fault::Kind;
        constexpr std::array KINDS{Kind::LOSE, Kind::DROP, Kind::CUT, Kind::RESET, Kind::REPEAT, Kind::GARBLE};
        const int kind = below(KINDS.size());
        // The trail shows the place in the list above: (0) is LOSE, (5) is GARBLE.
        _trail += "(" + std::to_string(kind) + ")";
        // Nothing can tell a garbled page from a sound one.
        const bool strikesSpin = below(2) == 0 || KINDS[kind] == Kind::GARBLE;
        _visit.server.faults().add(
            {.kind = KINDS[kind], .name = strikesSpin ? "spin" : "", .bytes = static_cast<std::size_t>(below(200))});
    }
    // For some touches, and not for some real time, which would be another number of frames in each run.
    void delayAnswers() {
        // Declared before the thread, so that they outlive it: the thread is joined first when the
        // method ends.
        std::promise<void> isHeld;
        std::promise<void> mayGoOn;
        const std::jthread holder([&] {
            _visit.server.with([&](server::Game&) {
                isHeld.set_value();
                mayGoOn.get_future().wait();
            });
        });
        // Without this wait the first touches could still be answered, as the holder may not have
        // the server yet.
        isHeld.get_future().wait();
        touchAWhile();
        // Lets the holder leave with(), and the join at the end of the method makes sure that it
        // has.
        mayGoOn.set_value();
    }
    void loseServer() {
        _visit.server.stopListening();
        touchAWhile();
        _visit.server.listenAgain();
    }
    void touchAWhile() {
        _trail += " [";
        for (int left = 1 + below(8); left > 0; --left) move(std::span(MOVES).first(TOUCHES));
        _trail += " ]";
    }

    // From "reels" to "back". A new touch belongs before "background" and raises this number.
    // "delay" and "away" must stay outside: touchAWhile() runs within them, and would hold or stop
    // a server that is already held or stopped.
    static constexpr std::size_t TOUCHES = 7;  // the first of the moves
    // The weights add up to 266, so "reels" is drawn in about 45 of 100 moves, and "restart" and
    // "quit" once in 266 each.
    static constexpr Move MOVES[] = {
        {"reels", 120, &Monkey::tapReels},   {"button", 60, &Monkey::tapButton},
        {"twice", 10, &Monkey::tapTwice},    {"hold", 12, &Monkey::holdButton},
        {"tap", 20, &Monkey::tapAnywhere},   {"swipe", 12, &Monkey::swipe},
        {"back", 10, &Monkey::back},         {"background", 4, &Monkey::goToBackground},
        {"resize", 2, &Monkey::resize},      {"restart", 1, &Monkey::restart},
        {"quit", 1, &Monkey::quit},          {"fault", 6, &Monkey::spoilAnswer},
        {"delay", 6, &Monkey::delayAnswers}, {"away", 2, &Monkey::loseServer},
    };

    // The patient player

    static bool hasLoaded() { return Core::app && Core::app->isPreloaded() && Core::userData; }
    // Stricter than the visit's own: a bonus game and auto spin count as unrest too. The loading
    // check comes first because the rest reads globals of a loaded game. If the app says that a
    // machine is open but none is there yet, it is still on its way.
    static bool isAtRest() {
        if (!hasLoaded() || Gui::bonus || !MachineVisit::isAtRest()) return false;
        const auto machine = MachineBase::open();
        return machine ? !machine->autoSpinMode() : !Core::app->isMachineOpen();
    }

    void comeToRest() {
        _trail += " REST";
        // From here on the game gets sound answers, so nothing but the game itself can keep it
        // from resting.
        _visit.server.faults().clear();
        for (int second = 1, calm = 0; calm < 2; ++second) {
            if (second == LONGEST_WAY_TO_REST) _visit.waitUntil(isAtRest, "the game to come to rest");
            _visit.run(1);
            calm = isAtRest() ? calm + 1 : 0;
            // Only every third second, and not after a calm one, so that no touch disturbs a rest
            // that has just begun.
            if (calm == 0 && second % PATIENCE == 0) helpOn();
        }
    }
    // Only what a screen asks for: a machine must go on by itself.
    void helpOn() {
        // In the other half of the cases the branches below get their turn, although the overlay
        // is still there.
        if (_visit.stage->overlays().front() && below(2) == 0) {
            for (int taps = 0; taps < BLIND_TAPS && _visit.stage->overlays().front(); ++taps) tapAnywhere();
        } else if (_visit.dialog() || Gui::bonus) {
            (this->*std::array{&Monkey::tapButton, &Monkey::tapButton, &Monkey::tapAnywhere,
                               &Monkey::back}[below(4)])();
        } else if (const auto machine = MachineBase::open(); machine && machine->autoSpinMode()) {
            // The next auto spin has to come without a touch, so this waits first and throws Stuck
            // if nothing happens. Tapping AUTO at once would hide a machine that hangs. The tap is
            // needed afterwards because auto spin never counts as rest.
            const auto goesOn = [&] { return machine->isSpinning() || !machine->autoSpinMode() || _visit.dialog(); };
            _visit.waitUntil([&] { return goesOn() || MachineBase::open() != machine; }, "the next auto spin");
            if (_visit.canTap("AUTO")) _visit.tapAt(Sight().find("AUTO").front()->middle());
        }
    }

    static std::string describe(double coins, double gems, double keys, double level) {
        const auto whole = [](double number) { return std::to_string(base::number::toInt64(number)); };
        return whole(coins) + " coins, " + whole(gems) + " gems, " + whole(keys) + " keys, level " + whole(level);
    }
    void compareBooks() {
        const server::Player books = _visit.server.player();
        const std::string onServer = describe(books.coins, books.gems, books.keys, books.level);
        const auto inGame = [] {
            const PlayerData& player = Core::userData->getPlayerData();
            return describe(player.getCoins()->get(), player.getGems()->get(),
                            Core::userManager->currentPlayer()->keysCollected()->get(), player.getLevel()->get());
        };
        const std::string balance = Core::localString->calculateCurrency(books.coins);
        // The result is not used: if the time runs out, the comparisons below show both sides.
        _visit.runUntil([&] { return inGame() == onServer && _visit.shows(balance); }, 10);  // some may still fly
        EXPECT_EQ(inGame(), onServer);
        // The figure on the screen is checked apart from the model, since the model can be right
        // while the display lags behind.
        EXPECT_EQ(_visit.textOf("Balance"), balance);
    }

    void spinOnce() {
        if (!Core::app->isMachineOpen()) {
            const auto entry = Core::injector->getInstance<MachinesModel>().getThemeDataById(anyMachine());
            base::Gate::enter([&] { Core::app->gotoMachineFromLobby(entry, false); });
            comeToRest();
        }
        // Asked again, because the help given on the way to rest may have led back to the lobby.
        // The round then ends without this spin.
        if (MachineBase::open()) _visit.spin();
    }
    // A given list is used as it is, whatever the player's level. Otherwise the server's catalogue
    // decides, with the level that the server knows.
    int anyMachine() {
        std::vector<int> open = machines;
        const int level = _visit.server.player().level;
        _visit.server.with([&](server::Game& game) {
            for (const auto& [id, machine] : game.catalogue.all()) {
                if (machines.empty() && machine.unlockLevel <= level) open.push_back(id);
            }
        });
        return open[below(open.size())];
    }

    MachineVisit& _visit;
    std::mt19937 _whim;
    // Shared with the server's callback, which may outlive this object, and atomic so that the two
    // can count and read on different threads.
    const std::shared_ptr<std::atomic<int>> _spins = std::make_shared<std::atomic<int>>();  // as the server counts
    std::string _trail;                                                                     // of this round
};

}  // namespace support
