#pragma once

namespace machine::autoadjust {

// What the player has said to the automatic lowering of his bet.
struct MachineAdjustBetModel {
    bool autoAdjustPrompted = false;
    bool autoAdjustEnabled = false;  // after every turn
};

}  // namespace machine::autoadjust
