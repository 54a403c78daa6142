/*
 * Creates users on demand and switches the current one, passing each user's VIP point changes on
 * to the event bus.
 */
#include "main/data/UserManager.h"

#include "main/Core.h"
#include "main/fb/RequestType.h"
#include "main/vip/UserVIPPointsChangedEvent.h"

namespace client::data {

UserData& UserManager::getUserData(const std::string& id) {
    const auto [entry, isNew] = _userDataList.try_emplace(id, id);
    UserData& user = entry->second;
    if (isNew) {
        // The captured reference holds, because an unordered_map doesn't move its elements when it
        // grows.
        user.getPlayerData().vipPointsUpdatedSignal.add(this, [this, &user](int previous, int points) {
            _eventBus.dispatchEvent(vip::UserVIPPointsChangedEvent(previous, points, user));
        });
    }
    return user;
}

UserData& UserManager::logIn(const std::string& id) {
    UserData& user = getUserData(id);
    setCurrentUser(&user);
    return user;
}

void UserManager::logOut() {
    // Needs the user who leaves, so it precedes setCurrentUser().
    if (_currentUser) _currentUser->clear();
    // The next player may have the same friends. The log-in tells to whom he can't send any.
    for (auto& [id, user] : _userDataList) user.getPlayerData().getCanGift(RequestType::FREE_CREDITS).set(true);
    setCurrentUser(nullptr);
}

void UserManager::setCurrentUser(UserData* user) {
    if (user == _currentUser) return;
    Core::userData = user;
    // Both pointers have changed before the listeners run, so they see the new user either way.
    currentUserChangedSignal.dispatch(std::exchange(_currentUser, user), user);
}

}  // namespace client::data
