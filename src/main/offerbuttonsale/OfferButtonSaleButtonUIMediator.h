/*
 * Connects the sale's model and clock with its button. The events say when to look, and update()
 * then reads the current offer from the model, so the button keeps no offer of its own. A click
 * goes the other way and opens the dialog for the product on sale at that moment.
 */
#pragma once
#include "main/Dialog.h"
#include "main/common/purchasing/events/PurchaseEvent.h"
#include "main/offerbuttonsale/OfferButtonSaleButtonUI.h"
#include "main/offerbuttonsale/OfferButtonSaleDialog.h"
#include "main/offerbuttonsale/OfferButtonSaleModel.h"
#include "main/offerbuttonsale/OfferButtonSaleTimerEvent.h"

namespace client::offerbuttonsale {

// Keeps the button up to date.
class OfferButtonSaleButtonUIMediator : public Mediator {
public:
    OfferButtonSaleButtonUIMediator(OfferButtonSaleButtonUI& view, const OfferButtonSaleModel& model,
                                    EventDispatcher& eventBus)
        : _view(view), _model(model), _eventBus(eventBus) {}

    void initialize() override {
        using Event = OfferButtonSaleTimerEvent;
        _eventBus.add(Event::UPDATE, this, [this](const Event& event) { _view.updateTime(event.secsRemaining); });
        _eventBus.add(Event::NEXT_COUNTDOWN_STARTED, this, [this] {
            update();
            _view.showSpeechBubble();
        });
        // A purchase can make him a paying user, which switches the model to its other cycle and
        // so changes the offer.
        _eventBus.add(common::purchasing::events::PurchaseEvent::COMPLETE, this, [this] { update(); });
        _view.signalClicked.add(this, [this] {
            // Null when the offer has gone in the meantime; the click then opens nothing.
            const Sku product = _model.getCurrentProduct();
            if (product) Dialog::open<OfferButtonSaleDialog>(Dialog::Turn::PRIORITY, product);
        });
        // The first offer starts without an event, so the view has to be filled once by hand.
        update();
    }

private:
    void update() {
        const OfferButtonOfferVO* const offer = _model.getCurrentOffer();
        if (!offer) return _view.hideOffer();
        _view.showOffer(offer->imgId);
        // Must follow showOffer(), which creates the countdown text; before that updateTime()
        // would drop the value.
        _view.updateTime(_model.secondsLeft());
    }

    OfferButtonSaleButtonUI& _view;
    const OfferButtonSaleModel& _model;
    EventDispatcher& _eventBus;
};

}  // namespace client::offerbuttonsale
