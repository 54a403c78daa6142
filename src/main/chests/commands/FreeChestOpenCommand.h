#pragma once
#include "main/chests/events/FreeChestEvent.h"
#include "main/chests/models/FreeChestsModel.h"

namespace client::chests::commands {

// Opens the free box. What was in it flies to the balances.
class FreeChestOpenCommand : public Command {
public:
    FreeChestOpenCommand(const events::FreeChestEvent& event, FreeChestsModel& model, GameRequestManager& requests,
                         EventDispatcher& eventBus, Context& context)
        : _place(event.place), _model(model), _requests(requests), _eventBus(eventBus), _context(context) {}

    void execute() override;

private:
    void repliedH(const Value& reply);
    void failedH(const Value& error);

    const Point _place;
    FreeChestsModel& _model;
    GameRequestManager& _requests;
    EventDispatcher& _eventBus;
    Context& _context;
};

}  // namespace client::chests::commands
