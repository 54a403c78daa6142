// The layers above the screens, and the order in which all that is shown is ticked and laid out.
#include "machine/fountain/MachineFountainOverlay.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/analytics/GAAnalytics.h"
#include "main/app/AppMain.h"
#include "main/app/Login.h"
#include "main/app/settings/AppSettings.h"
#include "main/app/settings/BuildInfo.h"
#include "main/background/IBgUIBox.h"
#include "main/ui/FontCore.h"
#include "main/ui/UIHelper.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "main/ui/dialogs/spinwin/ConfettiManager.h"
#include "main/ui/dialogs/spinwin/FireworkManager.h"
#include "main/ui/dialogs/spinwin/StarBurstManager.h"
#include "main/ui/panels/ClickCatcher.h"
#include "main/ui/panels/ExternalAddPanel.h"
#include "main/ui/panels/bonus/BonusPanel.h"
#include "main/ui/panels/coinswarm/IconSwarmPanel.h"
#include "main/ui/panels/hud/HudPanelPersistent.h"
#include "main/ui/panels/lobby/LobbyPanel.h"
#include "main/ui/panels/machine/MachinePanel.h"
#include "main/ui/panels/tip/mousetip/MouseTipManagerPanel.h"
#include "main/ui/panels/tip/touchtip/TouchTipManagerPanel.h"

