#pragma once
#include "main/common/purchasing/IClientPayoutInterface.h"

namespace client::common::purchasing::managers {

// What is told of goods that were paid for a while ago.
struct DelayedGoods {
    const char* days;   // the text for days; those for hours, minutes and seconds differ in that word alone
    const char* token;  // in it, for the amount; empty if none is told
    const char* button;
};

// Pays out what can be counted: coins, gems, keys.
class AmountPayout : public IClientPayoutInterface {
public:
    // `credit` is given the amount, and the place on the screen from where it comes.
    using Credit = void (*)(std::int64_t amount, Point from);

    // `aside` keeps its number clear of that of coins in the same purchase.
    AmountPayout(std::string_view type, const DelayedGoods& delayed, Credit credit, double aside = 0)
        : _type(type), _delayed(delayed), _credit(credit), _aside(aside) {}

    std::string_view getType() const override { return _type; }
    void doPayout(const Value& reply) override;
    void handleDelayedPayout(const Value& reply, Milliseconds transactionTimeMs) override;

    static std::shared_ptr<AmountPayout> ofCoins();
    static std::shared_ptr<AmountPayout> ofGems();
    static std::shared_ptr<AmountPayout> ofKeys();

private:
    const std::string_view _type;
    const DelayedGoods _delayed;
    const Credit _credit;
    const double _aside;
};

}  // namespace client::common::purchasing::managers
