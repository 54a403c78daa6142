/*
 * Builds a slot machine from server data and theme files, wires its components together and takes
 * it down again. load() makes the components through the injector and asks for their resources;
 * when these have arrived, preloadComplete() builds reels, lines and buttons, connects the
 * component signals and announces the machine. initialise() then starts the reels, picks the bet
 * and lets tick() run. The flags _isLoaded, _isInitialised and _isDestroyed decide what a call may
 * still do. Since a listener or component may destroy the machine in mid-call, preloadComplete()
 * and tick() test _isDestroyed again after calling out.
 */
#include "machine/MachineBase.h"

#include "base/Gate.h"
#include "base/Random.h"
#include "machine/ComponentManager.h"
#include "machine/MachineConfig.h"
#include "machine/MachineLine.h"
#include "machine/MachineLineList.h"
#include "machine/MachineReel.h"
#include "machine/MachineResources.h"
#include "machine/MachineSounds.h"
#include "machine/MachineStaticTexturePool.h"
#include "machine/MachineSymbolList.h"
#include "machine/MachineTextureGroup.h"
#include "machine/Turn.h"
#include "machine/component/announcement/AnnounceComponent.h"
#include "machine/component/anticipation/AnticipationManagerComponent.h"
#include "machine/component/background/BackgroundComponent.h"
#include "machine/component/bonus/BonusComponent.h"
#include "machine/component/display/DisplayComponent.h"
#include "machine/component/expandingsymbol/ExpandingSymbolComponent.h"
#include "machine/component/fiverow/FiveRowComponent.h"
#include "machine/component/foreground/ForegroundComponent.h"
#include "machine/component/freespins/IFreeSpinsComponent.h"
#include "machine/component/highlimit/HighLimitComponent.h"
#include "machine/component/linecycle/LineCycleComponent.h"
#include "machine/component/lockedfreespin/LockedFreeSpinComponent.h"
#include "machine/component/machineinnerhud/MachineInnerHudComponent.h"
#include "machine/component/mystery/MysteryComponent.h"
#include "machine/component/playsymbolsonreelstop/PlaySymbolsOnReelStopComponent.h"
#include "machine/component/prize/PrizeComponent.h"
#include "machine/component/questPrizeDispense/QuestPrizeDispenseComponent.h"
#include "machine/component/reelforeground/ReelForegroundComponent.h"
#include "machine/component/reelmovement/ReelMovementComponent.h"
#include "machine/component/reels/ReelsComponent.h"
#include "machine/component/reelsInputCatcher/ReelsInputCatcherComponent.h"
#include "machine/component/respin/RespinComponent.h"
#include "machine/component/spinmusic/ISpinMusicComponent.h"
#include "machine/component/spinrequest/SpinRequestComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/component/symbolhighlight/ISymbolHighlightComponent.h"
#include "machine/component/symbolsfx/SymbolSfxComponent.h"
#include "machine/component/templatevariable/TemplateVariableComponent.h"
#include "machine/component/themefeature/IThemeFeatureComponent.h"
#include "machine/component/winsfx/WinSfxComponent.h"
#include "machine/events/MachineEvent.h"
#include "machine/fountain/MachineFountainOverlay.h"
#include "machine/models/FreeSpinsModel.h"
#include "machine/models/MachineModel.h"
#include "machine/models/WinAmountDisplayNumber.h"
#include "machine/settings/MachineSettings.h"
#include "machine/settings/XmlMachineSettings.h"
#include "machine/styler/MachineAutoStyler.h"
#include "machine/theme/LineButton.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/benefit/BenefitDialogEvent.h"
#include "main/common/machines/MachinesModel.h"
#include "main/common/spins/SpinEvent.h"
#include "main/data/PlayerData.h"
#include "main/data/Record.h"
#include "main/data/UserData.h"
#include "main/managers/sound/MusicEngine.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/paytable/views/PayTableDialog.h"
#include "main/ui/dialogs/spinwin/FireworkManager.h"
#include "main/ui/panels/hud/HudPanelPersistent.h"
#include "main/ui/panels/machine/MachinePanel.h"
#include "main/ui/panels/machine/hud/MachineHudPanel.h"
#include "main/ui/panels/machine/hud/betselector/BetSelectorPanel.h"
#include "main/ui/panels/machine/hud/buttons/MainMachineButton.h"
#include "vq/sfx/Sounds.h"
#include "zel/cache/request/ResourceCacheRequest.h"
#include "zel/debug/DebugRegister.h"
#include "zel/debug/Debugger.h"
#include "zel/gpustage/texture/TextureManager.h"

