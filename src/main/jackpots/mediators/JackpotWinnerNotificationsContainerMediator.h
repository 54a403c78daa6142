#pragma once
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/data/UserManager.h"
#include "main/jackpots/events/JackpotWinnerEvent.h"
#include "main/jackpots/views/JackpotWinnerNotificationsContainer.h"

namespace client::jackpots::mediators {

// Announces the wins of others. The player's own are celebrated. While the hostess teaches him she may point to that
// corner, so none is told.
class JackpotWinnerNotificationsContainerMediator : public Mediator {
public:
    JackpotWinnerNotificationsContainerMediator(JackpotWinnerNotificationsContainer& view, const UserManager& users,
                                                const ChestTutorialModel& lessons, EventDispatcher& eventBus)
        : _view(view), _users(users), _lessons(lessons), _eventBus(eventBus) {}

    void initialize() override {
        _eventBus.add(events::JackpotWinnerEvent::NEW_WINNER, this, [this](const events::JackpotWinnerEvent& event) {
            if (_lessons.stagesActive()) return;
            const UserData* const player = _users.currentUser();
            if (!player || player->getId() != event.winner.userId) _view.jackpotWon(event.winner);
        });
    }

private:
    JackpotWinnerNotificationsContainer& _view;
    const UserManager& _users;
    const ChestTutorialModel& _lessons;
    EventDispatcher& _eventBus;
};

}  // namespace client::jackpots::mediators
