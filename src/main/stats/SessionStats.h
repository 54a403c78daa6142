#pragma once
#include "main/stats/MachineTally.h"

namespace client::stats {

// The record of one session, from a log-in to the next. It waits in the settings store, and the next log-in posts it.
class SessionStats {
public:
    explicit SessionStats(Cookie& store);

    void setGender(const std::string& gender) { _group->getData("gender")->set(gender); }
    void setStartTime(const std::string& serverSeconds) { _group->getData("startTime")->set(serverSeconds); }
    void setFid(const std::string& fid) { _group->getData("fid")->set(fid); }
    void setUserData(const Value& userRecord);

    void addSpin(int machineId) { _spins.add(machineId); }
    void addMachineOpen(int machineId) { _machineOpens.add(machineId); }

    std::shared_ptr<ServerRequest> getRequest() const;  // null where no session is stored
    void reset();
    void postAndReset();

private:
    const std::shared_ptr<CookieGroup> _group;
    MachineTally _spins;  // both count on over a restart
    MachineTally _machineOpens;
};

}  // namespace client::stats
