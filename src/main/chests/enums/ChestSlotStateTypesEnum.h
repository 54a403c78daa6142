#pragma once

namespace client::chests::enums {

enum class ChestSlotStateTypesEnum {
    NONE,  // not looked at since the last parse
    EMPTY,
    LOCKED,    // its unlock has not started
    OPEN_NOW,  // it unlocks, and gems would open it at once
    OPEN,      // ready
};

}  // namespace client::chests::enums

using client::chests::enums::ChestSlotStateTypesEnum;
