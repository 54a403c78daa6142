/*
 * Looks up an offer by its id and asks, by an event, for its dialog to be opened, but only if it
 * can be shown right now.
 */
#include "main/playersegmentationoffers/OfferDialogs.h"

#include "main/Core.h"
#include "main/playersegmentationoffers/events/PlayerSegmentationOfferDialogEvent.h"
#include "main/playersegmentationoffers/models/PlayerSegmentationOfferModel.h"

namespace client::Dialog {

bool openOffer(const std::string& offerID) {
    using namespace playersegmentationoffers;
    using events::PlayerSegmentationOfferDialogEvent;
    const models::Offer offer = Core::injector->getInstance<PlayerSegmentationOfferModel>().getOfferVOByID(offerID);
    // The null test has to come first, as the others read the offer. One that is not of the dialog
    // type is refused even when loaded.
    if (!offer || offer->type != models::PlayerSegmentationOfferTypes::TYPE_DIALOG || !offer->isLoaded()) return false;
    return Core::eventBus->dispatchEvent(
        PlayerSegmentationOfferDialogEvent(PlayerSegmentationOfferDialogEvent::OPEN_DIALOG, offer, /*isQueued=*/true));
}

}  // namespace client::Dialog
