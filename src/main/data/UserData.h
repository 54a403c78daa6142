#pragma once
#include "Vocabulary.h"
#include "main/data/PlayerData.h"
#include "main/data/TeamData.h"
#include "main/data/user/FbData.h"

namespace client::data {

// All that is known of one user: the player, a friend, a winner. The user manager keeps him for the whole run.
class UserData {
public:
    explicit UserData(const std::string& id) : _id(id), _fbData(id) {}

    const std::string& getId() const { return _id; }
    user::FbData& getFbData() { return _fbData; }
    const user::FbData& getFbData() const { return _fbData; }
    PlayerData& getPlayerData() const { return *_playerData; }
    TeamData& getTeamData() { return _teamData; }

    const std::vector<UserData*>& getFriendList() const { return _friendList; }
    bool isFriend(const UserData& user) const { return _friendListByUid.contains(user._id); }
    void addFriend(UserData& user);
    void removeFriend(const UserData& user);
    void clear();  // forgets the friends

    std::string toString() const { return "User[" + _id + "]"; }

private:
    const std::string _id;
    user::FbData _fbData;
    const std::shared_ptr<PlayerData> _playerData = create<PlayerData>();
    TeamData _teamData;
    std::unordered_map<std::string, UserData*> _friendListByUid;
    std::vector<UserData*> _friendList;
};

}  // namespace client::data
