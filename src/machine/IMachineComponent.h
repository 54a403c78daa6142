#pragma once
#include "machine/Forward.h"

namespace machine {

// One concern of an open machine. The machine's injector makes it, with what its constructor declares. It has a row in
// MachineConfig and one in MachineBase::createComponents(), and lives as long as the machine.
class IMachineComponent : public Object {
public:
    // While the machine loads: its sounds can be asked for, and play once all have come.
    virtual void loadResources(MachineResources& /*resources*/) {}
    // The atlas and the sounds have come. The lines and the symbols' pictures are made right after.
    virtual void initialise() {}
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
