// The offer to buy the adverts away, in the place of one.
#include "main/removeads/RemoveAdsModel.h"

#include "main/removeads/RemoveAdsDialogs.h"
#include "support/MachineVisit.h"
#include "support/StoreSheet.h"

namespace {

using client::ads::ShowAdEvent;

struct RemoveAdsTest : testing::Test, support::MachineVisit {
    // The bargains have to be switched on before launch, as canShowDialog is asked right after it.
    RemoveAdsTest() { server.setSurprises({server::Surprise::BARGAINS}); }
};

TEST_F(RemoveAdsTest, WhoDeclinesGetsHisAdvertAndWhoPaysGetsNone) {
    launch();
    auto& model = Core::injector->getInstance<RemoveAdsModel>();
    ASSERT_TRUE(model.canShowDialog());
    std::vector<std::string> adverts;
    // Keeps the placement of each advert, so the test can tell both how many were shown and where.
    Core::eventBus->add(ShowAdEvent::SHOW, this->main.get(),
                        [&](const ShowAdEvent& event) { adverts.push_back(event.placement); });
    // The dialog holds back the advert it is given. Declining lets that one go on with its own
    // placement.
    Dialog::openRemoveAdsDialog(ShowAdEvent("back_to_lobby"));
    EXPECT_FALSE(model.canShowDialog()) << "once a run";
    waitForDialog<DisplayDialog>();
    tap("*showing me ads*");
    waitForNoDialog();
    EXPECT_EQ(adverts, std::vector<std::string>{"back_to_lobby"});

    // Opens although canShowDialog is false by now: the limit of once a run is for the caller to
    // ask about, not enforced here.
    Dialog::openRemoveAdsDialog(ShowAdEvent("collect_bonus"));
    waitForDialog<DisplayDialog>();
    tap("RemoveAdsDialog_buy");
    support::StoreSheet::answer(*this, true);
    waitForNoDialog();
    // Leaves time for an advert to slip through before the count is taken, which has to stay at
    // the one from above.
    run(5);
    EXPECT_EQ(adverts.size(), 1);
    EXPECT_EQ(coins(), 150'000);
    expectBalancedBooks();
    EXPECT_FALSE(model.canShowDialog());
}

}  // namespace
