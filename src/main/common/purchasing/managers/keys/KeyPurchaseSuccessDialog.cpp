/*
 * Builds a dialog that shows a key ring with a burst of rays and the number of keys, and moves the
 * rays on at every tick. initialise has to run before tick, which uses _burst without a check.
 */
#include "main/common/purchasing/managers/keys/KeyPurchaseSuccessDialog.h"

#include "main/Core.h"

namespace client::common::purchasing::managers::keys {

void KeyPurchaseSuccessDialog::initialise() {
    constexpr double RAYS = 0.55;  // clear of the words
    const auto ring = themeHelper().picture("shop.tabPageExtras.KeyRing");
    _burst = create<ui::components::StarBurstAnimation>(*_textureGroup, false, false);
    _burst->setScale(RAYS, RAYS);
    // Half the ring's size is its middle: a ring of 100 by 80 puts the burst at 50, 40.
    _burst->setPosition(ring->getWidth() / 2, ring->getHeight() / 2);
    const auto reward = create<UIBox>();
    reward->getContainer()->addChild(_burst);
    reward->addChild(ring);
    // The 64-bit amount is passed as a double, which is exact up to 2^53.
    const std::string keys =
        Core::localString->loadNumber("{keysAmount} keys", static_cast<double>(_keysAmount), false, "{keysAmount}");
    initialiseChrome(column(
        8, {text(local("You've got"), 22), reward, text(keys, 22), space(7), mainButton(local("OK"), closing())}));
    _burst->fadeIn();
}

void KeyPurchaseSuccessDialog::tick(double dt) {
    ChromeUIDialog::tick(dt);
    _burst->tick(dt);
}

}  // namespace client::common::purchasing::managers::keys
