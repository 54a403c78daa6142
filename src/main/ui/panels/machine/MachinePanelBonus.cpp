// The screen goes to a bonus game, and comes back.
#include "bonus/BaseBonusGame.h"
#include "machine/MachineBase.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/app/RtAppMain.h"
#include "main/common/purchasing/managers/MultiXpManager.h"
#include "main/fb/RequestType.h"
#include "main/ui/dialogs/invite/InviteDialogs.h"
#include "main/ui/panels/bonus/BonusPanel.h"
#include "main/ui/panels/hud/HudPanelPersistent.h"
#include "main/ui/panels/machine/MachineLoader.h"
#include "main/ui/panels/machine/MachinePanel.h"
#include "main/ui/panels/machine/hud/MachineHudPanel.h"
#include "zel/gpustage/GpuStage.h"

namespace client::ui::panels::machine {

namespace {

constexpr auto DEAF_AFTER_BONUS = 500ms;  // the game's last tap must not spin

}  // namespace

// The game is built and its result requested as soon as the bonus is won, while startBonusGame
// shows the panel later. If the machine makes no game, no new panel is stored. Forced data is
// emptied as it is read, so it serves a single request.
void MachinePanel::loadBonusGame() {
    auto game = _machine->createBonusGame();
    if (!game) return Log::warn(this, "The machine has no bonus game");
    _bonusPanel = create<BonusPanel>(std::move(game), _machine, _loader->getAssetsRequest(), _pendingBonus);
    _bonusPanel->signalEnded.add(this, &MachinePanel::restoreFromBonus);
    _bonusPanel->requestResult(std::exchange(_forcedBonusData, {}));
}

void MachinePanel::startBonusGame() {
    // Without a game the win stays with the server, which offers it at the next start.
    if (!_bonusPanel) return resumeAfterBonus();
    Core::multiXpManager->pause();
    _machineHud->cancelAutoSpin();
    _machineHud->release();
    _generalTextureGroup->release();
    // The member is emptied before the panel is handed over, so a further start without a new load
    // takes the branch without a game.
    const auto panel = std::exchange(_bonusPanel, nullptr);
    Core::app->showBonus(panel);
    panel->loadBonus();
}

void MachinePanel::restoreFromBonus(bool share, std::int64_t payout) {
    const Hold hold(*this);
    // While free spins are left the pause goes on, and showEndOfFreeSpins ends it.
    if (_machine->getFreeSpinCount() == 0) Core::multiXpManager->restart();
    Core::bonusCrashCookie->clear();
    // The result is read from the bonus panel, so this has to come before killBonus.
    _machine->setBonusResult(Gui::bonus->getResultObject());
    _machine->addBonusPayoutToFreeSpinWinTotal(payout);
    Core::app->killBonus();
    _machineHud->restore();
    _generalTextureGroup->restore();
    show();
    if (Gui::persistentHud) Gui::persistentHud->show();
    Core::gpuStage->ignoreInputFor(DEAF_AFTER_BONUS);
    // Without a dialog the results go on at once, otherwise when the dialog is destroyed.
    const auto sharing = share ? showBonusShare() : nullptr;
    if (!sharing) return resumeAfterBonus();
    sharing->signalDestroyed.add(this, &MachinePanel::resumeAfterBonus);  // also one that failed to open
}

std::shared_ptr<DisplayDialog> MachinePanel::showBonusShare() {
    return Dialog::openInviteAppFriends(RequestType::BONUS_GAME_COINS);
}

void MachinePanel::resumeAfterBonus() {
    if (_destroying) return;
    // The flag is cleared as it is read, so a pending bonus is resumed once and the next return
    // resumes the results.
    std::exchange(_pendingBonus, false) ? _machine->resumePendingBonus() : _machine->resumeResults();
}

}  // namespace client::ui::panels::machine
