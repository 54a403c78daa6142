#pragma once
#include "machine/Forward.h"
#include "zel/gpustage/texture/TextureManager.h"

namespace machine {

// The game's own drawings, as the open machine needs them. It registers itself.
class MachineStaticTexturePool : public TextureGroup {
public:
    explicit MachineStaticTexturePool(TextureManager& manager)
        : TextureGroup(manager, manager.scale(), "Machine_staticTexturePool"), _manager(manager) {}

protected:
    void setUp() override { _manager.addCustomTextureGroup(sharedFrom(this)); }

private:
    TextureManager& _manager;
};

}  // namespace machine
