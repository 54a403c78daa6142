#include "main/stats/FirstTimeUserStats.h"

#include "base/Json.h"
#include "main/Core.h"
#include "main/common/machines/MachinesModel.h"
#include "main/data/UserManager.h"
#include "main/net/ServerManager.h"
#include "platform/Digest.h"
#include "zel/data/Cookie.h"

namespace client::stats {

namespace {

constexpr std::string_view TOO_HIGH = "tooHigh";

// Steps that count once on a device, with the flag that remembers each.
constexpr std::pair<UserStat, std::string_view> ONCE_FLAGS[] = {
    {UserStat::TYPE_FIRST_FREESPIN_SPIN, "free"},
    {UserStat::TYPE_FIRST_BONUS_SPIN, "bonus"},
    {UserStat::TYPE_FIRST_5INAROW_SPIN, "five"},
    {UserStat::TYPE_FIRST_PRIZE_SPIN, "prize"},
    {UserStat::TYPE_FIRST_BIG_SPIN, "big"},
    {UserStat::TYPE_FIRST_SUPER_SPIN, "Super"},
    {UserStat::TYPE_FIRST_MEGA_SPIN, "mega"},
    {UserStat::TYPE_FIRST_COMET_BONUS_COLLECT, "comet"},
    {UserStat::TYPE_FIRST_MANUAL_LINE_CHANGE, "line"},
    {UserStat::TYPE_FIRST_MANUAL_BET_PER_LINE_CHANGE, "bpl"},
};

bool namesOpenMachine(UserStat type) {
    return type >= UserStat::TYPE_OPEN_MACHINE && type <= UserStat::TYPE_FIRST_MANUAL_BET_PER_LINE_CHANGE &&
           type != UserStat::TYPE_REACHED_LEVEL_2;
}

}  // namespace

FirstTimeUserStats::FirstTimeUserStats(Cookie& store, const UserManager& users, const MachinesModel& machines,
                                       ServerManager& server)
    : _users(users), _machines(machines), _server(server), _cookie(store.getData("FTUE_stats_cookie")) {
    if (_cookie->get().text().empty()) _cookie->set("{}");
    _flags = base::json::parse(_cookie->get().text()).value_or(Value());
    if (!_flags.isObject()) _flags = Value::object();
}

void FirstTimeUserStats::queueStat(UserStat type, std::optional<int> machineId, bool sendNow) {
    if (isMarked(TOO_HIGH)) return;
    const PlayerData* player = _users.currentPlayer();
    if (player && player->getLevel()->get() > LEVEL_TOO_HIGH_THRESHOLD) return mark(TOO_HIGH);
    if (processCookieType(type)) return;
    if (type == UserStat::SPECIAL_SET_ACTIVE_LEVEL) return watchLevel();
    record(type, machineId);
    if (sendNow) sendStatQueue();
}

void FirstTimeUserStats::mark(std::string_view flag) {
    _flags.set(flag, "true");
    _cookie->set(base::json::write(_flags));
}

bool FirstTimeUserStats::processCookieType(UserStat type) {
    for (const auto& [step, flag] : ONCE_FLAGS) {
        if (step != type) continue;
        if (isMarked(flag)) return true;
        mark(flag);
    }
    return false;
}

void FirstTimeUserStats::record(UserStat type, std::optional<int> machineId) {
    _queue.push(buildStatDetailsObject(type, machineId));
    if (type != UserStat::TYPE_REACHED_LEVEL_2) return;
    _flags.clear();
    mark(TOO_HIGH);
}

Value FirstTimeUserStats::buildStatDetailsObject(UserStat type, std::optional<int> machineId) const {
    Value step = Value::object(
        {{TAG_TYPE, static_cast<int>(type)}, {TAG_TIME, base::number::toInt64(platform::Clock::epoch().count())}});
    if (Core::bootVars.isMissing()) {
        step.set(TAG_INSTALL_ID, Core::installId);
    } else {
        // Statistics are stored as they come: they get a name for the session, not the signature that opens it.
        step.set(TAG_SSIG, platform::md5(Core::bootVars["ssig"].text()));
    }
    if (type == UserStat::TYPE_CLICK_LOBBY_MACHINE && machineId) step.set(TAG_MACHINE_ID, *machineId);
    const auto& open = _machines.currentScreenThemeData();
    if (namesOpenMachine(type) && open) step.set(TAG_MACHINE_ID, open->getId());
    return step;
}

void FirstTimeUserStats::sendStatQueue() {
    const Value batch = std::exchange(_queue, Value::list());
    const auto request = ServerRequest::report("remote/ss.php");
    request->addPostVar("stats", base::json::write(batch));
    _server.executeRequest(request);

    for (Value step : batch.items()) step.remove(TAG_SSIG);
    Log::debug(this, "FTUE details = " + base::json::write(batch));
}

void FirstTimeUserStats::watchLevel() {
    if (const PlayerData* player = _users.currentPlayer()) {
        player->getLevel()->signalUpdated().add(this, &FirstTimeUserStats::levelH);
    }
}

void FirstTimeUserStats::levelH(const ActiveNumber& level) {
    if (level.get() != 2) return;
    record(UserStat::TYPE_REACHED_LEVEL_2, {});
    sendStatQueue();
}

}  // namespace client::stats
