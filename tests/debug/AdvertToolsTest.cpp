/*
 * Drives the staff menu's advert tools against a test server and waits for the dialogs that they
 * bring. The fixture launches as staff, comes back once, waits for a loaded video and opens the
 * menu on the provider page, so each test starts with its buttons in reach.
 */
#include <gtest/gtest.h>

#include "debug/Console.h"
#include "main/offers/AdvertisingSDKVideoOffer.h"
#include "main/offers/WatchVideoForCoinsFreeCoinsCollectDialog.h"
#include "main/ui/dialogs/alert/AlertDialog.h"
#include "main/ui/dialogs/error/ErrorDialog.h"
#include "main/ui/dialogs/sale/SalesDialog.h"
#include "support/StaffMenu.h"

namespace {

using debug::Console;

class AdvertToolsTest : public testing::Test {
protected:
    AdvertToolsTest() {
        // Rights and surprises are set before the launch, so that the first session already has
        // them.
        program.server.setStaff(true);
        program.server.setSurprises({server::Surprise::BARGAINS});
        program.launch();
        program.comeBack();  // the first evening is spared adverts
        program.waitUntil([&] { return video().isLoaded(); }, "a video");
        menu.toggle();
        Console::set("debug_profile", "provider");
    }

    static client::offers::AdvertisingSDKVideoOffer& video() {
        return Core::injector->getInstance<client::offers::AdvertisingSDKVideoOffer>();
    }
    // True when something other than the staff menu's display stands at the front of the overlays.
    static bool isCovered() { return Core::stage->overlays().front() != Core::debugView->getDisplay(); }

    // Declared before the menu, which is built from it and therefore has to be destroyed first.
    support::Program program;
    support::StaffMenu menu{program};
};

TEST_F(AdvertToolsTest, AVideoComesAtOnceAndMayFail) {
    menu.choose("Offer", "fyberVideo");
    menu.choose("Offer Placement", "out_coin");
    menu.press("EnableAdvertisingSDKError");
    program.shoot("staff-provider");
    // Read before the offer starts, so that a reward paid in spite of the error would show below.
    const std::int64_t coins = program.server.player().coins;
    menu.press("Show Offer");
    program.waitForDialog<client::ui::dialogs::error::ErrorDialog>();
    EXPECT_EQ(program.server.player().coins, coins);
}

TEST_F(AdvertToolsTest, EachKindOfAdvertComesAtOnce) {
    menu.press("Show Cross Promo");
    program.waitForDialog<client::ui::dialogs::sale::SalesDialog>();
    program.run(3);
    // The menu is put away for the tap on the dialog and brought back for the presses that follow.
    menu.toggle();
    program.tap("ButtonIDs_DIALOG_CLOSE");
    program.run(3);
    EXPECT_FALSE(program.dialog()) << "the next one is not shown";
    menu.toggle();

    menu.press("Force Load AdvertisingSDK Ad");
    program.run(1);
    menu.press("Show AdvertisingSDK Ad");
    program.run(1);
    EXPECT_TRUE(isCovered());
    program.run(6);
    menu.press("Reset Ad Timer");
    menu.press("Show AdvertisingSDK Consent");
    program.waitForDialog<client::ui::dialogs::alert::AlertDialog>()->close();

    Console::set("advanced_tests", "freeCoinsAdvanced");
    menu.press("Test IOS push notif free coins");
    program.waitForDialog<client::offers::WatchVideoForCoinsFreeCoinsCollectDialog>();
}

}  // namespace
