/*
 * Puts the circus bonus together from its start, game and end screens, with an animated audience
 * behind them. The screens are linked by reference: the game screen tells the start screen the
 * number of hits, and the end screen asks the game screen how it ended. They therefore have to be
 * made in that order.
 */
#pragma once
#include "bonus/BaseBonusGame.h"
#include "bonus/circus/ui/screens/end/EndScreen.h"
#include "bonus/circus/ui/screens/start/StartScreen.h"

namespace bonus::circus {

// A show of up to three stages: the high striker, the prize wheel and the magician's hats.
class BonusCircus : public BaseBonusGame {
public:
    void tick(double dt) override {
        // The audience is null until setupBonusBg has run.
        if (_audience) _audience->tick(dt);
        BaseBonusGame::tick(dt);
    }

protected:
    void setUp() override {
        const auto start = create<ui::screens::start::StartScreen>();
        const auto game = create<ui::screens::game::GameScreen>(*start, signalInBonusWin);
        setStartScreen(start);
        setGameScreen(game);
        setEndScreen(create<ui::screens::end::EndScreen>(*game));
    }

    void setupBonusBg() override {
        const auto box = create<UIBox>();
        box->setFixedSize(0, 0);
        _ui->addChild(box);
        _audience = _resources->createAnimation("Audience");
        box->getContainer()->addChild(_audience);
    }

private:
    std::shared_ptr<AtlasAnimation2d> _audience;
};

}  // namespace bonus::circus
