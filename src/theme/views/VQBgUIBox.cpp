#include "theme/views/VQBgUIBox.h"

#include "main/Core.h"

namespace theme::views {

std::shared_ptr<Quad2d> VQBgUIBox::addPicture(const char* id) {
    auto picture = GpuHelper::quad2dFromTexture(_textureGroup->getTextureId(id));
    _lobbyBgContainer->addChild(picture);
    return picture;
}

void VQBgUIBox::changeBackground() {
    _lobbyFullBg->removeSelf();
    _lobbyFullBg = addPicture("BgB");
    _lobbyFullBg->setDimensions(LOBBY_BG_WIDTH, LOBBY_BG_HEIGHT);
    _leftCurtain = addPicture("BgCurtainLeft");
    _rightCurtain = addPicture("BgCurtainRight");
    draw();
}

// A screen that is too narrow for the room still shows both curtains, though less of them: its tiles need the width.
void VQBgUIBox::draw() {
    constexpr double FOLLOWING = 0.78;  // of the way that the screen's edge has moved inwards
    AbstractBgUIBox::draw();
    if (!_leftCurtain) return;
    const double hidden = (LOBBY_BG_WIDTH - Core::screenWidth / _lobbyBgContainer->getScaleX()) / 2;
    _leftCurtain->setX(FOLLOWING * hidden);
    _rightCurtain->setX(LOBBY_BG_WIDTH - FOLLOWING * hidden);
}

}  // namespace theme::views
