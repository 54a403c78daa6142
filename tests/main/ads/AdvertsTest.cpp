// Adverts between two games.
#include "main/ads/AdsModel.h"
#include "main/ads/CrossPromoConfirmDialog.h"
#include "main/ads/CrossPromoInfoDialog.h"
#include "main/app/events/AppEvent.h"
#include "main/managers/sound/MusicEngine.h"
#include "main/removeads/RemoveAdsDialogExtravagant.h"
#include "main/removeads/RemoveAdsModel.h"
#include "main/ui/dialogs/sale/SalesDialog.h"
#include "platform/adverts/LocalAdverts.h"
#include "platform/web/Browser.h"
#include "server/Economy.h"
#include "server/features/Spins.h"
#include "support/MachineVisit.h"
#include "support/StoreSheet.h"

namespace {

using client::ads::AdsModel;
using client::ads::CrossPromoConfirmDialog;
using client::ads::CrossPromoInfoDialog;
using client::ui::dialogs::sale::SalesDialog;
using platform::adverts::LocalAdverts;

// Adverts appear on the way from a machine back to the lobby, so most tests launch, call
// comeHome() and look at what lies over the lobby. The constructor has already played and ended a
// first session, which makes each launch in a test a later one. The player's level is set before
// that, so that it isn't the reason when no advert comes.
struct AdvertsTest : testing::Test {
    AdvertsTest() {
        program.server.setSurprises({server::Surprise::BARGAINS});
        program.server.configure("playerSegmentationOffers", "");  // They have tests of their own.
        program.setLevel(server::economy::ADVERT_LEVEL);
        program.launch();
        program.end();  // His first evening has none.
        // Keeps the last address that was opened; the tests tell from it whether an advert led
        // anywhere.
        platform::web::Browser::signalOpened.add(listener.get(), [this](const std::string& url) { page = url; });
    }

    static AdsModel& model() { return Core::injector->getInstance<AdsModel>(); }
    // `percent` of the adverts are the maker's own.
    void launch(int percent, const support::Shape& shape = support::TELEVISION) {
        program.launch(shape);
        // The settings exist only some time after the launch, and the share can't be set before.
        // Each new launch sets it again.
        program.waitUntil([] { return model().settings.has_value(); }, "the settings");
        model().settings->internalAdWeightingPercent = percent;
        program.run(20);  // one has loaded
        // Pretends that the offer to remove adverts was made already, or it could come in place of
        // the advert. A test that wants the offer calls offerToRemoveThem() after launch(), which
        // would otherwise undo it.
        Core::injector->getInstance<RemoveAdsModel>().hasBeenShown = true;
    }
    static void offerToRemoveThem() { Core::injector->getInstance<RemoveAdsModel>().hasBeenShown = false; }
    // Goes into a machine and back to the lobby. Without a forced outcome he doesn't spin at all.
    void comeHome(const char* spin = nullptr) {
        program.enter();
        program.run(2);
        if (spin) program.play(spin);
        program.tap("ButtonIDs_MACHINE_HUD_LOBBY_BTN");
        program.run(3);
    }
    static bool isCovered() { return Core::stage->overlays().front() != nullptr; }

