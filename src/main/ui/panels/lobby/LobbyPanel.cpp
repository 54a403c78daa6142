/*
 * Runs the lobby's screen: the machine selector, the two HUD bars and the sale banner, with a
 * music loop and an ambient loop. Both setUp and show end in comeToFront, which claims the shared
 * HUD and prize screen and has the sounds start after the next render. The hide method gives up
 * the textures that show restores, and must cancel a start of the sounds that is still pending.
 * Pausing is lighter: it stops ticks and drawing, but keeps textures and sounds.
 */
#include "main/ui/panels/lobby/LobbyPanel.h"

#include "machine/fountain/MachineFountainOverlay.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/background/BgAnimationEvent.h"
#include "main/chests/Tray.h"
#include "main/managers/sound/MusicEngine.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/quests/GoalsButton.h"
#include "main/stats/LocalStats.h"
#include "main/ui/panels/MediatedPanelUI.h"
#include "main/ui/panels/lobby/LobbyHudPanel.h"
#include "main/ui/panels/lobby/machineselector/IMachineSelectorComponent.h"
#include "main/ui/panels/salebanner/LobbySaleBanner.h"
#include "theme/factories/IThemeSoundFactory.h"
#include "theme/factories/IThemeViewFactory.h"
#include "zel/gpustage/GpuStage.h"
#include "zel/gpustage/texture/TextureManager.h"
#include "zel/sound/SoundPlayList.h"

