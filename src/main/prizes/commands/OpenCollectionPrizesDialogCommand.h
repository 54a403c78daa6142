#pragma once
#include "main/common/machines/MachinesModel.h"
#include "main/prizes/events/CollectionPrizesDialogEvent.h"
#include "main/prizes/models/PrizeRewardModel.h"
#include "main/ui/dialogs/CHDialogEngine.h"

namespace client::prizes::commands {

// Opens the collection of a machine: that of the event, the open one, or else the first of the lobby.
class OpenCollectionPrizesDialogCommand : public Command {
public:
    OpenCollectionPrizesDialogCommand(const events::CollectionPrizesDialogEvent& event, PrizeRewardModel& model,
                                      const MachinesModel& machines, const CHDialogEngine& dialogs,
                                      EventDispatcher& eventBus)
        : _event(event), _model(model), _machines(machines), _dialogs(dialogs), _eventBus(eventBus) {}

    void execute() override;

private:
    const events::CollectionPrizesDialogEvent& _event;
    PrizeRewardModel& _model;
    const MachinesModel& _machines;
    const CHDialogEngine& _dialogs;
    EventDispatcher& _eventBus;
};

}  // namespace client::prizes::commands
