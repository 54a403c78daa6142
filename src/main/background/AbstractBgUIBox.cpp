/*
 * Builds a picture in a container in a box, and scales it to cover the screen on each resize.
 * init() makes the parts and ends with the first draw(); every later draw() only sets size, scale
 * and place anew.
 */
#include "main/background/AbstractBgUIBox.h"

#include "main/Core.h"

namespace client::background {

void AbstractBgUIBox::init(TextureGroup& preloadTextureGroup, TextureGroup& textureGroup) {
    _textureGroup = &textureGroup;
    _lobbyFullBg = GpuHelper::quad2dFromTexture(preloadTextureGroup.getTextureId("BgA"));
    _lobbyFullBg->setBlending(false);  // nothing lies behind it
    LOBBY_BG_WIDTH = _lobbyFullBg->getWidth();
    LOBBY_BG_HEIGHT = _lobbyFullBg->getHeight();
    _lobbyBgContainer = create<Container2d>();
    _lobbyBgContainer->addChild(_lobbyFullBg);
    // With the pivot in the middle the scale grows the picture evenly to all sides.
    _lobbyBgContainer->setPivot(LOBBY_BG_WIDTH / 2, LOBBY_BG_HEIGHT / 2);
    _lobbyBgBox = create<UIBox>(_lobbyBgContainer);
    _lobbyBgBox->setIgnoreSize();
    addChild(_lobbyBgBox);
    _initialised = true;
    draw();
}

void AbstractBgUIBox::draw() {
    // A resize may come before init(), when there is no container yet and the picture's size is
    // still zero.
    if (!_initialised) return;
    setFixedSize(Core::screenWidth, Core::screenHeight);
    // The larger ratio leaves no edge bare: a picture of 1000 by 500 on a screen of 1200 by 900
    // takes 1.8, not 1.2, and juts out at the sides.
    const double scale = std::max(Core::screenWidth / LOBBY_BG_WIDTH, Core::screenHeight / LOBBY_BG_HEIGHT);
    _lobbyBgContainer->setScale(scale, scale);
    _lobbyBgBox->attachCenterV();
}

void AbstractBgUIBox::destroy() {
    removeChildren();
    MediatedUIBox::destroy();
}

std::shared_ptr<UIObject> AbstractBgUIBox::getUI() {
    return sharedFrom(this);
}

}  // namespace client::background
