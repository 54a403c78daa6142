// The server's time for a spin, from the request's first byte to the reply's last, with its players in a file.
#include "Table.h"
#include "server/Catalogue.h"
#include "tests/server/Session.h"

namespace {

using namespace table;

constexpr int SPINS = 500;  // on each machine

struct Table : Folder, Session {
    Table() : Session({.database = path / "players.db", .content = std::getenv("VQ_CONTENT")}) {}
};

TEST_F(Table, Spins) {
    server.changePlayer([](server::Player& player) { player.coins = 1'000'000'000; });
    const server::Catalogue catalogue(std::getenv("VQ_CONTENT"));
    Samples times;
    for (auto [id, machine] : catalogue.all()) {
        machine.unlockLevel = 1;
        machine.keys = 0;
        server.with([unlocked = machine](server::Game& game) { game.catalogue.add(unlocked); });
        const std::int64_t bet = machine.bets.front().perLine * machine.tables.lineCount();
        for (int i = 0; i < SPINS; ++i) {
            server.forceSpin(R"({"fsw": 0, "cp": 0})");  // nothing that must be played before the next one
            const double began = timeOf(CLOCK_MONOTONIC);
            const Value reply = ask("spin", {{"sm", id}, {"tbet", bet}});
            times.push_back(timeOf(CLOCK_MONOTONIC) - began);
            ASSERT_FALSE(reply.has("err")) << base::json::write(reply);
        }
    }
    row("the server's time for a saved spin, 99th percentile", times.at(0.99), 2, MILLISECONDS,
        "median " + MILLISECONDS(times.median()));
}

}  // namespace
