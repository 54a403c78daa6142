/*
 * Sets up the texture group of the interface and clears the global pointer to it when it goes.
 */
#include "main/textures/GlobalGuiTextureGroup.h"

#include "main/Gui.h"
#include "zel/gpustage/texture/TextureManager.h"

namespace client::textures {

GlobalGuiTextureGroup::GlobalGuiTextureGroup(TextureManager& manager)
    : TextureGroup(manager, manager.scale(), "GUI_TextureFileAtlas") {}

GlobalGuiTextureGroup::~GlobalGuiTextureGroup() {
    // Another group may have taken its place, and that pointer must stay.
    if (Gui::guiTextureGroup == this) Gui::guiTextureGroup = nullptr;
}

}  // namespace client::textures
