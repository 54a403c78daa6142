#pragma once
#include "main/data/UserData.h"
#include "zel/ui/control/ScrollItemData.h"

namespace client::fb {
class FriendPicture;
}

namespace client::ui::dialogs::invite {

// One friend in a picker. He stands in the list to choose from or among the chosen, unless a tab or a search hides him.
class InviteFriendData : public Object, public zel::ui::control::ScrollItemData {
public:
    explicit InviteFriendData(UserData& friendData) : userData(friendData) {}

    UserData& userData;
    bool isChosen = false;
    Seconds exclusionExpireTime = 0s;  // when he may be sent this again, on the server's clock

    const std::string& fullName() const { return userData.getFbData().getFullName(); }
    Seconds exclusionLeft() const;  // 0: none
    bool isTimeExcluded() const { return exclusionLeft() > 0s; }
    bool isFull() const { return userData.getPlayerData().getInboxFull(); }
    bool isActive() const { return !isFull() && !isTimeExcluded(); }

    // Loaded once he comes into sight, and let go when there are too many.
    std::shared_ptr<client::fb::FriendPicture> picture;

    Signal<> signalChanged;                   // for the row that shows him
    Signal<InviteFriendData&> signalClicked;  // the row was tapped while he could be chosen, or his remove button
};

}  // namespace client::ui::dialogs::invite
