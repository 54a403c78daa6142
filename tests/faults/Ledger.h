#pragma once
#include <gtest/gtest.h>

#include <map>

#include "base/Json.h"
#include "main/Core.h"
#include "server/Economy.h"
#include "server/Players.h"
#include "server/features/FreeSpinRounds.h"

namespace support {

// Books of the test's own, beside those of a server in another process. A trigger in its database copies every message
// with its reply; from these follows what the one player must have, however often either side was killed.
class Ledger {
public:
    explicit Ledger(const std::string& database) : _database(database) {}

    bool isOpen() { return _database.integer("SELECT COUNT(*) FROM sqlite_master WHERE name = 'ledger'") > 0; }

    // Once he has an account, and while he is away.
    void open(std::int64_t coins, int level) {
        server::Player rich = player();
        rich.coins = coins;
        rich.level = level;
        rich.record<server::features::Spins>().count = 1;  // so the hostess leaves him alone
        _players.save(rich);
        _database.runScript(R"(
            CREATE TABLE ledger (question TEXT, reply TEXT, record TEXT);
            CREATE TRIGGER copy AFTER INSERT ON replies BEGIN
                INSERT INTO ledger SELECT NEW.question, NEW.reply, record FROM players WHERE id = NEW.player;
            END;
            CREATE TABLE opening AS SELECT record ->> '$.books.coins' AS coins FROM players;
        )");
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
    // Where he has free spins left; 0 if nowhere.
    int machineWithFreeSpins() {
        return static_cast<int>(
            _database.integer("SELECT key FROM players, json_each(record, '$.spins.freeSpins') WHERE merged = 0 AND "
                              "value ->> 'left' > 0"));
    }

    // When he has played all that he has won.
    void expectSettled() {
        Sum sum{.coins = _database.integer("SELECT coins FROM opening")};
        for (auto rows = _database.query("SELECT question, reply, record FROM ledger ORDER BY rowid"); rows.next();) {
            const auto read = [&](int column) { return base::json::parse(rows.text(column)).value_or(base::Value()); };
            sum.add(read(0), read(1), read(2));
        }
        for (const char* bought : {"addedCredits", "addedPbSpinsCoins"}) {  // in the shop, in the piggy bank
            sum.coins += _database.integer("SELECT SUM(reply ->> '" + std::string(bought) + "') FROM receipts");
        }
        sum.coins +=
            server::economy::COINS_FOR_A_VIDEO * _database.integer(
                                                     "SELECT COUNT(*) FROM players, json_each(record, '$.videos.paid') "
                                                     "WHERE merged = 0");
        // The one gift that comes without a message: for signing in, which ends the local account.
        if (_database.integer("SELECT COUNT(*) FROM players WHERE merged = 1")) {
            sum.coins += Core::bootVars["fbcc"].whole();
        }
        EXPECT_EQ(_database.integer("SELECT COUNT(*) FROM players WHERE merged = 0"), 1) << "he has lost his account";
        EXPECT_FALSE(owesOrder()) << "what he has paid for never came";
        EXPECT_EQ(sum.freeSpins, 0) << "free spins were lost, or played twice";
        EXPECT_EQ(player().coins, sum.coins) << "coins were lost, or paid twice";
    }

private:
    struct Sum {
        std::int64_t coins = 0;
        std::int64_t freeSpins = 0;  // won and not played
        std::int64_t stake = 0;      // of the gamble on offer
        base::Value draws;           // for its picks
        std::size_t picks = 0;

        void add(const base::Value& question, const base::Value& reply, const base::Value& record) {
            const std::string name = question["m"].text();
            if (name == "spin") addSpin(question, reply, record);
            if (name == "doubleYourWinCardPicked") addPick(question["gamble"].whole());
            coins += reply["chestContents"]["coins"].whole() + reply["chestContents"]["bonus_coins"].whole();
            coins += reply["rewardGiven"]["cr"].whole();
            if (name == "purchaseCoinsWithGems" || name == "tradeInMachineKeys") {
                coins += question["expectedCoins"].whole();
            }
            if (name == "claimDailyReward") {
                for (const char* part : {"coins", "bonus_coins", "vip_bonus_coins"})
                    coins += reply["reward"][part].whole();
            }
        }
        // A bonus game counts where it is drawn, whichever message pays it in the end.
        void addSpin(const base::Value& question, const base::Value& reply, const base::Value& record) {
            const base::Value& result = reply["spinRes"];
            stake = result["p"].whole();
            draws = reply["doubleYourWin"]["results"];
            picks = 0;
            coins += stake - (result["freeSpinUsed"].flag() ? 0 : question["tbet"].whole());
            freeSpins += result["fs"].whole() - result["freeSpinUsed"].whole();
            if (result["bgw"].flag()) coins += record["bonuses"]["unpaid"].items().back()["win"].whole();
            for (const base::Value& jackpot : reply["jackpots"]["winners"].items())
                coins += jackpot["win_amount"].whole();
            for (const base::Value& level : reply["levelUps"].items()) {
                if (level["level"].whole() <= reply["udata"]["xpl"].whole()) coins += level["prize"]["cr"].whole();
            }
        }
        void addPick(std::int64_t factor) {
            coins -= stake;
            stake *= draws[picks++].number() >= 1 - 1.0 / static_cast<double>(factor) ? factor : 0;
            coins += stake;
        }
    };

    server::Database _database;
    server::Players _players{_database};
};

}  // namespace support
