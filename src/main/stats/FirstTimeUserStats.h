#pragma once
#include "Vocabulary.h"
#include "main/stats/UserStat.h"

namespace client::stats {

// Tells the server how a new player finds his way into the game, step by step. Once he is seen above the first level it
// is off for good on this device.
class FirstTimeUserStats : public Object {
public:
    static constexpr int LEVEL_TOO_HIGH_THRESHOLD = 1;
    static constexpr const char* TAG_TYPE = "ty";
    static constexpr const char* TAG_TIME = "t";
    static constexpr const char* TAG_SSIG = "s";
    static constexpr const char* TAG_INSTALL_ID = "iid";
    static constexpr const char* TAG_MACHINE_ID = "i";

    FirstTimeUserStats(Cookie& store, const UserManager& users, const MachinesModel& machines, ServerManager& server);

    void queueStat(UserStat type, std::optional<int> machineId = {}, bool sendNow = true);
    void sendStatQueue();

private:
    bool isMarked(std::string_view flag) const { return _flags[flag].text() == "true"; }
    void mark(std::string_view flag);
    bool processCookieType(UserStat type);  // true: it counts once, and has been seen before
    Value buildStatDetailsObject(UserStat type, std::optional<int> machineId) const;
    void record(UserStat type, std::optional<int> machineId);
    void watchLevel();
    void levelH(const ActiveNumber& level);

    const UserManager& _users;
    const MachinesModel& _machines;
    ServerManager& _server;
    const std::shared_ptr<CookieData> _cookie;
    Value _flags;
    Value _queue = Value::list();
};

}  // namespace client::stats
