/*
 * Links the badge button to the rest of the client. A tier-up event for the current user puts the
 * new tier on the button; a tap asks for the benefits page by event, then has the model remember
 * the tap in the store.
 */
#pragma once
#include "main/benefit/BenefitDialogEvent.h"
#include "main/benefit/BenefitPages.h"
#include "main/data/UserManager.h"
#include "main/vip/UserTierupEvent.h"
#include "main/vip/VIPLaunchButton.h"
#include "main/vip/VIPModel.h"

namespace client::vip {

// Keeps the badge on the player's tier, and opens what it promises.
class VIPLaunchButtonMediator : public Mediator {
public:
    VIPLaunchButtonMediator(VIPLaunchButton& view, const UserManager& users, VIPModel& model, EventDispatcher& eventBus)
        : _view(view), _users(users), _model(model), _eventBus(eventBus) {}

    void initialize() override {
        using benefit::BenefitDialogEvent;
        _eventBus.add(UserTierupEvent::CHANGED, this, [this](const UserTierupEvent& event) {
            // Compares addresses: it must be the very object that the user manager holds as
            // current.
            if (&event.user == _users.currentUser()) _view.setTier(event.tier);
        });
        _view.buttonTappedSignal.add(this, [this] {
            _eventBus.dispatchEvent(
                BenefitDialogEvent(BenefitDialogEvent::OPEN, std::string(BenefitPages::VIP_BENEFITS)));
            _model.setLobbyVIPTierBadgeTapped(true);
        });
    }

private:
    VIPLaunchButton& _view;
    const UserManager& _users;
    VIPModel& _model;
    EventDispatcher& _eventBus;
};

}  // namespace client::vip