namespace client::ui::panels::lobby {

using background::BgAnimationEvent;

namespace {

constexpr double MUSIC_VOLUME = 0.75;
constexpr double AMBIENT_VOLUME = 0.25;
constexpr double FADE_IN_SECONDS = 1;
constexpr double FADE_OUT_SECONDS = 0.5;
constexpr int ENDLESS = 0;

}  // namespace

// Members are initialised in the order of their declaration, so the texture group must stay
// declared before the HUD that is built from it.
LobbyPanel::LobbyPanel(theme::factories::IThemeViewFactory& views, theme::factories::IThemeSoundFactory& sounds,
                       EventDispatcher& eventBus)
    : BasePanel(create<MediatedPanelUI>(this, "Lobby")),
      _sounds(sounds),
      _eventBus(eventBus),
      _generalTextureGroup(Core::textureManager->createTextureGroup("LobbyPanel_generalTextureGroup")),
      _hud(create<LobbyHudPanel>(views.createLobbyHUDPanelTop(_generalTextureGroup),
                                 views.createLobbyHUDPanelBottom(_generalTextureGroup))),
      _selector(views.createMachineSelectorComponent()) {}

void LobbyPanel::setUp() {
    _saleBanner = create<salebanner::LobbySaleBanner>(_generalTextureGroup, Core::bootVars);
    // The choice of a machine also puts the banner away, as it listens to the same signal as those
    // outside.
    signalThemeSelected.add(_saleBanner.get(), &BasePanel::hide);
    _selector->signalMachineSelected.add(this, [this](const std::shared_ptr<PlayableMachineThemeData>& chosen) {
        signalThemeSelected.dispatch(chosen);
    });
    with(getUI(), {_selector->getUI(), _hud->getUI(), _saleBanner->getUI()});

    createPlayList();
    _ambientLoop = Core::sfxEngine->createItem(_sounds.getLobbyAmbientSound(), AMBIENT_VOLUME, ENDLESS);
    comeToFront();
}

void LobbyPanel::createPlayList() const {
    std::vector<std::string> urls;
    // An empty list leaves no addresses, and the play list then has just the built-in sound to
    // work with.
    for (const Value& name : Core::bootVars["lobbysounds"].items()) {
        urls.push_back(Core::getAssetUrl("externalassets/audio/lobby/" + name.text()));
    }
    const auto builtIn = Core::musicEngine->createItem(_sounds.getLobbySound(), MUSIC_VOLUME, ENDLESS);
    const int runs = base::number::toInt32(Core::localStats->runCount->get().number());
    Core::lobbyMusicPlayList = create<zel::sound::SoundPlayList>(*Core::musicEngine, urls, builtIn, runs);
}

void LobbyPanel::comeToFront() {
    Gui::hud = _hud.get();
    Gui::fountainOverlay->setPrizeScreen(sharedFrom(this));
    // The loop may be another one at each return, so its volume and endless repeat are set here
    // and not once in setUp.
    _musicLoop = Core::lobbyMusicPlayList->getNextSound();
    _musicLoop->setVolume(MUSIC_VOLUME);
    _musicLoop->setPlayCount(ENDLESS);
    // The sounds wait for a rendered frame. Until then hide and destroy must be able to withdraw
    // this, or the loops would start without a visible lobby.
    Core::gpuStage->signalNextPostRender.add(this, &LobbyPanel::startSoundsH);
    _eventBus.dispatchEvent(BgAnimationEvent(BgAnimationEvent::PLAY));
}

void LobbyPanel::startSoundsH() {
    _ambientLoop->play();
    _musicLoop->play();
}

void LobbyPanel::show() {
    // A lobby that was hidden while paused would otherwise come back without ticks.
    _paused = false;
    BasePanel::show();
    // Textures come back before the selector is shown and can draw with them.
    _generalTextureGroup->restore();
    _hud->getLobbyPanelBottom().resetCoinPanel();
    _selector->restoreTextureGroups();
    _selector->show();
    comeToFront();
}

void LobbyPanel::hide() {
    _eventBus.dispatchEvent(BgAnimationEvent(BgAnimationEvent::PAUSE));
    _selector->releaseTextureGroups();
    _generalTextureGroup->release();
    BasePanel::hide();
    // The music fades out over half a second, while the ambient sound stops at once.
    _musicLoop->setVolume(0, FADE_OUT_SECONDS);
    _ambientLoop->stop();
    Core::gpuStage->signalNextPostRender.removeOwner(*this);
}

void LobbyPanel::destroy() {
    Core::gpuStage->signalNextPostRender.removeOwner(*this);
    _selector->destroy();
    _hud->destroy();
    // Goes after the HUD, whose bars were built with this group.
    _generalTextureGroup->destroy();
    _musicLoop->stop();
    _ambientLoop->stop();
}

void LobbyPanel::pause() {
    _paused = true;
    getUI()->setVisible(false);
}

void LobbyPanel::unPause() {
    _paused = false;
    getUI()->setVisible(true);
}

void LobbyPanel::tick(double dt) {
    // Neither bars nor selector advance behind a machine or under a covering dialog.
    if (!isOpen() || _paused) return;
    const Hold hold(*this);
    _hud->tick(dt);
    _selector->tick(dt);
}

void LobbyPanel::resizeH() {
    _hud->resize();
    _selector->resize(Core::screenWidth);
}

// Behind a machine the music stays silent, whatever dialog has closed.
void LobbyPanel::setLoopEnabled(bool enabled) {
    // Only switching on is refused while the lobby is closed. Silencing always goes through.
    if (enabled && !isOpen()) return;
    // A duration of 0 silences at once, while the return takes a second. Only volumes change here,
    // so a stopped loop is not started.
    _musicLoop->setVolume(enabled ? MUSIC_VOLUME : 0, enabled ? FADE_IN_SECONDS : 0);
    _ambientLoop->setVolume(enabled ? AMBIENT_VOLUME : 0, enabled ? FADE_IN_SECONDS : 0);
}

void LobbyPanel::playAmbientSound() {
    // The volume may still be 0 from setLoopEnabled, and playing alone would then be unheard.
    _ambientLoop->setVolume(AMBIENT_VOLUME);
    _ambientLoop->play();
}

std::optional<Point> LobbyPanel::getPrizePoint(int machineId) const {
    const machineselector::ILobbyView* view = _selector->activeView();
    // Without an active view there is no point to give, so callers must cope with an empty result.
    return view ? view->getMachinePosition(machineId) : std::nullopt;
}

std::optional<Point> LobbyPanel::getAwardedBoxPoint() const {
    return chests::Tray::awardedBoxPoint();
}

std::optional<Point> LobbyPanel::getCardButtonPoint() const {
    return quests::GoalsButton::point();
}

void LobbyPanel::triggerPrizeBurst(int machineId) {
    if (machineselector::ILobbyView* view = _selector->activeView()) view->triggerBurst(machineId);
}

}  // namespace client::ui::panels::lobby
