// One screen is in front: the lobby, a machine, or its bonus game. The lobby is only hidden meanwhile.
#include "MainBase.h"
#include "base/Gate.h"
#include "machine/MachineBase.h"
#include "machine/events/MachineEvent.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/app/AppMain.h"
#include "main/app/events/AppEvent.h"
#include "main/background/IBgUIBox.h"
#include "main/chests/events/ChestsPanelEvent.h"
#include "main/chests/models/ChestsModel.h"
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/common/machines/MachinesModel.h"
#include "main/data/PlayableMachineThemeData.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/stats/SessionStats.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "main/ui/panels/BasePanel.h"
#include "main/ui/panels/bonus/BonusPanel.h"
#include "main/ui/panels/hud/HudPanelPersistent.h"
#include "main/ui/panels/machine/MachinePanel.h"
#include "vq/sfx/Sounds.h"
#include "zel/gpustage/GpuStage.h"

namespace client::app {

using events::AppEvent;

void AppMain::gotoMachineFromLobby(const ThemeData& themeData, bool pendingBonus) {
    if (isMachineOpen()) return;  // a second tile was tapped
    Core::eventBus->dispatchEvent(MachineEvent(MachineEvent::LOAD_START, themeData->getIdName()));
    Core::sessionStats->addMachineOpen(themeData->getId());
    leaveLobby();
    openMachine(themeData, pendingBonus);
}

void AppMain::loadNewMachine(const ThemeData& themeData, bool pendingBonus) {
    leaveLobby();
    killBonus();
    if (_persistentHud) _persistentHud->show();
    if (isMachineOpen()) endScreen(_machine);  // one that was left for the lobby is ending by itself
    setBgVisible(true);
    openMachine(themeData, pendingBonus);
}

void AppMain::openMachine(const ThemeData& themeData, bool pendingBonus) {
    const auto panel = create<MachinePanel>();
    _machine = panel;
    Gui::machine = panel.get();
    Core::injector->getInstance<MachinesModel>().setCurrentMachine(panel.get(), themeData);
    _contentBox->addChild(panel->getUI());
    panel->loadMachine(themeData, pendingBonus);
}

void AppMain::leaveLobby() {
    if (!_lobby || !_lobby->isOpen()) return;
    _lobby->getUI()->remove();
    _lobby->hide();
}

bool AppMain::isMachineOpen() const {
    return Core::injector->getInstance<MachinesModel>().isMachineOpen();
}

std::string AppMain::getCurrentMachineIdName() const {
    return Gui::machine && Gui::machine->getTheme() ? Gui::machine->getTheme()->getIdName() : std::string();
}

// A bonus game comes first, as soon as it is won: whoever left before it would find it only at the next start.
bool AppMain::isBonusDue() const {
    return _bonus || (Gui::machine && Gui::machine->awaitsBonus());
}

bool AppMain::isPlayingOutWin() const {
    const auto machine = MachineBase::open();
    return isBonusDue() || (Gui::machine && Gui::machine->showEndFreeSpin()) ||
           (machine && machine->getFreeSpinCount() > 0);
}

void AppMain::gotoLobby() {
    if (!isMachineOpen() || isBonusDue()) return;
    // Ending a machine holds up the game: the spinner is drawn first.
    Core::mainBase->showSpinner();
    Core::gpuStage->signalNextPostRender.add(this, &AppMain::returnToLobby);
}

void AppMain::returnToLobby() {
    if (Gui::persistentHud) Gui::persistentHud->hideXpBar(true);
    if (!isMachineOpen() || isBonusDue()) return;
    const auto machine = sharedFrom(Gui::machine);
    if (machine->showEndFreeSpin()) return machine->executeSpinProgress();  // their total comes first
    auto& machines = Core::injector->getInstance<MachinesModel>();
    machines.setState(MachinesModel::State::LEAVING);
    machine->getUI()->remove();
    signalReturningToLobby.dispatch();
    machine->slowDestroy();
    if (machines.state() != MachinesModel::State::LEAVING) return;  // a restart, or another machine, came in between
    machines.setCurrentMachine(nullptr);                            // only now: his level-ups name it
    Core::sfxEngine->playQuickSfx(vq::sfx::LobbyMenuSlideClose);    // all other sounds have ended with the machine
    if (_lobby) _lobby->show();
    Core::eventBus->dispatchEvent(AppEvent(AppEvent::APP_BACK_TO_LOBBY));
    if (_lobby) _contentBox->addChild(_lobby->getUI());
    setBgVisible(true);
    Gui::closeFocusFcn = nullptr;
    resize();
}

void AppMain::showBonus(std::shared_ptr<BonusPanel> bonus) {
    Gui::bonus = bonus.get();
    _bonus = std::move(bonus);
    if (_persistentHud) _persistentHud->hide();
    _machine->hide();
    _contentBox->addChild(_bonus->getUI());
}

void AppMain::killBonus() {
    Gui::bonus = nullptr;
    endScreen(_bonus);
}

void AppMain::endScreen(std::shared_ptr<BasePanel>& held) {
    const auto screen = std::exchange(held, nullptr);
    if (!screen) return;
    screen->getUI()->remove();
    screen->destroy();
    base::Gate::keep(screen);  // it may be in a call of its own
}

void AppMain::setBgVisible(bool visible) {
    if (Gui::bgUIObject) Gui::bgUIObject->getUI()->setVisible(visible);
}

void AppMain::processBackButton(const Event& key) {
    if (!Core::dialogEngine) return;
    if (Core::injector->getInstance<ChestTutorialModel>().stagesActive()) {
        // In the lessons the back key closes nothing, and leaves nothing but the lobby.
        if (Core::dialogEngine->isEmpty() && !isMachineOpen()) return;
    } else if (!Core::dialogEngine->isEmpty()) {
        Core::dialogEngine->processDefaultClose();
    } else if (Core::injector->getInstance<ChestsModel>().isTrayOpen) {
        Core::eventBus->dispatchEvent(ChestsPanelEvent(ChestsPanelEvent::ATTEMPT_HIDE));
    } else if (const auto closeFocus = Gui::closeFocusFcn) {
        closeFocus();
    } else if (isMachineOpen()) {
        gotoLobby();
    } else {
        return;
    }
    key.preventDefault();
    key.stopImmediatePropagation();
}

}  // namespace client::app
