/*
 * Checks how a player advances: experience and levels, keys for machines, the daily wheel, single
 * rewards and prize sets. Tests send messages to a server whose clock and player they can change,
 * and compare the coins before and after with what the replies promise. What was read at the start
 * is kept in configuration, so after a change to the game or the player a test calls restart
 * before it looks there again.
 */
#include <algorithm>

#include "server/features/Collections.h"
#include "server/features/Levels.h"
#include "tests/server/Session.h"
#include "tests/server/SmallMachine.h"

namespace {

using server::Player;
using server::features::Level;

class ProgressTest : public Session {
protected:
    ProgressTest() {
        // Adds a message for the tests that gives any amount of experience at once, with no need
        // to spin for it. Its reply carries the level gains under levelUps.
        server.addMessage("gain", [](Player& player, const Value& message) {
            return Value::object({{"levelUps", server::features::gainExperience(player, message["xp"].whole())}});
        });
    }

    // Claims the daily reward and returns what was paid. Each claim also checks that the coins
    // grew by exactly the sum told, and that success is told when that sum is above zero and not
    // otherwise.
    std::int64_t claim() {
        const std::int64_t before = coins();
        const Value reward = ask("claimDailyReward")["reward"];
        EXPECT_EQ(coins() - before, sumOf(reward));
        EXPECT_EQ(reward["success"].flag(), sumOf(reward) > 0);
        return sumOf(reward);
    }
    static std::int64_t sumOf(const Value& reward) {
        return reward["coins"].whole() + reward["bonus_coins"].whole() + reward["vip_bonus_coins"].whole();
    }
    // The message can be chosen because the offer comes with the start as well as with the return
    // to the lobby.
    Value offer(const std::string& message = "returnToLobby") { return ask(message)["dailyReward"]; }
};

TEST_F(ProgressTest, TheStartTellsAllThatTheClientReadsAndAnnouncesNothing) {
    const Value user = ask("uData");
    for (const char* key : {"dxp", "kc", "pdxp", "lpscs", "psc", "fid", "cr", "gems", "rylc", "npsoc", "npsop", "xpl",
                            "xp", "xps", "xpe", "xpc", "pu", "vip", "s"}) {
        EXPECT_TRUE(user[key].isNumber()) << key;
    }
    const Value init = ask("getInitData");
    EXPECT_EQ(init["nearbyLevels"][0]["xp"].whole(), user["xpe"].whole());
    EXPECT_EQ(init["nearbyLevels"][1]["level"].whole(), 2);
    // The user's values are already the answer to uData, so the first replies must not repeat them
    // as a change.
    EXPECT_FALSE(user.has("udata") || init.has("udata"));
    EXPECT_TRUE(configuration["machines"].isObject()) << "also without a machine";

    const Value later = ask("returnToLobby");
    EXPECT_EQ(later["udata"].size(), user.size() - 2) << "all but m and req";
}

TEST_F(ProgressTest, EveryLevelGainedIsPaidAndToldWithTheNext) {
    // One point short of the second level, so no gain may be told yet.
    EXPECT_FALSE(ask("gain", {{"xp", Level::at(1).span - 1}}).has("levelUps"));
    const std::int64_t before = coins();
    // One point ends level 1, the span of level 2 ends that level, and 7 are left over on level 3.
    const Value reply = ask("gain", {{"xp", 1 + Level::at(2).span + 7}});
    const Value& levels = reply["levelUps"];
    // Two levels were gained but three are listed: the last is level 4, the next to reach. Its
    // prize is shown and not yet paid, so the sums below stop at the first two.
    ASSERT_EQ(levels.size(), 3u);
    EXPECT_EQ(levels[2]["level"].whole(), 4);
    EXPECT_EQ(reply["udata"]["xpl"].whole(), 3);
    EXPECT_EQ(reply["udata"]["xp"].whole(), 7);
    EXPECT_EQ(coins() - before, levels[0]["prize"]["cr"].whole() + levels[1]["prize"]["cr"].whole());
    EXPECT_EQ(reply["udata"]["kc"].whole(), levels[0]["unlockKeys"].whole() + levels[1]["unlockKeys"].whole());
    EXPECT_EQ(reply["udata"]["vip"].whole(), levels[0]["vip"].whole() + levels[1]["vip"].whole());
}

TEST_F(ProgressTest, TenMinutesAtTheSmallestBetBringTheKeysOfTheFirstLock) {
    constexpr int SPINS = 90;
    // 90 spins at 150 experience each make 13500 in one gain.
    EXPECT_GE(ask("gain", {{"xp", SPINS * 150}})["udata"]["kc"].whole(), 3);
}

TEST_F(ProgressTest, TheLadderEndsAtItsHighestLevel) {
    server.changePlayer([](Player& player) { player.level = Level::HIGHEST - 1; });
    const Value reply = ask("gain", {{"xp", 1e12}});
    // One entry and not two, since no further level follows the highest. The huge surplus must not
    // push the experience past the end of the level either.
    EXPECT_EQ(reply["levelUps"].size(), 1u);
    EXPECT_EQ(reply["udata"]["xpl"].whole(), Level::HIGHEST);
    EXPECT_LT(reply["udata"]["xp"].whole(), reply["udata"]["xpe"].whole());
}

TEST_F(ProgressTest, KeysOpenAMachineOnceAtTheServersPrice) {
    server.with([](server::Game& game) {
        // The arguments are id, level, price in keys and release. Machine 4 comes out one second
        // after NOON, so during this test it is not yet released.
        const auto add = [&](int id, int level, int keys, std::int64_t release = 0) {
            server::Machine machine = smallMachine(id);
            std::tie(machine.unlockLevel, machine.keys, machine.release) = std::tie(level, keys, release);
            game.catalogue.add(machine);
        };
        add(1, 1, 0);
        add(2, 10, 3);
        add(3, 20, 4);
        add(4, 30, 1, NOON + 1);
    });
    server.changePlayer([](Player& player) { player.keys = 5; });
    // The machines and keys were changed after the first start, and the configuration must be read
    // anew to show them.
    restart();
    EXPECT_EQ(base::json::write(configuration["finalSmu"]["lmkr"]), R"({"2":3,"3":4,"4":1})");
    // The client names 1 key whatever the price, so the replies show that the server goes by its
    // own.
    const auto unlock = [&](int id) { return ask("unlockMachineWithKeys", {{"id", id}, {"numKeysToApply", 1}}); };

    EXPECT_EQ(unlock(2)["numKeysApplied"].whole(), 3);
    // The machine is open already, so a second request takes nothing. With 5 - 3 = 2 keys left,
    // machine 3 at 4 keys is then out of reach.
    EXPECT_EQ(unlock(2)["numKeysApplied"].whole(), 0);
    const Value refused = unlock(3);
    EXPECT_EQ(refused["numKeysApplied"].whole(-1), 0) << "he may have traded them in: an error would restart the game";
    EXPECT_EQ(refused["lmkr"]["3"].whole(), 4);
    EXPECT_EQ(unlock(4)["err"].text(), "MSG_MACHINE_LOCKED");
    EXPECT_EQ(unlock(5)["err"].text(), "MSG_UNKNOWN_MACHINE");
    EXPECT_EQ(server.player().keys, 2);

    restart();
    EXPECT_TRUE(configuration["machines"]["2"]["isUnlocked"].flag());
    EXPECT_FALSE(configuration["machines"]["3"]["isUnlocked"].flag());
    server.changePlayer([](Player& player) { player.level = 20; });
    restart();
    // Machine 2 was bought and machine 3 is reached by level 20, so both now cost 0. Machine 4
    // needs level 30 and keeps its price.
    EXPECT_EQ(base::json::write(configuration["finalSmu"]["lmkr"]), R"({"2":0,"3":0,"4":1})");
}

TEST_F(ProgressTest, TheDailyWheelIsRolledOnceAndPaysWhatItShowed) {
    EXPECT_EQ(claim(), 0) << "nothing was offered";
    const Value first = offer("getInitData");
    EXPECT_TRUE(first["ready"].flag());
    EXPECT_EQ(first["values"].size(), 16u);
    // The amount won stands on the wheel exactly once, so there is one place where it can stop.
    EXPECT_EQ(std::ranges::count(first["values"].items(), first["coins"]), 1);
    for (int again = 0; again < 5; ++again) {
        restart();
        // Starting again must not roll anew, or a player could repeat it until he liked the
        // result.
        EXPECT_EQ(base::json::write(offer()), base::json::write(first));
    }
    EXPECT_EQ(claim(), sumOf(first));
    EXPECT_EQ(claim(), 0);
    EXPECT_FALSE(offer()["ready"].flag());

    server.passTime(std::chrono::days(1));
    server.changePlayer([](Player& player) { player.vipPoints = 600; });
    const Value second = offer();
    EXPECT_EQ(second["streak"].whole(), 2);
    EXPECT_EQ(second["bonus"].whole(), first["tomorrow_bonus"].whole());
    EXPECT_GT(second["vip_bonus_coins"].whole(), 0);
    server.passTime(std::chrono::days(1));
    // The offer was made the day before and is still paid in full, with its own bonuses.
    EXPECT_EQ(claim(), sumOf(second)) << "midnight came while it turned";

    server.passTime(std::chrono::days(1));
    // The last claim paid the offer of the day before; its own day had none, and so the streak
    // starts over.
    EXPECT_EQ(offer()["streak"].whole(), 1) << "a day was missed";

    claim();
    server.with([](server::Game& game) { game.catalogue.add(smallMachine()); });
    // Three days pass with spins but no visit to the lobby and no claim. The streak grows from 1
    // to 4 all the same, so a day of play is enough to keep it.
    for (int day = 0; day < 3; ++day) {
        server.passTime(std::chrono::days(1));
        ask("spin", {{"sm", 1}, {"tbet", BET}});
    }
    EXPECT_EQ(offer()["streak"].whole(), 4) << "he never left his machine";
}

TEST_F(ProgressTest, ARewardIsPaidOnceAndToItsPlayerOnly) {
    const std::int64_t before = coins();
    const Value reward = configuration["onceOffRewards"].members()[0].second;
    const std::string form = "reason=share&type=" + reward["type"].toText();
    // This address names the player but carries no signature, so the reward must be refused and
    // stay available for the proper request after it.
    const std::string stranger = "/slots/remote/reward.php?fid=1&fb_sig_user=" + configuration["uid"].text();
    EXPECT_EQ(client->http("POST", stranger, form).json()["err"].text(), "MSG_UNRECOGNISED_USER");
    EXPECT_TRUE(post("remote/reward.php", form)["success"].flag());
    EXPECT_FALSE(post("remote/reward.php", form)["success"].flag());
    EXPECT_EQ(coins(), before + reward["coins"].whole());
    restart();
    EXPECT_TRUE(configuration["onceOffRewards"].members()[0].second["given"].flag());
}

TEST_F(ProgressTest, APrizeBeyondACompleteSetPaysCoins) {
    const Value tier = configuration["collections"]["tiers"]["1"];
    const std::int64_t before = coins();
    // The loop runs once more than the set has prizes: with np at 5 it would award six. The last
    // one finds the set complete and is paid as ppv coins, and the progress stays at np.
    for (int prize = 0; prize <= tier["np"].whole(); ++prize) {
        server.changePlayer([](Player& player) { server::features::awardPrize(player, 7, 3); });
    }
    EXPECT_EQ(coins(), before + tier["ppv"].whole());
    const Value init = ask("getInitData");
    EXPECT_EQ(init["collections"]["userProgress"]["machines"]["7"]["symbols"]["3"]["np"], tier["np"]);
}

}  // namespace
