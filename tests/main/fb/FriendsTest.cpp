// What the player and his friends send each other, and how the social network fails.
#include <gmock/gmock.h>

#include "main/data/UserManager.h"
#include "main/fb/GameFbManager.h"
#include "main/fb/RequestInManager.h"
#include "main/fb/RequestOutManager.h"
#include "main/ui/dialogs/alert/AlertDialog.h"
#include "main/ui/dialogs/alert/VarDialog.h"
#include "server/Economy.h"
#include "server/features/Friends.h"
#include "support/Holdings.h"
#include "support/SocialPlayer.h"

namespace {

using client::fb::Requests;
using client::ui::dialogs::alert::AlertDialog;
using client::ui::dialogs::alert::VarDialog;
using platform::social::LocalNetwork;
using server::features::ComputerFriend;
using server::features::Friends;

class FriendsTest : public testing::Test {
protected:
    static RequestInManager& inbox() { return *Core::requestInManager; }
    Friends friendsOnServer() { return server::Player(program.server.player()).record<Friends>(); }
    void expectSameHoldings() {
        EXPECT_EQ(support::holdingsInGame(), support::holdingsOnServer(program.server.player()));
    }

    support::SocialPlayer program;
};

TEST_F(FriendsTest, GiftsAreCollectedOnceAndAnswered) {
    program.launchSignedIn();
    EXPECT_EQ(Core::userData->getFriendList().size(), std::size_t{ComputerFriend::COUNT});
    const Requests gifts = inbox().getRequestsList();
    ASSERT_EQ(gifts.size(), 3u);
    EXPECT_EQ(inbox().getNumRequests(), 3);
    EXPECT_EQ(inbox().getRemainingGiftsnumber(), 10);

    const std::int64_t before = support::Holding::whole(support::Holding::player().getCoins()).whole();
    // One after the other, faster than the network answers.
    for (const auto& gift : gifts) {
        inbox().acceptCoinItems({gift}, {600, 300});
        inbox().removeRequest(*gift);
    }
    EXPECT_EQ(inbox().getNumRequests(), 0);
    EXPECT_EQ(inbox().getRemainingGiftsnumber(), 7);
    program.run(5);
    EXPECT_FALSE(inbox().isRequestInProgress());
    EXPECT_EQ(support::Holding::whole(support::Holding::player().getCoins()).whole(),
              before + 3 * server::economy::COINS_FROM_A_FRIEND);
    expectSameHoldings();
    EXPECT_EQ(friendsOnServer().contacts.size(), 3u) << "each was sent some back";
    EXPECT_EQ(Core::requestOutManager->getSendExclusionsByType(RequestType::FREE_CREDITS).size(), 3u);

    program.comeBack();
    expectSameHoldings();
    EXPECT_EQ(inbox().getNumRequests(), 0);
    EXPECT_EQ(inbox().getRemainingGiftsnumber(), 7);
    EXPECT_FALSE(Core::userManager->getUserData(gifts[0]->senderUid).getPlayerData().canGift("8"));
}

}  // namespace
