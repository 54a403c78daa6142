/*
 * Counts delayed calls down and fires each once its delay falls below zero.
 */
#include "zel/tick/TickTimeout.h"

#include <cstddef>

namespace zel::tick {

void TickTimeout::append(TimeoutItem item) {
    if (!_timeoutList) _timeoutList = std::make_shared<Items>();
    _timeoutList->push_back(std::move(item));
}

void TickTimeout::clearTimeOuts() {
    // Emptied rather than dropped, so that a tick under way ends.
    Items ended;
    if (const auto list = std::exchange(_timeoutList, nullptr)) ended.swap(*list);
}

void TickTimeout::tick(double dt) {
    // This copy keeps the list alive when a call ends the owner; clearing empties it, so the loop
    // stops.
    const auto list = _timeoutList;
    if (!list) return;
    for (std::size_t i = 0; i < list->size();) {
        TimeoutItem& item = (*list)[i];
        item.delay -= dt;
        // Exactly 0 still waits: 0.5 with ticks of 0.25 fires on the third.
        if (item.delay >= 0) {
            ++i;
            continue;
        }
        // Taken out first, because erase() invalidates `item`.
        const auto call = std::move(item.call);
        list->erase(list->begin() + static_cast<std::ptrdiff_t>(i));
        call->dispatch();
    }
}

}  // namespace zel::tick
