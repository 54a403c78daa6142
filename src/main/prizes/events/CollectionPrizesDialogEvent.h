#pragma once
#include "Vocabulary.h"

namespace client::prizes::events {

// Asks for the dialog of the prize collections.
class CollectionPrizesDialogEvent : public Event {
public:
    static constexpr EventType<CollectionPrizesDialogEvent> OPEN{"CollectionPrizesDialogEvent_OPEN"};

    explicit CollectionPrizesDialogEvent(bool priority = false, std::shared_ptr<PlayableMachineThemeData> machine = {})
        : Event(OPEN), priorityDialog(priority), themeData(std::move(machine)) {}

    Value fields() const override { return Value::object({{"priorityDialog", priorityDialog}}); }

    const bool priorityDialog;
    const std::shared_ptr<PlayableMachineThemeData> themeData;  // the machine to show; may be null
};

}  // namespace client::prizes::events
