// The registry of outside partners.
#include "main/providers/ProviderManager.h"

#include "main/app/RtAppMain.h"
#include "main/common/offerack/OfferAcknowledgementEvent.h"
#include "main/providers/DebugProvider.h"
#include "support/Program.h"

namespace {

using namespace client::providers;
using client::common::offerack::OfferAcknowledgementEvent;
using client::offers::OfferItem;

// One whose offers the server pays by itself.
struct Wall : ProviderItem {
    // Stands in for a partner's offers. The test decides through isExpecting whether a payment is
    // awaited, and reads from shownAt where the offers were opened.
    struct Offers : OfferItem {
        Offers() : OfferItem("wall") {}
        bool needsAckCheck() const override { return isExpecting; }
        void showOffers(std::string_view source) override { shownAt = source; }
        bool isExpecting = false;
        std::string shownAt;
    };

    Wall() : ProviderItem("wall") {}
    std::shared_ptr<OfferItem> getOffer() override { return offers; }
    void appActivate() override { ++activations; }
    // Made once with the wall and handed out by getOffer each time, so the test and the registry
    // work on the same object.
    const std::shared_ptr<Offers> offers = create<Offers>();
    int activations = 0;
};

TEST(ProviderManagerTest, FindsPartnersAndAsksForWhatTheyHaveEarned) {
    support::Program program;
    program.server.setSurprises({server::Surprise::BARGAINS});
    program.launch();
    ProviderManager& registry = *Core::providerManager;
    EXPECT_EQ(registry.getOfferNameList(), std::vector<std::string>{"fyberVideo"});
    // An unknown name still yields a provider that can be asked, one without an offer.
    EXPECT_EQ(registry.getProvider("nobody").getOffer(), nullptr);
    registry.addProvider(create<DebugProvider>());
    EXPECT_NE(registry.getProvider("debug").getAd(), nullptr);
    EXPECT_TRUE(Core::offerManager->hasOffers()) << "the one that the configuration names";

    const auto wall = create<Wall>();
    registry.addProvider(wall);
    int checks = 0;
    const auto listener = create<Object>();
    Core::eventBus->add(OfferAcknowledgementEvent::LOAD_OFFERS_IN_SESSION, listener.get(), [&] { ++checks; });
    registry.checkPayments();
    // Nothing is awaited yet, so the check must not trouble the server.
    EXPECT_EQ(checks, 0);
    wall->offers->isExpecting = true;
    wall->offers->signalCheckPayment.dispatch();
    EXPECT_EQ(checks, 1);
    Core::app->deactivate();
    Core::app->activate();
    EXPECT_EQ(wall->activations, 1);
    // Returning to the app checks again by itself, which makes two, and tells each partner once.
    EXPECT_EQ(checks, 2);

    Core::offerManager->setOffer(wall->getOffer());
    Core::offerManager->showOffers("hud_earn");
    EXPECT_EQ(wall->offers->shownAt, "hud_earn");
    program.comeBack();
    // Coming back builds a new registry without the partners added here. It is read through Core
    // again, as the reference above belongs to the ended session.
    EXPECT_EQ(Core::providerManager->getOfferNameList().size(), 1U);
}

}  // namespace
