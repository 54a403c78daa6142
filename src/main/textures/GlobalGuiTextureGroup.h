#pragma once
#include "Vocabulary.h"

namespace client::textures {

// The one group that every screen draws its buttons, icons and dialogs from. The texture manager owns it.
class GlobalGuiTextureGroup : public TextureGroup {
public:
    explicit GlobalGuiTextureGroup(TextureManager& manager);
    ~GlobalGuiTextureGroup() override;
};

}  // namespace client::textures
