#pragma once
#include "main/common/time/TimeManager.h"
#include "main/shop/models/ShopModel.h"
#include "platform/Loop.h"

namespace client::shop::models {

// Counts down to the prize shop's next offers, and asks the server for them in time.
class PrizeShopClock : public Object {
public:
    PrizeShopClock(const ShopModel& model, const TimeManager& time, GameRequestManager& requests,
                   EventDispatcher& eventBus);

    void start();  // at the log-in
    void refresh();

private:
    void secondH();
    void refreshedH(const Value& reply);

    const ShopModel& _model;
    const TimeManager& _time;
    GameRequestManager& _requests;
    EventDispatcher& _eventBus;
    platform::Timer _timer;
    Milliseconds _mayAskFrom = 0ms;  // on the server's clock
};

}  // namespace client::shop::models

using client::shop::models::PrizeShopClock;
