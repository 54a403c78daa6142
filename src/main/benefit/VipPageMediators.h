/*
 * Keeps a VIP page in step with the player's points. Once at the start and again with each change
 * event, it reads the points afresh, has the tier helper turn them into what the page shows, and
 * hands that to the view.
 */
#pragma once
#include "main/benefit/TabPageVipBenefits.h"
#include "main/benefit/TabPageVipStatus.h"
#include "main/data/UserManager.h"
#include "main/vip/UserVIPPointsChangedEvent.h"
#include "main/vip/VIPTierHelpers.h"

namespace client::benefit {

// Both pages follow the player's points, which he may add to in the shop that lies over them.
template <class Page>
class VipPageMediator : public Mediator {
public:
    VipPageMediator(Page& view, const UserManager& users, const vip::VIPTierHelpers& tiers, EventDispatcher& eventBus)
        : _view(view), _users(users), _tiers(tiers), _eventBus(eventBus) {}

    void initialize() override {
        _eventBus.add(vip::UserVIPPointsChangedEvent::VIPPOINTS_CHANGED, this, [this] { update(); });
        update();
    }

private:
    // Needs a current player at each call, since the points are read straight from him.
    void update() {
        const int points = _users.currentPlayer()->vipPoints();
        // Decided at compile time, so a page needs only the method of its own branch. Each page
        // other than TabPageVipStatus gets the overview.
        if constexpr (std::is_same_v<Page, TabPageVipStatus>) {
            _view.updateVIPStatus(_tiers.statusOf(points));
        } else {
            _view.updateVIPOverview(_tiers.overviewOf(points));
        }
    }

    Page& _view;
    const UserManager& _users;
    const vip::VIPTierHelpers& _tiers;
    EventDispatcher& _eventBus;
};

using TabPageVipBenefitsMediator = VipPageMediator<TabPageVipBenefits>;
using TabPageVipStatusMediator = VipPageMediator<TabPageVipStatus>;
using TabPageVipMediator = VipPageMediator<TabPageVip>;

}  // namespace client::benefit
