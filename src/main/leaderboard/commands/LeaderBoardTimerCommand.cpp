/*
 * Sends the seconds left to the listeners once a second and closes the period when they run out.
 * secondH finds the moment, and endPeriod clears the old result and board before anyone is told.
 * The poll for the next period is started last.
 */
#include "main/leaderboard/commands/LeaderBoardTimerCommand.h"

#include "main/data/PlayerData.h"
#include "main/leaderboard/events/LeaderBoardPollEvent.h"
#include "main/leaderboard/events/LeaderBoardTimerEvent.h"

namespace client::leaderboard::commands {

using events::LeaderBoardPollEvent;
using events::LeaderBoardTimerEvent;

void LeaderBoardTimerCommand::execute() {
    _context.detain(*this);
    _timer.every(1s, [this] { secondH(); });
    // Shows the time at once instead of a second later.
    secondH();
}

void LeaderBoardTimerCommand::secondH() {
    const std::int64_t left = _model.tieredLeaderboardEndTime - _time.serverTimeSec();
    _eventBus.dispatchEvent(LeaderBoardTimerEvent(LeaderBoardTimerEvent::UPDATE, left));
    if (left > 0) _hasEnded = false;
    // Ends a period once: with 1, 0, -1, -2 seconds left, only -1 calls endPeriod. A new end time
    // makes the rest positive again and rearms it.
    if (left < 0 && !std::exchange(_hasEnded, true)) endPeriod();
}

// The next one begins once the server says so.
void LeaderBoardTimerCommand::endPeriod() {
    if (PlayerData* const player = _users.currentPlayer()) player->clearLBR();
    _model.resetTieredLeadBoard();
    _model.clientTimerExpired = true;
    Log::debug(this, "The LB timer as ended");
    _eventBus.dispatchEvent(LeaderBoardTimerEvent(LeaderBoardTimerEvent::TIMER_COMPLETE));
    const Seconds delay(_model.clientLbPeriodEndPollSecs);
    if (delay > 0s) _eventBus.dispatchEvent(LeaderBoardPollEvent(LeaderBoardPollEvent::START_POLL, delay));
}

}  // namespace client::leaderboard::commands
