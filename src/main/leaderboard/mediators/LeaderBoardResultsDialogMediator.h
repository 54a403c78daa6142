/*
 * Sends CLAIM_REWARD as the results dialog is about to close, along with whether the dialog showed
 * a reward.
 */
#pragma once
#include "main/leaderboard/events/LeaderBoardResultsEvent.h"
#include "main/leaderboard/views/LeaderBoardResultsDialog.h"

namespace client::leaderboard::mediators {

// However the player leaves his result, he has seen it.
class LeaderBoardResultsDialogMediator : public Mediator {
public:
    LeaderBoardResultsDialogMediator(views::LeaderBoardResultsDialog& view, EventDispatcher& eventBus)
        : _view(view), _eventBus(eventBus) {}

    void initialize() override {
        using events::LeaderBoardResultsEvent;
        // addOnce keeps it to one claim for each dialog, and hasReward is asked at closing time,
        // not now.
        _view.signalPreClose.addOnce(this, [this] {
            _eventBus.dispatchEvent(LeaderBoardResultsEvent(LeaderBoardResultsEvent::CLAIM_REWARD, _view.hasReward()));
        });
    }

private:
    views::LeaderBoardResultsDialog& _view;
    EventDispatcher& _eventBus;
};

}  // namespace client::leaderboard::mediators
