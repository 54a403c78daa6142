#pragma once
#include <gtest/gtest.h>

#include <map>

#include "base/Json.h"
#include "main/Core.h"
#include "server/Economy.h"
#include "server/Players.h"
#include "server/features/Achievements.h"

namespace support {

// Books of the test's own, beside those of a server in another process. A trigger in its database copies every message
// with its reply; from these follows what the one player must have, however often either side was killed.
class Ledger {
public:
    using Change = std::function<void(server::Player&)>;

    explicit Ledger(const std::string& database) : _database(database) {}

    bool isOpen() { return _database.integer("SELECT COUNT(*) FROM sqlite_master WHERE name = 'ledger'") > 0; }

    // Once he has an account, and while he is away: begins the books with what this makes of him.
    void open(const Change& change) {
        save(change);
        _database.runScript(R"(
            CREATE TABLE ledger (question TEXT, reply TEXT, record TEXT);
            CREATE TRIGGER copy AFTER INSERT ON replies BEGIN
                INSERT INTO ledger SELECT NEW.question, NEW.reply, record FROM players WHERE id = NEW.player;
            END;
        )");
        note("opening");
    }
    // Also while he is away. It gives him what has yet to be opened, filled or claimed, and so neither coins nor chips.
    void change(const Change& change) {
        save(change);
        note("change");
    }

    server::Player player() {
        auto account = _database.query("SELECT uid FROM players WHERE merged = 0");
        account.next();
        return _players.find(account.text(0)).value();
    }
    std::int64_t spins() {
        return _database.integer("SELECT record ->> '$.spins.count' FROM players WHERE merged = 0");
    }
    bool owesBonus() {
        return _database.integer("SELECT json_array_length(record, '$.bonuses.unpaid') FROM players WHERE merged = 0");
    }
    // Paid in the store, and never answered for.
    bool owesOrder() {
        return _database.integer("SELECT COUNT(*) FROM store_orders WHERE id NOT IN (SELECT id FROM receipts)") > 0;
    }
    // A computer player may have won one just now.
    void endJackpotsRests() {
        const std::int64_t now = _clock.now();
        _database.run("UPDATE jackpots SET time = ? WHERE time > ?", now, now);
    }
    // Where he has free spins left; 0 if nowhere.
    int machineWithFreeSpins() {
        return static_cast<int>(
            _database.integer("SELECT key FROM players, json_each(record, '$.spins.freeSpins') WHERE merged = 0 AND "
                              "value ->> 'left' > 0"));
    }

    // When he has played all that he has won.
    void expectSettled() {
        Sum sum;
        for (auto rows = _database.query("SELECT question, reply, record FROM ledger ORDER BY rowid"); rows.next();) {
            const auto read = [&](int column) { return base::json::parse(rows.text(column)).value_or(base::Value()); };
            sum.add(read(0), read(1), read(2));
        }
        const base::Value record = player().saved();
        for (const char* bought : {"addedCredits", "addedPbSpinsCoins"}) sum.coins += receipts(bought);
        sum.gems += receipts("addedGems");
        sum.coins += server::economy::COINS_FOR_A_VIDEO * std::ssize(record["videos"]["paid"].members());
        sum.coins += server::economy::COINS_FROM_A_FRIEND * record["friends"]["collected"].whole();
        sum.coins += server::economy::COINS_FOR_THE_FIRST_SHARE * std::ssize(record["rewards"]["types"].items());
        // The one gift that comes without a message: for signing in, which ends the local account.
        if (_database.integer("SELECT COUNT(*) FROM players WHERE merged = 1")) {
            sum.coins += Core::bootVars["fbcc"].whole();
        }
        EXPECT_EQ(_database.integer("SELECT COUNT(*) FROM players WHERE merged = 0"), 1) << "he has lost his account";
        EXPECT_FALSE(owesOrder()) << "what he has paid for never came";
        EXPECT_EQ(sum.freeSpins, 0) << "free spins were lost, or played twice";
        EXPECT_EQ(record["books"]["coins"].whole(), sum.coins) << "coins were lost, or paid twice";
        EXPECT_EQ(record["books"]["gems"].whole(), sum.gems) << "chips were lost, or paid twice";
        EXPECT_EQ(Sum::stickersOf(record), sum.stickers) << "stickers were lost, or won twice";
        EXPECT_EQ(Sum::boxesOf(record), sum.boxes) << "a box was lost, or opened twice";
    }

private:
    struct Sum {
        std::int64_t coins = 0;
        std::int64_t gems = 0;
        std::int64_t stickers = 0;   // with those on his cards
        std::int64_t boxes = 0;      // in his tray
        std::int64_t freeSpins = 0;  // won and not played
        std::int64_t stake = 0;      // of the gamble on offer
        base::Value draws;           // for its picks
        std::size_t picks = 0;
        base::Value before;  // his record, as the last message left it

        static std::int64_t stickersOn(const base::Value& card, const char* state) {
            std::int64_t stickers = 0;
            for (const base::Value& slot : card["slots"].items()) {
                if (slot["sticker"].whole() < server::features::FIRST_ACHIEVEMENT) stickers += slot[state].whole();
            }
            return stickers;
        }
        static std::int64_t stickersOf(const base::Value& record) {
            std::int64_t stickers = 0;
            for (const auto& [id, held] : record["stickers"]["held"].members()) stickers += held["count"].whole();
            for (const base::Value& card : record["questCards"]["cards"].items()) {
                stickers += stickersOn(card, "applied");
            }
            return stickers;
        }
        static std::int64_t boxesOf(const base::Value& record) { return std::ssize(record["boxes"]["tray"].members()); }