namespace client::app {

namespace {

// Builds the layers that lie over the screens, labels the build, and passes frames and new screen
// sizes on to what is open. initMainUI makes the pieces for a log-in: those held by _forLogin go
// when destroyContent clears it, those held by _forRun are made once and only put back. addLayer
// notes what it adds to the root box, so that clearRootBox takes away just that; the touch tips
// and the version label go in directly, and so stay. tick and resize reach the panels through the
// Gui pointers and skip those that are null.
void initializeGAAnalytics(const Value& vars) {
    const std::string gameKey = vars["gameAnalyticsGameKey"].text();
    const std::string secretKey = vars["gameAnalyticsSecretKey"].text();
    // One missing piece is enough to leave analytics out: with the switch on but an empty secret
    // key, Core::gaAnalytics is not touched and the start goes on.
    if (!vars["gameAnalyticsEnabled"].toBool() || gameKey.empty() || secretKey.empty()) {
        return Log::debug(typeid(AppMain), "Ignoring Game Analytics Initialization - Check bootVar Configuration");
    }
    Core::gaAnalytics = &Core::injector->getInstance<analytics::GAAnalytics>();
    Core::gaAnalytics->initializeGameAnalytics(gameKey, secretKey);
    Core::gaAnalytics->activate();
}

}  // namespace

void AppMain::initMainUI() {
    using namespace ui::panels;
    // checkPreloadComplete waits for this flag, so no lobby is made for a log-in that has no
    // layers. A restart puts a new Login in place, which needs it set again.
    _login->hasMainUI = true;
    initializeGAAnalytics(Core::bootVars);
    TextureGroup& persistent = *Core::persistanttextureGroup;

    // Made only while there is none: clearRootBox stops the fireworks but keeps them, so a log-in
    // after a restart uses the same manager.
    if (!Gui::fireworkManager) _forRun.hold(Gui::fireworkManager, std::make_shared<FireworkManager>());
    _forLogin.hold(Gui::confettiManager, std::make_shared<ConfettiManager>(persistent));
    _forLogin.hold(Gui::starBurstManager, std::make_shared<StarBurstManager>(persistent, Point{}));
    // The fireworks give two displays, one added first and one last, so that confetti and star
    // bursts come between them. All four are added at each log-in, since clearRootBox empties this
    // container.
    for (const auto& effect : {Gui::fireworkManager->getBackdrop(), Gui::confettiManager->getDisplay(),
                               Gui::starBurstManager->getDisplay(), Gui::fireworkManager->getDisplay()}) {
        _dialogBgContainer->addChild(effect);
    }

    _forLogin.hold(Gui::fountainOverlay, create<::machine::fountain::MachineFountainOverlay>(persistent));
    addLayer(create<UIBox>(Gui::fountainOverlay->getDisplay()));
    _forLogin.hold(Gui::iconSwarm, create<coinswarm::IconSwarmPanel>(persistent, *Gui::guiTextureGroup));
    addLayer(Gui::iconSwarm->getUI());
    _forLogin.hold(Gui::hudPanelOverlay, create<UIBox>()).setFixedSize(Core::screenWidth, Core::screenHeight);
    addLayer(sharedFrom(Gui::hudPanelOverlay));

    _rootBox->addChild(Gui::touchTip->getUI());  // stays over a restart
    // The panel outlasts a restart, but its UI is taken out with the other layers. Hence it is
    // made once and added every time.
    if (!Gui::mouseTip) _forRun.hold(Gui::mouseTip, create<tip::mousetip::MouseTipManagerPanel>());
    addLayer(Gui::mouseTip->getUI());
    _forLogin.hold(Gui::clickCatcher, Core::injector->shareInstance<ClickCatcher>()).init(persistent);
    addLayer(Gui::clickCatcher->getUI());
    addLayer(_forLogin.hold(Gui::externalAdPanel, create<ExternalAddPanel>()).getUI());
    if (Core::config.size() > 0) applyVersionText();
}

void AppMain::applyVersionText() {
    // Neither a restart nor a click resets this pointer, so the label is built once, and one that
    // was clicked away does not come back at the next log-in.
    if (_versionTextBox) return;
    const std::string label = Core::settings->versionString + "   (" + settings::BuildInfo::time + ")" +
                              (Core::config.size() > 0 ? " CONFIG FILE" : "");
    const platform::drawing::GlowFilter glow{.color = 0x000000, .blurX = 2, .blurY = 2, .strength = 6};
    const TextStyle style(FontCore::razevudEzar, 11, 0xFFFFFF, platform::drawing::FilterList{glow});
    _versionTextBox = create<UIBox>();
    // The label outlasts a restart, and so must its texture.
    _versionTextBox->addChild(UIHelper::getBuiltText(label, _dialogTextures, style));
    _versionTextBox->attachBottom(-3);
    _versionTextBox->attachRight();
    _versionTextBox->getDisplay()->setTouch(true);
    _versionTextBox->getDisplay()->signalTouch.add(this, [this](const SwipeEvent& touch) {
        // The field still holds the box after this, so it is not destroyed inside its own touch
        // handler.
        if (touch.getType() == SwipeEvent::CLICK) _versionTextBox->remove();
    });
    _rootBox->addChild(_versionTextBox);
}

void AppMain::addLayer(std::shared_ptr<UIObject> layer) {
    // Copied here, before the move below. The other way round the list would get an empty pointer,
    // and clearRootBox would call remove on it.
    _layers.push_back(layer);
    _rootBox->addChild(std::move(layer));
}

void AppMain::clearRootBox() {
    // The list is emptied before the first remove, so a layer added meanwhile would go into the
    // new list and not upset this loop.
    for (const auto& layer : std::exchange(_layers, {})) layer->remove();
    _dialogBgContainer->removeChildren();
    if (Gui::fireworkManager) Gui::fireworkManager->stop();
    Gui::cacheLookup.clear();
}

// Any of these may restart the game, so each field is read when its turn comes.
void AppMain::tick(double dt) {
    // Until restart clears the flag nothing here moves, not even the wait for the preload.
    if (Core::runtimeErrorPause) return;
    // Asked again at each tick until all answers are in; from then on isPreloaded keeps the lobby
    // from being started a second time.
    if (!isPreloaded()) checkPreloadComplete();
    if (Gui::machine) Gui::machine->tick(dt);
    if (Gui::bonus) Gui::bonus->tick(dt);
    if (Gui::lobby) Gui::lobby->tick(dt);
    if (Gui::touchTip) Gui::touchTip->tick(dt);
    if (Gui::mouseTip) Gui::mouseTip->tick(dt);
    if (Gui::confettiManager) Gui::confettiManager->tick(dt);
    if (Gui::starBurstManager) Gui::starBurstManager->tick(dt);
    if (Gui::fireworkManager) Gui::fireworkManager->tick(dt);
    if (Gui::persistentHud) Gui::persistentHud->tick(dt);
    if (Gui::iconSwarm) Gui::iconSwarm->tick(dt);
    if (Gui::fountainOverlay) Gui::fountainOverlay->tick(dt);
}

void AppMain::resize() {
    Core::dialogEngine->setBounds({0, 0, Core::screenWidth, Core::screenHeight});
    // Only the pointer is tested, so a lobby hidden behind a machine is resized too. returnToLobby
    // also calls resize, once the lobby is back in the content box.
    if (Gui::machine) Gui::machine->resizeH();
    if (Gui::bonus) Gui::bonus->resizeH();
    if (Gui::lobby) Gui::lobby->resizeH();
    if (Gui::persistentHud) Gui::persistentHud->resizeH();
    if (Gui::fountainOverlay) Gui::fountainOverlay->resizeH();
    if (Gui::hudPanelOverlay) Gui::hudPanelOverlay->setFixedSize(Core::screenWidth, Core::screenHeight);
    if (Gui::clickCatcher) Gui::clickCatcher->resizeH();
    if (Gui::bgUIObject) Gui::bgUIObject->resizeH();
}

}  // namespace client::app
