/*
 * Registers the parts of the jackpots feature with the wiring it is given: the models, helpers and
 * controllers as singles, commands for the events, and mediators for the views. It makes no other
 * calls, so what happens later is decided by these pairs.
 */
#include "main/jackpots/commands/JackpotDeactivatedCommand.h"
#include "main/jackpots/commands/JackpotServerDataReturnedCommand.h"
#include "main/jackpots/commands/JackpotWinnersDataReturnedCommand.h"
#include "main/jackpots/commands/JackpotWonCommand.h"
#include "main/jackpots/controllers/JackpotsDataRefreshingController.h"
#include "main/jackpots/mediators/JackpotMeterGroupMediator.h"
#include "main/jackpots/mediators/JackpotWinnerNotificationsContainerMediator.h"
#include "main/jackpots/mediators/JackpotsNowAvailableDialogMediator.h"

namespace client {

void wireJackpots(Wiring& w) {
    using namespace jackpots;
    using events::JackpotServerDataEvent;
    w.single<JackpotsModel>();
    w.single<JackpotsHelpers>();
    w.single<controllers::JackpotsDataRefreshingController>();
    w.single<controllers::JackpotsEstimationController>();
    // One event class carries both server answers; its type alone decides which of these two
    // commands is meant.
    w.on<commands::JackpotServerDataReturnedCommand>(JackpotServerDataEvent::RETURNED);
    w.on<commands::JackpotWinnersDataReturnedCommand>(JackpotServerDataEvent::WINNERS_RETURNED);
    w.on<commands::JackpotDeactivatedCommand>(events::JackpotEvent::DEACTIVATED);
    w.on<commands::JackpotWonCommand>(events::JackpotWinnerEvent::NEW_WINNER);
    w.mediate<JackpotMeterGroup, mediators::JackpotMeterGroupMediator>();
    w.mediate<JackpotWinnerNotificationsContainer, mediators::JackpotWinnerNotificationsContainerMediator>();
    // Needs the views:: prefix, since its header, unlike that of the notifications container,
    // declares no shorter alias.
    w.mediate<views::JackpotsNowAvailableDialog, mediators::JackpotsNowAvailableDialogMediator>();
}

}  // namespace client
