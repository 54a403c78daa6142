/*
 * Gives out the event's step as a plain value: its name, or null when there is none.
 */
#include "main/cheststutorial/events/ChestStagedTutorialEvent.h"

#include "main/cheststutorial/enums/ChestTutorialStageTypeEnum.h"

namespace client::cheststutorial::events {

Value ChestStagedTutorialEvent::fields() const {
    return Value::object({{"stage", stage ? Value(stage->name) : Value(nullptr)}});
}

}  // namespace client::cheststutorial::events
