#pragma once
#include "Vocabulary.h"

namespace client::data {

// The users with whom a player exchanges gifts.
class TeamData {
public:
    void parseData(const Value& bootVars, UserManager& users);  // replaces the team
    void addTeamMate(UserData& user);                           // also a second time: ask findTeamMate() first
    UserData* findTeamMate(const std::string& id) const;

    const std::vector<UserData*>& getTeamList() const { return _teamList; }
    ActiveNumber& getTeamSize() { return _teamSize; }

    Signal<UserData&> signalNewTeamMate;  // a given name, which nobody hears

private:
    std::vector<UserData*> _teamList;
    ActiveNumber _teamSize;
};

}  // namespace client::data
