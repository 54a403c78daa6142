#pragma once
#include "zel/gpustage/texture/TextureGroup.h"

namespace client::textures {

// The one group that every screen draws its buttons, icons and dialogs from. The texture manager owns it.
class GlobalGuiTextureGroup : public zel::gpustage::texture::TextureGroup {
public:
    explicit GlobalGuiTextureGroup(zel::gpustage::texture::TextureManager& manager);
    ~GlobalGuiTextureGroup() override;
};

}  // namespace client::textures
