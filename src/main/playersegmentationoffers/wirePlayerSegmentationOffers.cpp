/*
 * Connects the offers to the rest of the client: it registers the model, the text helper and the
 * mediator factory, then ties commands to the events that start them. These events come from the
 * bootvars, loaded packs, server data, the offers' own triggers and dialogs, and the views. A
 * touch in a mediator's view thus reaches its command over the event bus, without the mediator
 * knowing of it.
 */
#include "main/playersegmentationoffers/commands/PlayerSegmentationOfferAssetsLoadedCommand.h"
#include "main/playersegmentationoffers/commands/PlayerSegmentationOfferDestroyAllCommand.h"
#include "main/playersegmentationoffers/commands/PlayerSegmentationOfferDialogClickedCommand.h"
#include "main/playersegmentationoffers/commands/PlayerSegmentationOfferExecuteActionCommand.h"
#include "main/playersegmentationoffers/commands/PlayerSegmentationOfferServerDataEventReturnedCommand.h"
#include "main/playersegmentationoffers/commands/PlayerSegmentationOfferViewOpenedCommand.h"
#include "main/playersegmentationoffers/commands/PlayerSegmentationOffersPostBootVarsInitPreloadCommand.h"
#include "main/playersegmentationoffers/commands/PlayerSegmentationOffersProcessBootVarsCommand.h"
#include "main/playersegmentationoffers/commands/PlayerSegmentationOffersSetupTriggerCommand.h"
#include "main/playersegmentationoffers/commands/ShowPlayerSegmentationOfferDialogCommand.h"
#include "main/playersegmentationoffers/mediators/PlayerSegmentationUIMediator.h"

namespace client {

void wirePlayerSegmentationOffers(Wiring& w) {
    using namespace playersegmentationoffers;
    using common::bootvars::BootvarsEvent;
    using events::PlayerSegmentationOfferViewEvent;
    // Must be one shared model: CREATE travels over the bus, and a mediator that then looked in
    // another model would not find the offer.
    w.single<PlayerSegmentationOfferModel>();
    w.single<helpers::TemplateFormatHelper>();
    // The factory is registered, not the mediator, since each mediator needs a host that is known
    // when a screen asks for it.
    w.single<PlayerSegmentationUIMediatorFactory>();
    w.on<commands::PlayerSegmentationOffersProcessBootVarsCommand>(BootvarsEvent::PROCESS);
    w.on<commands::PlayerSegmentationOffersPostBootVarsInitPreloadCommand>(BootvarsEvent::POST_BOOTVARS_INIT);
    w.on<commands::PlayerSegmentationOfferAssetsLoadedCommand>(
        genericassets::events::GenericAssetsEvent::ASSETS_LOADED);
    w.on<commands::PlayerSegmentationOfferServerDataEventReturnedCommand>(net::ServerDataEvent::RETURNED);
    w.on<commands::PlayerSegmentationOfferDestroyAllCommand>(events::PlayerSegmentationOfferEvent::DESTROY_ALL);
    w.on<commands::PlayerSegmentationOffersSetupTriggerCommand>(events::PlayerSegmentationOfferTriggerEvent::SETUP);
    w.on<commands::ShowPlayerSegmentationOfferDialogCommand>(events::PlayerSegmentationOfferDialogEvent::OPEN_DIALOG);
    // A mediator sends this when it builds its layout, not when it shows a hidden one again.
    w.on<commands::PlayerSegmentationOfferViewOpenedCommand>(PlayerSegmentationOfferViewEvent::OPENED);
    w.on<commands::PlayerSegmentationOfferDialogClickedCommand>(PlayerSegmentationOfferViewEvent::CLICKED);
    w.on<commands::PlayerSegmentationOfferExecuteActionCommand>(events::PlayerSegmentationOfferActionEvent::EXECUTE);
}

}  // namespace client
