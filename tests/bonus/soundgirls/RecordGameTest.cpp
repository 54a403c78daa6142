/*
 * Plays a pick game whose music follows the picks. It starts with loop 0; a good record brings in
 * the next loop, and a bad one leaves silence until the next good one. A record that pays 0 is as
 * bad as a -1.
 */
#include "bonus/BonusVisit.h"
#include "support/Ear.h"

namespace {

const char* const RECORD_PAYS = R"({"0": 10, "1": 20, "2": 50000000, "3": 0})";

using RecordGameTest = BonusVisit;

TEST_F(RecordGameTest, GoodRecordsBringInTheMusicAndBadOnesSilenceIt) {
    openGame(MIDNIGHT_MIX, picking("[0, 1, -1, 2, 3, -1, 0, 1, 0, 1, 0, 1, 0, 1, 0]", RECORD_PAYS));
    tapAnywhere();
    waitFor(PickItem::ID);
    // Gives the numbers of the loops that can be heard. A loop may exist at volume 0, so finding
    // it is not enough.
    const auto audible = [] {
        std::string heard;
        for (int loop = 0; loop < 9; ++loop) {
            const auto item = support::Ear::find("GameLoop" + std::to_string(loop));
            if (item && item->getVolume() > 0) heard += std::to_string(loop);
        }
        return heard;
    };
    EXPECT_EQ(audible(), "0");
    // The script gives 0, 1, -1, 2 and 3. The third good record brings loop 3, as the silence
    // before it does not set the count back.
    for (const auto& [record, loop] :
         std::initializer_list<std::pair<int, const char*>>{{14, "1"}, {3, "2"}, {7, ""}, {0, "3"}, {1, ""}}) {
        tap({PickItem::ID, record});
        EXPECT_EQ(audible(), loop);
    }
    EXPECT_EQ(numberIn("TotalWin"), 5'000'003'000);
    tap({PickItem::ID, 2});
    EXPECT_FALSE(canTap({PickItem::ID, 4}));
    waitFor(BaseEndScreen::WIN_ID);
    EXPECT_FALSE(support::Ear::find("GameLoop0"));
}

using RecordLookTest = InEachShape<BonusVisit>;

TEST_P(RecordLookTest, EveryScreenFits) {
    openGame(MIDNIGHT_MIX, picking("[0, 1, -1, 2, 0, 1, 0, 1, -1, -1, 0, 1, -1, 1, 0]", RECORD_PAYS), GetParam());
    support::ContactSheet sheet(std::string("records-") + GetParam().name, 2);
    shootStart(sheet);
    pickItems({0, 2, 6, 9, 12});
    run(0.7);
    sheet.add(look(), "game");
    pickItems({1, 3, 4, 5, 7});
    run(4);
    sheet.add(look(), "revealed");
    shootEnd(sheet);
}

INSTANTIATE_TEST_SUITE_P(, RecordLookTest, support::SHAPES, support::shapeName);

}  // namespace
