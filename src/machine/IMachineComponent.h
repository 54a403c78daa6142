#pragma once
#include "machine/Forward.h"

namespace machine {

// One concern of an open machine. The machine's injector makes it, with what its constructor declares; MachineConfig
// has its row. It lives as long as the machine.
class IMachineComponent : public Object {
public:
    // The player has left: what runs by itself (sounds, timers, tweens, dialogs) ends here. Its listeners are cut right
    // after, and it is not ticked again. May come before the machine has loaded.
    virtual void destroy() {}
};

// A component that advances with the machine's fixed step, in seconds.
class IMachineComponentTickable : public IMachineComponent {
public:
    virtual void tick(double dt) = 0;
};

}  // namespace machine

using machine::IMachineComponent, machine::IMachineComponentTickable;
