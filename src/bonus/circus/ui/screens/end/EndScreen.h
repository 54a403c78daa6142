#pragma once
#include "bonus/circus/ui/screens/Lettering.h"
#include "bonus/circus/ui/screens/game/GameScreen.h"
#include "bonus/pick/Card.h"
#include "bonus/ui/screens/end/BaseEndScreen.h"
#include "main/Core.h"

namespace bonus::circus::ui::screens::end {

// The win, under a title that tells how the last stage went.
class EndScreen : public BaseEndScreen {
public:
    explicit EndScreen(const game::GameScreen& gameScreen) : _gameScreen(gameScreen) {}

    void loadResources(BonusResources& resources) override {
        BaseEndScreen::loadResources(resources);
        _sounds.load(resources, {{.name = "GameWin", .isMusic = true}, {.name = "GameLose", .isMusic = true}});
    }

    void init() override {
        XMLLocalString& texts = *Core::localString;
        const std::string title = _gameScreen.endedWell() ? texts.load("CONGRATULATIONS") : texts.load("GAME OVER");
        const std::string coins = texts.loadNumber("{number} coins", static_cast<double>(_payout));
        const std::vector<pick::Card::Piece> pieces{
            {.picture = "EndBgA"},
            {.text = title, .style = kabel(44, GOLDEN), .at = {0, -172}, .width = 370},
            {.text = texts.load("You Won:"), .style = kabel(45), .at = {0, -62}, .width = 400},
            {.text = coins, .style = kabel(45, GOLDEN), .at = {0, 18}, .width = 330, .id = WIN_ID},
            {"SkipButtonA", texts.load("Collect"), kabel(32), {0, 165}, 150, false, SKIP_ID},
        };
        setSkipButton(_card.emplace(*this, pieces).createButton(SKIP_ID));
        setUI(_card->getUI());
    }

    void start() override {
        _sounds[_gameScreen.endedWell() ? "GameWin" : "GameLose"].play();
        if (!_gameScreen.endedWell()) return;
        _confetti = _resources->createAnimation("Confetti", false);
        _card->getUI()->getContainer()->addChild(_confetti);
    }

    void tick(double dt) override {
        _card->tick(dt);
        if (_confetti) _confetti->tick(dt);
    }

private:
    const game::GameScreen& _gameScreen;
    std::optional<pick::Card> _card;
    std::shared_ptr<AtlasAnimation2d> _confetti;
};

}  // namespace bonus::circus::ui::screens::end
