#pragma once
#include "main/jackpots/events/JackpotServerDataEvent.h"
#include "main/jackpots/events/JackpotWinnerEvent.h"
#include "main/jackpots/helpers/JackpotsHelpers.h"

namespace client::jackpots::commands {

class JackpotWinnersDataReturnedCommand : public Command {
public:
    JackpotWinnersDataReturnedCommand(const events::JackpotServerDataEvent& event, const JackpotsHelpers& helpers,
                                      EventDispatcher& eventBus)
        : _winners(event.data), _helpers(helpers), _eventBus(eventBus) {}

    void execute() override {
        for (const Value& record : _winners.items()) {
            const JackpotWinner winner{.coins = record["win_amount"].whole(),
                                       .userId = record["uid"].text(),
                                       .machineIdName = _helpers.getMachineId(record["machine_id"]),
                                       .winnerName = record["winner_name"].text()};
            if (!winner.machineIdName.empty()) _eventBus.dispatchEvent(events::JackpotWinnerEvent(winner));
        }
    }

private:
    const Value _winners;
    const JackpotsHelpers& _helpers;
    EventDispatcher& _eventBus;
};

}  // namespace client::jackpots::commands
