/*
 * Declares the command that turns one loaded machine list into a filled catalogue. It owns
 * nothing: all it works with is held by reference and must outlive execute.
 */
#pragma once
#include "Vocabulary.h"
#include "main/app/settings/AppSettings.h"
#include "main/common/machines/MachinesHelpers.h"
#include "main/common/machines/MachinesModel.h"
#include "main/common/machines/MachinesModelDataEvent.h"

namespace client::common::machines {

// Builds the catalogue from the server's list, with what this player has unlocked and left behind.
class MachinesModelServerDataLoadedCommand : public Command {
public:
    MachinesModelServerDataLoadedCommand(const MachinesModelDataEvent& event, MachinesModel& model,
                                         EventDispatcher& eventBus, const app::settings::AppSettings& settings,
                                         const MachinesHelpers& helpers)
        : _event(event), _model(model), _eventBus(eventBus), _settings(settings), _helpers(helpers) {}

    void execute() override;

private:
    const MachinesModelDataEvent& _event;
    // Emptied and refilled in place, so whoever holds this model sees the new entries.
    MachinesModel& _model;
    EventDispatcher& _eventBus;
    // Handed to the playable machines alone.
    const app::settings::AppSettings& _settings;
    // Handed to all entries that are created, cross promotions included.
    const MachinesHelpers& _helpers;
};

}  // namespace client::common::machines
