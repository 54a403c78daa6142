/*
 * Fills the team from the boot variables, whose member names are the user ids; the mates
 * themselves belong to the user manager.
 */
#include "main/data/TeamData.h"

#include "main/data/UserManager.h"

namespace client::data {

void TeamData::parseData(const Value& bootVars, UserManager& users) {
    _teamList.clear();
    _teamSize.reset();
    for (const auto& [id, record] : bootVars["teammates"].members()) {
        UserData& mate = users.getUserData(id);
        // Precedes addTeamMate(), so that listeners to its signal find the numbers filled in.
        mate.getPlayerData().parseTeamData(record);
        addTeamMate(mate);
    }
}

void TeamData::addTeamMate(UserData& user) {
    _teamList.push_back(&user);
    _teamSize.add(1);
    signalNewTeamMate.dispatch(user);
}

UserData* TeamData::findTeamMate(const std::string& id) const {
    const auto found = std::ranges::find(_teamList, id, &UserData::getId);
    return found == _teamList.end() ? nullptr : *found;
}

}  // namespace client::data
