/*
 * Takes one server answer apart: polling periods, active jackpots and winners, each handled on its
 * own. The active jackpots are parsed, compared with the machines stored earlier, and handed to
 * the estimation. The winners are sent on as a further event that carries the raw records.
 */
#include "main/jackpots/commands/JackpotServerDataReturnedCommand.h"

#include "base/Json.h"

namespace client::jackpots::commands {

using events::JackpotServerDataEvent;

namespace {

constexpr const char* JACKPOTS_COOKIE_NAME = "jackpotsActive";
constexpr int FIRST_REMEMBERED_SESSION = 3;

// Keeps the old period unless the number is positive: 30 sets 30 seconds, that is 30000 ms, while
// 0 or -5 changes nothing.
void updatePeriod(Milliseconds& period, const Value& seconds) {
    if (seconds.number() > 0) period = Seconds(seconds.number());
}

// The cookie name serves both as the key in the store and as the field around the list, and
// compareWithLastVisit() relies on both. Of the fields written here it reads back only machineId.
Value write(const Jackpots& jackpots) {
    Value records = Value::list();
    for (const Jackpot& jackpot : jackpots) {
        records.push(Value::object({{"machineId", jackpot.machineId},
                                    {"coinValue", jackpot.coinValue},
                                    {"maxValue", jackpot.maxValue},
                                    {"startingValue", jackpot.startingValue},
                                    {"minimumBet", jackpot.minimumBet},
                                    {"startDate", jackpot.startDate},
                                    {"growthRate", jackpot.growthRate}}));
    }
    return base::json::write(Value::object({{JACKPOTS_COOKIE_NAME, records}}));
}

}  // namespace

void JackpotServerDataReturnedCommand::execute() {
    // An answer that comes before the machines are initialised is dropped whole, periods and
    // winners included.
    if (!_data.isObject() || !_machines.isInitialised()) return;
    updatePeriod(_model.dataRefreshPeriodMs, _data["pollSeconds"]);
    updatePeriod(_model.maxIdleTimeBeforePollingStopsMs, _data["maxPollSeconds"]);
    _model.serverTimeOfLastUpdateMs = _time.serverTimeMs();
    // An empty list is still a list: it says that no jackpot is active, and is compared and passed
    // on like any other.
    if (const Value& active = _data["activeJackpots"]; active.isList()) {
        const Jackpots jackpots = parse(active);
        compareWithLastVisit(jackpots);
        _estimation.takeReal(jackpots);
    }
    if (_data["winners"].size() > 0) {
        _eventBus.dispatchEvent(JackpotServerDataEvent(JackpotServerDataEvent::WINNERS_RETURNED, _data["winners"]));
    }
}

// Those of machines that this program does not know are nobody's business here.
Jackpots JackpotServerDataReturnedCommand::parse(const Value& records) const {
    Jackpots jackpots;
    for (const Value& record : records.items()) {
        const std::string machineId = _helpers.getMachineId(record["machine_id"]);
        if (machineId.empty()) continue;
        jackpots.push_back({.machineId = machineId,
                            .coinValue = record["jackpot_amount"].number(),
                            .maxValue = record["trigger_amount"].number(),
                            .startingValue = record["initial_amount"].number(),
                            .minimumBet = record["min_bet"].whole(),
                            .startDate = record["start_date"].number(),
                            .growthRate = record["growth_rate"].number()});
    }
    return jackpots;
}

void JackpotServerDataReturnedCommand::compareWithLastVisit(const Jackpots& jackpots) {
    // A stored text that cannot be parsed counts as no record, so any jackpot in the answer is
    // then a change.
    const Value stored = base::json::parse(_store.getData(JACKPOTS_COOKIE_NAME).text()).value_or(Value());
    std::set<std::string> before;
    for (const Value& record : stored[JACKPOTS_COOKIE_NAME].items()) before.insert(record["machineId"].text());
    std::set<std::string> now;
    for (const Jackpot& jackpot : jackpots) now.insert(jackpot.machineId);
    // Only the sets of machines are compared, so order, repeats and amounts do not matter. Stored
    // A, B against B, A is no change; stored A against A, B is one. The flag is set before the
    // checks below, so it holds even when nothing is saved.
    _model.jackpotsUpdated = before != now;
    const PlayerData* const player = _users.currentPlayer();
    if (!_model.jackpotsUpdated) return;
    if (!player) return Log::debug(this, "No user present, skipping jackpotCookie save");
    // In sessions 1 and 2 the store is left alone, so the same jackpots are reported as changed
    // again. From session 3 on they are saved, and the next answer with the same machines sets the
    // flag back to false.
    if (player->sessionCount() < FIRST_REMEMBERED_SESSION) return;
    _store.setData(JACKPOTS_COOKIE_NAME, write(jackpots));
}

}  // namespace client::jackpots::commands
