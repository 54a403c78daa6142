#include "theme/views/VQBgUIBox.h"

namespace theme::views {

void VQBgUIBox::changeBackground() {
    const auto next = GpuHelper::quad2dFromTexture(_textureGroup->getTextureId("BgB"));
    next->setDimensions(LOBBY_BG_WIDTH, LOBBY_BG_HEIGHT);
    _lobbyFullBg->removeSelf();
    _lobbyFullBg = next;
    _lobbyBgContainer->addChild(_lobbyFullBg);
    draw();
}

}  // namespace theme::views
