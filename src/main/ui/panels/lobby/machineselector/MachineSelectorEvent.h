#pragma once
#include "Vocabulary.h"

namespace client::ui::panels::lobby::machineselector {

// What is asked of the lobby's list of machines, and what came of it.
class MachineSelectorEvent : public Event {
public:
    using Type = EventType<MachineSelectorEvent>;

    static constexpr Type FILTER{"MachineSelectorEvent_FILTER"};  // without a type: the one in force, anew
    static constexpr Type FILTER_CHANGED{"MachineSelectorEvent_FILTER_CHANGED"};
    static constexpr Type FILTER_CHANGE_FAIL{"MachineSelectorEvent_FILTER_CHANGE_FAIL"};  // names the one in force
    static constexpr Type START{"MachineSelectorEvent_START"};                            // the first tiles stand

    explicit MachineSelectorEvent(Type type, std::string_view filter = {}) : Event(type), filterType(filter) {}

    Value fields() const override { return Value::object({{"filterType", filterType}}); }

    const std::string filterType;
};

}  // namespace client::ui::panels::lobby::machineselector
