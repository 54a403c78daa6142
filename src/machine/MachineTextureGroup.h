#pragma once
#include "machine/Forward.h"

namespace machine {

// The atlas of the open machine's package, and what its components draw at run time. Its maker registers it.
class MachineTextureGroup : public TextureGroup {
public:
    MachineTextureGroup(TextureManager& manager, double scale)
        : TextureGroup(manager, scale, "Machine_TextureFileAtlas") {}

    Texture findTexture(const std::string& id) const { return getTextureId(id, false); }  // null where it has none
};

}  // namespace machine
