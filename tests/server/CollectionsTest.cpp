/*
 * Follows the prize symbols a player gathers at a machine: how spins bring them, how full sets and
 * tiers pay, how a box is doubled, and how deals and packs are bought. The fixture adds machine 1,
 * puts the player into system 1 and gives him coins. Tests then mostly write the stored progress
 * with fill, act through ask or buy, and check the reply, the coins or the record. The kind of a
 * box can be forced only by staff, so tests that rely on one call setStaff first.
 */
#include "server/features/Collections.h"

#include "server/features/Boxes.h"
#include "server/features/DoubleXp.h"
#include "server/features/Levels.h"
#include "tests/server/Session.h"
#include "tests/server/SmallMachine.h"

namespace {

using base::json::write;
using server::Player;
using server::Surprise;
using server::features::Collections;
using server::features::DoubleXp;
using server::features::Level;
using server::features::LevelCoins;

// A player at a machine with two prize symbols, in the old prize system.
class CollectionsTest : public Session {
protected:
    CollectionsTest() {
        server.setSurprises({});
        server.with([](server::Game& game) { game.catalogue.add(smallMachine()); });
        change([](Player& player) { player.coins = 1000000; });
        switchTo(1);
    }

    void change(const std::function<void(Player&)>& work) { server.changePlayer(work); }
    Value switchTo(int system) { return ask("updatePref", {{"pref", "psc"}, {"value", system}})["udata"]; }
    // Forces the outcome, so it brings NOTHING unless told otherwise. A test that needs drawn
    // spins has to ask the server itself.
    Value spin(const char* forced = NOTHING) {
        server.forceSpin(forced);
        return ask("spin", {{"sm", 1}, {"tbet", BET}});
    }

