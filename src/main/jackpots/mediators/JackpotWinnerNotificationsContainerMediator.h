#pragma once
#include "main/data/UserManager.h"
#include "main/jackpots/events/JackpotWinnerEvent.h"
#include "main/jackpots/views/JackpotWinnerNotificationsContainer.h"

namespace client::jackpots::mediators {

// Announces the wins of others. The player's own are celebrated.
class JackpotWinnerNotificationsContainerMediator : public Mediator {
public:
    JackpotWinnerNotificationsContainerMediator(JackpotWinnerNotificationsContainer& view, const UserManager& users,
                                                EventDispatcher& eventBus)
        : _view(view), _users(users), _eventBus(eventBus) {}

    void initialize() override {
        _eventBus.add(events::JackpotWinnerEvent::NEW_WINNER, this, [this](const events::JackpotWinnerEvent& event) {
            const UserData* const player = _users.currentUser();
            if (!player || player->getId() != event.winner.userId) _view.jackpotWon(event.winner);
        });
    }

private:
    JackpotWinnerNotificationsContainer& _view;
    const UserManager& _users;
    EventDispatcher& _eventBus;
};

}  // namespace client::jackpots::mediators