namespace machine {

namespace {

// A call that is still under way tells the screen nothing more.
void silence(ISlotMachine& m) {
    const auto removeAll = [](auto&... signals) { (signals.removeAll(), ...); };
    removeAll(m.signalTurnStarted, m.signalStartSpinRequest, m.signalStopEnable, m.signalSpinStarted,
              m.signalResultProcessed, m.signalStopDisable, m.signalReelSpinComplete, m.signalLevelup,
              m.signalGotBonusGame, m.signalStartBonusGame, m.signalGotFreeSpins, m.signalGotFreeSpin,
              m.signalUseFreeSpin, m.signalFiveInARow, m.signalTakeWinStarted, m.signalTurnCycleComplete,
              m.signalPending, m.signalUpdateBet);
}

}  // namespace

// Settings, sounds and turn exist from the start, so they can be referred to before load(). The
// texture manager must already be there, since both texture owners are built from it.
MachineBase::MachineBase(std::shared_ptr<PlayableMachineThemeData> themeData)
    : _themeData(std::move(themeData)),
      _machineSettings(std::make_unique<MachineSettings>()),
      _xmlSettings(std::make_unique<XmlMachineSettings>()),
      _sounds(std::make_unique<MachineSounds>()),
      _turn(std::make_unique<Turn>()),
      _staticTexturePool(create<MachineStaticTexturePool>(*Core::textureManager)),
      _machineTextureGroup(create<MachineTextureGroup>(*Core::textureManager, Core::textureManager->scale())) {}

// Defaulted here and not in the header, because the unique_ptr members need the full types to
// delete what they own.
MachineBase::~MachineBase() = default;

void MachineBase::setUp() {
    zel::debug::Debugger::instance().setRegister("MachineInfo", "Current machine: " + _themeData->getIdName());
    Core::textureManager->addCustomTextureGroup(_machineTextureGroup);
    Core::eventBus->add(SpinEvent::SPIN_CANCELLED, this, [this] { _turn->isSpinCancelled = true; });
    if (Gui::persistentHud) Gui::persistentHud->showXpBar(true);
}

// Gives null without current theme data, without a machine object, while that machine is still
// loading, and once it is destroyed.
std::shared_ptr<MachineBase> MachineBase::open() {
    const auto& machines = Core::injector->getInstance<MachinesModel>();
    const auto machine = machines.currentPlayableThemeData() ? machines.currentMachine()->getMachine() : nullptr;
    return machine && machine->isLoaded() && !machine->_isDestroyed ? machine : nullptr;
}

void MachineBase::setMachineSettings(MachineSettings settings) {
    *_machineSettings = std::move(settings);
}

// Must come before load(), which reads maxLines from the data and hands the settings to
// MachineConfig. The settings are assigned into the existing object, so references to it stay
// good.
void MachineBase::setMachineData(Value serverMachineData, const XmlSection& configuration) {
    _serverMachineData = std::move(serverMachineData);
    *_xmlSettings = XmlMachineSettings(configuration);
}

// The order is fixed: the config takes the resources object, the components come from the config's
// injector, and loadResources() needs the components. What follows the loading happens in
// preloadComplete().
void MachineBase::load(std::shared_ptr<ResourceCacheRequest> assetsRequest) {
    const Hold hold(*this);
    _machineResources = create<MachineResources>();
    _machineConfig = std::make_unique<MachineConfig>(*this, *_xmlSettings, *_staticTexturePool, *_machineResources);
    _machineConfig->configure();
    createComponents();

    // Connected before startLoad(), so that a load which finishes at once still finds its
    // listener.
    _machineResources->signalLoadComplete.add(this, &MachineBase::preloadComplete);
    _machineResources->preload(assetsRequest);
    loadResources();
    _machineTextureGroup->loadAtlasFromFile(assetsRequest->getContentFile("machine/machine.tex").string());
    _machineResources->startLoad();
}

template <class T>
T* MachineBase::createComponent() {
    // The injector owns the component; the caller gets a bare pointer that must not be deleted.
    // Registration follows the order of the calls.
    T& component = machineInjector().getInstance<T>();
    _componentManager->registerComponent(component);
    return &component;
}

// Every component, in the order in which they are made and ticked. The machine keeps those that it talks to. This order
// is agreed, and so is that in which preloadComplete() starts them.
void MachineBase::createComponents() {
    // Each pointer is stored only when its getInstance() has returned, so a component's
    // constructor cannot yet reach itself or later components through the machine's getters.
    Injector& injector = machineInjector();
    _componentManager = &injector.getInstance<ComponentManager>();
    _machineModel = &injector.getInstance<MachineModel>();
    _machineModel->linesCount = client::data::toInt(_serverMachineData["maxLines"]);
    _freeSpinsModel = &injector.getInstance<FreeSpinsModel>();
    // destroy() tests this pointer to learn whether loading got this far, so the component manager
    // and the machine model must be set before it.
    _winAmountDisplayNumber = &injector.getInstance<WinAmountDisplayNumber>();
    _symbolList = &injector.getInstance<MachineSymbolList>();
    _symbolList->initialise();
    _lineList = &injector.getInstance<MachineLineList>();
    _announce = createComponent<AnnounceComponent>();

    _innerHud = createComponent<MachineInnerHudComponent>();
    _background = createComponent<BackgroundComponent>();
    _reels = createComponent<ReelsComponent>();
    _display = createComponent<DisplayComponent>();
    _respin = createComponent<RespinComponent>();
    _freeSpins = createComponent<IFreeSpinsComponent>();
    _spinRequest = createComponent<SpinRequestComponent>();
    _spinResult = createComponent<SpinResultComponent>();
    _questPrizes = createComponent<QuestPrizeDispenseComponent>();
    _lockedFreeSpin = createComponent<LockedFreeSpinComponent>();
    _symbolHighlight = createComponent<ISymbolHighlightComponent>();
    _symbolSfx = createComponent<SymbolSfxComponent>();
    _spinMusic = createComponent<ISpinMusicComponent>();
    createComponent<ReelMovementComponent>();
    _reelForeground = createComponent<ReelForegroundComponent>();
    _fiveRow = createComponent<FiveRowComponent>();
    _lineCycle = createComponent<LineCycleComponent>();
    _winSfx = createComponent<WinSfxComponent>();
    _bonus = createComponent<BonusComponent>();
    _prize = createComponent<PrizeComponent>();
    _mystery = createComponent<MysteryComponent>();
    _themeFeature = createComponent<IThemeFeatureComponent>();
    _expandingSymbol = createComponent<ExpandingSymbolComponent>();
    _playSymbols = createComponent<PlaySymbolsOnReelStopComponent>();
    _highLimit = createComponent<HighLimitComponent>();
    _inputCatcher = createComponent<ReelsInputCatcherComponent>();
    _foreground = createComponent<ForegroundComponent>();
    _anticipation = createComponent<AnticipationManagerComponent>();
    _templateVariables = createComponent<TemplateVariableComponent>();

    _anticipation->createSubComponents();
    _reels->setNiceReelStopsIndex(zel::debug::Debugger::instance().getRegister("nice_stops")->get());
    _reelForeground->setXmlSettings(_xmlSettings->reelForeground());
}

// Covers the components that bring resources of their own, then the symbol and win sounds, then
// the machine's own effects. It has to run before load() calls startLoad().
void MachineBase::loadResources() {
    MachineResources& resources = *_machineResources;
    _componentManager->loadResources(resources, {_foreground, _respin, _mystery, _themeFeature, _spinMusic, _freeSpins,
                                                 _anticipation, _lineCycle, _fiveRow});
    _symbolSfx->loadSymbolSfx(resources, *_symbolList);
    _winSfx->loadWinSfx(resources);

    // Goes through the sound-effect engine; the pay table page below uses the music engine
    // instead. The assignment replaces the whole struct, so a field not named there falls back to
    // its default.
    const auto effect = [&resources](const char* file) { return resources.loadSound(*Core::sfxEngine, file); };
    Gui::fountainOverlay->setCheer(effect(fountain::MachineFountainOverlay::CHEER_FILE));
    *_sounds = {.payTableOpen = effect("machine/PayTableOpen.somesfx"),
                .payTablePage = resources.loadSound(*Core::musicEngine, "machine/PayTablePage.somesfx"),
                .scatterEnd = effect("machine/ScatterEnd.somesfx"),
                .winGeneric = effect("machine/WinGeneric.somesfx"),
                .fiveInRow = effect("machine/FiveInRow.somesfx"),
                .takeWin = effect("machine/TakeWin.somesfx"),
                .prize = createPrizeSfx()};
}

std::shared_ptr<SoundItem> MachineBase::createPrizeSfx() {
    return Core::sfxEngine->createItemFromClass(vq::sfx::WinSymbolPrizeS);
}

// Turns the loaded resources into a playable machine. The components are initialised before
// buildReels() asks the reels for their layers, and the display tree is built only after those
// layers and the line buttons have been handed to the display.
void MachineBase::preloadComplete() {
    const Hold hold(*this);
    _spinMusic->loadComplete();
    _componentManager->initialise({_symbolHighlight, _background, _reelForeground, _display, _respin, _reels,
                                   _playSymbols, _mystery, _highLimit, _lockedFreeSpin, _expandingSymbol, _freeSpins,
                                   _inputCatcher, _foreground});
    Log::debug(this, "Loaded");
    resizeH();
    buildReels();
    listenToComponents();
    buildLineButtons();
    _display->buildDisplayTree();
    Log::debug(this, "All loaded");

    // Set before the signal, because a listener that calls isLoaded() or open() must find the
    // machine ready.
    _isLoaded = true;
    signalLoadComplete.dispatch(*this);
    // A listener may have destroyed the machine; the settings and the HUD are then left alone.
    if (_isDestroyed) return;
    configureSettingsAfterMachineLoad();
    // Comes after the signal, because the screen makes its HUD in answer to it and linkHud() does
    // nothing without one.
    linkHud();
}

void MachineBase::buildReels() {
    _lineList->createLines(_serverMachineData, *_machineTextureGroup);
    _symbolList->createSymbols();

    // The display moves these layers; what is in them is the reels' own.
    const auto layerOf = [](std::shared_ptr<Display2d> content) {
        const auto layer = create<Container2d>();
        layer->addChild(std::move(content));
        return layer;
    };
    _display->setReelBgDisplay(layerOf(_reels->getReelBgDisplay()));
    _display->setReelDisplay(layerOf(_reels->getReelDisplay()));
    _display->setReelFgDisplay(layerOf(_reels->getReelFgDisplay()));
    _display->setReelSideDisplay(layerOf(_reels->getReelSideDisplay()));
    _display->setReelReflectionDisplay(layerOf(_reels->getReelReflectionDisplay()));

    _questPrizes->setup();
    _prize->setup(*_machineTextureGroup, _themeData->getPrizeSymbolList(), _themeData->getId());
    _highLimit->link(*this);
}

// Connects what drives a turn. The reply to the request leads to spinRequestCompleteH(), the reels
// report their stops, and the components that show a result report back when they are done, four
// of them through resumeResults().
void MachineBase::listenToComponents() {
    _spinRequest->signalReplied.add(this, &MachineBase::spinRequestCompleteH);
    _reels->signalSpinComplete.add(this, &MachineBase::reelSpinCompleteH);
    _reels->signalAllReelsComplete.add(this, &MachineBase::allReelSpinSCompleted);

    _respin->signalReSpinAnnounceComplete.add(this, &MachineBase::resumeResults);
    _mystery->signalMysteryShown.add(this, &MachineBase::mysteryShownH);
    _expandingSymbol->signalExpandComplete.add(this, &MachineBase::resumeResults);
    _playSymbols->signalPlaySymbolsOnReelStopShown.add(this, [this] {
        // A report that comes when no such stage is planned must not move the turn on. The stage
        // is cleared before the next one runs, so a repeated report ends here.
        if (!_turn->stages.has(Stage::PLAY_SYMBOLS_ON_REEL_STOP)) return;
        _turn->stages.clear({Stage::PLAY_SYMBOLS_ON_REEL_STOP});
        processNextSpinStage();
    });
    _bonus->signalBonusShown.add(this, [this] { signalStartBonusGame.dispatch(); });
    _fiveRow->signalFiveRowShown.add(this, &MachineBase::dispatchFiveInARow);
    _freeSpins->signalFreeSpinsShown.add(this, &MachineBase::resultDisplayFreeSpinsShownH);
    _freeSpins->signalEndFreeSpinsShown.add(this, &MachineBase::endFreeSpinsDialogShown);
    _prize->signalPrizeDispatched.add(this, &MachineBase::resumeResults);
    _announce->signalAnnouncementComplete.add(this, &MachineBase::resumeResults);
    _announce->signalAnnouncementAllowContinue.add(this, &MachineBase::signalAnnouncementAllowContinueH);
    _lineCycle->signalCycleComplete.add(this, &MachineBase::resultDisplayCycleCompleteH);
    Core::eventBus->add(client::benefit::BenefitDialogEvent::CLOSED, this, [this] { _lineCycle->pause(false); });
}

// Adds the strips first, then the buttons, then the numbers, as later children are drawn over
// earlier ones. A strip without a texture is left out.
void MachineBase::buildLineButtons() {
    const auto buttons = create<Container2d>();
    _display->setLineButtonsDisplay(buttons);
    for (const char* id : {"leftLineMovie", "rightLineMovie"}) {
        if (const auto strip = _machineTextureGroup->getTextureId(id, false)) {
            buttons->addChild(GpuHelper::quad2dFromTexture(strip));
        }
    }

    const auto numbers = create<Container2d>();  // above all pictures: two draw calls, not two for each button
    const MachineSettings& settings = *_machineSettings;
    const std::span<const int> order = MachineLineList::createLineButtonOrder();
    for (int slot = 0; settings.showLineNumbers && slot < std::ssize(order); ++slot) {
        const int number = order[slot];
        // Numbers count from 1, lines from 0. With 20 lines, number 21 is skipped and its place
        // stays empty, since the position depends on the slot alone.
        if (number > std::ssize(_lineList->lines())) continue;
        MachineLine& line = _lineList->lines()[number - 1];
        const bool isLeft = slot < MachineLineList::BUTTONS_A_SIDE;
        const auto button = createLineButtonState(number, line.getColor(), isLeft, true);
        line.setupButton(button);

        // Slots below BUTTONS_A_SIDE go down the left side, the others down the right. If a side
        // held 10, slot 12 would be the third on the right, at first.y + 2 * gap.
        const Point first = isLeft ? settings.leftLinePoint : settings.rightLinePoint;
        const double gap = isLeft ? settings.leftLineGap : settings.rightLineGap;
        line.getButtonDisplay()->setPosition(first.x, first.y + gap * (slot % MachineLineList::BUTTONS_A_SIDE));
        buttons->addChild(line.getButtonDisplay());
        // The number moves to another container, so the button's transform is multiplied in to
        // keep it in place. This needs the position set above. A button that yields no number is
        // left as it is.
        if (const auto label = theme::LineButton::takeNumber(*button)) {
            label->setTransform(line.getButtonDisplay()->getTransform() * label->getTransform());
            numbers->addChild(label);
        }
    }
    buttons->addChild(numbers);
}

std::shared_ptr<Display2d> MachineBase::createLineButtonState(int id, std::uint32_t /*color*/, bool /*leftSide*/,
                                                              bool active) {
    // Looks up a picture such as activeLineButton7. A missing one gives an empty container and not
    // null, so buildLineButtons() can place the result without a test.
    const std::string name = active ? "activeLineButton" : "inactiveLineButton";
    const auto picture = _machineTextureGroup->getTextureId(name + std::to_string(id), false);
    if (!picture) return create<Container2d>();
    return GpuHelper::quad2dFromTexture(picture);
}

void MachineBase::configureSettingsAfterMachineLoad() {
    // Needs finished reels, hence the call after the load. A bonus symbol on either the first or
    // the last reel sets the flag.
    const bool hasBonusOnOuterReels =
        _reels->getReel(0).containsBonusSymbols() || _reels->getLastReel().containsBonusSymbols();
    _machineSettings->payTableSettings = {.specialPage = {_serverMachineData, hasBonusOnOuterReels}};
}

void MachineBase::linkHud() {
    if (!screen()) return;
    auto& hud = *screen()->getHud();
    _announce->initialise(hud);
    // The inner HUD gets the bet once as a value and is given the two signals for later changes.
    _innerHud->initialise(getCurrentTotalBet(), hud.getBetSelector().signalBetValueChanged,
                          hud.getMainMachineButton().signalWinUpdated);
}

// Needs a loaded machine, as it uses the components without a test. The bet is chosen before
// _isInitialised is set, because destroy() takes that flag to mean that there is a bet worth
// saving. Until then tick() does nothing.
void MachineBase::initialise(bool pendingBonus) {
    _reels->start(_themeData->getWonFreeSpinCount());
    selectDefaultBet();
    _spinMusic->initialise(pendingBonus);
    _isInitialised = true;
    startStyling();
}

void MachineBase::startStyling() {
    _machineAutoStyler = styler::MachineAutoStyler::beginFor(*this);
}

void MachineBase::dispatchLoadComplete() {
    Core::eventBus->dispatchEvent(MachineEvent(MachineEvent::LOAD_COMPLETE));
}

// Components go first, then the anticipation, then self spins and the spin clock. The first two
// may end in destroy(), so the flag is tested after each. Ten ticks of 0.1 during a spin add 1 to
// spinTime.
void MachineBase::tick(double dt) {
    if (!_isInitialised || _isDestroyed) return;
    const Hold hold(*this);
    _componentManager->tick(dt);
    if (!_isDestroyed) _anticipation->tick(dt);
    if (_isDestroyed) return;
    tickSelfSpin(dt);
    if (_turn->isSpinning) _turn->spinTime += dt;
}

void MachineBase::resizeH() {
    if (!_machineResources || !_machineResources->isLoaded() || _isDestroyed) return;
    // There is no styler before initialise(), so the call made during loading only reaches the
    // display.
    if (_machineAutoStyler) {
        // The sheet may say something else of the screen's new shape.
        _machineAutoStyler = nullptr;
        // The old handle is dropped beforehand, because the assignment in startStyling() would let
        // go of it only after the new styler had begun.
        startStyling();
    }
    _display->resizeH();
}

void MachineBase::destroy() {
    // Setting the flag first makes a second call return at once, even one from inside this method.
    // From here on screen() gives null and tick() does nothing.
    if (std::exchange(_isDestroyed, true)) return;
    const Hold hold(*this);
    base::Gate::keep(shared_from_this());  // a component, a stage or a dialog may be in the middle of a call
    endConnections();
    silence(*this);
    _machineAutoStyler = nullptr;

    // The machine may be left at any point of its loading; without load() there is no config yet.
    if (_machineConfig) _machineConfig->destroy();
    if (_winAmountDisplayNumber) {  // loading got as far as the components
        _machineModel->destroyed = true;
        _componentManager->destroy();
        _winAmountDisplayNumber->signalUpdated().removeAll();
    }
    // Before initialise() no bet has been selected, and the player's saved one must not be
    // overwritten.
    if (_isInitialised && Core::userData) Core::userData->getPlayerData().setSavedBet(getCurrentTotalBet());
    // Fireworks and fountain belong to the Gui and outlast the machine, so they have to be stopped
    // here.
    if (Gui::fireworkManager) Gui::fireworkManager->stop();
    if (Gui::fountainOverlay) {
        Gui::fountainOverlay->clearSettings();
        Gui::fountainOverlay->stopFountain();
    }
    _staticTexturePool->destroy();
    _machineTextureGroup->destroy();
    // Comes last, when the listeners are gone and screen() is null, so settling the turn cannot
    // reach the HUD through it.
    settleOnLeaving();
}

// Covers the same two texture owners as restore(); the two methods must stay in step.
void MachineBase::release() {
    _staticTexturePool->release();
    _machineTextureGroup->release();
}

void MachineBase::restore() {
    _staticTexturePool->restore();
    _machineTextureGroup->restore();
}

MachinePanel* MachineBase::screen() const {
    return !_isDestroyed && Gui::machine && Gui::machine->getHud() ? Gui::machine : nullptr;
}

Injector& MachineBase::machineInjector() const {
    return _machineConfig->injector();
}

double MachineBase::getBonusOffset() const {
    return _machineSettings->verticalBgBonusOffset;
}

std::shared_ptr<DisplayDialog> MachineBase::getPayTableDialog() {
    return create<PayTableDialog>(*this, PayTableDialog::standardTabs(*this));
}

// The display component answers this and the next three calls, so they need load() to have made
// it.
std::shared_ptr<UIObject> MachineBase::getContainer() const {
    return _display->getUI();
}

double MachineBase::getScale() const {
    return _display->getScale();
}

double MachineBase::getVOffset() const {
    return _display->getVOffset();
}

Rectangle MachineBase::getMachineBounds() const {
    return _display->getMachineBounds();
}

// The texture's own width times the display's scale: 1000 at scale 0.5 gives 500.
double MachineBase::getMachineBgWidth() const {
    return _background->getBgTexture()->getWidth() * getScale();
}

bool MachineBase::isBackgroundInvalidated() const {
    return _display->isBackgroundInvalidated();
}

// Before the first spin, any will do.
std::vector<const MachineSymbol*> MachineBase::getReelMachineSymbols(int reel, int count) const {
    const auto any = _symbolList->getAllPrizeSymbols();
    const bool hasSpun = !_spinResult->getRawResult().isMissing();
    std::vector<const MachineSymbol*> symbols;
    // Without prize symbols the result is empty, even after a spin. The test also keeps any.size()
    // - 1 from wrapping round.
    for (int row = 0; row < count && !any.empty(); ++row) {
        const int id = _spinResult->getSymbolId(reel, row, SpinResultComponent::STATE_DISPLAY);
        // Truncation keeps the index in range: with ten symbols a draw of 0.5 gives 4, and even a
        // draw of 1 gives 9. A number is drawn for each row, also when the spun symbol is used.
        const auto drawn = static_cast<std::size_t>(static_cast<double>(any.size() - 1) * base::random());
        symbols.push_back(hasSpun ? _symbolList->getMachineSymbolById(id) : any[drawn]);
    }
    return symbols;
}

std::string MachineBase::getPayTablePaytableXmlPairDetails() const {
    return _xmlSettings->paytables()["Paytable"]["Indexes"].text();
}

bool MachineBase::showFreeSpinMultiplier() const {
    return _xmlSettings->freeSpin()["ShowFreeSpinMultiplier"].flag();
}

void MachineBase::playPaytableSfx() {
    MachineSounds::play(_sounds->payTableOpen);
}

// This is a reference into _sounds; copy the pointer if the sound must outlive the machine.
const std::shared_ptr<SoundItem>& MachineBase::getPayTablePageSfx() const {
    return _sounds->payTablePage;
}

}  // namespace machine
