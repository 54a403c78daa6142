#pragma once
#include "bonus/circus/ui/screens/Lettering.h"
#include "bonus/circus/ui/screens/game/GameScreen.h"
#include "bonus/pick/CardEndScreen.h"
#include "main/Core.h"

namespace bonus::circus::ui::screens::end {

// The win, under a title that tells how the last stage went.
class EndScreen : public pick::CardEndScreen {
public:
    explicit EndScreen(const game::GameScreen& gameScreen) : _gameScreen(gameScreen) {}

    void loadResources(BonusResources& resources) override {
        CardEndScreen::loadResources(resources);
        _sounds.load(resources, {{.name = "GameWin", .isMusic = true}, {.name = "GameLose", .isMusic = true}});
    }

    void start() override {
        _sounds[_gameScreen.endedWell() ? "GameWin" : "GameLose"].play();
        if (!_gameScreen.endedWell()) return;
        _confetti = _resources->createAnimation("Confetti", false);
        getUI()->getContainer()->addChild(_confetti);
    }

    void tick(double dt) override {
        CardEndScreen::tick(dt);
        if (_confetti) _confetti->tick(dt);
    }

protected:
    std::vector<pick::Card::Piece> describe() const override {
        XMLLocalString& texts = *Core::localString;
        const std::string title = _gameScreen.endedWell() ? texts.load("CONGRATULATIONS") : texts.load("GAME OVER");
        const std::string coins = texts.loadNumber("{number} coins", static_cast<double>(_payout));
        return {
            {.picture = "EndBgA"},
            {.text = title, .style = kabel(44, GOLDEN), .at = {0, -172}, .width = 370},
            {.text = texts.load("You Won:"), .style = kabel(45), .at = {0, -62}, .width = 400},
            {.text = coins, .style = kabel(45, GOLDEN), .at = {0, 18}, .width = 330, .id = WIN_ID},
            {"SkipButtonA", texts.load("Collect"), kabel(32), {0, 165}, 150, false, SKIP_ID},
        };
    }

private:
    const game::GameScreen& _gameScreen;
    std::shared_ptr<AtlasAnimation2d> _confetti;
};

}  // namespace bonus::circus::ui::screens::end
