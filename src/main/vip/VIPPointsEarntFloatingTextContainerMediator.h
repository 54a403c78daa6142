/*
 * Listens for changed VIP points and passes a gain of the current user to the floating text.
 * Changes of other users are ignored, as the event carries whichever user the reply was about.
 */
#pragma once
#include "main/data/UserManager.h"
#include "main/vip/UserVIPPointsChangedEvent.h"
#include "main/vip/VIPPointsEarntFloatingTextContainer.h"

namespace client::vip {

// Shows what the player has earned. Points that he loses are no news to cheer.
class VIPPointsEarntFloatingTextContainerMediator : public Mediator {
public:
    VIPPointsEarntFloatingTextContainerMediator(VIPPointsEarntFloatingTextContainer& view, const UserManager& users,
                                                EventDispatcher& eventBus)
        : _view(view), _users(users), _eventBus(eventBus) {}

    void initialize() override {
        _eventBus.add(UserVIPPointsChangedEvent::VIPPOINTS_CHANGED, this,
                      [this](const UserVIPPointsChangedEvent& event) {
                          // From 120 to 150 points shows 30; from 150 to 120 gives -30 and shows
                          // nothing.
                          const int earnt = event.newValue - event.oldValue;
                          if (&event.user == _users.currentUser() && earnt > 0) _view.pointsEarnt(earnt);
                      });
    }

private:
    VIPPointsEarntFloatingTextContainer& _view;
    const UserManager& _users;
    EventDispatcher& _eventBus;
};

}  // namespace client::vip
