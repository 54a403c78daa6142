#pragma once
#include "Vocabulary.h"
#include "main/data/UserData.h"

namespace client::data {

// Keeps one UserData for each user id and never forgets any; one of them is the player.
class UserManager : public Object {
public:
    explicit UserManager(EventDispatcher& eventBus) : _eventBus(eventBus) {}

    UserData& getUserData(const std::string& id);  // made at the first request

    UserData& logIn(const std::string& id);  // he is the player now
    void logOut();                           // and forgets the player's friends

    // Null before the log-in and during a restart. Code outside the injector asks Core::userData, which follows.
    UserData* currentUser() const { return _currentUser; }
    PlayerData* currentPlayer() const { return _currentUser ? &_currentUser->getPlayerData() : nullptr; }
    void setCurrentUser(UserData* user);

    Signal<UserData*, UserData*> currentUserChangedSignal;  // previous, new; a given name, which nobody hears

private:
    EventDispatcher& _eventBus;
    std::unordered_map<std::string, UserData> _userDataList;
    UserData* _currentUser = nullptr;
};

}  // namespace client::data
