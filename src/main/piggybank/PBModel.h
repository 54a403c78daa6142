#pragma once
#include "main/common/purchasing/IPurchaseable.h"
#include "main/common/time/TimeManager.h"
#include "main/piggybank/PBAccountVO.h"

namespace client::piggybank {

// The player's piggy banks, as the server has told them, and what it costs to break them. While one is mended it
// watches the clock.
class PBModel : public Object, public IPurchaseable {
public:
    static constexpr std::string_view SPINS = "spins";  // the bank that spins fill, which is all that the game shows

    PBModel(const TimeManager& time, TickProvider& ticks, EventDispatcher& eventBus);

    void reset(const Value& vars);                                     // the start-up configuration
    const PBAccountVO* getAccount(std::string_view id = SPINS) const;  // null if there is none

    void updateAccountBalance(std::string_view id, std::int64_t balance);
    void updateAccounts(const Value& records);  // of the reply to a purchase, by their ids
    std::int64_t secondsUntilMended() const;    // of the spins' bank

    Skus getInAppPurchasePricePoints() const override;

private:
    bool updateCoolDown();  // whether anything has changed, of which it tells

    const TimeManager& _time;
    TickProvider& _ticks;
    EventDispatcher& _eventBus;
    std::vector<PBAccountVO> _accounts;
};

}  // namespace client::piggybank

using client::piggybank::PBModel;
