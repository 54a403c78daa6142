#include "theme/views/VQBgUIBox.h"

#include "zel/gpustage/s2d/Container2d.h"
#include "zel/gpustage/s2d/Quad2d.h"
#include "zel/gpustage/texture/TextureGroup.h"
#include "zel/helper/GpuHelper.h"

namespace theme::views {

void VQBgUIBox::changeBackground() {
    const auto next = zel::helper::GpuHelper::quad2dFromTexture(_textureGroup->getTextureId("BgB"));
    next->setDimensions(LOBBY_BG_WIDTH, LOBBY_BG_HEIGHT);
    _lobbyFullBg->removeSelf();
    _lobbyFullBg = next;
    _lobbyBgContainer->addChild(_lobbyFullBg);
    draw();
}

}  // namespace theme::views
