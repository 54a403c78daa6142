#pragma once
#include "Vocabulary.h"

namespace client::data {
class CollectionUserSymbolProgress;
}

namespace client::prizes::events {

// The player collects the reward of a complete set of prizes.
class CollectUserSymbolEvent : public Event {
public:
    static constexpr EventType<CollectUserSymbolEvent> START{"CollectUserSymbolEvent_START"};

    explicit CollectUserSymbolEvent(std::shared_ptr<data::CollectionUserSymbolProgress> symbol)
        : Event(START), collectionUserSymbolProgress(std::move(symbol)) {}

    const std::shared_ptr<data::CollectionUserSymbolProgress> collectionUserSymbolProgress;
};

}  // namespace client::prizes::events
