/*
 * Shows the free box, the gems and the coins side by side and makes their icons the goal of flying
 * coins and gems. The call to initialise() must come first, as it makes the children that the
 * other methods use. After that one tick from the provider drives all three fields, while
 * takeSwarms() and releaseSwarms() set and clear the goals in the global swarm panel.
 */
#include "main/shop/views/balancebar/BalanceBar.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/data/PlayerData.h"
#include "main/data/UserData.h"
#include "main/ui/panels/coinswarm/IconSwarmPanel.h"

namespace client::shop::views::balancebar {

namespace {

constexpr BalanceField::Look GEMS{"shop.Gem", UIObjectIDs::SHOPDIALOG_BALANCEBAR_GEM,
                                  UIObjectIDs::SHOPDIALOG_BALANCEBAR_GEM_CONTAINER_BG,
                                  TextStyleIDs::SHOPDIALOG_BALANCEBAR_GEM_BALANCE};
constexpr BalanceField::Look COINS{"shop.Coin", UIObjectIDs::SHOPDIALOG_BALANCEBAR_COIN,
                                   UIObjectIDs::SHOPDIALOG_BALANCEBAR_COIN_CONTAINER_BG,
                                   TextStyleIDs::SHOPDIALOG_BALANCEBAR_COIN_BALANCE};

}  // namespace

void BalanceBar::initialise(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup) {
    const data::PlayerData& player = Core::userData->getPlayerData();
    _background = theme.picture("shop.balancebar.BackGround");
    _freeBox = theme.styled(create<FreeBoxField>(theme, textureGroup, _freeBoxModel, _eventBus),
                            UIObjectIDs::SHOPDIALOG_BALANCEBAR_CHEST_CONTAINER_BG);
    _gems = theme.styled(create<BalanceField>(theme, textureGroup, player.getGems(), GEMS), GEMS.boxId);
    _coins = theme.styled(create<BalanceField>(theme, textureGroup, player.getCoins(), COINS), COINS.boxId);
    // The background comes first, so that the fields lie over it.
    with(sharedFrom(this), {_background, _freeBox, _gems, _coins});
    _ticks.tickSignal.add(this, &BalanceBar::tick);  // also under the dialog that tells what was bought
}

void BalanceBar::setWidth(double width) {
    // The bar and its background are sized together; the fields keep the sizes that their styles
    // gave them.
    setFixedSize(width, HEIGHT);
    _background->setFixedSize(width, HEIGHT);
}

void BalanceBar::tick(double dt) {
    _freeBox->tick(dt);
    _gems->tick(dt);
    _coins->tick(dt);
}

void BalanceBar::takeSwarms() {
    // Takes the places of the icons as they are now. If the bar moves later, this has to be called
    // again, or the swarms fly to the old place.
    Gui::iconSwarm->coinSwarmPoint = _coins->iconPlace();
    Gui::iconSwarm->gemSwarmPoint = _gems->iconPlace();
}

void BalanceBar::releaseSwarms() {
    // The panel may already be gone at this point, and then there is nothing to clear.
    if (!Gui::iconSwarm) return;
    Gui::iconSwarm->coinSwarmPoint.reset();
    Gui::iconSwarm->gemSwarmPoint.reset();
}

}  // namespace client::shop::views::balancebar
