/*
 * Hands hand-written server replies to the quest, sticker and shop parsing code and checks the
 * models that come out. The fixture sets the clock and fills the sticker library first, because
 * replies name stickers by id alone and entries without a match in the library are dropped. Cards
 * and achievements pass through commands that write into a model, while boxes, coin packs and
 * prize offers come straight from UserQuestDataParser as return values.
 */
#include <gmock/gmock.h>

#include "main/common/time/TimeManager.h"
#include "main/quests/commands/QuestUpdateModelCommand.h"
#include "main/shop/models/UserQuestDataParser.h"
#include "main/stickers/commands/AStickerProcessStickerLibraryCommand.h"
#include "main/stickers/commands/AStickerUpdateModelCommand.h"
#include "support/Backstage.h"

// What the server tells of stickers, cards and boxes.
namespace {

using client::quests::events::QuestEvent;
using client::quests::models::QuestsModel;
using client::stickers::events::AStickerEvent;
using support::json;
using testing::ElementsAre;
using testing::IsEmpty;

struct QuestDataTest : testing::Test, support::Backstage {
    // The clock has to stand before a reply is read, since cards are judged against it: 1000 is
    // now, 1001 still to come.
    QuestDataTest() {
        time.updateTimeFromServer(1000s);
        // No entry has id 77, so the tests use 77 for a sticker that the library does not know.
        const AStickerEvent event(AStickerEvent::SET_STICKER_LIBRARY, json(R"([
            {"id": "1", "name": "Rose", "type": "c"}, {"id": "2", "name": "Ring", "type": "r"},
            {"id": "50", "name": "Spin", "type": "AchievementSpin", "symbolText": "20"},
            {"id": "51", "name": "Big", "type": "AchievementWinBig"}])"));
        create<client::stickers::commands::AStickerProcessStickerLibraryCommand>(event, model)->execute();
    }

    void update(const Value& reply) {
        create<client::quests::commands::QuestUpdateModelCommand>(QuestEvent(QuestEvent::UPDATE_MODEL, reply), model,
                                                                  time, *bus)
            ->execute();
    }
    // Keeps the order of model.quests, so that ElementsAre checks the sorting as well as the
    // choice.
    std::vector<int> ids() const {
        std::vector<int> found;
        for (const Quest& quest : model.quests) found.push_back(quest->id);
        return found;
    }

