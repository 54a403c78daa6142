#pragma once
#include "machine/Forward.h"

namespace rigwork {
class EventCommandMap;
}

namespace machine {

// The wiring of one machine: a child of the application's injector with a row for each of its parts, and the commands
// that answer only while it is open.
class MachineConfig {
public:
    MachineConfig(MachineBase& machine, XmlMachineSettings& xml, MachineStaticTexturePool& staticTextures,
                  MachineResources& resources);
    ~MachineConfig() { destroy(); }

    Injector& injector() const { return *_injector; }

    void configure();
    // The application forgets the machine at once. Its parts end with this object, since one may still be running.
    void destroy();

private:
    void mapReels();
    void mapWins();
    void mapFeatures();

    const XmlMachineSettings& _xml;
    MachineInjector& _holder;
    rigwork::EventCommandMap& _commands;
    const std::unique_ptr<Injector> _injector;
};

}  // namespace machine
