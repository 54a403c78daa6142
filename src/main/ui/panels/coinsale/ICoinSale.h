#pragma once
#include "Vocabulary.h"

namespace client::ui::panels::coinsale {

// What a banner needs of a coin sale.
class ICoinSale {
public:
    virtual ~ICoinSale() = default;

    virtual double getTimeRemaining() const = 0;  // milliseconds
    virtual const Value& strings() const = 0;     // `banner.header`, `banner.time`, `dialog.header`

    Signal<> expireSignal;
};

}  // namespace client::ui::panels::coinsale
