/*
 * Carries a visit from the loading screen to play and out again. loadMachine() starts the loader,
 * whose signal leads to createMachine(); the machine's own load signal then leads to
 * machineLoadedH(), which replaces the loading panel with the HUD and places the first bet. The
 * pointers tell how far a visit has come: while it loads there is a loading panel but no HUD, even
 * if _machine is already set, so methods that need a finished machine test _machineHud. Both ways
 * of leaving pass through stopPlaying(), which acts once, and postDestroyCleanup() lets go of the
 * machine.
 */
#include "main/ui/panels/machine/MachinePanel.h"

#include "base/Gate.h"
#include "machine/MachineBase.h"
#include "machine/MachineSymbolList.h"
#include "machine/autoadjust/MachineAdjustBetEvent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/events/MachineEvent.h"
#include "machine/fountain/MachineFountainOverlay.h"
#include "machine/settings/XmlSection.h"
#include "machine/theme/MachineTemplateFactory.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/ads/ShowAdEvent.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/app/RtAppMain.h"
#include "main/chests/Tray.h"
#include "main/cheststutorial/hints.h"
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/common/machines/MachinesModel.h"
#include "main/common/purchasing/managers/MultiXpManager.h"
#include "main/data/CollectionUserProgress.h"
#include "main/data/UserData.h"
#include "main/jackpots/models/JackpotsModel.h"
#include "main/managers/sound/MusicEngine.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/paytable/views/PayTableDialog.h"
#include "main/prizes/PrizeDialogs.h"
#include "main/prizes/PrizesButton.h"
#include "main/quests/GoalsButton.h"
#include "main/stats/MachineStats.h"
#include "main/stats/UserStat.h"
#include "main/ui/dialogs/logo/ILogoLoadingDialog.h"
#include "main/ui/panels/bonus/BonusPanel.h"
#include "main/ui/panels/hud/RightHUDBox.h"
#include "main/ui/panels/machine/InitialBet.h"
#include "main/ui/panels/machine/MachineLoader.h"
#include "main/ui/panels/machine/MachineLoadingPanel.h"
#include "main/ui/panels/machine/hud/MachineHudPanel.h"
#include "main/ui/panels/machine/hud/buttons/MainMachineButton.h"
#include "main/ui/panels/machine/hud/buttons/SpinButton.h"
#include "platform/window/NativeStage.h"
#include "rigwork/Context.h"
#include "zel/gpustage/texture/TextureManager.h"
#include "zel/mobile/ScreenTimeout.h"
#include "zel/test/CohortEngine.h"

