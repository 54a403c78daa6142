#pragma once
#include "Vocabulary.h"

namespace client::common::purchasing {

// Credits one kind of goods, once the server has confirmed that they were paid.
class IClientPayoutInterface {
public:
    virtual ~IClientPayoutInterface() = default;
    // The member of the server's reply that it answers for. It is asked to pay only if that is above 0.
    virtual std::string_view getType() const = 0;
    virtual void doPayout(const Value& reply) = 0;
    // For a purchase of an earlier moment: a dialog tells of it, and credits when the player collects.
    virtual void handleDelayedPayout(const Value& reply, Milliseconds transactionTimeMs) = 0;
};

}  // namespace client::common::purchasing

using client::common::purchasing::IClientPayoutInterface;
