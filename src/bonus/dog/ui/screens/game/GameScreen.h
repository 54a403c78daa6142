#pragma once
#include "bonus/dog/ui/screens/game/GameItem.h"
#include "bonus/pick/PickGameScreen.h"

namespace bonus::dog::ui::screens::game {

// The yard with its twelve mounds. Nothing is won before the third of a kind, so there is no running total.
class GameScreen : public pick::PickGameScreen {
public:
    GameScreen();

    void loadResources(BonusResources& resources) override;
    void setResultObject(const Value& resultObject) override;
    void init() override;
    void tick(double dt) override;
    bool didWin() const override { return _matched == _topKind; }  // it was the best kind

protected:
    void openItem(std::size_t item, const Entry& entry) override;
    void revealItem(std::size_t item, const Entry& entry) override;

private:
    void addDog();
    void matched(std::int64_t kind);
    void highlightTimerH();

    std::vector<std::shared_ptr<GameItem>> _mounds;
    std::shared_ptr<Label> _heading;
    std::shared_ptr<AtlasAnimation2d> _dog;
    bool _isDogAwake = false;
    std::int64_t _matched = Entry().id;
    std::int64_t _topKind = 0;
};

}  // namespace bonus::dog::ui::screens::game
