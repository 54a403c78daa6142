/*
 * Keeps friends in a map by id and a list in order of adding, which must change together;
 * duplicates are ignored.
 */
#include "main/data/UserData.h"

namespace client::data {

void UserData::addFriend(UserData& user) {
    if (_friendListByUid.emplace(user._id, &user).second) _friendList.push_back(&user);
}

void UserData::removeFriend(const UserData& user) {
    _friendListByUid.erase(user._id);
    std::erase(_friendList, &user);
}

void UserData::clear() {
    _friendListByUid.clear();
    _friendList.clear();
}

}  // namespace client::data