        void add(const base::Value& question, const base::Value& reply, const base::Value& record) {
            const std::string name = question["m"].text();
            if (name == "opening") coins = record["books"]["coins"].whole(), gems = record["books"]["gems"].whole();
            if (name == "opening" || name == "change") stickers = stickersOf(record), boxes = boxesOf(record);
            if (name == "spin") addSpin(question, reply, record);
            if (name == "bonusGameCollect" && reply["success"].flag()) coins -= unseenOfBonus(before["bonuses"]);
            if (name == "doubleYourWinCardPicked") addPick(question["gamble"].whole());
            if (name == "purchaseCoinsWithGems" && reply["gemsSpent"].whole() > 0) {
                coins += question["expectedCoins"].whole();
            }
            if (name == "tradeInMachineKeys" && !reply.has("keysSpent")) coins += question["expectedCoins"].whole();
            if (name == "purchaseStickersWithGems" && reply["gemsSpent"].whole() > 0) {
                stickers += question["expectedStickers"].whole();
            }
            if (name == "claimDailyReward") {
                for (const char* part : {"coins", "bonus_coins", "vip_bonus_coins"}) {
                    coins += reply["reward"][part].whole();
                }
            }
            gems -= reply["gemsSpent"].whole();
            if (reply["chestContents"].size() > 0) addBox(question, reply["chestContents"]);
            if (reply.has("rewardGiven")) addCard(question["questId"].whole(), reply["rewardGiven"]);
            if (name == "claimTieredLeaderboardReward" && reply.has("reward")) addTournament(reply["reward"]);
            before = record;
        }
        // Of a game that was cut off, and that he collects without opening it again.
        static std::int64_t unseenOfBonus(const base::Value& bonuses) {
            if (bonuses.has("handedOut")) return 0;
            const auto& unpaid = bonuses["unpaid"].items();
            const auto bonus = std::ranges::find(unpaid, bonuses["offered"].whole(),
                                                 [](const base::Value& each) { return each["number"].whole(); });
            return bonus == unpaid.end() ? 0 : (*bonus)["win"].whole() - (*bonus)["progress"].whole();
        }
        // A bonus game counts where it is drawn, whichever message pays it in the end.
        void addSpin(const base::Value& question, const base::Value& reply, const base::Value& record) {
            const base::Value& result = reply["spinRes"];
            stake = result["p"].whole();
            draws = reply["doubleYourWin"]["results"];
            picks = 0;
            coins += stake - (result["freeSpinUsed"].flag() ? 0 : question["tbet"].whole());
            freeSpins += result["fs"].whole() - result["freeSpinUsed"].whole();
            stickers += std::ssize(result["stickers"].items());
            boxes += record["boxes"]["won"].whole() - before["boxes"]["won"].whole();
            if (result["bgw"].flag()) coins += record["bonuses"]["unpaid"].items().back()["win"].whole();
            for (const base::Value& jackpot : reply["jackpots"]["winners"].items()) {
                coins += jackpot["win_amount"].whole();
            }
            for (const base::Value& level : reply["levelUps"].items()) {
                if (level["level"].whole() > reply["udata"]["xpl"].whole()) continue;
                coins += level["prize"]["cr"].whole();
                gems += level["prize"]["gems"].whole();
            }
        }
        void addPick(std::int64_t factor) {
            coins -= stake;
            stake *= draws[picks++].number() >= 1 - 1.0 / static_cast<double>(factor) ? factor : 0;
            coins += stake;
        }
        // One of the tray, or a free or bought one, which never stands there.
        void addBox(const base::Value& question, const base::Value& contents) {
            coins += contents["coins"].whole() + contents["bonus_coins"].whole();
            gems += contents["gems"].whole();
            stickers += std::ssize(contents["stickers"].items());
            if (question["m"].text() == "openChest" && question["type"].text() != "free") --boxes;
        }
        void addCard(std::int64_t id, const base::Value& reward) {
            const auto& cards = before["questCards"]["cards"].items();
            const auto card = std::ranges::find(cards, id, [](const base::Value& each) { return each["id"].whole(); });
            EXPECT_NE(card, cards.end()) << "card " << id << " has paid twice";
            if (card != cards.end()) stickers -= stickersOn(*card, "required");
            coins += reward["cr"].whole();
            gems += reward["gems"].whole();
            for (const auto& [rarity, won] : reward["stickersWon"].members()) stickers += std::ssize(won.items());
        }
        void addTournament(const base::Value& reward) {
            EXPECT_TRUE(before["tournament"].has("result")) << "a day of the tournament has paid twice";
            coins += reward["cr"].whole() + reward["pp_cr"].whole();
            gems += reward["gems"].whole();
        }
    };

    void save(const Change& change) {
        server::Player changed = player();
        change(changed);
        _players.save(changed);
    }
    void note(const std::string& what) {
        _database.run("INSERT INTO ledger SELECT json_object('m', ?), '{}', record FROM players WHERE merged = 0",
                      what);
    }
    std::int64_t receipts(const std::string& goods) {
        return _database.integer("SELECT SUM(reply ->> '" + goods + "') FROM receipts");
    }

    server::Database _database;
    const server::Clock _clock;
    server::Players _players{_database, _clock};
};

}  // namespace support
