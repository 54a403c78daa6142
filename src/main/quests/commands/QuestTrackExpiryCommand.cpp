/*
 * Once started, this command stays alive and compares the model's expiry times with the server
 * clock, at most once per server second. It asks for new cards when a time has passed, then sends
 * out the seconds that are left. It ends when the event to stop tracking releases it.
 */
#include "main/quests/commands/QuestTrackExpiryCommand.h"

#include "main/quests/events/QuestUpdateCooldownEvent.h"

namespace client::quests::commands {

using events::QuestEvent;

void QuestTrackExpiryCommand::execute() {
    _context.detain(*this);
    _eventBus.add(QuestEvent::STOP_TRACKING_EXPIRY, this, [this] { _context.release(*this); });
    _eventBus.add(QuestEvent::IS_UPDATED, this, [this] { _mayAskAt = 0; });
    _ticks.tickSignal.add(this, [this] { tick(); });
    tick();
}

void QuestTrackExpiryCommand::tick() {
    const std::int64_t now = _time.serverTimeSec();
    if (now != std::exchange(_checkedAt, now)) check(now);
}

void QuestTrackExpiryCommand::check(std::int64_t now) {
    constexpr std::int64_t PATIENCE = 30;  // seconds until a request counts as lost
    // A listener to the events below may stop the tracking, so the command is held until this
    // method is done.
    const Hold hold(*this);
    const bool isDue = std::ranges::any_of(_model.expireTimes, [now](auto time) { return time != -1 && time < now; });
    if (isDue && now >= _mayAskAt) {
        // Set before the dispatch, so that an IS_UPDATED that comes during it can still reset the
        // time to 0. A request at second 1000 otherwise blocks the next until 1030.
        _mayAskAt = now + PATIENCE;
        Log::debug(this, "Updating Quests");
        _eventBus.dispatchEvent(QuestEvent(QuestEvent::UPDATE, expiredCards(now)));
    }
    std::vector<std::int64_t> left;
    for (const std::int64_t time : _model.expireTimes) left.push_back(time == -1 ? -1 : time - now);
    _eventBus.dispatchEvent(events::QuestUpdateCooldownEvent(left));
}

std::vector<int> QuestTrackExpiryCommand::expiredCards(std::int64_t now) const {
    std::vector<int> expired;
    for (const Quest& card : _model.quests) {
        if (card->endTime != -1 && card->endTime < now) expired.push_back(card->id);
    }
    return expired;
}

}  // namespace client::quests::commands
