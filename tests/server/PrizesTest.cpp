/*
 * Follows prizes from where they are won to where they are spent: spins and gems bring boxes,
 * boxes and machines bring stickers, and stickers complete cards that pay coins. Tests send the
 * client's messages with ask and compare the replies with the player's stored record. The fixture
 * switches the surprises off, and a test switches on those it needs, so that other prizes do not
 * disturb its counts. Time stands at NOON until a test moves it.
 */
#include "server/Economy.h"
#include "server/features/Boxes.h"
#include "server/features/QuestCards.h"
#include "server/features/Stickers.h"
#include "tests/server/Session.h"
#include "tests/server/SmallMachine.h"

namespace {

using base::json::write;
using server::Player;
using server::Surprise;
using server::features::Boxes;
using server::features::Card;
using server::features::QuestCards;
using server::features::Stickers;

// A player at a machine, whom boxes, cards or stickers reach as his test wants.
class PrizesTest : public Session {
protected:
    PrizesTest() {
        server.setSurprises({});
        server.with([](server::Game& game) {
            for (int id = 1; id <= 3; ++id) {
                server::Machine machine = smallMachine(id);
                machine.title = "Machine " + std::to_string(id);
                machine.place = id;
                // Machines 1 and 2 have no such level set here; the third is kept for players of
                // level 20.
                if (id == 3) machine.unlockLevel = 20;
                game.catalogue.add(machine);
            }
        });
        // Enough coins for the long rows of spins below.
        change([](Player& player) { player.coins = 1000000; });
    }

