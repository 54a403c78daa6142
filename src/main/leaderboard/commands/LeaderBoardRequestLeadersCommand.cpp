/*
 * Asks the server for the daily or the global board and puts the answer into the model. The reply
 * is handled in a fixed order: takeBoard stores the rows, askForPictures reads them back from the
 * model, and only then are the listeners told. Both boards update the period and its end, while
 * the tier comes with the daily one alone.
 */
#include "main/leaderboard/commands/LeaderBoardRequestLeadersCommand.h"

#include "main/leaderboard/events/FBLeaderboardProfileImageEvent.h"
#include "main/leaderboard/events/LeaderBoardDataEvent.h"
#include "main/leaderboard/helpers/LeaderBoardDataHelper.h"

namespace client::leaderboard::commands {

void LeaderBoardRequestLeadersCommand::execute() {
    // The other types have no rows on the server, so they end here, before any wait is shown.
    if (_type != LeaderBoardTypesEnum::DAILY && _type != LeaderBoardTypesEnum::GLOBAL) return;
    showWait("LeaderBoardRequestLeadersCommand");
    const char* const cohort = _type == LeaderBoardTypesEnum::GLOBAL ? "?cohort=global" : "";
    const auto request = create<ServerRequest>(std::string("remote/tieredLeaderboard.php") + cohort);
    request->addPostVar("tlbPeriod", _model.tlbPeriod);
    request->addPostVar("clientTimerExpired", _model.clientTimerExpired ? 1 : 0);
    await(_server.executeRequest(request), "Unable to get LeaderBoard. Reason: ");
}

void LeaderBoardRequestLeadersCommand::repliedH(const Value& reply) {
    // Without a list the model stays as it was, and no LeaderBoardDataEvent goes out.
    if (!reply["lb"].isList()) return Log::debug(this, "Leaderboard data empty");
    takeBoard(reply);
    askForPictures();
    _eventBus.dispatchEvent(events::LeaderBoardDataEvent(_type, reply["msg"].text()));
}

void LeaderBoardRequestLeadersCommand::takeBoard(const Value& reply) {
    LeaderBoardRows rows = LeaderBoardDataHelper::parseTieredLeaderBoard(reply["lb"], false);
    _model.setPeriod(reply["tlbPeriod"].whole());
    // A reply without an end time keeps the known one, so that the countdown isn't upset.
    _model.tieredLeaderboardEndTime = reply["tieredLeaderboardEndTime"].whole(_model.tieredLeaderboardEndTime);
    if (_type == LeaderBoardTypesEnum::GLOBAL) {
        _model.globalLeaderBoard = std::move(rows);
    } else {
        _model.setTieredLeadBoard(std::move(rows));
        _model.tier = LeaderBoardDataHelper::parseTierVO(reply);
    }
}

void LeaderBoardRequestLeadersCommand::askForPictures() const {
    using events::FBLeaderboardProfileImageEvent;
    FBLeaderboardProfileImageEvent::Images images;
    for (const LeaderBoardItemVO& row : _model.getLeadersByType(_type)) {
        // Only rows marked "0" need a picture from the social network. The list may end up empty;
        // the loading command then returns at once.
        if (row.picSupplied == "0") images.push_back({.fbID = row.uid});
    }
    _eventBus.dispatchEvent(
        FBLeaderboardProfileImageEvent(FBLeaderboardProfileImageEvent::LOAD_IMAGES, std::move(images)));
}

}  // namespace client::leaderboard::commands
