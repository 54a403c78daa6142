/*
 * Takes a bonus game from the request for its result to its end, inside one panel. The server's
 * reply and the call to loadBonus() may come in either order; once both are there, a loading text
 * appears and the game loads its resources. When these are ready, the game receives its services
 * and result, joins the layout and starts. Its signals for completion and sharing both lead to
 * signalEnded, and destroy() takes everything down.
 */
#include "main/ui/panels/bonus/BonusPanel.h"

#include "base/Gate.h"
#include "machine/MachineBase.h"
#include "machine/MachineTextureGroup.h"
#include "machine/component/background/BackgroundComponent.h"
#include "machine/settings/MachineSettings.h"
#include "main/Core.h"
#include "main/app/RtAppMain.h"
#include "main/data/PlayableMachineThemeData.h"
#include "main/data/PlayerData.h"
#include "main/data/UserData.h"
#include "main/managers/sound/MusicEngine.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/net/GameRequestManager.h"
#include "main/ui/FontCore.h"
#include "main/ui/UIHelper.h"
#include "zel/cache/request/ResourceCacheRequest.h"
#include "zel/gpustage/texture/TextureManager.h"

namespace client::ui::panels::bonus {

namespace {

// Just fits every screen at the start. A window that is resized later may be smaller or larger.
constexpr Point DESIGNED_FOR{800, 450};

}  // namespace

BonusPanel::BonusPanel(std::shared_ptr<::bonus::IBonusGame> game, std::shared_ptr<MachineBase> machine,
                       std::shared_ptr<ResourceCacheRequest> assetsRequest, bool pendingBonus)
    : BasePanel(create<UIBox>(nullptr, "BonusPanel")),
      _machine(std::move(machine)),
      _assetsRequest(std::move(assetsRequest)),
      _pendingBonus(pendingBonus),
      _bonus(std::move(game)) {}

void BonusPanel::setUp() {
    // The cast holds because the constructor makes the root as a UIBox; a root of another type
    // would make it undefined behaviour.
    std::static_pointer_cast<UIBox>(getUI())->setFillMode();
    _backgroundBox->setFillMode();
    Log::debug(this, "Version: " + _bonus->getBuildString());
    _bonus->signalResourcesLoaded.add(this, &BonusPanel::bonusResourcesLoadedH);
    hide();
}

void BonusPanel::requestResult(const Value& forcedBonusData) {
    Value message = Value::object({{"m", "bonusGame"},
                                   {"sm", _machine->getPlayableThemeData().getId()},
                                   {"crashCollect", _pendingBonus ? 1 : 0}});
    // Added only when given, so that an ordinary request does not carry the key at all.
    if (!forcedBonusData.isMissing()) message.set("forcedBonusData", forcedBonusData);
    const auto request = create<GameRequest>(message);
    request->signalComplete.addOnce(
        this, [this](const zel::net::ObjectRequest& answered) { resultH(answered.getReceivedObject()); });
    // Sent only once the listener is in place, so that even an immediate answer would reach
    // resultH().
    Core::gameRequestManager->executeRequest(request);
}

void BonusPanel::resultH(const Value& reply) {
    _result = reply["result"];
    // A flag of its own records that an answer came, whatever the stored value holds.
    _hasResult = true;
    checkRequestLoad();
}

void BonusPanel::loadBonus() {
    _loading = true;
    checkRequestLoad();
}

// Both sides call this. If the reply comes first, `_loading` is still false and nothing happens;
// loadBonus() then finds both flags set and goes on. In the other order resultH() is the one that
// gets through.
void BonusPanel::checkRequestLoad() {
    if (!_hasResult || !_loading) return;
    showLoading();
    _bonusAllocator = Core::textureManager->createTextureGroup("Bonus_TextureFileAtlas");
    // The atlas is optional: without one the game still loads, and receives the group as it was
    // created.
    if (_assetsRequest->hasContentFile("bonus/bonus.ztex")) {
        _bonusAllocator->loadAtlasFromFile(_assetsRequest->getContentFile("bonus/bonus.tex"));
    }
    _bonus->loadResources(*_assetsRequest, *_bonusAllocator);
}

void BonusPanel::showLoading() {
    // The loading text has a texture group of its own, so that it can be cleared when the game is
    // ready without touching the game's textures.
    _generalTextureGroup = Core::textureManager->createTextureGroup("BonusPanel_generalTextureGroup");
    getUI()->addChild(UIHelper::getBuiltText(Core::localString->load("Loading..."), _generalTextureGroup,
                                             TextStyle(FontCore::razevudEzar, 30, 0xFFFFFF)));
    Core::app->setBgVisible(true);  // the machine is hidden, and would leave the text on black
    show();
}

// The signal may come early or more than once. Nothing happens until the texture group exists and
// the game reports its resources as loaded, and `_initialised` keeps the setup from running twice.
void BonusPanel::bonusResourcesLoadedH() {
    if (_initialised || !_bonusAllocator || !_bonus->isResourcesLoaded()) return;
    getUI()->removeChildren();
    _generalTextureGroup->clear();
    getUI()->addChild(_backgroundBox);

    // Order matters from here on: services, coins and listeners are set before init(), the result
    // after it, and start() comes last, when the game is in the layout and has its scale.
    _bonus->setId(_machine->getPlayableThemeData().getId());
    _bonus->setPendingBonus(_pendingBonus);
    _bonus->setSoundEngine(*Core::sfxEngine, *Core::musicEngine);
    _bonus->setGameRequestManager(*Core::gameRequestManager);
    _bonus->setCoins(Core::userData->getPlayerData().getCoins());
    _bonus->setLocalString(*Core::localString);
    _bonus->signalAllGamesComplete.add(this, [this] { endH(false); });
    _bonus->signalShare.add(this, [this] { endH(true); });
    _bonus->init();
    _bonus->setResultObject(_result);

    getUI()->addChild(_bonus->getUI());
    Core::app->setBgVisible(false);
    // Must be set before resizeH(), which returns at once without it.
    _initialised = true;
    resizeH();
    _bonus->start();
}

void BonusPanel::resizeH() {
    if (!_initialised || !_bonus) return;
    // The smaller ratio wins, so that the whole design fits: a screen of 1600 by 1080 gives 2 and
    // 2.4, hence 2. A bonus scale of 0.5 would then make `_scale` 1.
    const double fit = std::min(Core::screenWidth / DESIGNED_FOR.x, Core::screenHeight / DESIGNED_FOR.y);
    _scale = _machine->getBonusScale() * fit;
    _backgroundBox->removeChildren();
    // createBackground() may replace `_scale` with the machine's, so it has to run before the game
    // is scaled below. As `_scale` is computed afresh above, such a change does not carry over to
    // the next resize.
    _backgroundBox->addChild(createBackground(fit));

    const auto gameUI = _bonus->getUI();
    gameUI->setScale(_scale, _scale);
    gameUI->setFixedSize(_scale, _scale);
    gameUI->attachCenterV(_machine->getMachineSettings().verticalBonusOffset * _scale);
}

// Tries the game's own atlas first, then the bonus pictures of the machine, then the machine's
// standard background, and last the current texture of its background component. The last two
// depend on settings. A nullptr tells createBackground() to use the moving backdrop.
std::shared_ptr<CoreTexture> BonusPanel::findBackground() const {
    const MachineSettings& settings = _machine->getMachineSettings();
    const MachineTextureGroup& machineArt = _machine->getMachineTextureGroup();
    if (auto own = _bonusAllocator->getTextureId("bonusBg", false)) return own;
    if (machineArt.findTexture("bonus.bonusBg4x3") || machineArt.findTexture("bonus.bonusBg16x9")) {
        const bool is4x3 = DesignViewSafeZone::getSnappedDesignRatioConstant() >= DesignViewSafeZone::ASPECT_RATIO_4_3;
        return machineArt.getTextureId(is4x3 ? "bonus.bonusBg4x3" : "bonus.bonusBg16x9");
    }
    if (settings.useStandardMasterForBonusBg) return machineArt.getTextureId("machineBg");
    if (settings.useStandardDynamicMasterForBonusBg) return _machine->getBackgroundComponent().getBgTexture();
    return nullptr;
}

// A picture, or else the machine's own backdrop as it moves. Where that is drawn at another scale, so is the game.
std::shared_ptr<UIBox> BonusPanel::createBackground(double fit) {
    const MachineSettings& settings = _machine->getMachineSettings();
    const auto box = create<UIBox>(nullptr, "BonusBackground");
    if (const auto texture = findBackground()) {
        const auto picture = create<UIQuad>(GpuHelper::quad2dFromTexture(texture));
        picture->setScale(_scale, _scale);
        box->addChild(picture);
        box->setIgnoreSize();
        // Offsets are scaled by `fit` alone: a horizontal offset of 10 at a fit of 2 moves the
        // picture by 20, whatever the machine's bonus scale is.
        box->setOffset(settings.horizontalBgBonusOffset * fit, -_machine->getBonusOffset() * fit);
        return box;
    }
    // When locked, the root itself is shifted, so game and backdrop move together. In the other
    // branch only the backdrop's box is shifted, and the game keeps the offset from resizeH().
    if (settings.lockBonusToMachineBg) {
        _scale = _machine->getScale();
        getUI()->attachCenterV(_machine->getVOffset());
    } else {
        const bool followsMachine = _machine->isBackgroundInvalidated();
        // Only an invalidated background takes over the machine's scale and offset; otherwise the
        // scale from resizeH() stays.
        if (followsMachine) _scale = _machine->getScale();
        box->attachCenterV(followsMachine ? _machine->getVOffset() : _machine->getBonusOffset() * fit);
        box->attachCenterH(settings.horizontalBgBonusOffset * fit);
    }
    box->setScale(_scale, _scale);
    box->getContainer()->addChild(_machine->getBackgroundComponent().getBackgroundProxy());
    return box;
}

void BonusPanel::tick(double dt) {
    // No time passes for the game before it is set up, nor after destroy() has let go of it.
    if (_initialised && _bonus) _bonus->tick(dt);
}

void BonusPanel::endH(bool share) {
    _machine->getBackgroundComponent().setOverlayVisible(false);
    // The win is read from the server's stored reply, not asked of the game.
    signalEnded.dispatch(share, _result["winAmount"].whole());
}

void BonusPanel::destroy() {
    // A second call ends here, since the first one leaves `_bonus` null.
    if (!_bonus) return;
    // The panel's connections end first, so that a signal sent while the game is being destroyed
    // no longer reaches it.
    endConnections();
    _bonus->destroy();
    _bonus->endConnections();
    base::Gate::keep(std::exchange(_bonus, nullptr));  // it ends inside its own signal
    getUI()->removeChildren();
    Core::sfxEngine->stop();
    Core::musicEngine->stop();
    // Either group is still null if the panel is destroyed before loading began.
    if (_generalTextureGroup) _generalTextureGroup->destroy();
    if (_bonusAllocator) _bonusAllocator->destroy();
    hide();
}

}  // namespace client::ui::panels::bonus