    TimeManager time;
    QuestsModel model;
};

TEST_F(QuestDataTest, OnlyCardsThatAreOpenAndKnownAreListedInTheirOrder) {
    // Of sortOrder 14, 12, 11, 99, 10 only 12 and 10 remain. Card 14 asks for sticker 77, 11
    // starts at 1001, and 99 has no data. Card 10 begins and ends exactly at 1000, so both limits
    // count as open. Card 13 resembles the open ones but is not in sortOrder, which is enough to
    // leave it out.
    update(json(R"({"sortOrder": [14, 12, 11, 99, 10], "lcrd": 5, "tonqbt": [2000, -1], "aq": {
        "10": {"t": 0, "aTime": 1000, "dTime": 1000, "sr": [{"1": 3}, {"2": 1}], "sa": [{"1": 2}]},
        "11": {"t": 0, "aTime": 1001, "dTime": -1},
        "12": {"t": 5, "aTime": -1, "dTime": -1, "cr": 5000000000},
        "13": {"t": 0, "aTime": -1, "dTime": -1},
        "14": {"t": 0, "dTime": -1, "sr": [{"77": 1}]},
        "15": {"t": 6, "dTime": -1},
        "16": {"t": 0, "aTime": 0, "dTime": 999}}})"));
    EXPECT_THAT(ids(), ElementsAre(12, 10));
    // The amount is larger than 32 bits can hold, so coinValue has to stay 64 bits wide from the
    // reply to the model.
    EXPECT_EQ(model.getQuestByID(12)->coinValue, 5'000'000'000);
    EXPECT_THAT(model.expireTimes, ElementsAre(2000, -1));

    const Quest card = model.getQuestByID(10);
    EXPECT_FALSE(card->isComplete());
    // An ASSERT, because the lines below index both slots. The reply gives 2 of the 3 needed for
    // sticker 1 and nothing for sticker 2, so the card is complete only after both counts are
    // raised.
    ASSERT_EQ(card->stickersApplied.size(), 2) << "a slot that the server leaves out is empty";
    card->stickersApplied[0]->num = 3;
    card->stickersApplied[1]->num = 1;
    EXPECT_TRUE(card->isComplete());

    // A default value leaves the list alone, while the empty object further down counts as a full
    // answer with no cards and clears it.
    update({});
    EXPECT_THAT(ids(), ElementsAre(12, 10)) << "a reply that says nothing of cards takes none away";
    update(json("{}"));
    EXPECT_THAT(ids(), IsEmpty());
}

TEST_F(QuestDataTest, AchievementsTakeTheirTextsFromTheLibrary) {
    client::stickers::models::AchievementStickerModel achievements;
    // The outer key 12 is the card, which becomes questId, and the inner keys are library ids.
    // Three are sent and two come out, as 77 is not in the library.
    const AStickerEvent event(AStickerEvent::UPDATE_MODEL,
                              json(R"({"12": {"50": {"str": "45%", "at": 100}, "51": {"c": true}, "77": {}}})"), 3);
    create<client::stickers::commands::AStickerUpdateModelCommand>(event, model, achievements, *bus)->execute();
    ASSERT_EQ(achievements.stickerVos.size(), 2);
    const StickerVO& spins = *achievements.stickerVos[0];
    EXPECT_TRUE(spins.isAchievement() && spins.updateBeforeSpinComplete() && !spins.achievementComplete);
    // The label 45% comes from the reply and the symbol text 20 from the library, so the joined
    // string proves both sources at once.
    EXPECT_EQ(spins.label + spins.symbolText, "45%20");
    EXPECT_EQ(spins.questId, 12);
    const StickerVO& bigWin = *achievements.stickerVos[1];
    EXPECT_TRUE(bigWin.achievementComplete && !bigWin.updateBeforeSpinComplete());
}

TEST_F(QuestDataTest, TheTrayHasFourPlacesWhateverTheServerNames) {
    // Place 2 has a type but neither tbt nor content and is read as empty, like 1 and 3, which are
    // not named at all. Place 7 lies beyond the four and is ignored.
    const auto tray = UserQuestDataParser::parseChestSlots(json(R"({
        "0": {"t": "gold", "nbt": -1, "tbt": 3600, "content": {"minCoins": 1, "stickers": [1, 2]}},
        "2": {"t": "wooden", "nbt": 5}, "7": {"t": "gold"}})"));
    EXPECT_EQ(tray[0].type, "gold");
    EXPECT_EQ(tray[0].numOfStickers, 2);
    for (const int id : {1, 2, 3}) {
        EXPECT_TRUE(tray[id].isEmpty()) << id;
        // An empty place still carries its own number.
        EXPECT_EQ(tray[id].slotId, id);
    }
}

TEST_F(QuestDataTest, TheDearestCoinPackIsTheBestAndTheMiddleOneTheMostPopular) {
    // The null entry is dropped and the rest is sorted from the dearest down: 50 with 700, then 25
    // with 300, then 10 with 100.
    const auto packs = UserQuestDataParser::parseCoinsShopData(json(R"({"10": 100, "25": 300, "7": null, "50": 700})"));
    ASSERT_EQ(packs.size(), 3);
    EXPECT_TRUE(packs[0].bestValue && packs[1].mostPopular && !packs[1].bestValue);
    EXPECT_EQ(packs[0].amount, 700);
}

TEST_F(QuestDataTest, AnOfferOfThePrizeShopKnowsWhatThePlayerHolds) {
    // One record feeds both parsers: si is what the player holds, css what the shop offers.
    // Sticker 77 stands in both and is dropped from both.
    const Value record = json(R"({"si": {"2": {"n": 4, "vq": [12]}, "77": {"n": 1}},
        "css": {"2": {"r": "r", "nl": 3, "items": [{"c": 8}, {"c": 20, "n": 3}]}, "1": {"items": []}, "77": {}}})");
    const Stickers held = UserQuestDataParser::parseAvailableStickers(record, model.stickerLibrary);
    ASSERT_EQ(held.size(), 1);
    EXPECT_THAT(held[0]->validQuests, ElementsAre(12));
    const auto offers = UserQuestDataParser::parseCurrentShopStickersData(record, model.stickerLibrary);
    ASSERT_EQ(offers.size(), 2);
    // The 4 is looked up in si of the same record, not in the offer itself.
    EXPECT_EQ(offers[0].amountUserHas, 4);
    EXPECT_EQ(offers[0].itemsLeftPrice, 20);
    // An offer with an empty item list stays in the result and counts as sold out.
    EXPECT_TRUE(offers[1].isSoldOut());
}

}  // namespace
