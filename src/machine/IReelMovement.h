#pragma once

namespace machine {

// What shifts along with a reel.
class IReelMovement {
public:
    virtual ~IReelMovement() = default;

    virtual void applyReelMovement(int reelId, double x, double y) = 0;
};

}  // namespace machine
