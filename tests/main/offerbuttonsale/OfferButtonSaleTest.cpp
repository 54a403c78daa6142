// The sale behind the button beside the reels.
#include "main/offerbuttonsale/OfferButtonSaleModel.h"

#include "main/offerbuttonsale/OfferButtonSaleDialog.h"
#include "support/MachineVisit.h"
#include "support/StoreSheet.h"

namespace {

using client::offerbuttonsale::OfferButtonSaleDialog;
using support::Shape;

// A player who is far enough on for three machines. The server is prepared here, before the
// derived tests launch or open the game.
struct SaleVisit : support::MachineVisit {
    SaleVisit() {
        server.setSurprises({server::Surprise::BARGAINS, server::Surprise::JACKPOTS, server::Surprise::FRIENDS});
        server.configure("xpromo_url", "");  // no adverts between two machines
        setLevel(30);
        server.changePlayer([](server::Player& player) { player.coins.add(200'000); });
        for (const int machine : {WILD_COMET, PEACOCK_TERRACE}) unlock(machine);
    }

    // Asks the injector at each call instead of keeping the model, because comeBack() begins a new
    // run of the game.
    const OfferButtonSaleModel& sale() const { return Core::injector->getInstance<OfferButtonSaleModel>(); }
};

class OfferButtonSaleLooksTest : public testing::TestWithParam<Shape>, public SaleVisit {
protected:
    // The language is chosen before launch(). googletest sets the parameter before it builds the
    // fixture, so GetParam() may be used here.
    OfferButtonSaleLooksTest() {
        if (GetParam().width == support::TABLET.width) language = "fr_FR";
    }
    std::string nameOf(const std::string& scene) const { return "sale-" + std::string(GetParam().name) + "-" + scene; }
};

INSTANTIATE_TEST_SUITE_P(Shapes, OfferButtonSaleLooksTest, support::SHAPES, support::shapeName);

TEST_P(OfferButtonSaleLooksTest, ItStandsBesideEveryMachine) {
    launch(GetParam());
    for (const int id : {FLORAL, WILD_COMET, PEACOCK_TERRACE}) {
        enter(id);
        run(1);
        if (dialog()) dialog()->close();  // one of them greets him
        tapShade();
        run(1.5);
        shoot(nameOf(entryOf(id)->getIdName()));
        if (id == WILD_COMET) {
            play(SMALL_WIN);
            // y grows downwards: the lower edge of the label for the lines may touch the upper
            // edge of GamePays but not pass it.
            EXPECT_LE(boundsOf("9 li*").bottom(), boundsOf("GamePays").y) << "the last win covers the lines";
        }
        // He stays in the last machine, since the button tapped after the loop stands there.
        if (id != PEACOCK_TERRACE) leave();
    }
    tap("OfferButtonSale");
    waitForDialog<OfferButtonSaleDialog>();
    run(0.5);
    shoot(nameOf("dialog"));
}

struct OfferButtonSaleTest : testing::Test, SaleVisit {};

TEST_F(OfferButtonSaleTest, OneOfferFollowsTheOther) {
    open();
    tapShade();
    run(1);
    // A copy, because the current offer is a different one once time has passed.
    const std::string first = sale().getCurrentOffer()->sku;
    tap("OfferButtonSale");
    waitForDialog<OfferButtonSaleDialog>();
    // Two seconds beyond the end, with the dialog still open: it has to close by itself, and the
    // next offer has to take over.
    passTime(std::chrono::seconds(sale().secondsLeft() + 2));
    run(2);
    EXPECT_FALSE(dialog()) << "what it sold is over";
    const std::string second = sale().getCurrentOffer()->sku;
    EXPECT_NE(second, first);

    tap("OfferButtonSale");
    waitForDialog<OfferButtonSaleDialog>();
    tap("Get");
    support::StoreSheet::answer(*this, true);
    waitForNoDialog();
    run(5);
    expectBalancedBooks();
    EXPECT_TRUE(shows("OfferButtonSale"));

    // The first return only fetches the offer that a new run begins with; the second shows that it
    // doesn't move on from run to run.
    comeBack();
    const std::string begun = sale().getCurrentOffer()->sku;
    comeBack();
    EXPECT_EQ(sale().getCurrentOffer()->sku, begun) << "each run begins with the same";
}

TEST_F(OfferButtonSaleTest, WithoutAnOfferThereIsNoButton) {
    // Three ways to lack an offer: no prices at all, a price without offers, and an offer for "b"
    // when only "a" has a price.
    const char* const LACKING[] = {
        R"({"pricePoints": []})",
        R"({"pricePoints": [{"sku": "a", "item_id": "button_coins_1"}], "nonPayingUserIntervalSecs": [60]})",
        R"({"pricePoints": [{"sku": "a", "item_id": "button_coins_1"}], "nonPayingUserIntervalSecs": [60],
            "nonPayingUserOffers": [{"sku": "b", "img_id": "coins_0"}]})",
    };
    for (const char* configuration : LACKING) {
        server.configure("offerbuttonsale", configuration);
        open();
        run(1);
        EXPECT_FALSE(shows("offerbuttonsale.background") || sale().getCurrentOffer()) << configuration;
        // The configuration is set before open(), so each case needs the game closed and started
        // afresh.
        end();
    }
}

}  // namespace
