/*
 * Checks at its start that the offer behind a dialog still stands and closes the dialog if not.
 * Otherwise it reports the opening and later each button click as offer events, which carry the
 * offer and the dialog.
 */
#pragma once
#include "main/common/time/TimeManager.h"
#include "main/genericassets/events/GenericAssetsEvent.h"
#include "main/genericassets/views/GenericDialog.h"
#include "main/playersegmentationoffers/events/PlayerSegmentationOfferViewEvent.h"
#include "main/playersegmentationoffers/models/PlayerSegmentationOfferModel.h"

namespace client::genericassets::mediators {

// Ties a dialog to the offer that it shows, if it does, and closes it before its pack's pictures go.
class GenericDialogMediator : public Mediator {
public:
    GenericDialogMediator(views::GenericDialog& dialog, const PlayerSegmentationOfferModel& offers,
                          const TimeManager& time, EventDispatcher& eventBus)
        : _dialog(dialog), _offers(offers), _time(time), _eventBus(eventBus) {}

    void initialize() override {
        // Added before the early returns, because a dialog without an offer depends on its pack
        // too.
        _eventBus.add(events::GenericAssetsEvent::ASSETS_UNLOADED, this, &GenericDialogMediator::onUnload);
        const auto& source = _dialog.viewModel().source;
        if (!source) return;
        _offer = _offers.getOfferVOByID(source->id());
        // Much may have happened while it waited for its turn.
        if (!_offer || !_offer->isLoaded() || _offer->hasExpired(_time.serverTimeSec())) {
            return _dialog.closeAndCancelPending();
        }
        // Connected only after the check, so an offer that is gone or expired sends neither OPENED
        // nor CLICKED.
        _dialog.signalButtonClicked.add(this, &GenericDialogMediator::onButtonClicked);
        Log::debug(this, "opening loaded :", true);
        tellOffer(OfferEvent::OPENED);
    }

private:
    using OfferEvent = playersegmentationoffers::events::PlayerSegmentationOfferViewEvent;

    void tellOffer(OfferEvent::Type type, const std::string& buttonID = {}) {
        _eventBus.dispatchEvent(OfferEvent(type, _offer, sharedFrom(&_dialog), buttonID));
    }
    void onButtonClicked(const std::string& buttonID) { tellOffer(OfferEvent::CLICKED, buttonID); }
    void onUnload(const events::GenericAssetsEvent& event) {
        // The event is sent for other packs too, hence the comparison. The model dispatches it
        // before it destroys the pack, so the textures still exist while the dialog closes.
        if (event.assetID == _dialog.viewModel().assetID && _dialog.isOpen()) _dialog.close();
    }

    views::GenericDialog& _dialog;
    const PlayerSegmentationOfferModel& _offers;
    const TimeManager& _time;
    EventDispatcher& _eventBus;
    // Stays null for a dialog without a source; its clicks are not connected then.
    playersegmentationoffers::models::Offer _offer;
};

}  // namespace client::genericassets::mediators
