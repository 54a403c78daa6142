#pragma once
#include "bonus/pick/PickGameScreen.h"

namespace bonus::beach::ui::screens::game {

// The beach with its twelve spots. No pick loses, and the game ends when the picks run out.
class GameScreen : public pick::PickGameScreen {
public:
    GameScreen();

    void loadResources(BonusResources& resources) override;
    void setResultObject(const Value& resultObject) override;
    void init() override;

protected:
    pick::PickScript::Entries readScript(const Value& resultObject) const override;
    std::string getTotalWinText() const override;
    std::string getLifeText() const override;
};

}  // namespace bonus::beach::ui::screens::game
