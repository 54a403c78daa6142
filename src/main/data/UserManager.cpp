#include "main/data/UserManager.h"

#include "main/vip/UserVIPPointsChangedEvent.h"

namespace client::data {

UserData& UserManager::getUserData(const std::string& id) {
    const auto [entry, isNew] = _userDataList.try_emplace(id, id);
    UserData& user = entry->second;
    if (isNew) {
        user.getPlayerData().vipPointsUpdatedSignal.add(this, [this, &user](int previous, int points) {
            _eventBus.dispatchEvent(vip::UserVIPPointsChangedEvent(previous, points, user));
        });
    }
    return user;
}

void UserManager::setCurrentUser(UserData* user) {
    if (user != _currentUser) currentUserChangedSignal.dispatch(std::exchange(_currentUser, user), user);
}

}  // namespace client::data
