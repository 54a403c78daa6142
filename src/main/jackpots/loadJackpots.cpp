/*
 * Starts the estimating and the polling, then sends the jackpots from the load variables through
 * the same event as a polled reply.
 */
#include "main/Core.h"
#include "main/app/PlayerLoad.h"
#include "main/jackpots/controllers/JackpotsDataRefreshingController.h"
#include "main/jackpots/controllers/JackpotsEstimationController.h"
#include "main/jackpots/events/JackpotServerDataEvent.h"

namespace client {

void loadJackpots(const app::PlayerLoad& load) {
    using jackpots::events::JackpotServerDataEvent;
    // Comes before the dispatch below, so that the mode is chosen when the first values arrive.
    Core::injector->getInstance<jackpots::controllers::JackpotsEstimationController>().beginEstimating();
    Core::injector->getInstance<jackpots::controllers::JackpotsDataRefreshingController>().start();
    const Value& known = load.vars["jackpots"];
    // The empty list makes the model announce each jackpot it still held as deactivated.
    if (!known.isObject()) Core::injector->getInstance<JackpotsModel>().setJackpots({});  // of the last log-in
    Core::eventBus->dispatchEvent(JackpotServerDataEvent(JackpotServerDataEvent::RETURNED, known));
}

}  // namespace client
