#include "theme/views/VQBgUIBox.h"

#include "main/Core.h"

namespace theme::views {

void VQBgUIBox::changeBackground() {
    const auto next = GpuHelper::quad2dFromTexture(_textureGroup->getTextureId("BgB"));
    next->setDimensions(LOBBY_BG_WIDTH, LOBBY_BG_HEIGHT);
    _lobbyFullBg->removeSelf();
    _lobbyFullBg = next;
    _lobbyBgContainer->addChild(_lobbyFullBg);
    _isCalm = true;
    draw();
}

// The calmer room may lose some of its width, so that a tablet too shows its curtains.
void VQBgUIBox::draw() {
    constexpr double NARROWEST = 0.78;
    AbstractBgUIBox::draw();
    if (!_isCalm) return;
    const double scale = _lobbyBgContainer->getScaleY();
    _lobbyBgContainer->setScale(std::max(Core::screenWidth / LOBBY_BG_WIDTH, NARROWEST * scale), scale);
}

}  // namespace theme::views
