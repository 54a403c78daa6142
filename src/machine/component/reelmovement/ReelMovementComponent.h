#pragma once
#include "machine/IMachineComponent.h"

namespace machine::component::reelmovement {

// The place from which reels and backdrop would be swayed together (IReelMovement). No machine sways them.
class ReelMovementComponent : public IMachineComponent {};

}  // namespace machine::component::reelmovement
