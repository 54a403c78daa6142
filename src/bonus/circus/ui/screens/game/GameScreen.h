/*
 * Declares the screen that owns the result, the shared effects and the stage on show. play swaps
 * in a stage and ties its finish signal to the method that picks what follows. The last stage
 * stays in place after the end, because endedWell asks it.
 */
#pragma once
#include "bonus/circus/ui/screens/game/StageScreen.h"
#include "bonus/circus/ui/screens/start/StartScreen.h"
#include "bonus/ui/screens/game/BaseGameScreen.h"

namespace bonus::circus::ui::screens::game {

// Plays the stages that the result has, each from the total of those before it.
class GameScreen : public BaseGameScreen {
public:
    GameScreen(start::StartScreen& startScreen, Signal<std::int64_t>& signalInGameWin)
        : _startScreen(startScreen), _signalInGameWin(signalInGameWin) {}

    void loadResources(BonusResources& resources) override;
    void setResultObject(const Value& resultObject) override;
    void init() override;
    void start() override;
    void tick(double dt) override;
    bool endedWell() const { return _stage->endedWell(); }  // once it has completed

private:
    // Needs loadResources to have run, because it dereferences _itemSfx.
    Props props() const { return {*this, *_resources, *_itemSfx}; }
    void play(std::shared_ptr<StageScreen> stage, void (GameScreen::*finishedH)());
    void stage1FinishedH();
    void stage2FinishedH();
    void finish();

    // Told the number of hits as soon as the result is read.
    start::StartScreen& _startScreen;
    Signal<std::int64_t>& _signalInGameWin;
    CircusResult _result;
    std::optional<GameItemSfx> _itemSfx;
    const std::shared_ptr<UIBox> _box = create<UIBox>();
    std::shared_ptr<StageScreen> _stage;
};

}  // namespace bonus::circus::ui::screens::game
