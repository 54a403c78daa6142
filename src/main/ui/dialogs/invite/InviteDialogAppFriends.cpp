#include "main/ui/dialogs/invite/InviteDialogAppFriends.h"

#include "main/Core.h"
#include "main/fb/RequestOutManager.h"

namespace client::ui::dialogs::invite {

namespace {

constexpr const char* EACH_WILL_RECEIVE = "Each friend will receive {number} coins!";

}  // namespace

InviteDialogAppFriends::InviteDialogAppFriends(const std::string& requestType, std::string title, int subType)
    : AbstractInviteDialog(requestType, subType) {
    const bool isGift = RequestType::isCoin(requestType) || requestType == RequestType::JACKPOT_WIN_COINS;
    if (RequestType::isShare(requestType) && isGift) {
        _labels = {
            "Share Coins", "Send", {"Choose friends to share coins with.", "They will each receive {number} coins!"}};
    } else if (isGift) {
        _labels = {"Share Coins", "Send", {EACH_WILL_RECEIVE}};
    } else if (requestType == RequestType::ASK_FOR_COINS) {
        _labels = {"Ask For Coins", "Ask", {"Ask friends for free coins."}};
    } else {
        _labels = {"Invite Your Friends!", "Send", {"The more friends you have the more gifts you get!"}};
    }
    _labels.number = Core::requestOutManager->getRewardAmount(requestType, subType);
    if (!title.empty()) _labels.header = std::move(title);
    _pausesMachine = true;
}

}  // namespace client::ui::dialogs::invite
