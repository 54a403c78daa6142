#pragma once
#include "main/prizes/events/PrizeRewardEvent.h"
#include "main/prizes/models/PrizeRewardModel.h"
#include "main/prizes/views/CollectSymbolRewardDialog.h"

namespace client::prizes::mediators {

// However the dialog closes, the player gets his reward, and his collection goes on.
class CollectSymbolRewardDialogMediator : public Mediator {
public:
    CollectSymbolRewardDialogMediator(views::CollectSymbolRewardDialog& view, const PrizeRewardModel& model,
                                      EventDispatcher& eventBus)
        : _view(view), _model(model), _eventBus(eventBus) {}

    void initialize() override {
        _view.signalPreClose.addOnce(this, [this] {
            const auto symbol = _model.collectionUserSymbolProgress;
            _eventBus.dispatchEvent(events::PrizeRewardEvent());
            if (symbol) symbol->signalCollect.dispatch(*symbol);
        });
    }

private:
    views::CollectSymbolRewardDialog& _view;
    const PrizeRewardModel& _model;
    EventDispatcher& _eventBus;
};

}  // namespace client::prizes::mediators
