#pragma once
#include <string>

namespace client::analytics {

// Install attribution: tells whoever brought the player which milestones he reaches.
class IAppsFlyerSDK {
public:
    virtual ~IAppsFlyerSDK() = default;

    virtual void init() = 0;                                       // after each log-in
    virtual void logAmountOfSpinsEvent(double amountOfSpins) = 0;  // after each spin
    virtual void logPurchaseEvent(const std::string& receipt, double usdPrice) = 0;
    virtual void logFBConnect() = 0;
    virtual void forgetMe() = 0;
    virtual void destroy() = 0;
    virtual void test() = 0;
};

}  // namespace client::analytics
