#pragma once
#include "main/chests/models/ChestsModel.h"
#include "rigwork/Context.h"

namespace client::chests::commands {

// Opens the tray, and has the new box fly to its place there.
class PrizeBoxAwardedStartFlyToTrayCommand : public Command {
public:
    PrizeBoxAwardedStartFlyToTrayCommand(ChestsModel& model, EventDispatcher& eventBus, Context& context)
        : _model(model), _eventBus(eventBus), _context(context) {}

    void execute() override;

private:
    void landedH();

    ChestsModel& _model;
    EventDispatcher& _eventBus;
    Context& _context;
};

}  // namespace client::chests::commands
