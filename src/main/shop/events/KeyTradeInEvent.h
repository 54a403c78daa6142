/*
 * Carries the trade-in offer that the player accepted in KeyPerformTradeInDialog to whoever
 * listens for CONFIRMED.
 */
#pragma once
#include "main/common/purchasing/managers/keys/KeysModel.h"

namespace client::shop::events {

// The player gives keys for coins.
class KeyTradeInEvent : public Event {
public:
    using KeyTradeInVO = common::purchasing::managers::keys::KeyTradeInVO;

    static constexpr EventType<KeyTradeInEvent> CONFIRMED{"KeyTradeInEvent_CONFIRMED"};

    explicit KeyTradeInEvent(const KeyTradeInVO& offer) : Event(CONFIRMED), keyTradeInVO(offer) {}

    // The event's own copy, for the dialog that sends it closes first.
    const KeyTradeInVO keyTradeInVO;
};

}  // namespace client::shop::events