namespace client::ui::panels::machine {

namespace {

// A download that is half done shows as 45 percent, and a finished one as 90.
constexpr double DOWNLOAD_SHARE = 0.9;  // of the progress that is shown

void reportVisit(const char* event, Value record, const PlayableMachineThemeData& themeData) {
    record.set("machine_id", themeData.getIdName());
    Core::analyticsManager->logEvent(event, record);
}

// The machine that the start-up opens loads in silence, under the splash.
bool takeBootGame() {
    if (!Core::bootVars["bootGame"].toBool()) return false;
    Core::bootVars.set("bootGame", "");
    return true;
}

}  // namespace

using zel::mobile::ScreenTimeout;

MachinePanel::MachinePanel()
    : BasePanel(create<UIBox>(nullptr, "MachinePanel")),
      _tutorial(Core::injector->getInstance<ChestTutorialModel>()),
      _generalTextureGroup(Core::textureManager->createTextureGroup("MachinePanel_generalTextureGroup")) {}

MachinePanel::~MachinePanel() = default;

void MachinePanel::setUp() {
    std::static_pointer_cast<UIBox>(getUI())->setFillMode();
    _machineBox->setFillMode();
    with(getUI(), {_machineBox, _machineOverlayBox});
}

void MachinePanel::loadMachine(std::shared_ptr<PlayableMachineThemeData> themeData, bool pendingBonus) {
    Dialog::cancelCollectionPrizes();
    _themeData = std::move(themeData);
    _pendingBonus = pendingBonus;
    // A reference into the map, so that the state made on a first visit is stored there and found
    // again by later ones. Level-ups that were not shown yet survive in it.
    auto& kept = Core::machinePanelStates[_themeData->getId()];
    if (!kept) kept = std::make_shared<MachinePanelState>();
    _state = kept;
    ScreenTimeout::keepScreenAwake(AWAKE_WHILE_LOADING);

    getUI()->addChild(Core::injector->getInstance<IThemeHelper>().styled(
        cheststutorial::createHint(ChestTutorialUnStagedLocalHintsEnum::HOME_BUTTON),
        UIObjectIDs::HOME_BUTTON_UNSTAGED_TUTORIAL));
    _machineLoadingPanel = create<MachineLoadingPanel>(_generalTextureGroup, _themeData->getIdName());
    getUI()->addChild(_machineLoadingPanel->getUI());
    // Gui keeps a plain pointer, which endLoadingScreen() must clear before the panel goes.
    Gui::hud = &_machineLoadingPanel->getHUD();
    setLoadProgress(0);
    resizeH();

    _loader = create<MachineLoader>(_themeData);
    // The signal comes only if the package has to be downloaded; otherwise no loading music is
    // played, and the boot flag stays as it is.
    _loader->signalDownloadStarted.add(this, [this] {
        if (!takeBootGame()) _machineLoadingPanel->playLoadingMusic();
    });
    _loader->signalLoaded.add(this, &MachinePanel::createMachine);
    _loader->start();
    reportVisit("machine_launch", Value::object(), *_themeData);
}

void MachinePanel::setLoadProgress(double progress) {
    _machineLoadingPanel->setProgress(progress);
    Core::app->getLoadingDialog()->setProgress(progress);
}

void MachinePanel::createMachine(const XmlSection& configuration) {
    _machine = ::machine::theme::MachineTemplateFactory::getMachine(configuration["Template"].text(), _themeData);
    Core::injector->getInstance<MachinesModel>().setState(MachinesModel::State::READY);
    // The listener and the data are set before load(), whose completion runs machineLoadedH() and
    // with it everything that relies on them.
    _machine->signalLoadComplete.addOnce(this, &MachinePanel::machineLoadedH);
    _machine->setMachineData(_themeData->getRawMachineData(), configuration);
    _machine->load(_loader->getAssetsRequest());
}

void MachinePanel::machineLoadedH() {
    Core::app->setBgVisible(false);
    endLoadingScreen();
    ScreenTimeout::keepScreenAwake(AWAKE_WHILE_SPINNING, true);
    _machine->setCoins(Core::userData->getPlayerData().getCoins());
    // placeFirstBet() picks from these options, so they have to be known before it runs.
    _machine->setTotalBetOptions(_themeData->getTotalBetOptionList(), _themeData->getTotalBetOptionLevelList());
    _machineBox->addChild(_machine->getContainer());
    if (_pendingBonus) loadBonusGame();
    // Corrects the flag before initialise(), placeFirstBet() and the start of the bonus game read
    // it. If loadBonusGame() left no panel, all three treat the visit as an ordinary one.
    _pendingBonus = _bonusPanel != nullptr;  // a machine without a game opens as ever
    _machine->initialise(_pendingBonus);
    createHud();
    listenToMachine();
    placeFirstBet();
    Gui::fountainOverlay->setPrizeScreen(weakFrom(this));

    if (_pendingBonus) {
        startBonusGame();
    } else if (_machine->getFreeSpinCount() == 0) {
        Core::eventBus->dispatchEvent(ads::ShowAdEvent("machine_loaded"));
    }
    Core::machineStats->startMachineSession(_themeData->getId());
    reportVisit("machine_open", Core::machineStats->getMachineLifetimeData(_themeData->getId()), *_themeData);
    Core::app->getLoadingDialog()->close();
    _machine->dispatchLoadComplete();
}

void MachinePanel::createHud() {
    _rightHUDBox = create<panels::hud::RightHUDBox>(_generalTextureGroup, *_machine);
    _rightHUDBox->paytableButtonTappedSignal.add(this, [] { PayTableDialog::openAt(PayTableDialog::PAGE_PAYS); });
    const auto jackpot = Core::injector->getInstance<JackpotsModel>().getJackpotForMachine(_themeData->getIdName());
    _machineHud = create<MachineHudPanel>(*_machine, jackpot, Core::bootVars.has("hide_autospin"));
    _machineHud->signalSpinClicked().add(this, &MachinePanel::hudPanelSpinClickedH);
    _machineHud->signalStopClicked().add(this, &MachinePanel::executeStop);
    // Again a plain pointer; endHud() clears it before the HUD is given up.
    Gui::hud = _machineHud.get();
    with(_machineOverlayBox, {_rightHUDBox, _machineHud});
}

void MachinePanel::placeFirstBet() {
    // Free spins won earlier go on at the bet they were won with, so the choice of an opening bet,
    // its adjustment and the statistic are all skipped.
    if (const int freeSpins = _themeData->getWonFreeSpinCount(); freeSpins != 0) {
        _machine->setTotalBet(_themeData->getWonFreeSpinTotalBet());
        _machine->executePendingFreeSpins(freeSpins, false, !_pendingBonus, _themeData->getLockedWildPositions());
        _machineHud->setFreeSpins(_machine->getFreeSpinCount());
        // slowDestroy() restarts it when the player leaves.
        Core::multiXpManager->pause();
        return;
    }
    const PlayerData& player = Core::userData->getPlayerData();
    // Filled in after the machine has loaded, because the number of lines comes from it. Cohort 0
    // doesn't follow the balance.
    const InitialBet initial{.savedBet = player.getSavedBet(),
                             .balance = player.getCoins()->get(),
                             .lines = _machine->getCurrentLines(),
                             .followsBalance = Core::cohortEngine->getCohort("DefaultBetAlgorithm") != 0,
                             .isAdmin = Core::isAdmin};
    _machine->setTotalBet(initial.determine(_machine->getTotalBetOptions(), Core::bootVars));
    _machine->autoAdjustBet();
    Core::recordUserStat(UserStat::TYPE_OPEN_MACHINE);
}

void MachinePanel::tick(double dt) {
    if (_machineLoadingPanel) {
        // The loader is made in the same call as the loading panel, so it needs no test here.
        // There is no progress during the inspection, nor after the download while the machine is
        // unpacked and built; the dots run then.
        if (const auto progress = _loader->getDownloadProgress()) {
            setLoadProgress(DOWNLOAD_SHARE * *progress);
        } else {
            _machineLoadingPanel->startLoadTextAnimation();
        }
        _machineLoadingPanel->tick(dt);
    }
    // Comes after the loading part, which goes on regardless. While a bonus game is open, the
    // machine and its HUD stand still.
    if (_destroying || (Gui::bonus && Gui::bonus->isOpen())) return;
    const Hold hold(*this);
    if (_machine) _machine->tick(dt);
    // Tested after the machine's tick, since a callback in there may have built the HUD or ended
    // it. Where there is a HUD there is also a machine, so the calls below need no test of their
    // own.
    if (!_machineHud) return;
    // Worked out anew each frame, so code that changes one of the conditions doesn't have to tell
    // the button.
    _machineHud->getMainMachineButton().spinButton().setEnabled(isSpinOffered());
    _rightHUDBox->tick(dt);
    _machineHud->tick(dt);
}

// Uses _machine untested and may therefore be called only while the HUD exists.
bool MachinePanel::isSpinOffered() const {
    // The prize holds the next spin, though its announcement already lets touches through: they stop its reel.
    const bool isPrizeDue = !_machine->isTurnComplete() && _machine->getSpinResultComponent().hasCollectionPrize();
    return _mainMachineButtonClickable && !isPrizeDue && _machine->getFreeSpinCount() == 0 &&
           !_tutorial.leadsAwayFromSpin();
}

void MachinePanel::resizeH() {
    _machineOverlayBox->setFixedSize(Core::screenWidth, Core::screenHeight);
    if (_machineLoadingPanel) _machineLoadingPanel->resizeH();
    // Up to here a visit that is still loading is served; a machine without its HUD is not
    // resized.
    if (!_machineHud) return;
    _machine->resizeH();
    _rightHUDBox->resizeH();
    _machineHud->resizeH();
}

std::shared_ptr<CoreTexture> MachinePanel::getStaticSymbolTexture(int symbolId) const {
    // The HUD stands for a finished load: _machine alone may be set before its symbols can be
    // asked for. An unknown id gives no texture either.
    const MachineSymbol* symbol = _machineHud ? _machine->getSymbolList().getMachineSymbolById(symbolId) : nullptr;
    return symbol ? symbol->getStatic() : nullptr;
}

std::optional<Point> MachinePanel::getPrizePoint(int /*machineId*/) const {
    return prizes::PrizesButton::point();
}

void MachinePanel::triggerPrizeBurst(int /*machineId*/) {
    prizes::PrizesButton::burst();
}

std::optional<Point> MachinePanel::getAwardedBoxPoint() const {
    return chests::Tray::awardedBoxPoint();
}

std::optional<Point> MachinePanel::getCardButtonPoint() const {
    return quests::GoalsButton::point();
}

double MachinePanel::getMachineScale() const {
    return _machineHud ? _machine->getScale() : 1;
}

// Leaves for the lobby. The sights and sounds end at once, but a machine that was in play is kept
// until it reports that its destruction is complete, and machineDestroyCompleteH() does the rest.
// A second call does nothing.
void MachinePanel::slowDestroy() {
    using ::machine::autoadjust::MachineAdjustBetEvent;
    if (_destroying) return;
    const Hold hold(*this);
    ScreenTimeout::keepScreenAwake(AWAKE_AT_REST, true);
    reportVisit("machine_close", Core::machineStats->getMachineSessionData(_themeData->getId()), *_themeData);
    Core::eventBus->dispatchEvent(MachineAdjustBetEvent(MachineAdjustBetEvent::AUTO_ADJUST_ALLOW_USER_PROMPT));
    Log::debug(this, "destroy doublexp restart");
    Core::multiXpManager->restart();
    if (_machineHud) {
        // What the last turn still owes is dealt with first, while the HUD and the machine are
        // there.
        processPostTurnCycle();
        Core::context->detain(*this);  // the next machine may take its place before the reply has come
        // Has to be connected before stopPlaying(), which calls the machine's destroy() and could
        // set the signal off immediately.
        _machine->signalDestroyComplete.addOnce(this, &MachinePanel::machineDestroyCompleteH);
    } else {
        takeOverLevelUps();  // he leaves while it loads
        if (!_state->levelUpList.empty()) showLevelUps();
    }
    stopPlaying();
    hide();
}

// Ends the visit without waiting for a reply. After slowDestroy() the call to stopPlaying()
// returns at once, and only the cleanup and the two announcements are left to do.
void MachinePanel::destroy() {
    const Hold hold(*this);
    stopPlaying();
    postDestroyCleanup();
    signalClearMachine.dispatch();
    Core::eventBus->dispatchEvent(MachineEvent(MachineEvent::CLEARED));
}

// All that is seen, heard or timed ends here; only the machine may still wait for a reply.
void MachinePanel::stopPlaying() {
    // The flag is set before anything is torn down, so a call that comes back here on the way
    // finds it set and returns.
    if (std::exchange(_destroying, true)) return;
    // Goes first, so that no late signalLoaded builds a machine on a screen that is being taken
    // apart. The loader is used untested: loadMachine() must have run before the panel is left.
    _loader->cancel();
    _bonusPanel = nullptr;
    resumeBackgroundDownloads();
    creditPendingXp();
    Core::stage->signalEveryPointer.removeOwner(*this);
    if (_machineLoadingPanel) endLoadingScreen();
    // The HUD goes before the machine, because it draws on it.
    if (_machineHud) endHud();
    _machineBox->removeChildren();
    if (_machine) _machine->destroy();
    // The loading panel and the right HUD box were built with this group, so it is given up only
    // after both.
    _generalTextureGroup->destroy();
    Core::sfxEngine->stop();
    Core::musicEngine->stop();
}

void MachinePanel::endLoadingScreen() {
    // Clears the pointer only if it is still this panel's own, so that a HUD installed by someone
    // else in the meantime stays.
    if (Gui::hud == &_machineLoadingPanel->getHUD()) Gui::hud = nullptr;
    // The member is emptied before destroy() runs, so tick() and resizeH() can't reach a panel
    // that is ending.
    std::exchange(_machineLoadingPanel, nullptr)->destroy();
}

void MachinePanel::endHud() {
    if (Gui::hud == _machineHud.get()) Gui::hud = nullptr;
    _machineHud->destroy();
    _machineOverlayBox->removeChildren();
    // One of their buttons may be the caller.
    base::Gate::keep(std::exchange(_machineHud, nullptr));
    base::Gate::keep(std::exchange(_rightHUDBox, nullptr));
}

void MachinePanel::machineDestroyCompleteH() {
    // The cleanup releases what slowDestroy() detained, which may be the last thing keeping this
    // panel, and a member is still used after it.
    const Hold hold(*this);
    if (!_state->levelUpList.empty()) showLevelUps();  // those of a reply that came after he had left
    postDestroyCleanup();
    // Comes last: whoever hears it gets no machine from getMachine() any more.
    signalDestroyComplete.dispatch();
}

void MachinePanel::postDestroyCleanup() {
    Core::collectionUserProgress->awardAllPendingPrizes();
    // The machine's own signal may have led here, so it is handed to the gate and not dropped in
    // the middle of its call. There may be none, if the player left early or the cleanup has
    // already run.
    if (_machine) base::Gate::keep(std::exchange(_machine, nullptr));
    Core::context->release(*this);
}

}  // namespace client::ui::panels::machine
