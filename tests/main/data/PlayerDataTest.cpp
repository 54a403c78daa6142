/*
 * Checks how the player's record and what hangs on it (levels, gift timers, teammates, friends and
 * the social profile) take in JSON from the server and the social network. A test feeds a fragment
 * to one of the parse or store methods and reads the result through the getters or the event bus.
 * The methods differ in what they may change: parseData sets the balances anew, while a later
 * storeServerData leaves coins and level alone but still updates the VIP points. Fields missing
 * from a fragment matter as much as those present.
 */
#include "main/data/PlayerData.h"

#include <gmock/gmock.h>

#include "main/data/UserManager.h"
#include "main/vip/UserVIPPointsChangedEvent.h"
#include "support/Backstage.h"

namespace {

using client::data::user::FbData;
using client::vip::UserVIPPointsChangedEvent;
using support::json;
using testing::ElementsAre;

struct PlayerDataTest : testing::Test, support::Backstage {
    PlayerData& player = user.getPlayerData();
};

TEST_F(PlayerDataTest, TakesItsNumbersFromTheStartAndNeverFromALaterReply) {
    player.parseData(json(R"({"cr": 5000000000, "gems": 25, "kc": 2, "xpl": 1, "xp": 0, "xps": 0, "xpe": 900, "fid": 7,
                              "psc": 2, "pu": "", "vip": 30})"),
                     json(R"({"dailyReward": {"ready": 1, "coins": 0}})"));
    const auto coins = player.getCoins();
    // The 1 coin and the level 9 of this reply must not show up below. The coins are a value
    // beyond 32 bits, so a narrower type on the way would spoil them.
    player.storeServerData(json(R"({"cr": 1, "xpl": 9, "vip": 30})"));

