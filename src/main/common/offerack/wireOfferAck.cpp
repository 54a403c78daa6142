/*
 * Registers the model and the service of offer acknowledgement and ties its commands to the events
 * that start them.
 */
#include "main/app/events/AppEvent.h"
#include "main/common/offerack/OfferAckCommands.h"

namespace client {

void wireOfferAck(Wiring& w) {
    using namespace common::offerack;
    using Event = OfferAcknowledgementEvent;
    w.single<OfferAckModel>();
    w.single<OfferService>();
    w.on<OfferAckProcessBootvarsCommand>(common::bootvars::BootvarsEvent::PROCESS);
    w.on<OfferAckSoftResetCommand>(app::events::AppEvent::SOFT_RESET);
    w.on<LoadOffersInSessionCommand>(Event::LOAD_OFFERS_IN_SESSION);
    // Three events lead to the same command: start-up, offers arriving in the session, and going
    // on with dialogs still to show.
    w.on<ShowOfferAcksCommand>(Event::SHOW_OFFERS_ON_STARTUP);
    w.on<ShowOfferAcksCommand>(Event::OFFERS_LOADED_IN_SESSION);
    w.on<ShowOfferAcksCommand>(Event::CONTINUE_PROCESS_DIALOGS_TOSHOW);
}

}  // namespace client
