// Several play on one device, and the store may be slow: what each has paid for is his.
#include <gmock/gmock.h>

#include "main/app/RtAppMain.h"
#include "main/common/purchasing/IPurchaseController.h"
#include "main/common/purchasing/StoreModel.h"
#include "main/ui/dialogs/SystemDialogs.h"
#include "main/ui/dialogs/onload/OnloadDialog.h"
#include "platform/device/Preferences.h"
#include "server/Game.h"
#include "server/features/Spins.h"
#include "support/Holdings.h"
#include "support/Program.h"
#include "support/StoreSheet.h"

namespace {

using client::common::purchasing::StoreModel;
using client::ui::dialogs::onload::OnloadDialog;
using server::Fault;
using server::Player;
using support::StoreSheet;

constexpr const char* ACCOUNT = "1000000000000001";

// A guest has a game on this device, and so has somebody with an account, which was played elsewhere before.
struct BuyersTest : testing::Test {
    void launch() {
        // The server must offer the log-in before the program starts and reads its settings.
        program.server.configure("fbLoginEnabled", R"("1")");
        program.launch();
        platform::device::Preferences::set(
            "local_account",
            base::json::write(Value::object({{"id", ACCOUNT}, {"token", "t"}, {"permissions", Value::list()}})));
        program.server.with([](server::Game& game) {
            Player account = game.players.createSocial(ACCOUNT, "t", "another device");
            // One spin makes this a game already played. The record is changed on a local Player,
            // so save() is needed to bring it to the server.
            account.record<server::features::Spins>().count = 1;
            game.players.save(account);
        });
        // The guest gets his uid during the launch, so it can be noted only now, before the first
        // change of player.
        guest = Core::uid;
        // So that the device has both.
        play(ACCOUNT);
        play(guest);
    }

    // Signs in or out, until this player is there.
    void play(const std::string& uid) {
        if (Core::uid == uid) return;
        // In local mode the guest is playing, so the way to the account is the log-in dialog and
        // its sheet. From the account, logging out leads back to the guest. Only these two can be
        // reached, and any other uid would wait in vain.
        if (Core::localMode) {
            Dialog::openFBLoadingDialog(false);
            StoreSheet::answer(program, true);
        } else {
            Core::app->logout();
        }
        program.waitUntil([&] { return Core::uid == uid; }, "the other player");
        program.waitUntilLoaded();
        program.run(3);
    }
    void buy(const std::string& sku) {
        const Sku goods = Core::injector->getInstance<StoreModel>().getStockUnit(sku);
        // A failed assertion leaves only this function, and the test itself goes on.
        ASSERT_TRUE(goods) << sku;
        Core::injector->getInstance<IPurchaseController>().purchase(goods, cancel, "test");
        StoreSheet::answer(program, true);
    }
    void breakStore() {
        // The store takes the payment, but both requests by which the server would learn of it are
        // cut off. So the purchase stays open until the faults are cleared.
        for (const char* page : {"store/buy", "store/orders"}) {
            program.server.faults().add({Fault::Kind::RESET, page, -1});
        }
    }
    Player playerOf(const std::string& uid) {
        Player player;
        // Read anew from the server at each call, so a wait can watch the coins change. The uid
        // must belong to a known player.
        program.server.with([&](server::Game& game) { player = game.players.find(uid).value(); });
        return player;
    }
    // Compares what the game shows with what the server holds for whoever is playing now.
    void expectBalancedBooks() { EXPECT_EQ(support::holdingsInGame(), support::holdingsOnServer(playerOf(Core::uid))); }

    support::Program program;
    Signal<> cancel;
    std::string guest;
};

TEST_F(BuyersTest, WhatTheStoreTellsLateIsHisWhoHasPaid) {
    launch();
    // Both take a turn as the buyer, so a late purchase is tried with the account present and with
    // the guest.
    for (const std::string& buyer : {std::string(ACCOUNT), guest}) {
        SCOPED_TRACE(buyer);
        const std::string other = buyer == guest ? ACCOUNT : guest;
        play(buyer);
        const std::string before = support::holdingsOnServer(playerOf(other));
        // The goods coins_2 are worth 275,000 coins, which must come on top of what the buyer had.
        const std::int64_t expected = playerOf(buyer).coins + 275'000;
        breakStore();
        buy("coins_2");
        program.tap("Continue");  // he is told that it has failed
        play(other);
        // Cleared only after the change of player, so that the purchase reaches the server while
        // the wrong one is playing.
        program.server.faults().clear();
        program.waitUntil([&] { return playerOf(buyer).coins == expected; }, "his coins");
        // Time for anything that might wrongly reach the player who is there: his holdings must be
        // unchanged and no dialog may tell him of it.
        program.run(4);
        EXPECT_EQ(support::holdingsOnServer(playerOf(other)), before);
        expectBalancedBooks();
        EXPECT_EQ(program.dialog(), nullptr);

        play(buyer);
        // The buyer learns of his purchase when he is back himself.
        program.waitForDialog<OnloadDialog>();
        program.shoot("purchase-arrived" + std::string(buyer == guest ? "-guest" : ""));
        program.tap("Continue");
        program.waitForNoDialog();
        expectBalancedBooks();
        // After another start the game and the server must still agree.
        program.comeBack();
        expectBalancedBooks();
    }
}

}  // namespace
