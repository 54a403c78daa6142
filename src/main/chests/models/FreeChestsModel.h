#pragma once
#include "main/common/time/TimeManager.h"
#include "platform/Loop.h"

namespace client::chests::models {

// When the free box can be opened again. The server decides that, and its clock counts.
class FreeChestsModel : public Object {
public:
    FreeChestsModel(const TimeManager& time, EventDispatcher& eventBus);

    void update(const Value& freeBoxes);  // `fcs` of the player's boxes
    bool isCollectable() const { return secondsLeft() <= 0; }
    std::int64_t secondsLeft() const { return _nextBakeTime - _time.serverTimeSec(); }

private:
    void secondH();

    const TimeManager& _time;
    EventDispatcher& _eventBus;
    platform::Timer _tracker;
    std::int64_t _nextBakeTime = 0;  // server time
    bool _wasCollectable = false;
};

}  // namespace client::chests::models

using client::chests::models::FreeChestsModel;
