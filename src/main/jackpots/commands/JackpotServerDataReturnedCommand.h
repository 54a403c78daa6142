/*
 * Declares the command that carries one server answer into the jackpot model, the estimation and
 * the store. execute() passes the active records through parse(), and gives the resulting list
 * first to compareWithLastVisit() and then to the estimation.
 */
#pragma once
#include "main/data/UserManager.h"
#include "main/jackpots/controllers/JackpotsEstimationController.h"
#include "main/jackpots/events/JackpotServerDataEvent.h"
#include "main/jackpots/helpers/JackpotsHelpers.h"
#include "zel/data/IPersistanceManager.h"

namespace client::jackpots::commands {

// Takes over what the server says of the jackpots. Each part may be missing, and then nothing changes there.
class JackpotServerDataReturnedCommand : public Command {
public:
    JackpotServerDataReturnedCommand(const events::JackpotServerDataEvent& event, JackpotsModel& model,
                                     const JackpotsHelpers& helpers,
                                     controllers::JackpotsEstimationController& estimation,
                                     const MachinesModel& machines, const UserManager& users, const TimeManager& time,
                                     zel::data::IPersistanceManager& store, EventDispatcher& eventBus)
        : _data(event.data),
          _model(model),
          _helpers(helpers),
          _estimation(estimation),
          _machines(machines),
          _users(users),
          _time(time),
          _store(store),
          _eventBus(eventBus) {}

    void execute() override;

private:
    // The result may be shorter than records, or empty, since records of unknown machines are left
    // out.
    Jackpots parse(const Value& records) const;
    // Sets jackpotsUpdated on the model in any case, but writes to the store only after a change
    // and for a player with enough sessions.
    void compareWithLastVisit(const Jackpots& jackpots);

    // Held by value, so the command does not refer to the event after construction. The members
    // below are references and must outlive the command.
    const Value _data;
    JackpotsModel& _model;
    const JackpotsHelpers& _helpers;
    controllers::JackpotsEstimationController& _estimation;
    const MachinesModel& _machines;
    const UserManager& _users;
    const TimeManager& _time;
    zel::data::IPersistanceManager& _store;
    EventDispatcher& _eventBus;
};

}  // namespace client::jackpots::commands
