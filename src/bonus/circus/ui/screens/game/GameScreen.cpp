/*
 * Drives the circus stages one after another. setResultObject reads the result, start plays the
 * first stage, and the finish signal of a stage either begins the next or ends the show when the
 * result holds no more. Resources and result have to be there before start, since the stages are
 * built from them.
 */
#include "bonus/circus/ui/screens/game/GameScreen.h"

#include "base/Json.h"
#include "bonus/circus/TestResult.h"
#include "bonus/circus/ui/screens/game/stage1/Stage1Screen.h"
#include "bonus/circus/ui/screens/game/stage2/Stage2Screen.h"
#include "bonus/circus/ui/screens/game/stage3/Stage3Screen.h"
#include "main/ui/panels/lobby/LobbySounds.h"

namespace bonus::circus::ui::screens::game {

using client::ui::panels::lobby::playLobbyMurmur;  // it serves as that of the audience

void GameScreen::loadResources(BonusResources& resources) {
    BaseGameScreen::loadResources(resources);
    _sounds.load(resources, {{.name = "GameLoop", .volume = 0.5, .playCount = SoundTable::LOOP, .isMusic = true}});
    // Building it loads all its sounds, and props hands it to each stage.
    _itemSfx.emplace(resources);
}

void GameScreen::setResultObject(const Value& resultObject) {
    const std::optional<Value> madeUp = TestResult::fromRegisters();
    if (madeUp) Log::debug(this, "resultStr " + base::json::write(*madeUp));
    // A made-up result changes what is played, while the base class below still gets the server's
    // own.
    _result = CircusResult::read(madeUp.value_or(resultObject));
    _startScreen.setHits(static_cast<int>(_result.hits.size()));
    BaseGameScreen::setResultObject(resultObject);
}

void GameScreen::init() {
    _box->setFixedSize(0, 0);
    setUI(_box);
}

void GameScreen::start() {
    play(create<stage1::Stage1Screen>(props(), _result), &GameScreen::stage1FinishedH);
    _sounds["GameLoop"].play();
    playLobbyMurmur();
}

void GameScreen::play(std::shared_ptr<StageScreen> stage, void (GameScreen::*finishedH)()) {
    // Holding the old stage keeps it alive while its finish signal is being handled, and lets its
    // total be read for the new one. The first stage starts from 0.
    const auto before = std::exchange(_stage, std::move(stage));
    if (before) before->removeSelf();
    _box->getContainer()->addChild(_stage);
    _stage->signalFinishTimer.addOnce(this, finishedH);
    _stage->start(before ? before->totalWin() : 0);
}

void GameScreen::stage1FinishedH() {
    // Without stops on the wheel there is no second stage, and hence no third.
    if (_result.rolls.empty()) return finish();
    play(create<stage2::Stage2Screen>(props(), _result), &GameScreen::stage2FinishedH);
}

void GameScreen::stage2FinishedH() {
    if (!_result.hats) return finish();
    play(create<stage3::Stage3Screen>(props(), _result, _signalInGameWin), &GameScreen::finish);
}

void GameScreen::finish() {
    playLobbyMurmur();
    signalComplete.dispatch();
}

void GameScreen::tick(double dt) {
    BaseGameScreen::tick(dt);
    const auto stage = _stage;  // the next one may take its place
    stage->tick(dt);
}

}  // namespace bonus::circus::ui::screens::game
