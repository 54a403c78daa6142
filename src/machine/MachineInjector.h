#pragma once
#include "machine/Forward.h"

namespace machine {

// How commands and mediators, which the application's injector builds, reach the objects of the open machine.
class MachineInjector {
public:
    Injector* injector() const { return _injector; }  // null while no machine is open
    void setInjector(Injector* injector) { _injector = injector; }

    template <class T>
    T* find() const {
        return _injector ? &_injector->getInstance<T>() : nullptr;
    }

private:
    Injector* _injector = nullptr;
};

}  // namespace machine
