/*
 * Repeats one request until the server has nothing more to wait for. askAfter sets the timer, ask
 * sends, and repliedH either goes back to askAfter or ends the poll with COMPLETE. The flag
 * isPolling lies in the model, so that separate commands see each other.
 */
#include "main/leaderboard/commands/LeaderboardPollCommand.h"

#include "main/common/spins/SpinEvent.h"

namespace client::leaderboard::commands {

using events::LeaderBoardPollEvent;

void LeaderboardPollCommand::execute() {
    // A second command leaves here before it is detained; its delay is dropped and the running
    // poll goes on.
    if (std::exchange(_model.isPolling, true)) return;
    _context.detain(*this);
    _eventBus.add(SpinEvent::SPIN_STARTED, this, [this] { end(); });
    askAfter(_delay);
}

void LeaderboardPollCommand::askAfter(Seconds delay) {
    _timer.once(delay, [this] { ask(); });
}

void LeaderboardPollCommand::ask() {
    static constexpr auto RETRY_DELAY = 2s;  // the channel refuses this request behind any other one
    _requests
        .send("getTieredLeaderboard",
              {{"tlbPeriod", _model.tlbPeriod}, {"clientTimerExpired", _model.clientTimerExpired ? 1 : 0}})
        .then(this, &LeaderboardPollCommand::repliedH)
        .otherwise(this, [this](const Value& error) {
            Log::debug(this, "The tournament's poll failed. Reason: ", error);
            askAfter(RETRY_DELAY);
        });
}

// Rows and result have been taken over already.
void LeaderboardPollCommand::repliedH(const Value& reply) {
    const Seconds untilPeriodEnds(reply["clientLbPeriodEndPollSecs"].number());
    if (untilPeriodEnds > 0s) {
        Log::debug(this, "clientLbPeriodEndPollSecs - will start poll timer again");
        return askAfter(untilPeriodEnds);
    }
    // lbPollSecs counts only while the group is pending. With lbGroupPending 1 and lbPollSecs 5
    // the next request follows in 5 seconds; without the mark the poll ends.
    const Seconds untilGroupStands(reply["lbGroupPending"].looselyEquals(1) ? reply["lbPollSecs"].number() : 0);
    if (untilGroupStands > 0s) {
        Log::debug(this, "lbGroupPending - will start poll timer again");
        return askAfter(untilGroupStands);
    }
    const bool hasResult = !reply["udata"]["lbr"]["msg"].text().empty();
    Log::debug(this, "cancelling leaderboard poll on", hasResult ? "lbr" : "processLeaderBoard");
    // end releases this command, and the dispatch still needs it. As isPolling is cleared by then,
    // a listener can start a new poll.
    const Hold hold(*this);
    end();
    _eventBus.dispatchEvent(LeaderBoardPollEvent(LeaderBoardPollEvent::COMPLETE));
}

// A spin comes here directly, so it ends the poll without COMPLETE.
void LeaderboardPollCommand::end() {
    _timer.stop();
    _model.isPolling = false;
    _context.release(*this);
}

}  // namespace client::leaderboard::commands
