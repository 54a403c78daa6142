/*
 * Builds a machine's tile in the lobby and keeps its caption, badges, lock and glow up to date.
 * init sets up the parts in drawing order and subscribes to the player's level; later changes come
 * in through the jackpot, key and unlock methods, and tick drives what moves. _locked and _lockBox
 * are the shared state of the lock: the box exists only if the machine was not playable at init,
 * so the methods that use it test for it first. Taps are only passed on, through attemptClick.
 */
#include "main/ui/panels/lobby/machineselector/tiles/BasePlayableTileItem.h"

#include "main/Core.h"
#include "main/data/CollectionUserProgress.h"
#include "main/data/UserData.h"
#include "main/jackpots/models/JackpotsModel.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/ui/panels/lobby/machineselector/tiles/PlayableTileItemIconNew.h"
#include "main/ui/panels/lobby/machineselector/tiles/TileArt.h"
#include "vq/sfx/Sounds.h"

namespace client::ui::panels::lobby::machineselector::tiles {

namespace {

constexpr double CAPTION_DROP = 52;
constexpr double BANNER_RISE = 45;
constexpr double GLOW_IN_SECONDS = 1;
constexpr double HALF_GLOW_PULSE_SECONDS = 0.5;
constexpr std::uint32_t UNLOCK_TINT = 0x2FFFFF;

}  // namespace

void BasePlayableTileItem::init() {
    _ui = create<PlayableTileItemUI>(*this);
    _highlightBorder = _theme.picture("lobby.tileAssets.highlightBorder");
    _highlightBorder->setVisible(false);
    _sparkles = create<AtlasAnimation2d>(_theme.globalGuiTextureGroup().getAnimation("TileSparkles"));
    _sparkles->setVisible(false);

    const auto art = create<TileArt>(_theme, artId());
    art->id = "Tile_" + getMachineId();
    art->getContainer()->setTouch(true);
    art->getContainer()->signalTouch.add(this, &BasePlayableTileItem::touchH);
    _captionRow = create<UIBox>();
    _captionRow->attachCenterV(CAPTION_DROP);
    with(_ui, {_highlightBorder, art, _captionRow});

    _locked = !_themeData->isPlayable();
    if (_locked) {
        _ui->addChild(_lockBox = create<TileLockBox>(_theme, _textureGroup));
        _lockBox->setKeysNumber(_themeData->keysToUnlock());
    }
    // Added after the lock box, so the sparkles show above it.
    _ui->addChild(create<UIBox>(_sparkles));
    addBadges();

    // Coming soon outranks the featured mark; the line count is left for tiles that are neither.
    if (isComingSoon()) {
        showCaption(Core::localString->load("COMING SOON"), TextStyleIDs::LOBBY_TILES_COMING_SOON_TEXT);
    } else if (_themeData->getIsFeatured()) {
        showCaption(Core::localString->load("New Game"), TextStyleIDs::LOBBY_TILES_FEATURED_GAME_TEXT);
    } else {
        showLines();
    }
    _level = Core::userData->getPlayerData().getLevel();
    _level->signalUpdated().add(this, &BasePlayableTileItem::levelH);
}

std::string BasePlayableTileItem::artId() const {
    const std::string live = TileArt::textureIdOf(getMachineId());
    if (!isComingSoon()) return live;
    // The coming-soon picture has the live name with CS at its end; without such a texture the
    // live one is used.
    if (_theme.globalGuiTextureGroup().getTextureId(live + "CS", false)) return live + "CS";
    Log::debug(this, "could not find coming soon texture reverting to live texture");
    return live;
}

void BasePlayableTileItem::addBadges() {
    if (_themeData->getIsGameOfTheDay()) {
        const auto banner = _theme.picture("lobby.tileAssets.gameOfTheDay");
        banner->setScale(1.05, 1);
        banner->attachCenterV(-BANNER_RISE);
        _ui->addChild(banner);
    }
    if (std::ranges::count(_themeData->badgesList(), "new") > 0) {
        const auto box = _theme.styled(create<UIBox>(), UIObjectIDs::BasePlayableTileItem_ICON_NEW_UIBOX);
        _badges->addChild(box);
        _iconRotator.addIcon(std::make_shared<PlayableTileItemIconNew>(box));
    }
    // A jackpot that was running before the tile was built gets its counter here; later ones come
    // through jackpotActivated.
    const auto jackpot = Core::injector->getInstance<JackpotsModel>().getJackpotForMachine(getMachineId());
    if (jackpot) jackpotActivated(*jackpot);
    if (Core::userData->getPlayerData().hasLegacyPrizes()) addTiers();
}

void BasePlayableTileItem::addTiers() {
    // May be null; then no tier row is made and nothing is subscribed to.
    _collection = Core::collectionUserProgress->getMachineProgress(_themeData->getId());
    if (!_collection) return;
    _collection->signalTierComplete.add(this, &BasePlayableTileItem::showTiers);
    showTiers();
}

void BasePlayableTileItem::showTiers() {
    const int tiers = _collection->getNormalisedTier();
    if (tiers == 0) return;
    // The row and its icon are made once, at the first tier above 0; later tiers only refill the
    // row, so the rotator gets no second icon.
    if (!_tierRow) {
        _badges->addChild(_tierRow = _theme.styled(create<UIHBox>(), "PlayableTileItemIconTier"));
        _iconRotator.addIcon(std::make_shared<BasePlayableTileIcon>(_tierRow));
    }
    _tierRow->removeChildren();
    for (int tier = 0; tier < tiers; ++tier) _tierRow->addChild(_theme.picture("lobby.PrizeIconA"));
}

void BasePlayableTileItem::showCaption(const std::string& text, std::string_view styleId) {
    _captionRow->removeChildren();
    _captionRow->addChild(_theme.text(_textureGroup, text, styleId));
}

// A machine whose lines the server has not told has no caption.
void BasePlayableTileItem::showLines() {
    const auto& machines = Core::userData->getPlayerData().extraMachineInfo();
    const auto info = std::ranges::find(machines, _themeData->getId(), &PlayerData::ExtraMachineInfo::id);
    if (info == machines.end()) return _captionRow->removeChildren();
    // Escaped so that nothing in the server's value is read as markup. A value of 25 picks "{num}
    // LINES" with 25 for {num}, while 1 has a text of its own.
    const std::string lines = base::text::escapeMarkup(info->lines.toText());
    showCaption(Core::localString->loadString(lines == "1" ? "1 LINE" : "{num} LINES", lines, "{num}"),
                TextStyleIDs::LOBBY_TILES_LINES_TEXT);
}

void BasePlayableTileItem::jackpotActivated(const Jackpot& jackpot) {
    _jackpotCounter = _theme.styled(create<JackpotCounter>(_theme, _textureGroup, jackpot.coinValue),
                                    UIObjectIDs::BasePlayableTileItem_JACKPOT_COUNTER_UIBOX);
    _badges->addChild(_jackpotCounter);
    _iconRotator.addIcon(_jackpotIcon = std::make_shared<BasePlayableTileIcon>(_jackpotCounter));
}

void BasePlayableTileItem::jackpotUpdated(const Jackpot& jackpot) {
    if (_jackpotCounter) _jackpotCounter->setCoins(jackpot.coinValue);
}

void BasePlayableTileItem::jackpotDeactivated() {
    if (!_jackpotCounter) return;
    // exchange clears the pointer while handing the icon to the rotator; with the counter cleared
    // too, a second call returns early, and updates and ticks skip it.
    _iconRotator.removeIcon(std::exchange(_jackpotIcon, nullptr));
    std::exchange(_jackpotCounter, nullptr)->remove();
    if (!isComingSoon()) showLines();
}

void BasePlayableTileItem::touchH(const SwipeEvent& event) {
    if (event.getType() != SwipeEvent::CLICK) return;
    Log::debug(this, "attemptClick", getMachineId());
    attemptClick.dispatch();
}

void BasePlayableTileItem::levelH() {
    // Runs at each change of level; once the tile is open, unlock does nothing more.
    if (_themeData->isPlayable()) unlock();
}

void BasePlayableTileItem::unlock() {
    // Hides the lock without animation. After animateLockOpen _locked is already false, so a level
    // update during the opening leaves the lock box to its animation.
    if (std::exchange(_locked, false) && _lockBox) _lockBox->setVisible(false);
}

Point BasePlayableTileItem::getLockBoxPosition() const {
    return _lockBox ? _lockBox->getPadlockPosition() : _ui->getContainerPosition();
}

void BasePlayableTileItem::setLockedKeysNumber(int value, bool animate) {
    if (!_lockBox) return;
    _lockBox->setKeysNumber(value);
    if (animate) _lockBox->burst();
}

void BasePlayableTileItem::updateEnoughKeysSheenState(int remainingKeysToUnlock, int keysTotal) {
    // With 5 keys, a machine that needs 3 more shows the sheen and one that needs 6 does not; nor
    // does one that needs 0, as nothing is left to pay.
    if (_lockBox) _lockBox->setSheenVisible(remainingKeysToUnlock > 0 && remainingKeysToUnlock <= keysTotal);
}

void BasePlayableTileItem::animateLockOpen() {
    // Acts once for a lock; after unlock it does nothing, neither sound nor glow.
    if (!_lockBox || !std::exchange(_locked, false)) return;
    Core::sfxEngine->playQuickSfx(vq::sfx::LobbyMachineUnlockS);
    _sparkles->setRgb(UNLOCK_TINT);
    _highlightBorder->getQuad().setRgb(UNLOCK_TINT);
    _lockBox->open();
    animateWhite();
}

void BasePlayableTileItem::animateWhite() {
    _glowTween = GameTween::fromTo(0, 1, GLOW_IN_SECONDS);
    // The border goes to alpha 0 before it is shown, so no frame at full strength appears ahead of
    // the first tick.
    _highlightBorder->alpha(0);
    _highlightBorder->setVisible(true);
    _sparkles->setVisible(true);
    _sparkles->gotoAndPlay(0);
}

void BasePlayableTileItem::setArrowVisible(bool visible) {
    if (visible && !_arrows) _ui->addChild(_arrows = create<TutorialArrowsDisplay>(0, 70, true, 0.3));
    if (!visible && _arrows) std::exchange(_arrows, nullptr)->remove();
}

void BasePlayableTileItem::tick(double dt) {
    const bool lockMoves = _lockBox && _lockBox->tick(dt);
    if (_arrows) _arrows->tick(dt);
    _iconRotator.tick(dt);
    if (_jackpotCounter) _jackpotCounter->tick(dt);
    if (_glowTween) tickGlow(dt);
    // A page at rest is drawn from a cache.
    if (lockMoves || _glowTween) _ui->getContainer()->invalidateFlattenParents();
}

void BasePlayableTileItem::tickGlow(double dt) {
    _glowTween->tick(dt);
    _highlightBorder->alpha(_glowTween->getValue());
    if (_glowTween->isComplete()) {
        // The next half starts where this one ended: an end of 1 gives 1 to 0, an end of 0 gives 0
        // to 1.
        const double end = _glowTween->getEndValue();
        _glowTween = GameTween::fromTo(end, 1 - end, HALF_GLOW_PULSE_SECONDS);
    }
    _sparkles->tick(dt);
}

// Needs init to have run, as _ui is used unchecked. The level and the collection are not the
// tile's own, so its subscriptions to them have to end with it.
void BasePlayableTileItem::destroy() {
    _ui->destroy();
    _ui->removeChildren();
    endConnections();
}

}  // namespace client::ui::panels::lobby::machineselector::tiles
