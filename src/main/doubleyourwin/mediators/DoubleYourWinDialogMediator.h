/*
 * Links the card table with the bus. A pick goes out as GambleWinningsEvent and comes back as
 * GambleResultEvent, which the view shows. Collecting and losing both run through end(), which
 * announces the outcome, then CLOSE, and closes the view.
 */
#pragma once
#include "main/doubleyourwin/events/CollectWinningsEvent.h"
#include "main/doubleyourwin/events/DoubleYourWinDialogEvent.h"
#include "main/doubleyourwin/events/GambleLoseEvent.h"
#include "main/doubleyourwin/events/GambleResultEvent.h"
#include "main/doubleyourwin/events/GambleWinningsEvent.h"
#include "main/doubleyourwin/views/DoubleYourWinDialog.h"

namespace client::doubleyourwin::mediators {

// Carries the table's picks to the bus and their results back, and closes it once the gamble is over.
class DoubleYourWinDialogMediator : public Mediator {
public:
    DoubleYourWinDialogMediator(views::DoubleYourWinDialog& view, EventDispatcher& eventBus)
        : _view(view), _eventBus(eventBus) {}

    void initialize() override {
        _view.gambleTrigger.add(this, &DoubleYourWinDialogMediator::gambleH);
        _view.collectTrigger.add(this, &DoubleYourWinDialogMediator::collectH);
        _view.loseTrigger.add(this, &DoubleYourWinDialogMediator::loseH);
        // This one listens on the bus, not on the view, and takes every RESULT without asking
        // which pick it answers.
        _eventBus.add(events::GambleResultEvent::RESULT, this, &DoubleYourWinDialogMediator::resultH);
    }

private:
    void gambleH(const models::CardPickVO& pick, std::int64_t winnings) {
        _eventBus.dispatchEvent(events::GambleWinningsEvent(pick, winnings));
    }
    void resultH(const events::GambleResultEvent& event) { _view.onGambleResult(event.result); }
    void collectH(std::int64_t winnings) { end(events::CollectWinningsEvent(winnings), winnings); }
    void loseH() { end(events::GambleLoseEvent(), 0); }

    // Collecting 800 sends COLLECT and then CLOSE, both with 800; a loss sends LOSE and then CLOSE
    // with 0.
    void end(const Event& outcome, std::int64_t collected) {
        // Both dispatches run foreign handlers before the view is used again for close(), so it is
        // held until the method ends.
        const Hold hold(_view);
        _eventBus.dispatchEvent(outcome);
        _eventBus.dispatchEvent(events::DoubleYourWinDialogEvent(events::DoubleYourWinDialogEvent::CLOSE, collected));
        _view.close();
    }

    views::DoubleYourWinDialog& _view;
    EventDispatcher& _eventBus;
};

}  // namespace client::doubleyourwin::mediators
