#pragma once
#include "main/common/time/TimeManager.h"
#include "main/quests/events/QuestEvent.h"
#include "main/quests/models/QuestsModel.h"
#include "rigwork/Context.h"

namespace client::quests::commands {

// While the player looks at his goals: tells each second how long the next cards take, and fetches them when they are
// due.
class QuestTrackExpiryCommand : public Command {
public:
    QuestTrackExpiryCommand(const models::QuestsModel& model, const TimeManager& time, TickProvider& ticks,
                            EventDispatcher& eventBus, Context& context)
        : _model(model), _time(time), _ticks(ticks), _eventBus(eventBus), _context(context) {}

    void execute() override;

private:
    void tick();
    void check(std::int64_t now);
    std::vector<int> expiredCards(std::int64_t now) const;

    const models::QuestsModel& _model;
    const TimeManager& _time;
    TickProvider& _ticks;
    EventDispatcher& _eventBus;
    Context& _context;
    std::int64_t _checkedAt = 0;  // in server seconds, as the next
    std::int64_t _mayAskAt = 0;
};

}  // namespace client::quests::commands
