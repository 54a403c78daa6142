/*
 * Merges the tournament's fields of a server reply into the model. A reply may hold some of them
 * or none, so what is missing leaves the old value in place.
 */
#include "main/leaderboard/commands/LeaderboardServerDataReturnedCommand.h"

#include "main/data/Record.h"
#include "main/leaderboard/helpers/LeaderBoardDataHelper.h"

namespace client::leaderboard::commands {

void LeaderboardServerDataReturnedCommand::execute() {
    const Value& user = _reply["udata"].isObject() ? _reply["udata"] : _reply;  // "uData" is answered with it alone
    if (user.has("lbt")) _model.setStage(user["lbt"].text(), data::toInt(user["lbs"]));
    _model.tieredLeaderboardEndTime = _reply["tieredLeaderboardEndTime"].whole(_model.tieredLeaderboardEndTime);
    if (_reply.has("tlb") && _reply.has("tlbPeriod")) takeRows();
    const double pollSecs = _reply["clientLbPeriodEndPollSecs"].number();
    if (pollSecs > 0) _model.clientLbPeriodEndPollSecs = pollSecs;
}

void LeaderboardServerDataReturnedCommand::takeRows() {
    _model.setPeriod(_reply["tlbPeriod"].whole());
    // Read after setPeriod, since the flag has to be judged for the new period. While it still
    // stands, the rows are those of the period that has ended here, and they would bring the
    // cleared board back.
    if (_model.clientTimerExpired) {
        return Log::debug(this, "ignoring tlb as tlbPeriod is unchanged and client expiry time is the same");
    }
    _model.setTieredLeadBoard(helpers::LeaderBoardDataHelper::parseTieredLeaderBoard(_reply["tlb"]));
}

}  // namespace client::leaderboard::commands
