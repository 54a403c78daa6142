/*
 * Keeps canReplaceCard in the model up to date: execute() only connects to the ticks, and check()
 * then compares the server's time with the last replacement.
 */
#pragma once
#include "main/common/time/TimeManager.h"
#include "main/quests/events/QuestReplaceEnableEvent.h"
#include "main/quests/models/QuestsModel.h"
#include "rigwork/Context.h"

namespace client::quests::commands {

// For as long as the player is logged in: he may replace one card a day.
class QuestReplaceTimerCommand : public Command {
public:
    QuestReplaceTimerCommand(models::QuestsModel& model, const TimeManager& time, TickProvider& ticks,
                             EventDispatcher& eventBus, Context& context)
        : _model(model), _time(time), _ticks(ticks), _eventBus(eventBus), _context(context) {}

    void execute() override {
        // The listener below uses this command long after execute() has returned, so the context
        // has to hold on to it.
        _context.detain(*this);
        _ticks.tickSignal.add(this, [this] { check(); });
    }

private:
    void check() {
        constexpr std::int64_t DAY = 86400;
        // More than a full day must have passed: after 86400 seconds it is still false, after
        // 86401 true.
        const bool isAllowed = _time.serverTimeSec() - _model.lastCardReplacementDate > DAY;
        // Ticks come often, but the event is sent only when the answer changes.
        if (std::exchange(_model.canReplaceCard, isAllowed) == isAllowed) return;
        _eventBus.dispatchEvent(events::QuestReplaceEnableEvent(isAllowed));
    }

    models::QuestsModel& _model;
    const TimeManager& _time;
    TickProvider& _ticks;
    EventDispatcher& _eventBus;
    Context& _context;
};

}  // namespace client::quests::commands
