#pragma once
#include "main/chests/models/ChestsModel.h"
#include "main/common/time/TimeManager.h"
#include "platform/Loop.h"
#include "rigwork/Context.h"

namespace client::chests::commands {

// Keeps times, prices and states of the tray up to date, each second until the next restart.
class ChestSlotsStartTimerCommand : public Command {
public:
    static constexpr std::int64_t SECONDS_FOR_A_GEM = 600;  // of the time that is left, to open a box now

    ChestSlotsStartTimerCommand(ChestsModel& model, const TimeManager& time, EventDispatcher& eventBus,
                                Context& context)
        : _model(model), _time(time), _eventBus(eventBus), _context(context) {}

    void execute() override;

private:
    void dataH();
    void pass();
    void update(ChestSlotVO& slot) const;
    void tellNews();

    ChestsModel& _model;
    const TimeManager& _time;
    EventDispatcher& _eventBus;
    Context& _context;
    platform::Timer _timer;
};

}  // namespace client::chests::commands
