// The offer for a first purchase.
#include "main/ftbescalation/FTBEscalationDialog.h"
#include "support/MachineVisit.h"
#include "support/StoreSheet.h"

namespace {

// The player starts just below 5,000 coins, and bargains are the one surprise the server has in
// store, so the offer does not compete with others for the screen.
struct FirstTimeOfferTest : testing::Test, support::MachineVisit {
    FirstTimeOfferTest() {
        server.setSurprises({server::Surprise::BARGAINS});
        server.changePlayer([](server::Player& player) { player.coins = 4999; });
    }
};

TEST_F(FirstTimeOfferTest, ItComesOnceToWhoHasHardlyAnyCoins) {
    open();
    run(2);
    EXPECT_FALSE(dialog()) << "his first evening";
    server.passTime(std::chrono::hours(24));
    comeBack();
    // The offer's textures come in the background, so the test waits for them before it enters the
    // machine where the dialog is due.
    waitUntil([] { return Core::injector->getInstance<FTBEscalationModel>().textureGroup() != nullptr; }, "its design");
    enter();
    waitForDialog<FTBEscalationDialog>();
    run(1);
    shoot("first-offer");
    tap("buyBtn");
    support::StoreSheet::answer(*this, true);
    waitForNoDialog();
    run(5);
    // The 4,999 coins from the constructor and the 300,000 that were bought.
    EXPECT_EQ(coins(), 304'999);
    expectBalancedBooks();
    leave();
    enter();
    run(2);
    EXPECT_FALSE(dialog());
}

TEST_F(FirstTimeOfferTest, WithoutItsDialogItIsNotSpent) {
    server.configure("ftbEscalation", R"({"PricePoint": {"sku": "first_coins", "item_id": "first_coins", "cr": 300000},
                                          "initialMins": 45, "itemsLeft": 1, "dlgId": 11})");
    open();
    run(2);
    EXPECT_FALSE(dialog());
    // An offer that could not open its dialog must not count as shown, or it would be used up
    // without the player having seen it.
    EXPECT_FALSE(Core::injector->getInstance<FTBEscalationModel>().hasBeenShown);
}

}  // namespace
