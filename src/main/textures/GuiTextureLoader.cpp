#include "main/textures/GuiTextureLoader.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/textures/GlobalGuiTextureGroup.h"
#include "zel/gpustage/texture/TextureManager.h"

namespace client::textures {

namespace {

std::shared_ptr<TextureLoader::Group> guiTextureGroup() {
    if (!Gui::guiTextureGroup) {
        const auto made = create<GlobalGuiTextureGroup>(*Core::textureManager);
        Core::textureManager->addCustomTextureGroup(made);
        Gui::guiTextureGroup = made.get();
    }
    return sharedFrom(Gui::guiTextureGroup);
}

}  // namespace

// Always compared with their archives: an update of the program brings new ones.
GuiTextureLoader::GuiTextureLoader() : TextureLoader(guiTextureGroup(), false, *Core::fileManager) {}

}  // namespace client::textures
