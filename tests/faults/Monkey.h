#pragma once
#include <future>
#include <thread>

#include "faults/PatientPlayer.h"
#include "server/Game.h"
#include "server/features/Levels.h"
#include "server/features/PrizeSystem.h"
#include "server/features/Spins.h"
#include "support/StoreSheet.h"

namespace support {

// Plays without sense while the server fails it, in rounds. After each the patient player takes over: he must come to
// rest, find the server's books on his screen, and be able to spin. The same seed does the same again.
class Monkey : PatientPlayer {
public:
    // Every fourth seed is a new player; the others find every lock open. Another fourth has the old prize system.
    Monkey(MachineVisit& visit, unsigned seed) : PatientPlayer(visit, seed) {
        _visit.server.seed(seed);
        _visit.server.setSurprises(server::allSurprises());
        _visit.server.with([seed, spins = _spins, isNew = seed % 4 == 1](server::Game& game) {
            int level = 1;
            for (const auto& [id, machine] : game.catalogue.all()) level = std::max(level, machine.unlockLevel);
            if (!isNew) game.players.changeLatest([level](server::Player& player) { player.level = level; });
            // Not only at the first: by signing out it becomes a new player.
            game.atLogIn.add([hasCollections = seed % 4 == 3](server::Game&, server::Player& player) {
                using server::features::PrizeSystem;
                if (hasCollections) player.record<PrizeSystem>().cohort = PrizeSystem::COLLECTIONS;
                if (player.coins < COINS / 2) player.coins = COINS;
                if (player.gems < GEMS / 2) player.gems = GEMS;
                // It would never do what the hostess says.
                auto& played = player.record<server::features::Spins>().count;
                played = std::max<std::int64_t>(played, 1);
            });
            game.atMachineOpening.add([](server::Game& running, auto&...) { running.forcedSpins.clear(); });
            game.afterSpin.add(
                [spins](server::Game& running, server::Player& player, const server::Spin& spin, Value&) {
                    ++(*spins)["spins"];
                    ++(*spins)["spins:" + spin.machine.name];
                    (*spins)["spins:free"] += spin.outcome.isFree;
                    running.forcedSpins.push_back(luckAfter(player, spin, running.chance));
                });
        });
    }

    std::vector<int> machines;  // to which it is taken between two rounds; empty: all that are open to it

    // Answers what it has played and met, and how often.
    std::map<std::string, int> play(int spins) {
        _visit.start();
        for (int round = 1; played()["spins"] < spins && !testing::Test::HasFailure(); ++round) {
            _trail = "round " + std::to_string(round) + ":";
            try {
                playRound();
            } catch (const Stuck& stuck) {
                ADD_FAILURE() << stuck.what();
            }
        }
        EXPECT_FALSE(testing::Test::HasFailure()) << "in " << _trail;
        std::map<std::string, int> tally = played();
        tally.insert(_met.begin(), _met.end());
        return tally;
    }

private:
    static constexpr std::int64_t COINS = 500'000'000;
    static constexpr std::int64_t GEMS = 1000;
    static constexpr int MOST_MOVES = 60;
    static constexpr int MOST_TAPS = 900;
    static constexpr int TAPS_AT_A_DIALOG = 20;  // before it looks for the way out
    static constexpr int TAPS_TO_A_MISHAP = 150;
    static constexpr int ROUNDS_AT_A_MACHINE = 2;  // on average
    static constexpr int ROUNDS_TO_A_QUICK_ONE = 5;

    struct Move {
        const char* name;
        int weight;
        void (Monkey::*make)();
    };

    void playRound() {
        if (below(4) > 0) spree();
        stepsAFrame = below(ROUNDS_TO_A_QUICK_ONE) == 0 ? 1 : MOST_STEPS_A_FRAME;
        for (int left = 1 + below(MOST_MOVES); left > 0; --left) move(MOVES);
        stepsAFrame = MOST_STEPS_A_FRAME;
        _visit.server.faults().clear();
        comeToRest();
        expectBooks(_visit.server.player());
        ++_met["rests"];
        if (testing::Test::HasFailure()) return;

        if (below(ROUNDS_AT_A_MACHINE) == 0) goToLobby();
        if (!Core::app->isMachineOpen()) {
            goToMachine(anyMachine());
            if (below(8) == 0) return;  // the next round begins while it loads
            comeToRest();
        }
        if (MachineBase::open()) spin();
    }

    std::map<std::string, int> played() {
        std::map<std::string, int> copy;
        _visit.server.with([&](server::Game&) { copy = *_spins; });
        return copy;
    }

    // What is rare in a real evening comes every few spins. A wish that can't come true would cost the server a second.
    static Value luckAfter(server::Player& player, const server::Spin& spin, server::Chance& chance) {
        const server::slots::Tables& tables = spin.machine.tables;
        const bool isFree = spin.outcome.after.left > 0;
        const bool hasSacks = !tables.sacks.empty();
        const std::pair<const char*, bool> wishes[] = {
            {"gp", true},
            {"gp", true},
            {"bw", !isFree},
            {"cp", server::features::hasCollections(player)},  // else he would ask friends for what he can't have
            {"fiar", tables.reelCount() == 5},
            {"prp", tables.respin && !isFree},
            {"bag", hasSacks && !isFree},
            {"jackpot", spin.machine.jackpot && !isFree},
            {"bgw",
             tables.bonus && tables.hasOnStrips(server::slots::BONUS, isFree) && (!isFree || chance.below(4) == 0)},
            {"bgw", tables.bonus && !isFree && chance.below(2) == 0},
            {"fsw", (hasSacks || !tables.freeSpins.awards.empty()) && !isFree && chance.below(2) == 0},
        };
        const auto drawn = static_cast<std::size_t>(chance.below(2 * std::size(wishes)));
        const bool isGranted = drawn < std::size(wishes) && wishes[drawn].second;
        return isGranted ? Value::object({{wishes[drawn].first, 1}}) : Value::object();
    }

