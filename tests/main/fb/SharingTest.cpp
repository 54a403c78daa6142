// The way from a win to the friends, and back to the machine.
#include "debug/gallery/DialogGallery.h"
#include "main/fb/RequestInManager.h"
#include "main/fb/RequestOutManager.h"
#include "main/offers/FreeCoinsCollectedEvent.h"
#include "main/ui/dialogs/endfreespin/EndFreeSpinDialog.h"
#include "main/ui/dialogs/fbnag/FbNagDialog.h"
#include "main/ui/dialogs/fiverow/FiveRowDialog.h"
#include "main/ui/dialogs/invite/InviteDialogAppFriends.h"
#include "server/Economy.h"
#include "server/features/Friends.h"
#include "support/SocialPlayer.h"

namespace {

using client::ui::dialogs::fbnag::FbNagDialog;
using client::ui::dialogs::fiverow::FiveRowDialog;
using client::ui::dialogs::invite::InviteDialogAppFriends;
using server::features::Friends;

// Both spins of the five-in-a-row test ask for this same outcome, so what differs between them is
// the time that has passed, not the win.
constexpr const char* FIVE_IN_A_ROW = R"({"fiar": 1, "bw": 0, "fsw": 0, "cp": 0})";

class SharingTest : public testing::Test, public support::SocialPlayer {
protected:
    // Needs an open machine and leaves with BonusShare on show but not yet tapped, so each caller
    // decides what sharing leads to. The game is tapped through blindly, at most 600 times with
    // 0.1 seconds between, which makes about a minute. If the button has not come by then, the
    // loop ends without a complaint of its own.
    void playBonusGame() {
        spin(BONUS_GAME);
        waitFor("BonusGame");
        for (int taps = 0; taps < 600 && !shows("BonusShare"); ++taps) {
            tapAnywhere();
            run(0.1);
        }
        run(1);
    }
    // Read from the server's record and not from the client, so the number shows that the request
    // has really arrived there.
    std::size_t contactsOnServer() { return server.player().record<Friends>().contacts.size(); }
};

TEST_F(SharingTest, ABonusWinIsSharedAndTheMachineGoesOn) {
    launchSignedIn();
    enter();
    playBonusGame();
    shoot("share-bonus-end");
    tap("BonusShare");
    waitForDialog<InviteDialogAppFriends>();
    run(2);
    shoot("share-picker");
    // Two different entries are chosen, and from them comes the 2 that the server must hold once
    // Send has had its two seconds.
    tap({"InviteSelectItem", 1});
    tap({"InviteSelectItem", 2});
    run(0.5);
    shoot("share-chosen");
    tap("Send");
    run(2);
    shoot("share-sent");
    EXPECT_EQ(contactsOnServer(), 2u);
    back();
    comeToRest();
    // After the sharing the machine has to take an ordinary spin again, and the books must still
    // agree.
    play(SMALL_WIN);
    expectBalancedBooks();
}

TEST_F(SharingTest, WhoSignsInToShareLosesNeitherCoinsNorFreeSpins) {
    open();
    play(SMALL_WIN);
    // Both outcomes are laid down before the one spin. The free spins must have been granted
    // before the bonus game offers to share, or there would be no count to lose.
    force({FREE_SPINS, BONUS_GAME});
    spin();
    waitUntil([this] { return machine().getFreeSpinCount() > 0; }, "free spins");
    // The same tapping as in playBonusGame(), but with up to 900 taps, about 90 seconds, and begun
    // only once the free spins are counted.
    for (int taps = 0; taps < 900 && !shows("BonusShare"); ++taps) {
        tapAnywhere();
        run(0.1);
    }
    run(1);
    // Both values are taken before the tap, because signing in changes the balance. Afterwards the
    // coins must be exactly this amount plus the reward for connecting, so a lost win and a reward
    // paid twice would both show.
    const std::int64_t before = server.player().coins;
    const int spinsLeft = machine().getFreeSpinCount();
    tap("BonusShare");
    answerNetwork(true);
    waitForAccount();
    EXPECT_EQ(coins(), before + server::economy::COINS_FOR_CONNECTING);
    enter();
    // Compared after the machine has been entered again under the account, so the free spins must
    // have outlived the sign-in.
    EXPECT_EQ(machine().getFreeSpinCount(), spinsLeft);
    comeToRest();
    expectBalancedBooks();
}

TEST_F(SharingTest, WhoDoesNotSignInPlaysOn) {
    open();
    playBonusGame();
    tap("BonusShare");
    // The network answers with a refusal. That leads to the nagging dialog, and Later must lead
    // from there back to a machine that can be played.
    answerNetwork(false);
    waitForDialog<FbNagDialog>();
    tap("Later");
    comeToRest();
    play(SMALL_WIN);
    expectBalancedBooks();
}

TEST_F(SharingTest, EachThemesEndOfFreeSpinsOffersItInItsOwnLook) {
    const struct {
        int machineId;
        const char* share;
        const char* sample = nullptr;  // of the gallery, where the machine itself opens another
    } ends[] = {
        {FLORAL, "Send free coins!"},
        {PEARL_PIRATES, "BtnShare"},
        {SILVER_SCREEN, "BtnShare"},
        {PEACOCK_TERRACE, "BtnShare"},
        {GOLDEN_SEVENS, "BtnShare"},
        {WILD_COMET, "btnShare", "StyledEndFreeSpinsDialog"},
        {RACCOON_VAULT, "btnShare", "StyledEndFreeSpinsDialog"},
        {FROG_PRINCE, "btnShare", "StyledEndFreeSpinsDialog"},
    };
    for (const auto& [machineId, share, sample] : ends) unlock(machineId);
    launch();
    support::ContactSheet sheet("share-free-spins");
    for (const auto& [machineId, share, sample] : ends) {
        enter(machineId);
        run(1);
        if (dialog()) dialog()->close();  // the welcome to the high-limit room
        // Without a sample the open machine is told directly to show its dialog, for 10 free spins
        // and 250,000 coins, so no free spins have to be played. With one, the gallery opens the
        // dialog by name while the machine stays beneath.
        if (sample) {
            debug::gallery::DialogGallery::open(sample);
        } else {
            machine().openEndFreeSpinsDialog(10, 250'000);
        }
        waitFor(share);
        run(0.9);
        sheet.add(look(), entryOf(machineId)->getIdName());
        tap(share);
        answerNetwork(false);
        waitForDialog<FbNagDialog>();
        tap("Later");
        // The nagging dialog has to be gone before the machine is left, or it would reach into the
        // next theme's round.
        waitForNoDialog();
        leave();
    }
}

TEST_F(SharingTest, TheSacksGoOnOnceTheirCoinsAreShared) {
    unlock(CANYON_BELLE);
    launchSignedIn();
    enter(CANYON_BELLE);
    spin(R"({"bag": 1, "fiar": 0, "fsw": 0, "bgw": 0})");
    waitFor("PICK A SACK");
    tap({"BonusSelectSack", 0});
    waitFor("SHARE");
    run(1);
    shoot("share-sack");
    tap("SHARE");
    waitForDialog<InviteDialogAppFriends>();
    // The picker is closed without sending anything, and the round must come to its end all the
    // same.
    back();
    comeToRest();
    play(SMALL_WIN);
    expectBalancedBooks();
}

TEST_F(SharingTest, AJackpotIsSharedAndItsDialogEnds) {
    launchSignedIn();
    debug::gallery::DialogGallery::open("JackpotsWinShareDialog");
    waitFor("Share");
    run(1);
    shoot("share-jackpot");
    tap("Share");
    waitForDialog<InviteDialogAppFriends>();
    back();
    tap("Skip");  // the gallery's second one
    waitForNoDialog();
}

TEST_F(SharingTest, FreeCoinsAreFollowedByTheOfferToShareSome) {
    launchSignedIn();
    // The event is dispatched by hand, so the offer is tested without any free coins being
    // collected first.
    Core::eventBus->dispatchEvent(client::offers::FreeCoinsCollectedEvent());
    waitFor("FREE COINS!");
    run(1);
    shoot("share-free-coins");
    tap("Share");
    waitForDialog<InviteDialogAppFriends>();
}

TEST_F(SharingTest, ASpinWaitsForTheGiftsThatAreBeingSaved) {
    launchSignedIn();
    enter();
    const auto gifts = Core::requestInManager->getRequestsList();
    ASSERT_FALSE(gifts.empty());
    Core::requestInManager->acceptCoinItems({gifts.front()}, {600, 300});
    Core::requestInManager->sendNextBatch();
    // Makes sure that the saving is really under way. Otherwise the check after the spin would
    // hold without any waiting having taken place.
    ASSERT_TRUE(Core::requestInManager->isRequestInProgress());
    play(SMALL_WIN);
    EXPECT_FALSE(Core::requestInManager->isRequestInProgress());
    expectBalancedBooks();
}

TEST_F(SharingTest, TheInvitationGoesThroughTheSocialNetwork) {
    launchSignedIn();
    tap("ButtonIDs_FRIEND_BUTTON");
    waitFor("Invite Friends!");
    run(1);
    shoot("invitation");
    tap("Invite");
    answerNetwork(true);
    run(1);
    back();
    waitForNoDialog();
}

TEST_F(SharingTest, FiveInARowAreSharedOnceInFiveMinutes) {
    launchSignedIn();
    enter();
    spin(FIVE_IN_A_ROW);
    waitForDialog<FiveRowDialog>();
    shoot("share-five-row");
    tap("Share");
    waitForDialog<InviteDialogAppFriends>();
    back();
    run(1);
    // Closing the picker must not bring the five-in-a-row dialog back.
    EXPECT_FALSE(dialog());
    comeToRest();
    spin(FIVE_IN_A_ROW);
    // Here runUntil() has to give up: the same win follows well within the five minutes, and for
    // 20 seconds no dialog may appear.
    EXPECT_FALSE(runUntil([this] { return dialog<FiveRowDialog>() != nullptr; }, 20));
    comeToRest();
    expectBalancedBooks();
}

}  // namespace
