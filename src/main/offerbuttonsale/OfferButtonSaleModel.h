#pragma once
#include "main/common/purchasing/StoreModel.h"
#include "main/common/purchasing/managers/CoinPurchaseManager.h"
#include "main/common/purchasing/managers/gems/GemsModel.h"
#include "main/common/time/TimeManager.h"
#include "platform/Loop.h"

namespace client::offerbuttonsale {

struct OfferButtonOfferVO {
    std::string sku;
    std::string imgId;  // of its picture on the button: "coins_" or "chips_", and its size from 0 to 5
};

// The sale behind the button beside the reels: one product after the other, each for a while. Who has paid before gets
// others than who has not.
class OfferButtonSaleModel : public Object, public common::purchasing::managers::ICoinPricePointProvider {
public:
    OfferButtonSaleModel(const TimeManager& time, const common::purchasing::StoreModel& store, GemsModel& gems,
                         EventDispatcher& eventBus);

    void reset(const Value& vars);  // the start-up configuration

    const OfferButtonOfferVO* getCurrentOffer() const;  // null if nothing is for sale
    Sku getCurrentProduct() const;                      // null with it
    std::int64_t secondsLeft() const;

    CoinPricePoints getCoinPricePoints() const override { return _coinPricePoints; }

private:
    struct Cycle {
        std::vector<std::int64_t> intervalSecs;
        std::vector<OfferButtonOfferVO> offers;
    };

    const Cycle& cycle() const;
    std::size_t offerIndex() const;
    void startNext();
    void secondH();

    const TimeManager& _time;
    const common::purchasing::StoreModel& _store;
    GemsModel& _gems;
    EventDispatcher& _eventBus;
    CoinPricePoints _coinPricePoints;
    Cycle _ofPayingUsers;
    Cycle _ofOthers;
    std::size_t _offerIndex = 0;
    std::size_t _intervalIndex = SIZE_MAX;  // none yet
    std::int64_t _end = 0;                  // of the current offer, in server seconds
    platform::Timer _timer;
};

}  // namespace client::offerbuttonsale

using client::offerbuttonsale::OfferButtonSaleModel;
