#pragma once
#include "machine/Forward.h"

namespace machine::component::background {

// Picks the machine's backdrop for the shape of the screen.
class BackgroundTextureProvider {
public:
    explicit BackgroundTextureProvider(MachineTextureGroup& textureGroup) : _textureGroup(textureGroup) {}

    void initialise();  // once the atlas has loaded; one without a backdrop is an error
    const std::shared_ptr<CoreTexture>& bgTexture() const { return _bgTexture; }

private:
    MachineTextureGroup& _textureGroup;
    std::shared_ptr<CoreTexture> _bgTexture;
};

}  // namespace machine::component::background

using machine::component::background::BackgroundTextureProvider;
