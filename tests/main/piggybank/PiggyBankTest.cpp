// A player saves in his piggy bank, breaks it and has it mended. Game and server count the same after each step.
#include "main/piggybank/PBModel.h"

#include "main/piggybank/BreakThePBDialog.h"
#include "main/piggybank/PBCoolDownDialog.h"
#include "main/piggybank/PBPurchaseCompleteDialog.h"
#include "main/shop/views/ShopDialog.h"
#include "support/MachineVisit.h"
#include "support/StoreSheet.h"

namespace {

using client::piggybank::BreakThePBDialog;
using client::piggybank::PBCoolDownDialog;
using client::piggybank::PBPurchaseCompleteDialog;
using client::shop::views::ShopDialog;
using support::Shape;

// A visit to the game with helpers for the way from the lobby through the shop to the bank, which
// the tests below share.
struct PiggyBankVisit : support::MachineVisit {
    PiggyBankVisit() {
        server.setSurprises({server::Surprise::BARGAINS});
        for (const char* advert : {"fyber", "xpromo_url"}) {
            server.configure(advert, "");  // they have tests of their own
        }
    }

    // Call it where the player has a bank: getAccount() is null for one who has none. It gives the
    // live account, so a balance to compare with later has to be copied first.
    const PBAccountVO& bank() const { return *Core::injector->getInstance<PBModel>().getAccount(); }

    void openShopExtras() {
        tap("ButtonIDs_LOBBY_HUD_BUY_BTN");
        waitForDialog<ShopDialog>();
        tap("TabPageExtras_TAB");
        run(0.5);
    }
    void openBank() { tap("ShopTile_" + std::to_string(shows("ShopTile_2") ? 2 : 1)); }  // the last one
    // Needs the extras page of the shop to be open and the bank to be whole. It ends with the yes
    // in the store; the caller waits for the dialog that follows.
    void breakBank() {
        openBank();
        waitForDialog<BreakThePBDialog>();
        tap("BreakThePBDialog_buy");
        confirmInStore();
    }
    void confirmInStore() { support::StoreSheet::answer(*this, true); }
};

class PiggyBankLooksTest : public testing::TestWithParam<Shape>, public PiggyBankVisit {
protected:
    PiggyBankLooksTest() {
        if (GetParam().width == support::TABLET.width) language = "fr_FR";
    }
    std::string nameOf(const std::string& scene) const { return "piggy-" + std::string(GetParam().name) + "-" + scene; }
};

INSTANTIATE_TEST_SUITE_P(Shapes, PiggyBankLooksTest, support::SHAPES, support::shapeName);

TEST_P(PiggyBankLooksTest, ItIsFilledBrokenAndMended) {
    open(GetParam());
    const std::int64_t before = bank().balance;
    play(LOSS);
    // A tenth of the bet goes into the bank: a spin for 500 coins saves 50.
    EXPECT_EQ(bank().balance - before, machine().getCurrentTotalBet() / 10);
    leave();
    run(1);

    openShopExtras();
    shoot(nameOf("shop"));
    openBank();
    waitForDialog<BreakThePBDialog>();
    run(0.5);
    shoot(nameOf("break"));
    // Both are read before the purchase, since breaking the bank changes them.
    const std::int64_t saved = bank().balance;
    const std::int64_t coinsBefore = coins();
    tap("BreakThePBDialog_buy");
    confirmInStore();
    waitForDialog<PBPurchaseCompleteDialog>();
    strip(nameOf("smash"), 1.6, 16);
    shoot(nameOf("broken"));
    run(6);
    tap("OK");
    run(1);
    // He gets exactly what he had saved, counted after the dialog has been closed.
    EXPECT_EQ(coins() - coinsBefore, saved);
    expectBalancedBooks();

    EXPECT_TRUE(bank().coolDown);
    shoot(nameOf("shop-mending"));
    // The same tile now leads to the waiting dialog, because the bank is being mended.
    openBank();
    waitForDialog<PBCoolDownDialog>();
    run(0.5);
    shoot(nameOf("mending"));
    tap("Go to Shop");
    waitForDialog<ShopDialog>();
    tap("ShopTile_5");  // the smallest pack
    confirmInStore();
    run(4);
    EXPECT_FALSE(bank().coolDown) << "whoever buys coins has it back";
    EXPECT_GE(bank().balance, 100'000);
    expectBalancedBooks();
}

struct PiggyBankTest : testing::Test, PiggyBankVisit {};

TEST_F(PiggyBankTest, ItsCoinsAreBookedOnceHoweverItsDialogEnds) {
    launch();
    openShopExtras();
    breakBank();
    waitForDialog<PBPurchaseCompleteDialog>();
    tap("*PBPurchaseCompleteDialog-CLOSE");  // before the hammer falls
    run(1);
    // 50,000 are his first coins and 100,000 what a new bank holds. Closing the dialog early may
    // neither lose the coins nor book them twice.
    EXPECT_EQ(coins(), 50'000 + 100'000);
    expectBalancedBooks();

    passTime(std::chrono::hours(25));
    // A second purchase needs a whole bank, so the test waits for the game to notice that the time
    // is up.
    waitUntil([this] { return !bank().coolDown; }, "the bank to be whole");
    breakBank();
    waitForDialog<PBPurchaseCompleteDialog>();
    run(2.5);  // some are in the air
    // He leaves and returns while the coins are still flying. The rest of their way is cut off,
    // but the sum must be complete.
    comeBack();
    expectBalancedBooks();
}

TEST_F(PiggyBankTest, WhoChangesHisMindInTheStoreKeepsIt) {
    launch();
    openShopExtras();
    openBank();
    waitForDialog<BreakThePBDialog>();
    // The refusal comes first. It has to leave the dialog open, as the second round taps the same
    // button again; after the purchase it must be gone.
    for (const bool accepts : {false, true}) {
        tap("BreakThePBDialog_buy");
        support::StoreSheet::answer(*this, accepts);
        run(2);
        EXPECT_EQ(dialog<BreakThePBDialog>() == nullptr, accepts);
    }
}

TEST_F(PiggyBankTest, WithoutOneTheShopShowsNone) {
    server.configure("img_url", "");
    launch();
    // No account at all, so bank() may not be used in this test.
    EXPECT_EQ(Core::injector->getInstance<PBModel>().getAccount(), nullptr);
    openShopExtras();
    EXPECT_FALSE(shows("ShopTile_2"));
    tap("*ShopDialog-CLOSE");
    waitForNoDialog();
    // He goes on to a machine to see that a reply about the bank does no harm where the game has
    // no account for it.
    enter();
    tapShade();
    play(LOSS);  // whose reply tells of it all the same
}

}  // namespace
