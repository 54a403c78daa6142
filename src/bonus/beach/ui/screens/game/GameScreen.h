#pragma once
#include "bonus/beach/ui/screens/game/Detector.h"
#include "bonus/beach/ui/screens/start/StartScreen.h"
#include "bonus/pick/PickGameScreen.h"

namespace bonus::beach::ui::screens::game {

// The beach with its twelve spots. No pick loses, and the game ends when the picks run out.
class GameScreen : public pick::PickGameScreen {
public:
    explicit GameScreen(const start::StartScreen& start);  // which outlives it

    void loadResources(BonusResources& resources) override;
    void setResultObject(const Value& resultObject) override;
    void init() override;
    void tick(double dt) override;

protected:
    void openItem(std::size_t item, const Entry& entry) override;
    pick::PickScript::Entries readScript(const Value& resultObject) const override;
    std::string getTotalWinText() const override;
    std::string getLifeText() const override;

private:
    const start::StartScreen& _start;
    std::shared_ptr<Detector> _detector;
};

}  // namespace bonus::beach::ui::screens::game
