/*
 * Looks for a machine's lobby tile in the shared texture group, and answers false while there is
 * no such group.
 */
#include "main/common/machines/MachinesHelpers.h"

#include "main/Gui.h"

namespace client::common::machines {

bool MachinesHelpers::containsValidTexture(const std::string& idName) const {
    return Gui::guiTextureGroup && Gui::guiTextureGroup->getTextureId("machine." + idName + ".LobbyTile", false);
}

}  // namespace client::common::machines