    void move(std::span<const Move> moves) {
        int total = 0;
        for (const Move& each : moves) total += each.weight;
        int drawn = below(total);
        const Move& chosen = *std::ranges::find_if(moves, [&](const Move& each) { return (drawn -= each.weight) < 0; });
        _trail += std::string(" ") + chosen.name;
        (this->*chosen.make)();
        wait(upTo(below(4) == 0 ? 3 : 0.4));
    }

    // Its fingers

    void tapTwice() {
        const Point place = anyButton().value_or(anywhere());
        tapAt(place);
        tapAt(place);
    }
    void gamble() {
        if (!tapIfThere("DOUBLE!") && !tapIfThere("RED")) tapReels();
    }
    // In the shop it taps whatever is for sale, and at the store it mostly pays.
    void shop() {
        if (StoreSheet::isOpen()) {
            StoreSheet::answer(below(4) > 0);
        } else if (!tapIfThere("BUY") && !tapIfThere("ShopTile_" + std::to_string(below(6)))) {
            tapButton();
        }
    }
    // Most spins come of this: it drums on the reels, and on whatever comes between.
    void spree() {
        _trail += " spree";
        for (int left = below(MOST_TAPS), held = 0; left > 0 && MachineBase::open(); --left) {
            const int whim = below(TAPS_TO_A_MISHAP);
            if (whim == 0) spoilAnswer();
            if (whim == 1) delayAnswers();
            if (whim == 2) tapButton();
            held = _visit.dialog() ? held + 1 : 0;
            if (Gui::bonus || held > TAPS_AT_A_DIALOG) {
                helpOn();
            } else {
                below(4) == 0 ? gamble() : tapReels();
            }
            wait(upTo(0.7));
        }
    }
    void holdButton() {
        const Point place = anyButton().value_or(anywhere());
        touch(place, place, upTo(2.5));
    }
    void swipe() {
        const Point from = anywhere();
        const Point to = anywhere();
        touch(from, to, upTo(0.4));
    }

    // Its device

    void goToBackground() {
        for (const bool isActive : {false, true}) {
            base::Gate::enter([&] { _visit.stage->sendActive(isActive); });
            wait(upTo(2));
        }
    }
    void resize() {
        const Shape shape = std::array{TELEVISION, TABLET, LONG_PHONE}[below(3)];
        base::Gate::enter([&] { _visit.stage->resize(shape.width, shape.height); });
    }
    void restart() {
        if (hasLoaded()) base::Gate::enter([] { Core::app->restart(); });
    }
    // It comes back on another day, one spin short of a new level.
    void quit() {
        _visit.end();
        waitForOtherThreads();
        passTime(std::chrono::hours(24));
        _visit.server.changePlayer(
            [](server::Player& player) { player.xp = server::features::Level::at(player.level).span - 1; });
        _visit.start();
    }

    // Its server

    void spoilAnswer() {
        using Kind = server::Fault::Kind;
        constexpr std::array KINDS{Kind::LOSE, Kind::DROP, Kind::CUT, Kind::RESET, Kind::REPEAT, Kind::GARBLE};
        // The ends of names; an empty one is whatever comes next.
        constexpr std::array NAMES{"spin",   "spin", "spin", "getMachine",   "bonusGame", "Collect", "Picked", "Lobby",
                                   "Reward", "Gems", ".res", "payments.php", "buy",       "",        "",       ""};
        constexpr std::size_t MESSAGES = 10;  // the first of them
        const int kind = below(KINDS.size());
        // Nothing can tell a garbled page from a sound one, nor a page's second answer from that to the next request.
        const bool isForMessages = KINDS[kind] == Kind::GARBLE || KINDS[kind] == Kind::REPEAT;
        const std::string name = NAMES[below(isForMessages ? MESSAGES : NAMES.size())];
        _trail += "(" + std::to_string(kind) + " " + name + ")";
        _visit.server.faults().add({.kind = KINDS[kind], .name = name, .bytes = static_cast<std::size_t>(below(200))});
    }
    // For some touches, and not for some real time, which would be another number of frames in each run.
    void delayAnswers() {
        std::promise<void> isHeld;
        std::promise<void> mayGoOn;
        const std::jthread holder([&] {
            _visit.server.with([&](server::Game&) {
                isHeld.set_value();
                mayGoOn.get_future().wait();
            });
        });
        isHeld.get_future().wait();
        touchAWhile();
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

    static constexpr std::size_t TOUCHES = 9;  // the first of the moves
    static constexpr Move MOVES[] = {
        {"reels", 180, &Monkey::tapReels},   {"gamble", 40, &Monkey::gamble},
        {"button", 50, &Monkey::tapButton},  {"shop", 25, &Monkey::shop},
        {"twice", 10, &Monkey::tapTwice},    {"hold", 12, &Monkey::holdButton},
        {"tap", 20, &Monkey::tapAnywhere},   {"swipe", 12, &Monkey::swipe},
        {"back", 10, &Monkey::back},         {"background", 4, &Monkey::goToBackground},
        {"resize", 2, &Monkey::resize},      {"restart", 1, &Monkey::restart},
        {"quit", 1, &Monkey::quit},          {"fault", 10, &Monkey::spoilAnswer},
        {"delay", 6, &Monkey::delayAnswers}, {"away", 2, &Monkey::loseServer},
    };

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

    // Counted on the server's thread, which outlives the monkey.
    const std::shared_ptr<std::map<std::string, int>> _spins = std::make_shared<std::map<std::string, int>>();
};

}  // namespace support