    support::MachineVisit program;
    const std::shared_ptr<Object> listener = create<Object>();
    std::string page;
};

TEST_F(AdvertsTest, ThePosterLeadsToAPageIfHeWants) {
    for (const char* language : {"en_US", "fr_FR"}) {
        program.language = language;
        launch(100, support::LONG_PHONE);
        comeHome();
        program.waitForDialog<SalesDialog>();
        program.shoot(std::string("advert-poster-") + language);
        // The poster ignores a tap that comes too soon, as a later test shows, so he waits a
        // second first.
        program.run(1);
        program.tapAt({Core::screenWidth / 2, Core::screenHeight / 2});
        program.waitForDialog<CrossPromoConfirmDialog>();
        program.shoot(std::string("advert-question-") + language);
        program.tap("Install app");
        program.waitForNoDialog();
        EXPECT_NE(page.find("adverts/about"), std::string::npos);
        // Cleared, or the French round would pass with the address from the English one.
        page.clear();
        comeHome();
        EXPECT_EQ(program.dialog(), nullptr) << "not so soon";
        // One minute more than the pause between two adverts, so that the next round gets its
        // poster again.
        program.server.passTime(std::chrono::minutes(server::economy::ADVERT_MINUTES + 1));
    }
    launch(100);
    comeHome();
    program.waitForDialog<SalesDialog>();
    program.tap("ButtonIDs_DIALOG_CLOSE");
    program.waitForNoDialog();
    // The loop left the address empty, so closing the poster must not have opened a page.
    EXPECT_EQ(page, "");
}

TEST_F(AdvertsTest, TheKitsOwnComeAndGo) {
    launch(0);
    offerToRemoveThem();
    comeHome();
    program.waitForDialog<RemoveAdsDialogExtravagant>();
    program.run(1);
    program.tap("No, thanks (keep showing me ads)");
    program.run(3);
    // The offer took the place of the advert on this way home; refusing it must not bring one
    // after all.
    EXPECT_FALSE(isCovered()) << "one interruption is enough";
    program.server.passTime(std::chrono::minutes(server::economy::ADVERT_MINUTES + 1));
    launch(0);
    comeHome();
    program.waitUntil(isCovered, "the advert");
    // The music is silent while the advert covers the game, and has to be back once it is closed.
    EXPECT_FALSE(Core::musicEngine->isEnabled());
    program.shoot("advert-kit");
    program.back();
    program.run(1);
    EXPECT_FALSE(isCovered());
    EXPECT_TRUE(Core::musicEngine->isEnabled());

    program.server.passTime(std::chrono::minutes(server::economy::ADVERT_MINUTES + 1));
    launch(0);
    // The advert now fails at the moment it should show. The game must neither stay covered nor
    // stay without music. The cast to a reference throws if another kit is in use.
    dynamic_cast<LocalAdverts&>(Core::injector->getInstance<platform::adverts::AdvertKit>())
        .setTrouble(LocalAdverts::Trouble::SHOW_FAILS);
    comeHome();
    EXPECT_FALSE(isCovered());
    EXPECT_TRUE(Core::musicEngine->isEnabled());
}

TEST_F(AdvertsTest, TheyCanBeBoughtAway) {
    launch(0);
    offerToRemoveThem();
    const std::int64_t coins = program.coins();
    comeHome();
    program.waitForDialog<RemoveAdsDialogExtravagant>();
    program.tap("RemoveAdsDialog_buy");
    support::StoreSheet::answer(program, true);
    program.run(3);
    program.comeToRest();
    program.expectBalancedBooks();
    // The purchase also brings exactly 100,000 coins.
    EXPECT_EQ(program.coins(), coins + 100'000);
    // The first round tests the running session, the second one after a restart, so the purchase
    // has to outlast the program.
    for (int start = 0; start < 2; ++start) {
        program.server.passTime(std::chrono::hours(1));
        comeHome();
        EXPECT_FALSE(isCovered());
        EXPECT_EQ(program.dialog(), nullptr);
        program.comeBack();
        program.run(20);
    }
}

TEST_F(AdvertsTest, NoneFollowsABigWinNorLandsUnderAFinger) {
    launch(100);
    // A way home that would bring a poster, but for the big win just before it.
    comeHome(R"({"mbw": 1, "fsw": 0, "cp": 0})");
    EXPECT_EQ(program.dialog(), nullptr) << "he has won much";
    program.enter();
    program.run(2);
    program.tap("ButtonIDs_MACHINE_HUD_LOBBY_BTN");
    program.waitUntil([this] { return program.dialog<SalesDialog>() != nullptr; }, "the poster");
    // Tapped as soon as the poster is there, without the second of waiting used above. The poster
    // has to stay open and lead nowhere.
    program.tapAt({Core::screenWidth / 2, Core::screenHeight / 2});
    program.run(2);
    EXPECT_TRUE(program.dialog<SalesDialog>()) << "the tap was meant for the lobby";
}

TEST_F(AdvertsTest, WhoMustNotSeeOneDoesNot) {
    launch(0);
    model().adsSuppressed = true;
    comeHome();
    EXPECT_FALSE(isCovered());
    // Lifted again before the next case, so that the level alone has to keep the advert away.
    model().adsSuppressed = false;
    model().settings->minimumLevelForExternalAds = 100;
    comeHome();
    EXPECT_FALSE(isCovered());
    // The reset comes without a launch(), so nothing here waits for new settings or for an advert
    // to load.
    Core::eventBus->dispatchEvent(client::app::events::AppEvent(client::app::events::AppEvent::SOFT_RESET));
    comeHome();
    EXPECT_FALSE(isCovered()) << "nobody has any yet";
}

TEST_F(AdvertsTest, AMachineMayLeadToAnotherApp) {
    program.server.changePlayer([](server::Player& player) {
        // One spin short of the promotion, so that the single losing spin below reaches the
        // number.
        player.record<server::features::Spins>().count = server::economy::SPINS_TO_PROMOTION - 1;
    });
    program.open();
    program.spin(program.LOSS);
    program.waitForDialog<CrossPromoInfoDialog>();
    program.shoot("advert-machine");
    program.tap("Install now");
    EXPECT_NE(page.find("adverts/about"), std::string::npos);
    program.waitForNoDialog();
}

}  // namespace