    // Returns a copy; to alter the progress use change or fill.
    Collections::Progress progress() { return server.player().record<Collections>().machines[1]; }
    // Gives both symbols the same state. `prizes` counts from the first tier on and not within
    // `tier`, and the second number matches the tier, which leaves its set still to be collected.
    void fill(int tier, int prizes) {
        change([&](Player& player) {
            player.record<Collections>().machines[1] = {tier, {{3, {prizes, tier}}, {4, {prizes, tier}}}};
        });
    }
    // The only prize of the reply, or a missing value.
    Value collect(int symbol, const char* kind = "coins") {
        // forcedType has an effect for staff only. A refused request has no prizes, so the lookup
        // ends in a missing value.
        return ask("collectSymbolReward", {{"sm", 1}, {"symbol", symbol}, {"forcedType", kind}})["prizes"][0];
    }
    Value doubleUp() { return ask("doubleUpMysteryBox", {{"sm", 1}, {"symbol", 3}})["prizes"]; }
    Value collectTier() { return ask("collectTierReward", {{"sm", 1}}); }
};

TEST_F(CollectionsTest, EitherSystemWaitsWhileThePlayerHasTheOther) {
    server.setSurprises({Surprise::BOXES, Surprise::STICKERS});
    fill(0, 2);
    // The request is answered with the system he still has, and not with an error.
    EXPECT_EQ(switchTo(2)["psc"].whole(), 1) << "he must stay for a day";
    EXPECT_FALSE(ask("getMachine", {{"sm", 1}}).has("cscs"));
    EXPECT_FALSE(spin().has("cscs"));
    EXPECT_TRUE(ask("openChest", {{"numGems", 0}, {"chestIdx", 0}, {"type", "free"}})["chestContents"].has("coins"));

    server.passTime(std::chrono::hours(24));
    const Value user = switchTo(2);
    EXPECT_EQ(user["psc"].whole(), 2);
    // The clock started at noon and was moved by a day, so this is the moment of the switch.
    EXPECT_EQ(user["lpscs"].whole(), NOON + server::Clock::DAY);
    EXPECT_EQ(spin()["cscs"].text(), "1/3");
    // Progress survives the time in the other system; the spin just made may have added a prize to
    // the two from fill.
    EXPECT_GE(progress().symbols[3].prizes, 2);
    // One request has a known name with a bad value, the other a harmless value with an unknown
    // name, so each check is tested by itself.
    for (const char* pref : {"psc", "sound"}) {
        EXPECT_TRUE(ask("updatePref", {{"pref", pref}, {"value", *pref == 'p' ? 3 : 1}}).has("err")) << pref;
    }
}

TEST_F(CollectionsTest, APrizeTakesNothingAwayFromASpin) {
    constexpr int SPINS = 1200;
    int prizes = 0;
    for (int count = 0; count < SPINS; ++count) {
        const Value result = ask("spin", {{"sm", 1}, {"tbet", BET}})["spinRes"];
        if (!result.has("cps")) continue;
        ++prizes;
        // The prize sits in the middle of the last reel. It must not displace anything the spin
        // would have paid, so such a spin has no free spins, no bonus and no five on the middle
        // line.
        EXPECT_EQ(result["r"][4][1].whole(), 12);
        EXPECT_FALSE(result.has("fs") || result.has("bgw") || result.has("freeSpinUsed"));
        for (const Value& win : result["wl"].items()) {
            EXPECT_FALSE(win["id"].whole() == 0 && win["numPos"].whole() == 5);
        }
    }
    // Between one spin in 24 and one in 8 brings a prize: more than 50 and fewer than 150 of the
    // 1200.
    EXPECT_GT(prizes, SPINS / 24);
    EXPECT_LT(prizes, SPINS / 8);
    // All five symbols of the middle line
    for (int count = 0; count < 60; ++count) {
        EXPECT_FALSE(spin(R"({"symbols": [[6,3,8],[6,3,8],[6,3,8],[6,3,8],[6,3,8]]})")["spinRes"].has("cps"));
    }
}

TEST_F(CollectionsTest, SetsAndTiersPayOnceWhenTheyAreComplete) {
    server.setStaff(true);
    fill(0, 3);
    // Leaves symbol 4 with two prizes of the three its set needs, while symbol 3 is complete.
    change([](Player& player) { --player.record<Collections>().machines[1].symbols[4].prizes; });
    const std::int64_t before = coins();
    EXPECT_EQ(write(collect(3)), R"({"type":"coins","allowDoubleUp":true,"addedCredits":500})");
    EXPECT_TRUE(collect(3).isMissing()) << "collected";
    EXPECT_TRUE(collect(4).isMissing()) << "one is lacking";
    EXPECT_TRUE(collectTier().has("err"));
    change([](Player& player) { server::features::awardPrize(player, 1, 4); });
    // The forced kind is turned down for the set that completes the tier, and another kind is
    // given in its place.
    EXPECT_NE(collect(4, "prizeSymbols")["type"].text(), "prizeSymbols") << "not with the last set";
    // That other kind may have paid coins. Restoring the balance makes the 4000 of the tier the
    // only difference.
    change([&](Player& player) { player.coins = before; });
    EXPECT_EQ(write(collectTier()["prizes"]), R"([{"type":"coins","addedCredits":4000,"allowDoubleUp":false}])");
    EXPECT_EQ(coins(), before + 4000);
    EXPECT_TRUE(collectTier().has("err"));

    // The sets of tiers 0 to 6 take 3, 5, 8, 12, 16, 20 and 20 prizes, 84 in all. Tier 6 pays
    // nothing at its end but still counts as done, which moves the progress to 7.
    fill(6, 3 + 5 + 8 + 12 + 16 + 20 + 20);
    collect(3);
    collect(4);
    EXPECT_EQ(collectTier()["prizes"].size(), 0u);
    EXPECT_EQ(progress().tier, 7);
}

TEST_F(CollectionsTest, SetsAndTiersGrowWithTheBetsAndNotWithTheLevel) {
    server.setStaff(true);
    for (const std::int64_t bet : {60, 6000}) {
        change([&](Player& player) {
            player.level = 300;
            player.record<Collections>().machines.clear();
            // Six prizes in turn for symbols 3 and 4 make three each, which completes both sets of
            // the first tier.
            for (int prize = 0; prize < 6; ++prize) server::features::awardPrize(player, 1, 3 + prize % 2, bet);
        });
        // At a bet of 600 the set pays its plain 500. Bets of 60 give 50 and bets of 6000 give
        // 5000, even though the player is at level 300 both times.
        EXPECT_EQ(collect(3)["addedCredits"].whole(), 500 * bet / 600);
        collect(4);
        EXPECT_EQ(collectTier()["prizes"][0]["addedCredits"].whole(), 4000 * bet / 600);
    }
}

TEST_F(CollectionsTest, ABoxOfAnyKindIsDoubledOnce) {
    server.setStaff(true);
    const auto open = [&](const char* kind) {
        // Filling anew makes the same set collectable again, so one test can open any number of
        // boxes.
        fill(0, 3);
        return collect(3, kind);
    };
    // What the box has, and as much again.
    const auto openTwice = [&](const char* kind, const char* member) {
        const Value prize = open(kind);
        EXPECT_EQ(prize["type"].text(), kind);
        const Value more = doubleUp();
        EXPECT_EQ(more[0]["type"].text(), kind);
        EXPECT_TRUE(more[0].has(member)) << kind;
        // The second request must bring nothing, as the box has already been doubled.
        EXPECT_EQ(doubleUp().size(), 0u) << kind;
        return prize[member];
    };
    const std::int64_t before = coins();
    EXPECT_EQ(openTwice("coins", "addedCredits").whole(), 500);
    EXPECT_EQ(coins(), before + 2 * 500);
    EXPECT_EQ(openTwice("doubleXp", "addedXPMins").whole(), 5);
    // Two boxes of five minutes wait as 600 seconds.
    EXPECT_EQ(server.player().record<DoubleXp>().waiting, 2 * 5 * 60);
    EXPECT_EQ(openTwice("prizeSymbols", "addedPrizes").size(), 3u);

    // Leaves room for exactly two boxes of 5: the points end one short of the next level. A box
    // must not lift the player over it, so a third one has to be of another kind.
    change([](Player& player) { player.xp = Level::at(1).span - 11; });
    EXPECT_EQ(openTwice("xp", "addedXP").whole(), 5);
    EXPECT_EQ(server.player().level, 1);
    EXPECT_EQ(server.player().xp, Level::at(1).span - 1);
    EXPECT_NE(open("xp")["type"].text(), "xp") << "the level is full";

    change([](Player& player) { player.record<LevelCoins>().multiplier = 1; });
    EXPECT_EQ(openTwice("nextLevelUpCoinsMultiplier", "value").whole(), 2);
    fill(0, 0);  // so that a prize of the spin pays no coins
    const std::int64_t poorer = coins();
    // The missing point comes from this spin. The factor of 2 was won and then doubled, so the
    // level pays four times its coins.
    EXPECT_EQ(spin()["levelUps"][0]["prize"]["cr"].whole(), 4 * Level::at(2).coins);
    EXPECT_EQ(coins(), poorer - BET + 4 * Level::at(2).coins);

    int doubled = 0;
    for (int count = 0; count < server::economy::VIDEOS_A_DAY; ++count) {
        open("coins");
        doubled += int(doubleUp().size());
    }
    // The five calls of openTwice above have each used up one video of the same day.
    EXPECT_EQ(doubled, server::economy::VIDEOS_A_DAY - 5) << "each takes a video";

    server.setStaff(false);
    std::set<std::string> kinds;
    // The forced kind is still sent but ignored now, so 200 boxes must show at least four
    // different kinds.
    for (int count = 0; count < 200; ++count) kinds.insert(open("coins")["type"].text());
    EXPECT_GT(kinds.size(), 3u) << "only staff can choose";
}

TEST_F(CollectionsTest, OnlyADealThatWasWonIsSold) {
    const auto details = [&] {
        // The request names a multiplier of its own. The server must go by the deal it has stored:
        // nothing before one is won, and the promised amount afterwards.
        return post("remote/latestBootvars.php", "vars%5B%5D=iapDetails&iapId=prize_deal_3&saleMultiplier=9");
    };
    EXPECT_EQ(details().size(), 0u);
    EXPECT_EQ(buy("prize_deal_3")["addedCredits"].whole(), 275000) << "as in the shop";

    server.setStaff(true);
    fill(0, 3);
    const Value deal = collect(3, "iap");
    EXPECT_EQ(doubleUp().size(), 0u);
    const std::string id = deal["iapId"].text();
    const std::int64_t promised = 275000 * deal["saleMultiplier"].whole();
    EXPECT_EQ(details()["iapDetails"]["sku"].text(), id);
    EXPECT_EQ(details()["iapDetails"]["cr"].whole(), promised);
    // The promise has to outlive the server, since a purchase may arrive long after the deal was
    // shown.
    restart();
    EXPECT_EQ(buy(id)["addedCredits"].whole(), promised) << "the store took its time";
    // The first purchase uses up the promise, so the same id then brings fewer coins.
    EXPECT_LT(buy(id)["addedCredits"].whole(), promised) << "it was won once";
}

TEST_F(CollectionsTest, APackOfPrizesIsCountedAtOnceAndToldOnce) {
    EXPECT_FALSE(configuration.has("prizePackIAPs"));
    // The configuration was fetched before the fixture had added the machine and switched the
    // system, so it has to be loaded again.
    restart();
    EXPECT_EQ(configuration["prizePackIAPs"].size(), 2u * 6 * 3) << "also those whose prices are shown";

    const std::int64_t before = coins();
    const Value reply = buy("prizes_15_m1");
    EXPECT_EQ(reply["addedPrizes"].whole(), 15);
    EXPECT_EQ(reply["machineId"].whole(), 1);
    const std::string prizes = ask("lastMysteryPrizePack")["prize"].text();
    // Fifteen entries have fourteen commas between them.
    EXPECT_EQ(std::ranges::count(prizes, ','), 14);
    EXPECT_EQ(ask("lastMysteryPrizePack")["prize"].text(), "");
    const Collections::Progress held = progress();
    // Prizes that the sets cannot hold are paid out in coins. Dividing the gain by the price of a
    // spare one gives their number, and held and spare together must make up the pack.
    const std::int64_t spare = (coins() - before) / server::economy::COLLECTION_TIERS[0].coinsForSparePrize;
    EXPECT_EQ(held.symbols.at(3).prizes + held.symbols.at(4).prizes + spare, 15);
}

TEST_F(CollectionsTest, PacksThatNobodyAsksAboutDoNotPileUp) {
    for (int packs = 0; packs < 15; ++packs) buy("prizes_15_m1");
    int told = 0;
    while (!ask("lastMysteryPrizePack")["prize"].text().empty()) ++told;
    // Each question takes one pack off the list until the answer is empty. Of fifteen packs only
    // ten are kept to be told.
    EXPECT_EQ(told, 10);
}

TEST_F(CollectionsTest, APackForAMachineThatIsGoneBringsCoins) {
    // Machine 66 is not in the catalogue, so the pack is paid in coins instead of being lost.
    EXPECT_EQ(buy("prizes_15_m66")["addedCredits"].whole(), 100000);
}

}  // namespace
