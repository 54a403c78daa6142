#pragma once
#include "Vocabulary.h"

namespace client::data {
class CollectionUserMachineProgress;
}

namespace client::prizes::events {

// Every set of a machine's tier has been collected, and the tier's own reward is due.
class TierRewardEvent : public Event {
public:
    static constexpr EventType<TierRewardEvent> COMPLETE{"TierRewardEvent_COMPLETE"};

    explicit TierRewardEvent(std::shared_ptr<data::CollectionUserMachineProgress> progress)
        : Event(COMPLETE), machineProgress(std::move(progress)) {}

    const std::shared_ptr<data::CollectionUserMachineProgress> machineProgress;
};

}  // namespace client::prizes::events
