#pragma once
#include "Vocabulary.h"

namespace client::common::offerack {

// A reward that the server has granted, and lists until the player has seen it.
struct OfferAckVO {
    enum State { CREATED, QUEUED_FOR_DISPLAY_TO_USER, DISPLAYED_TO_USER };

    OfferAckVO(const Value& record, bool isAwardedInSession);

    bool isVideo() const;

    const std::string dateString;
    const int typeId;
    const std::string description;
    const std::int64_t coinValue;
    const std::string txnId;
    const bool awardedInSession;  // his balance here lacks the coins still
    State state = CREATED;
    bool isAcknowledging = false;  // the server is being told that he has seen it
};

using OfferAck = std::shared_ptr<OfferAckVO>;
using OfferAcks = std::vector<OfferAck>;

}  // namespace client::common::offerack

using client::common::offerack::OfferAck, client::common::offerack::OfferAcks;