    EXPECT_EQ(coins->get(), 5'000'000'000);
    EXPECT_EQ(player.getLevel()->get(), 1);
    EXPECT_EQ(player.getXp()->getMax(), 900);
    EXPECT_EQ(player.keysCollected()->get(), 2);
    EXPECT_EQ(player.sessionCount(), 7);
    EXPECT_TRUE(std::isnan(player.rylc));
    EXPECT_TRUE(player.isFirstTimeUser());
    EXPECT_FALSE(player.isPayingUser());
    EXPECT_FALSE(player.isDailyRewardReady());

    // What still flies from the last session lands on the old balance.
    player.parseData(json(R"({"cr": 100, "xpl": 1, "xp": 5, "pu": 1})"),
                     json(R"({"dailyReward": {"ready": true, "coins": 10}})"));
    // The holding was fetched before the second parseData, which puts a new one in its place. The
    // 50 therefore go to the old object and the new balance stays at 100.
    coins->add(50);
    EXPECT_EQ(player.getCoins()->get(), 100);
    EXPECT_FALSE(player.isFirstTimeUser());
    EXPECT_TRUE(player.isPayingUser());
    EXPECT_TRUE(player.isDailyRewardReady());
}

TEST_F(PlayerDataTest, KeepsLevelsUpToTheHighestAndFailsOnOneThatIsMissing) {
    player.parseData({}, json(R"({"nearbyLevels": [{"level": 3002}, {"level": 3000, "xp": 1}]})"));
    // Level 3000 is already known with 1 xp and is overwritten with 80. Level 3001 is not kept
    // from this list, whereas 3002 from nearbyLevels stays; a number that a level lacks reads as
    // NaN.
    player.parseLevels(json(R"([{"level": 3000, "xp": 80, "prize": {"cr": 6000000000, "gems": 2}}, {"level": 3001}])"));

    const LevelData& highest = player.getLevelData(3000);
    EXPECT_EQ(highest.getXp(), 80);
    EXPECT_EQ(highest.getCoins(), 6'000'000'000);
    EXPECT_TRUE(std::isnan(highest.getMaxBetUnlocked()));
    EXPECT_TRUE(player.findLevelData(3002));
    EXPECT_THAT([&] { player.getLevelData(3001); },
                testing::Throws<base::Error>(testing::Property(&base::Error::id, 10002)));
}

TEST_F(PlayerDataTest, EveryStoredRecordSetsTheVipPointsAndTheWaitingResult) {
    std::vector<std::pair<int, int>> changes;
    bus->add(UserVIPPointsChangedEvent::VIPPOINTS_CHANGED, bus.get(),
             [&](const UserVIPPointsChangedEvent& event) { changes.emplace_back(event.oldValue, event.newValue); });
    // The first 30 raises no event, and neither does the same 30 in the next record. Then 45 gives
    // the pair (30, 45), the debug data's 99 is passed over, and the purchase gives (45, 60).
    player.parseData(json(R"({"vip": 30})"), {});

    player.storeServerData(json(R"({"vip": 30, "lbr": {"msg": "won"}})"));
    EXPECT_EQ(player.lbr()["msg"].text(), "won");
    // A result without a message replaces the waiting one, so the earlier text does not linger.
    player.storeServerData(json(R"({"vip": 45, "lbr": {"cr": 1}})"));
    EXPECT_TRUE(player.lbr().isMissing());
    player.storeDebugData(json(R"({"vip": 99})"));
    player.updatePlayerDataAfterPurchase(json(R"({"vip": 60})"));
    EXPECT_THAT(changes, ElementsAre(std::pair(30, 45), std::pair(45, 60)));
}

TEST_F(PlayerDataTest, GiftsAreBarredUntilTheirTimeAndWhileTheInboxIsFull) {
    EXPECT_TRUE(player.canGift("2"));
    player.getCanGift("1").setAllowTimer(Seconds(SERVER_TIME + 2));
    player.getCanGift("2").setAllowTimer(Seconds(SERVER_TIME + 5));
    // At 4.9 seconds the own timer of "1" has run out at 2, but the one of "2" runs until 5 and
    // bars it too. At 5.1 both are over. "3" has no timer and is barred only by the full inbox
    // further down.
    platform::Loop::step(4900ms);
    EXPECT_FALSE(player.canGift("1"));
    EXPECT_TRUE(player.canGift("3"));
    platform::Loop::step(200ms);
    EXPECT_TRUE(player.canGift("1"));

    player.parseTeamData(json(R"({"if": 1})"));
    EXPECT_FALSE(player.canGift("3"));
}

TEST_F(PlayerDataTest, TeamMatesAndFriendsAreListedOnce) {
    const Value configuration = json(R"({"teammates": {"7": {"cr": 70, "xp": 3}, "8": {}}})");
    client::data::TeamData& team = user.getTeamData();
    team.parseData(configuration, *users);
    // Parsing the same team again must not double it. A teammate is the very object that the user
    // manager holds, so coins set through the team are seen by whoever asks the manager.
    team.parseData(configuration, *users);
    EXPECT_EQ(team.getTeamSize().get(), 2);
    ASSERT_EQ(team.findTeamMate("7"), &users->getUserData("7"));
    EXPECT_EQ(team.findTeamMate("7")->getPlayerData().getCoins()->get(), 70);

    for (const char* id : {"7", "8", "7"}) user.addFriend(users->getUserData(id));
    user.removeFriend(users->getUserData("8"));
    EXPECT_THAT(user.getFriendList(), ElementsAre(&users->getUserData("7")));
}

TEST_F(PlayerDataTest, AProfileIsReadOnceAndOnlyThePlayersOwnHasACurrency) {
    const Value graph = json(R"({"id": "42", "last_name": "Lee", "gender": "female", "picture": {"data": {"url": "u"}},
                                 "currency": {"user_currency": "EUR"}, "permissions": {"data": [
                                    {"permission": "email", "status": "declined"},
                                    {"permission": "user_friends", "status": "granted"}]}})");
    FbData& own = user.getFbData();
    own.parseGraph(FbData::ALL, graph, true);
    own.parseGraph(FbData::ALL, json(R"({"first_name": "Ann"})"), false);
    EXPECT_EQ(own.getFullName(), "Anon Lee");
    EXPECT_TRUE(own.isAnon() && own.hasApp());
    EXPECT_EQ(own.getSquareImage(), "u");
    EXPECT_EQ(own.getGenderString(), "female");
    EXPECT_EQ(own.getCurrencyData().userCurrency, "EUR");
    EXPECT_THAT(own.getAllPermissions(), ElementsAre("user_friends"));

    FbData other("7");
    // Permissions come in two shapes, a list with a status for each or one object with flags.
    // Another person's currency is ignored and stays at USD.
    other.parseGraph(FbData::ALL, json(R"({"id": "7", "currency": {"user_currency": "EUR"},
                                           "permissions": {"data": [{"email": 1, "publish_actions": 1}]}})"),
                     true);
    EXPECT_EQ(other.getCurrencyData().userCurrency, "USD");
    EXPECT_TRUE(other.hasPublishActionsPermission());
}

}  // namespace
