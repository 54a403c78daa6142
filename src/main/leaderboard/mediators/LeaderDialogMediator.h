#pragma once
#include "main/app/events/AppEvent.h"
#include "main/leaderboard/events/LeaderDialogEvent.h"
#include "main/leaderboard/views/LeaderDialog.h"

namespace client::leaderboard::mediators {

class LeaderDialogMediator : public Mediator {
public:
    LeaderDialogMediator(views::LeaderDialog& view, EventDispatcher& eventBus) : _view(view), _eventBus(eventBus) {}

    void initialize() override {
        _view.signalPostOpen.add(this, [this] {
            _eventBus.dispatchEvent(LeaderDialogEvent(LeaderDialogEvent::OPENED, _view.currentPage()));
        });
        const auto closeH = [this] { _view.close(); };
        _eventBus.add(LeaderDialogEvent::CLOSE, this, closeH);
        _eventBus.add(app::events::AppEvent::ATTEMPT_BACK_TO_LOBBY, this, closeH);
    }
    void destroy() override { _eventBus.dispatchEvent(LeaderDialogEvent(LeaderDialogEvent::CLOSED)); }

private:
    using LeaderDialogEvent = events::LeaderDialogEvent;

    views::LeaderDialog& _view;
    EventDispatcher& _eventBus;
};

}  // namespace client::leaderboard::mediators