    void change(const std::function<void(Player&)>& work) { server.changePlayer(work); }
    Value spin(const char* forced = NOTHING, int machine = 1) {
        // Set before each spin, so what one call forces does not linger for the next.
        server.forceSpin(forced);
        return ask("spin", {{"sm", machine}, {"tbet", BET}});
    }
    // Returns a copy of the record. To alter the stored one, a test has to go through change.
    template <class R>
    R record() {
        return server.player().record<R>();
    }
    // The number of gems is what the client believes the box to cost; zero stands for a box that
    // should open for nothing.
    Value open(int slot, const char* type, int gems = 0) {
        return ask("openChest", {{"numGems", gems}, {"chestIdx", slot}, {"type", type}});
    }
    std::int64_t gems() { return server.player().gems; }
};

// The first box comes after 3 spins and the next after 20, 50 and 100 more. With four boxes the
// tray is full and the count stays at 0/100 until one is opened.
TEST_F(PrizesTest, BoxesComeByPlayingUntilTheTrayIsFull) {
    server.setSurprises({Surprise::BOXES});
    EXPECT_EQ(ask("getMachine", {{"sm", 1}})["cscs"].text(), "0/3");
    EXPECT_EQ(spin()["cscs"].text(), "1/3");
    // After two spins the first place is there but its type is empty, which means no box.
    EXPECT_EQ(write(spin()["userQuestData"]["nfcs"]["0"]["t"]), R"("")");
    const Value reply = spin();
    EXPECT_EQ(reply["cscs"].text(), "3/3");
    const Value& box = reply["userQuestData"]["nfcs"]["0"];
    EXPECT_EQ(box["t"].text(), "silver");
    EXPECT_TRUE(box["immediatelyFree"].flag());
    EXPECT_EQ(box["content"]["stickers"].size(), 4u);

    // One long row earns the three remaining boxes. None is opened meanwhile, so the tray ends
    // with four.
    for (int spins = 20 + 50 + 100; spins > 0; --spins) spin();
    EXPECT_EQ(record<Boxes>().tray.size(), 4u);
    EXPECT_EQ(spin()["cscs"].text(), "0/100");
    open(0, "silver");
    EXPECT_EQ(spin()["cscs"].text(), "1/100") << "the count goes on once there is room";
}

TEST_F(PrizesTest, ABoxIsUnlockedByTimeOrGems) {
    change([](Player& player) {
        const Boxes::Won gold{.type = "gold", .seconds = 3600, .loot = {.coins = 1000, .stickers = {5, 7, 5}}};
        // Places 0, 2 and 3 are filled and 1 stays empty, so the boxes must be found by their
        // place and not by their position in the list.
        player.record<Boxes>().tray = {{0, gold}, {2, gold}, {3, gold}};
        player.gems = 20;
    });
    // Six gems stand for the 3600 seconds, so five are too few. The refusal shows as empty
    // contents and costs nothing.
    Value reply = open(0, "gold", 5);
    EXPECT_EQ(reply["chestContents"].size(), 0u) << "an hour costs six";
    EXPECT_FALSE(reply.has("err")) << "his clock may be ahead: that must not restart the game";
    EXPECT_EQ(gems(), 20);
    reply = open(0, "gold", 6);
    EXPECT_EQ(write(reply["chestContents"]), R"({"coins":1000,"bonus_coins":0,"gems":0,"stickers":["5","7","5"]})");
    EXPECT_EQ(reply["gemsSpent"].whole(), 6);
    EXPECT_EQ(reply["udata"]["gems"].whole(), 14);
    // The box held sticker 5 twice, so the player now owns two of it.
    EXPECT_EQ(reply["userQuestData"]["si"]["5"]["n"].whole(), 2);
    EXPECT_EQ(open(0, "gold", 6)["chestContents"].size(), 0u) << "a second tap";

    reply = ask("startChestBake", {{"chestIdx", 2}});
    EXPECT_EQ(reply["userQuestData"]["nfcs"]["2"]["nbt"].whole(), NOON + 3600);
    // The value -1 means that its time is not running, because the box in place 2 is still under
    // way.
    EXPECT_EQ(ask("startChestBake", {{"chestIdx", 3}})["userQuestData"]["nfcs"]["3"]["nbt"].whole(), -1)
        << "one at a time";
    // This leaves 603 seconds. At 600 seconds a gem that is slightly more than one gem's worth,
    // yet one is taken although the client offered two: 14 - 1 = 13.
    server.passTime(std::chrono::seconds(3600 - 603));
    EXPECT_EQ(open(2, "gold", 2)["gemsSpent"].whole(), 1) << "the client's clock may be late";
    EXPECT_EQ(gems(), 13);

    // The box in place 2 has been opened, so this one may start now. After its full hour it opens
    // without gems.
    ask("startChestBake", {{"chestIdx", 3}});
    server.passTime(std::chrono::seconds(3600));
    EXPECT_EQ(open(3, "gold")["chestContents"]["coins"].whole(), 1000);
    EXPECT_EQ(gems(), 13);
}

TEST_F(PrizesTest, TheFreeBoxComesBackEveryHour) {
    // Here the client sends its numbers as text, unlike in open above, and both forms must be
    // understood.
    const auto openFree = [&] { return ask("openChest", {{"numGems", "0"}, {"chestIdx", "0"}, {"type", "free"}}); };
    const std::int64_t before = coins();
    const Value reply = openFree();
    EXPECT_EQ(reply["chestContents"]["coins"].whole(), 2500);
    EXPECT_EQ(reply["userQuestData"]["fcs"][0]["nbt"].whole(), NOON + 3600);
    server.passTime(std::chrono::minutes(59));
    // One minute too early the box gives nothing, and the coins show that it did not pay in
    // secret.
    EXPECT_EQ(openFree()["chestContents"].size(), 0u);
    EXPECT_EQ(coins(), before + 2500);
    server.passTime(std::chrono::minutes(1));
    EXPECT_EQ(openFree()["chestContents"]["gems"].whole(), 1);
}

TEST_F(PrizesTest, ASoldBoxOpensAtOnceForItsPriceAlone) {
    change([](Player& player) { player.gems = 300; });
    const auto buy = [&](const char* type, int gems) {
        return ask("purchaseChestWithGems", {{"numGems", gems}, {"chestType", type}});
    };
    const Value reply = buy("diamond", 250);
    EXPECT_EQ(reply["chestContents"]["stickers"].size(), 45u);
    // The box itself holds 15 gems, so 300 - 250 + 15 = 65 remain.
    EXPECT_EQ(gems(), 300 - 250 + 15);
    // A wrong price and an unknown type are errors, whereas too few gems further down is an
    // ordinary answer with nothing spent.
    EXPECT_TRUE(buy("gold", 0).has("err"));
    EXPECT_TRUE(buy("platinum", 1).has("err"));
    // The fallback of -1 keeps a missing field from passing for a zero.
    EXPECT_EQ(buy("diamond", 250)["gemsSpent"].whole(-1), 0) << "his gems have just gone for the other";
}

TEST_F(PrizesTest, TheFirstBoxFillsTheFirstCard) {
    server.setSurprises({Surprise::BOXES, Surprise::CARDS});
    const Value dealt = ask("getQuestData")["userQuestData"];
    EXPECT_EQ(dealt["aq"].size(), 8u);
    EXPECT_EQ(dealt["tonqbt"].size(), 6u);
    // The first card asks for one each of stickers 1 to 4, just as many as the first silver box
    // holds.
    EXPECT_EQ(write(dealt["aq"]["1"]["sr"]), R"([{"1":1},{"2":1},{"3":1},{"4":1}])");
    for (const auto& [id, card] : dealt["aq"].members()) {
        EXPECT_LE(card["sr"].size(), 9u) << id;
        // A card names a machine exactly when it is not for any game.
        EXPECT_EQ(card["sm"].whole() == 0, card["t"].whole() == Card::ANY_GAME) << id;
        EXPECT_FALSE(card["name"].text().empty()) << id;
    }

    for (int spins = 0; spins < 3; ++spins) spin();
    open(0, "silver");
    const auto apply = [&](const char* slots) {
        return ask("applyStickersToQuest",
                   {{"type", "daily"}, {"questId", 1}, {"stickersApplied", base::json::parse(slots).value()}});
    };
    // The client asks for nine of sticker 3, but one is needed and held, so one is applied.
    Value reply = apply(R"([{"1":1},{"2":1},{"3":9},{"4":0}])");
    EXPECT_EQ(write(reply["userQuestData"]["aq"]["1"]["sa"]), R"([{"1":1},{"2":1},{"3":1},{"4":0}])");
    EXPECT_FALSE(reply["userQuestData"]["si"].has("1"));
    // The type is written with a capital here and without one in apply; both must work.
    reply = ask("removeStickersFromQuest",
                {{"type", "Daily"}, {"questId", 1}, {"stickersRemoved", base::json::parse(R"([{"1":1}])").value()}});
    EXPECT_EQ(reply["userQuestData"]["si"]["1"]["n"].whole(), 1);

    const std::int64_t before = coins();
    // The numbers are added to what lies on the card. Stickers 2 and 3 are there already, so 1 and
    // 4 complete it, and the zeros take nothing off.
    reply = apply(R"([{"1":1},{"2":0},{"3":0},{"4":1}])");
    EXPECT_EQ(write(reply["rewardGiven"]), R"({"t":0,"cr":1000,"gems":1,"stickersWon":{"c":[],"r":[],"e":[]}})");
    EXPECT_EQ(coins(), before + 1000);
    EXPECT_FALSE(reply["userQuestData"]["aq"].has("1"));
    EXPECT_FALSE(apply(R"([{"1":1},{"2":1},{"3":1},{"4":1}])").has("rewardGiven")) << "it pays once";
}

TEST_F(PrizesTest, StickersOnACardThatGoesComeBack) {
    server.setSurprises({Surprise::CARDS});
    ask("getQuestData");
    change([](Player& player) {
        for (Card& card : player.record<QuestCards>().cards) card.slots.front().applied = 1;
    });
    // Copied before any card goes, since the test must still know which sticker lay on a card
    // after the server has dropped it.
    const std::vector<Card> cards = record<QuestCards>().cards;
    const auto held = [&](const Card& card) { return record<Stickers>().count(card.slots.front().sticker); };

    const Card& game = *std::ranges::find(cards, Card::GAME, &Card::type);
    const Value replaced = ask("replaceQuest", {{"questId", game.id}})["userQuestData"];
    EXPECT_FALSE(replaced["aq"].has(std::to_string(game.id)));
    // Eight cards were dealt with ids 1 to 8, so the new card gets 9 and takes the eighth place.
    EXPECT_EQ(replaced["sortOrder"][7].whole(), 9) << "the new one stands last";
    EXPECT_EQ(replaced["lcrd"].whole(), NOON);
    EXPECT_EQ(held(game), 1);
    ask("replaceQuest", {{"questId", 9}});
    // Had a second replacement been granted on the same day, the last id would be 10.
    EXPECT_EQ(record<QuestCards>().cards.back().id, 9) << "one a day";

    const std::int64_t midnight = replaced["tonqbt"][0].whole();
    server.setTime(midnight + 1);
    const Value next = ask("getQuestData")["userQuestData"];
    EXPECT_EQ(next["aq"].size(), 8u);
    EXPECT_FALSE(next["aq"].has("1"));
    EXPECT_EQ(next["tonqbt"][0].whole(), midnight + server::Clock::DAY);
    // At least one, as other cards that went at midnight may have returned the same sticker.
    EXPECT_GE(held(cards.front()), 1);
}

TEST_F(PrizesTest, AnAchievementIsEarnedOnItsMachineForItsCard) {
    constexpr int SPINS = server::features::FIRST_ACHIEVEMENT;
    change([](Player& player) {
        // The cards are put in by hand, so the count of cards dealt has to agree with their ids 7
        // and 8.
        player.record<QuestCards>().dealt = 8;
        player.record<QuestCards>().cards = {
            {.id = 7, .type = Card::GAME, .machine = 2, .coins = 2500, .slots = {{SPINS, 1}}},
            {.id = 8, .type = Card::ANY_GAME, .slots = {{6, 1}, {SPINS, 1}}}};
    });
    const Value entry = ask("getMachine", {{"sm", 2}})["questAchievements"]["7"]["101"];
    EXPECT_EQ(write(entry), R"({"str":"0%","c":false,"at":0})");
    // With 24 spins on machine 2 and one on machine 1, the card for any game has its 25 while the
    // card for machine 2 still lacks one. The next spin on machine 2 completes that card too, and
    // vq goes from [8] to [7,8].
    for (int spins = 0; spins < 24; ++spins) spin(NOTHING, 2);
    Value reply = spin(NOTHING, 1);
    EXPECT_EQ(write(reply["userQuestData"]["si"]), R"({"101":{"n":1,"vq":[8],"lid":1728043200}})");
    EXPECT_FALSE(reply["questAchievements"].has("7")) << "not on this machine";
    reply = spin(NOTHING, 2);
    EXPECT_EQ(reply["questAchievements"]["7"]["101"]["str"].text(), "100%");
    EXPECT_EQ(write(reply["userQuestData"]["si"]["101"]["vq"]), "[7,8]");

    ask("viewQuest", {{"questId", 8}});
    EXPECT_FALSE(spin(NOTHING, 2)["questAchievements"].has("8")) << "it was seen";
    reply =
        ask("applyStickersToQuest", {{"questId", 7}, {"stickersApplied", base::json::parse(R"([{"101":1}])").value()}});
    EXPECT_EQ(reply["rewardGiven"]["cr"].whole(), 2500);
    server.setSurprises({Surprise::CARDS});
    server.passTime(std::chrono::hours(24));
    const Value later = ask("getQuestData")["userQuestData"];
    // Looks up the last id in the order and then that card, which should again be one for a single
    // machine.
    EXPECT_EQ(later["aq"][later["sortOrder"][later["sortOrder"].size() - 1].toText()]["t"].whole(), Card::GAME)
        << "another one the next day";
}

TEST_F(PrizesTest, ASpinBringsAStickerWhereNothingElseStands) {
    const Value reply = spin(R"({"stickers": [-1]})");
    ASSERT_EQ(reply["spinRes"]["stickers"].size(), 1u);
    const std::string id = reply["spinRes"]["stickers"][0].toText();
    EXPECT_EQ(reply["userQuestData"]["si"][id]["n"].whole(), 1);
    // Five 4s in the middle row make a win across all reels. The sticker is forced here as well,
    // but the answer must leave it out.
    EXPECT_FALSE(
        spin(R"({"symbols": [[6,4,8],[6,4,8],[6,4,8],[6,4,8],[6,4,8]], "stickers": 1})")["spinRes"].has("stickers"))
        << "the line ends there";
}

TEST_F(PrizesTest, TheShopsPrizesHoldForAMinuteMore) {
    change([](Player& player) { player.gems = 100; });
    const Value offers = ask("getShopStickers")["userQuestData"]["css"];
    ASSERT_EQ(offers.size(), 3u);
    const auto& [common, offer] = offers.members()[0];
    EXPECT_EQ(write(offer), R"({"items":[{"c":2},{"c":18,"n":10}],"nl":10,"r":"c"})");
    const auto buy = [&](int gems, int count) {
        return ask("purchaseStickersWithGems", {{"numGems", gems}, {"stickerId", common}, {"expectedStickers", count}});
    };
    // One sticker costs 2, so an offer of 1 is turned down with nothing spent.
    EXPECT_EQ(buy(1, 1)["gemsSpent"].whole(-1), 0) << "no error, which would restart the game";
    EXPECT_EQ(buy(2, 1)["userQuestData"]["css"][common]["nl"].whole(), 9);
    // The shop is asked again at the later time, and 50 seconds pass. The offer seen earlier must
    // still hold: nine are left at 18 - 2 = 16, and 100 - 2 - 16 = 82 gems remain.
    server.setTime(NOON + 4 * 3600);
    ask("getShopStickers");
    server.passTime(std::chrono::seconds(50));
    EXPECT_EQ(buy(16, 9)["gemsSpent"].whole(), 16);
    EXPECT_EQ(record<Stickers>().count(int(base::number::fromText(common))), 10);
    EXPECT_EQ(gems(), 82);
    EXPECT_EQ(buy(16, 9)["gemsSpent"].whole(-1), 0) << "a second tap";
    EXPECT_EQ(gems(), 82);
}

}  // namespace
