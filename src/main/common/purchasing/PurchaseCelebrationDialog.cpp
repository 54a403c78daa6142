/*
 * Builds a popup that shows the bought goods with turning rays and closes after 2.2 seconds, or
 * earlier on a click on the rays. initialise creates _rays and lays out pictures and words; it has
 * to run before the first tick, which uses _rays without a check. tick adds up the time in _age,
 * from which both the turn and the end follow.
 */
#include "main/common/purchasing/PurchaseCelebrationDialog.h"

#include "main/Core.h"
#include "main/managers/sound/SFXEngine.h"
#include "vq/sfx/Sounds.h"

namespace client::common::purchasing {

void PurchaseCelebrationDialog::initialise() {
    constexpr double WORDS = 96;  // as far below the goods as their number rises above them
    constexpr double SIZE = 1.4;
    constexpr double FLOOR = 18;  // so much lower, chips stand where the larger coins do
    constexpr double SHADE = 0.78;
    enableDefaultClose();
    setModalAlpha(SHADE);
    _rays = GpuHelper::quad2dFromTexture(themeHelper().globalGuiTextureGroup().getTextureId("common.Rays"));
    _rays->setColor(1, 0.8, 0.35);
    _rays->setTouch(true);
    _rays->signalTouch.add(this, [this](const SwipeEvent& event) {
        if (event.getType() == SwipeEvent::CLICK) close();
    });
    const auto content = create<UIBox>();
    content->setFixedSize(0, 0);  // so that all is placed from the middle of the screen
    content->getContainer()->addChild(_rays);
    const auto show = [&](const char* goods, double size, Point place) {
        const auto picture = themeHelper().picture(goods);
        picture->setScale(size, size);
        picture->setOffset(place.x, place.y);
        content->addChild(picture);
    };
    constexpr const char* CHIPS = "shop.tabPageGems.GemsPile_2";
    // Chips alone stand in the middle at 1.4 times their size. Together with coins they keep size
    // 1 and move to (-110, 18), while the coins take the middle.
    if (_hasChips && !_hasCoins) show(CHIPS, SIZE, {});
    if (_hasChips && _hasCoins) show(CHIPS, 1, {CHIPS_BESIDE_COINS, FLOOR});
    if (_hasCoins) show("shop.tabPageCoins.Coins_3", SIZE, {});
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
    // Worked out from the age, so the speed doesn't hang on the frame rate: one second gives 24
    // degrees, the full 2.2 about 53.
    _rays->setRotation(_age * DEGREES_A_SECOND);
    // A click may have closed the dialog already; isOpen keeps it from being closed again.
    if (_age >= SECONDS && isOpen()) close();
}

}  // namespace client::common::purchasing
