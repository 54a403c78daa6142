#include "main/common/purchasing/PurchaseCelebrationDialog.h"

#include "main/Core.h"
#include "main/managers/sound/SFXEngine.h"
#include "vq/sfx/Sounds.h"

namespace client::common::purchasing {

void PurchaseCelebrationDialog::initialise() {
    constexpr double NUMBER = -105;  // where it has risen to
    constexpr double WORDS = -45;
    constexpr double SIZE = 0.9;
    enableDefaultClose();
    _rays = GpuHelper::quad2dFromTexture(themeHelper().globalGuiTextureGroup().getTextureId("common.Rays"));
    _rays->setColor(1, 0.8, 0.35);
    _rays->setScale(SIZE, SIZE);
    _rays->setPosition(0, NUMBER);
    _rays->setTouch(true);
    _rays->signalTouch.add(this, [this](const SwipeEvent& event) {
        if (event.getType() == SwipeEvent::CLICK) close();
    });
    const auto content = create<UIBox>();
    content->setFixedSize(0, 0);  // so that all is placed from the middle of the screen
    content->getContainer()->addChild(_rays);
    if (_vipPoints > 0) {
        const std::string words = Core::localString->loadNumber("+{number} VIP POINTS", _vipPoints);
        const auto points = themeHelper().text(_textureGroup, words, "VIPPointsEarnt_text");
        points->setOffset(0, WORDS);
        content->addChild(points);
    }
    initialisePopup(content);
    Core::sfxEngine->playQuickSfx(vq::sfx::TrophyArriveS);
}

void PurchaseCelebrationDialog::tick(double dt) {
    constexpr double DEGREES_A_SECOND = 24;
    constexpr double SECONDS = 2.2;
    PopupDialog::tick(dt);
    _age += dt;
    _rays->setRotation(_age * DEGREES_A_SECOND);
    if (_age >= SECONDS && isOpen()) close();
}

}  // namespace client::common::purchasing
