/*
 * Moves a bonus game from its start screen through the game screen to the end screen, driven by
 * the completion signals of the screens. At most one screen is current, in _stage: tick() goes to
 * it, enter() replaces it and leaveScreen() clears it. The host has resources loaded, then calls
 * init(), hands over the result and starts; the result goes to the screens and supplies the amount
 * that is collected when the game screen completes. Ending tears the game down before the closing
 * signal goes out.
 */
#include "bonus/BaseBonusGame.h"

#include "bonus/Points.h"
#include "main/Core.h"
#include "main/net/GameRequestManager.h"
#include "main/stats/UserStat.h"
#include "zel/gpustage/texture/TextureManager.h"

namespace bonus {

namespace {

void scalePayTable(const Value& result) {
    Value payTable = result["payTable"];  // the result's own, not a copy
    // The loop reads from a copy, since set() writes into the object being walked. At a bet of
    // 200, 5 points become 1000 coins. As the change is made in place, a second pass over the same
    // result would multiply again.
    const Value points = payTable.copy();
    const auto bet = static_cast<double>(result["betAmount"].whole());
    for (const auto& [id, value] : points.members()) payTable.set(id, coinsFor(value, bet));
}

}  // namespace

void BaseBonusGame::setStartScreen(std::shared_ptr<BaseStartScreen> screen) {
    _startScreen = std::move(screen);
    _startScreen->signalComplete.addOnce(this, &BaseBonusGame::startCompleteH);
}

void BaseBonusGame::setGameScreen(std::shared_ptr<BaseGameScreen> screen) {
    _gameScreen = std::move(screen);
    _gameScreen->signalProgress.add(this, &BaseBonusGame::progressH);
    _gameScreen->signalComplete.addOnce(this, &BaseBonusGame::gameCompleteH);
}

void BaseBonusGame::setEndScreen(std::shared_ptr<BaseEndScreen> screen) {
    _endScreen = std::move(screen);
    _endScreen->signalComplete.add(this, [this] { endH(signalAllGamesComplete); });
    _endScreen->signalShareComplete.add(this, [this] { endH(signalShare); });
}

std::vector<BaseScreen*> BaseBonusGame::screens() const {
    std::vector<BaseScreen*> all{_startScreen.get(), _gameScreen.get(), _endScreen.get()};
    std::erase(all, nullptr);
    return all;
}

void BaseBonusGame::loadResources(ResourceCacheRequest& assetsRequest, TextureGroup& bonusAllocator) {
    _resources = create<BonusResources>(assetsRequest, bonusAllocator);
    _resources->signalLoaded.add(this, [this] { signalResourcesLoaded.dispatch(); });
    // Screens and the game name their sounds before load(), which starts and counts just the
    // loaders gathered by then.
    for (BaseScreen* screen : screens()) screen->loadResources(*_resources);
    loadBaseResources(*_resources);
    _resources->load();
}

void BaseBonusGame::init() {
    _textureGroup = Core::textureManager->createTextureGroup("Bonus_screenTexturePool");
    for (BaseScreen* screen : screens()) screen->settextureGroup(_textureGroup);
    if (_startScreen) _startScreen->init();
    // Comes before a screen's UI is added, so that the background is the earlier child.
    setupBonusBg();
    if (_startScreen) _ui->addChild(_startScreen->getUI());
}

void BaseBonusGame::setResultObject(const Value& resultObject) {
    // Must precede the handover, so that the screens read coins and not points. winAmount is taken
    // as it stands, without the bet.
    scalePayTable(resultObject);
    for (BaseScreen* screen : screens()) screen->setResultObject(resultObject);
    _payout = resultObject["winAmount"].whole();
}

void BaseBonusGame::start() {
    Core::recordUserStat(UserStat::TYPE_OPEN_BONUS_GAME);
    // The start screen was initialised and added in init(), so it is only started here and does
    // not go through enter().
    if (!_startScreen) return gotoGameScreen();
    _stage = _startScreen.get();
    _stage->start();
}

void BaseBonusGame::tick(double dt) {
    const Hold hold(*this);
    if (_stage) _stage->tick(dt);
}

void BaseBonusGame::gotoGameScreen() {
    enter(*_gameScreen);
}

void BaseBonusGame::gotoEndScreen() {
    enter(*_endScreen);
    Core::recordUserStat(UserStat::TYPE_BONUS_END_DIALOG);
}

void BaseBonusGame::enter(BaseScreen& screen) {
    leaveScreen();
    screen.init();
    _ui->addChild(screen.getUI());
    // Set before start(), so that a screen which completes at once is found and left by the next
    // enter().
    _stage = &screen;
    screen.start();
}

void BaseBonusGame::leaveScreen() {
    // Cleared before the screen is taken down, so a repeated call, such as from a second
    // destroy(), returns early.
    BaseScreen* const screen = std::exchange(_stage, nullptr);
    if (!screen) return;
    screen->getUI()->remove();
    screen->leave();
}

void BaseBonusGame::destroy() {
    leaveScreen();
    if (_resources) _resources->endConnections();
    if (_textureGroup) std::exchange(_textureGroup, nullptr)->destroy();
}

void BaseBonusGame::startCompleteH() {
    Core::recordUserStat(UserStat::TYPE_BONUS_GAME_START);
    gotoGameScreen();
}

void BaseBonusGame::progressH(std::int64_t progress) {
    Core::gameRequestManager->sendEach("bonusGameProgress", {{"bp", progress}, {"sm", _id}});
}

void BaseBonusGame::gameCompleteH() {
    // The collect request goes out before the end screen is entered, so it does not depend on how
    // that screen is closed.
    Core::gameRequestManager->send("bonusGameCollect", {{"amount", _payout}, {"crashCollect", _pendingBonus ? 1 : 0}});
    gotoEndScreen();
}

void BaseBonusGame::endH(Signal<>& signal) {
    // Both closing signals lead here. The first one clears _stage through destroy(), so a later
    // one finds no match and cannot end the game twice.
    if (_stage != _endScreen.get()) return;
    const Hold hold(*this);
    destroy();
    signal.dispatch();
    Core::recordUserStat(UserStat::TYPE_CLOSE_BONUS_END_DIALOG);
}

}  // namespace bonus
