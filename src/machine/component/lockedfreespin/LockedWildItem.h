#pragma once
#include "machine/Forward.h"

namespace machine::component::lockedfreespin {

// One locked wild, in its normal or its special form. It pops as it comes, and at every change.
class LockedWildItem {
public:
    LockedWildItem(MachineTextureGroup& textureGroup, int reel, int row);

    int reel() const { return _reel; }
    int row() const { return _row; }
    const std::shared_ptr<Container2d>& getDisplay() const { return _display; }

    bool isSpecial() const { return _isSpecial; }
    void setSpecial(bool special);
    void tick(double dt);

private:
    void pop();

    int _reel;
    int _row;
    std::shared_ptr<Container2d> _display = create<Container2d>();
    std::shared_ptr<FrameMovie2d> _normal;
    std::shared_ptr<FrameMovie2d> _special;
    std::optional<GameTween> _pop;  // of the scale
    bool _isSpecial = false;
};

}  // namespace machine::component::lockedfreespin
