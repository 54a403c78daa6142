#include "main/common/purchasing/PurchaseCelebrationDialog.h"

#include "main/Core.h"
#include "main/managers/sound/SFXEngine.h"
#include "vq/sfx/Sounds.h"

namespace client::common::purchasing {

void PurchaseCelebrationDialog::initialise() {
    constexpr double NUMBER = -105;  // where it has risen to
    constexpr double WORDS = -45;
    constexpr double WIDTH = 400;
    constexpr double HEIGHT = 200;
    enableDefaultClose();
    _rays = themeHelper().picture("common.Rays", "VIPTierUpDialog_rays");
    _rays->getDisplay()->setColor(1, 0.8, 0.35);
    _rays->getDisplay()->setTouch(true);
    _rays->getDisplay()->signalTouch.add(this, [this](const SwipeEvent& event) {
        if (event.getType() == SwipeEvent::CLICK) close();
    });
    _rays->setOffset(0, NUMBER);
    const auto content = with(create<UIBox>(), {_rays});
    if (_vipPoints > 0) {
        const std::string words = Core::localString->loadNumber("+{number} VIP POINTS", _vipPoints);
        const auto points = themeHelper().text(_textureGroup, words, "VIPPointsEarnt_text");
        points->setOffset(0, WORDS);
        content->addChild(points);
    }
    content->setFixedSize(WIDTH, HEIGHT);
    initialisePopup(content);
    Core::sfxEngine->playQuickSfx(vq::sfx::TrophyArriveS);
}

void PurchaseCelebrationDialog::tick(double dt) {
    constexpr double DEGREES_A_SECOND = 24;
    constexpr double SECONDS = 2.2;
    PopupDialog::tick(dt);
    _age += dt;
    _rays->rotation(_age * DEGREES_A_SECOND);
    if (_age >= SECONDS && isOpen()) close();
}

}  // namespace client::common::purchasing
