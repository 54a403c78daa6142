#include "main/jackpots/commands/JackpotServerDataReturnedCommand.h"
#include "main/jackpots/commands/JackpotWinnersDataReturnedCommand.h"
#include "main/jackpots/controllers/JackpotsDataRefreshingController.h"

namespace client {

void wireJackpots(Wiring& w) {
    using namespace jackpots;
    using events::JackpotServerDataEvent;
    w.single<JackpotsModel>();
    w.single<JackpotsHelpers>();
    w.single<controllers::JackpotsDataRefreshingController>();
    w.single<controllers::JackpotsEstimationController>();
    w.on<commands::JackpotServerDataReturnedCommand>(JackpotServerDataEvent::RETURNED);
    w.on<commands::JackpotWinnersDataReturnedCommand>(JackpotServerDataEvent::WINNERS_RETURNED);
}

}  // namespace client
