#pragma once
#include "main/fb/FbFriendListRequest.h"

namespace client::fb {

// Brings the player's friends in the social network into UserData::getFriendList(), once a log-in.
class FriendLists : public Object {
public:
    void loadIfAllowed();  // at the log-in
    // Asks for them unless they are there or on their way. Listen before. If it fails while nobody is known, the player
    // is asked whether to try again.
    void load();
    bool isLoaded() const { return _friends && _friends->isComplete(); }

    Signal<> signalReady;      // they are there, or it failed and those known before must do
    Signal<> signalCancelled;  // the player goes on without friends

private:
    void failH();
    void askAgain();

    std::shared_ptr<FbFriendListRequest> _friends;
    bool _isUnderWay = false;
};

}  // namespace client::fb
