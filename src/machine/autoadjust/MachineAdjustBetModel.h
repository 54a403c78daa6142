#pragma once

namespace machine::autoadjust {

// What the player has said to the automatic lowering of his bet.
struct MachineAdjustBetModel {
    bool autoAdjustPrompted = false;  // a given name, which nobody reads
    bool autoAdjustEnabled = false;   // after every turn
};

}  // namespace machine::autoadjust
