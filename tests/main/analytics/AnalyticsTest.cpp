/*
 * Drives the analytics classes against backends that merely record, and compares the recorded
 * events in order. The fixture ties the attribution SDK to a model, a server manager, an event bus
 * and player data, and its logIn puts a configuration into the model before it initialises the
 * SDK. Tests then raise levels, report spins or dispatch conversion notices. The last test leaves
 * the SDK alone and lets a backend throw, to see that the exception stops short of the caller.
 */
#include <gmock/gmock.h>

#include "main/analytics/AnalyticsManager.h"
#include "main/analytics/AppsFlyerProcessBootVarsCommand.h"
#include "main/analytics/GAAnalytics.h"
#include "main/analytics/LogAnalytics.h"
#include "main/analytics/RTAppsFlyerSDK.h"
#include "main/common/bootvars/BootvarsModel.h"
#include "main/common/offerack/OfferAcknowledgementEvent.h"
#include "main/common/persistance/CoreCookiePersistanceManager.h"
#include "platform/net/TestServer.h"
#include "support/Backstage.h"

namespace {

using namespace client::analytics;
using client::common::bootvars::BootvarsEvent;
using support::json;
using testing::ElementsAre;

struct AnalyticsTest : testing::Test, support::Backstage {
    struct Attribution : AttributionBackend {
        void logEvent(const std::string& name, const std::string&) override { heard.push_back(name); }
        std::vector<std::string> heard;
    };

    // The command has to run before init, because the keys reach the SDK only through the shared
    // model. Every call parses the same player record again, so a repeated visit starts from the
    // same data as the first.
    void logIn(std::string_view configuration = R"({"appsFlyerDeveloperKey": "key", "appsFlyerAppId": "app"})") {
        const BootvarsEvent event(BootvarsEvent::PRE_PROCESS, json(configuration));
        create<AppsFlyerProcessBootVarsCommand>(event, model)->execute();
        user.getPlayerData().parseData(json(R"({"xpl": 2})"), {});
        attribution->init();
    }

    client::common::persistance::CoreCookiePersistanceManager persistance;
    client::common::bootvars::BootvarsModel bootvars;
    const std::shared_ptr<ServerManager> server = create<ServerManager>(bootvars);
    AppsFlyerModel model;
    Attribution backend;
    // Declared last because it is built from references to the members above, and members are
    // constructed in the order of their declaration.
    const std::shared_ptr<RTAppsFlyerSDK> attribution =
        create<RTAppsFlyerSDK>(persistance, *users, model, backend, *server, *bus);
};

TEST_F(AnalyticsTest, MilestonesAreReportedOnlyWithBothKeysAndOnceOnADevice) {
    // Without the app id the connect that follows must go unreported. Had it been sent, fbConnect
    // would stand first in the list and not last.
    logIn(R"({"appsFlyerDeveloperKey": "key"})");
    attribution->logFBConnect();
    // The second visit repeats the logIn, the levels and the connect, yet adds nothing. Of the
    // four levels, 3 and 11 leave a name; 9 and 16 leave none of their own.
    for (int visit = 0; visit < 2; ++visit) {
        logIn();
        for (const int level : {3, 9, 11, 16}) user.getPlayerData().getLevel()->set(level);
        attribution->logFBConnect();
    }
    EXPECT_THAT(backend.heard, ElementsAre("xpLevel3", "xpLevel11", "fbConnect"));
}

TEST_F(AnalyticsTest, RoundSpinCountsAreReported) {
    struct Item : AnalyticsItem {
        // Joins the id and the spin count without a separator, so the expected strings below run
        // the two together.
        void logEvent(const std::string& id, const Value& with) override { heard.push_back(id + with["spin"].text()); }
        std::vector<std::string> heard;
    };
    logIn();
    AnalyticsModel thresholds;
    AnalyticsManager analytics(*attribution, thresholds);
    const auto item = std::make_shared<Item>();
    analytics.addItem(item);

    // These 50 spins leave no trace in either list, as the threshold still has its initial value.
    analytics.logSpin("floral", 10, 0, 50);
    thresholds.ampSpinEventThreshold = 50;
    // 99 spins are reported nowhere. 100 give two events to the item and one to the attribution
    // backend, while 150 give the item a single event and the backend none.
    for (const int spins : {99, 100, 150}) analytics.logSpin("floral", 10, 0, spins);
    EXPECT_THAT(item->heard, ElementsAre("machine_spin/100100", "BaseGameSpinX100", "BaseGameSpinX150"));
    EXPECT_THAT(backend.heard, ElementsAre("amountOfSpins100"));
}

TEST_F(AnalyticsTest, TheInstallsOriginGoesToTheServerAndThenItsRewardsAreFetched) {
    using client::common::offerack::OfferAcknowledgementEvent;
    nettest::HttpServer peer{[](const nettest::Asked&) { return nettest::Reply{200, "", "{}"}; }};
    Core::serverPath = peer.url();
    bool isFetched = false;
    bus->add(OfferAcknowledgementEvent::LOAD_OFFERS_IN_SESSION, bus.get(), [&] { isFetched = true; });
    logIn();
    // Initialising twice must not make the SDK listen twice, or the one good notice below would
    // cause two requests.
    logIn();

    using Notice = AttributionBackend::Notice;
    // A failed notice and one without data send nothing. Only "poster" does, which is why exactly
    // one request is expected.
    backend.signalNotice.dispatch(Notice::CONVERSION_DATA_FAILED, "no");
    backend.signalNotice.dispatch(Notice::CONVERSION_DATA_LOADED, "");
    backend.signalNotice.dispatch(Notice::CONVERSION_DATA_LOADED, "poster");
    ASSERT_TRUE(nettest::runUntil([&] { return isFetched; }));
    ASSERT_EQ(peer.asked().size(), 1U);
    EXPECT_THAT(peer.asked()[0].path(), testing::HasSubstr("update_install.php?install_conversion_data=poster"));
}

TEST_F(AnalyticsTest, TroubleWithTheProviderNeverReachesTheCaller) {
    struct Failing : AnalyticsBackend {
        void addEvent(std::string_view, const Value& fields) override {
            // Noted before the throw, so the list proves that the call got here although its
            // exception is swallowed on the way back.
            severities.push_back(fields["severity"].whole());
            throw std::runtime_error("down");
        }
        std::vector<std::int64_t> severities;
    } failing;
    GAAnalytics provider(failing);

    // Three stages are tried: no provider, a provider that is not initialised, and one that is.
    // The first two calls must pass without harm and without reaching the backend, so that
    // severity 5 of the third is the only entry.
    Core::analytics().debug("before it exists");
    Core::gaAnalytics = &provider;
    Core::analytics().info("before it is initialised");
    provider.initializeGameAnalytics("key", "secret");
    Core::analytics().critical("reported");
    EXPECT_THAT(failing.severities, ElementsAre(5));
}

}  // namespace
