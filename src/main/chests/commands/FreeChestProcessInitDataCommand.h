/*
 * Hands the free box's part of the log-in data to its model, or logs a warning and leaves the
 * model alone when that part is absent.
 */
#pragma once
#include "main/chests/models/FreeChestsModel.h"
#include "main/data/InitDataEvent.h"

namespace client::chests::commands {

class FreeChestProcessInitDataCommand : public Command {
public:
    FreeChestProcessInitDataCommand(const data::InitDataEvent& event, FreeChestsModel& model)
        : _event(event), _model(model) {}

    void execute() override {
        const Value& userQuestData = _event.data["userQuestData"];
        // The outer object is checked first, so the warning names the outermost gap: without
        // userQuestData it never blames fcs.
        const char* const missing = userQuestData.isMissing()          ? "userQuestData"
                                    : userQuestData["fcs"].isMissing() ? "fcs"
                                                                       : nullptr;
        if (!missing) return _model.update(userQuestData["fcs"]);
        Log::debug(this, std::string("BACKEND WARNING : no '") + missing + "' object on 'initData' response.");
    }

private:
    const data::InitDataEvent& _event;
    FreeChestsModel& _model;
};

}  // namespace client::chests::commands
