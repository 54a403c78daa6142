/*
 * Connects the reward dialog to videos, payout and the collection. The dialog's doubling signal
 * starts a video, and a later DOUBLEUP_ACTIVATED event makes the view count up. Before the dialog
 * closes, the reward is taken from the model and paid, and then the set's own collect signal is
 * sent.
 */
#pragma once
#include "main/offers/AdvertisingSDKVideoProvider.h"
#include "main/prizes/events/PrizeRewardEvent.h"
#include "main/prizes/models/PrizeRewardModel.h"
#include "main/prizes/views/CollectSymbolRewardDialog.h"

namespace client::prizes::mediators {

// However the dialog closes, the player gets his reward, and his collection goes on.
class CollectSymbolRewardDialogMediator : public Mediator {
public:
    CollectSymbolRewardDialogMediator(views::CollectSymbolRewardDialog& view, PrizeRewardModel& model,
                                      offers::AdvertisingSDKVideoProvider& videos, EventDispatcher& eventBus)
        : _view(view), _model(model), _videos(videos), _eventBus(eventBus) {}

    void initialize() override {
        _view.signalPreClose.addOnce(this, &CollectSymbolRewardDialogMediator::closedH);
        _view.doubleUpTriggerSignal.add(this, [this] { _videos.showVideo(offers::VideoSources::PRIZE); });
        _eventBus.add(events::PrizeRewardEvent::DOUBLEUP_ACTIVATED, this, [this] { _view.doubleUpActivated(); });
    }

private:
    void closedH() {
        // Emptying the model marks the box as closed: a doubling answered after this no longer
        // matches it, and PrizeService pays that by itself. The set stays in the model, because
        // such a late request still needs its machine and symbol.
        const PrizeReward reward = std::exchange(_model.prizeRewardVO, nullptr);
        const auto symbol = _model.collectionUserSymbolProgress;
        if (reward) _eventBus.dispatchEvent(events::PrizeRewardEvent(events::PrizeRewardEvent::PAYOUT, reward));
        if (symbol) symbol->signalCollect.dispatch(*symbol);
    }

    views::CollectSymbolRewardDialog& _view;
    PrizeRewardModel& _model;
    offers::AdvertisingSDKVideoProvider& _videos;
    EventDispatcher& _eventBus;
};

}  // namespace client::prizes::mediators
