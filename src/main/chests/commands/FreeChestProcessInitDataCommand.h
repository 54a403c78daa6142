#pragma once
#include "main/chests/models/FreeChestsModel.h"
#include "main/data/InitDataEvent.h"

namespace client::chests::commands {

class FreeChestProcessInitDataCommand : public Command {
public:
    FreeChestProcessInitDataCommand(const data::InitDataEvent& event, FreeChestsModel& model)
        : _event(event), _model(model) {}

    void execute() override { _model.update(_event.data["userQuestData"]["fcs"]); }

private:
    const data::InitDataEvent& _event;
    FreeChestsModel& _model;
};

}  // namespace client::chests::commands
