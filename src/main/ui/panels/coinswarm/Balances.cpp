/*
 * Reads and changes the current player's coins, gems and XP through the global user data, and
 * gives flying rewards a point to fly to, with a fallback where the HUD or the player is absent.
 */
#include "main/ui/panels/coinswarm/Balances.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/data/PlayerData.h"
#include "main/data/UserData.h"
#include "main/ui/panels/hud/IHudPanel.h"
#include "zel/data/RangeNumber.h"

namespace client::ui::panels::coinswarm {

Point Balances::coinTarget() {
    // Without a HUD there is no coin icon, so coins leave by the bottom edge instead.
    return Gui::hud ? Gui::hud->getCoinIconPoint() : bottomCentre();
}

Point Balances::bottomCentre() {
    return {Core::screenWidth / 2, Core::screenHeight};
}

bool Balances::exist() {
    return Core::userData != nullptr;
}

double Balances::coins() {
    return exist() ? Core::userData->getPlayerData().getCoins()->get() : 0;
}

void Balances::addCoins(std::int64_t amount) {
    if (exist()) Core::userData->getPlayerData().getCoins()->add(static_cast<double>(amount));
}

void Balances::addGems(std::int64_t amount) {
    if (exist()) Core::userData->getPlayerData().getGems()->add(static_cast<double>(amount));
}

void Balances::addXp(std::int64_t amount) {
    if (exist()) Core::userData->getPlayerData().getXp()->add(static_cast<double>(amount));
}

}  // namespace client::ui::panels::coinswarm
