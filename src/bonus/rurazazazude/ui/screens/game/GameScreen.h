#pragma once
#include "bonus/rurazazazude/Race.h"
#include "bonus/rurazazazude/ui/screens/game/DuckLane.h"
#include "bonus/rurazazazude/ui/screens/game/Poolside.h"
#include "bonus/ui/screens/game/BaseGameScreen.h"

namespace bonus::rurazazazude::ui::screens::game {

// The pool with its five lanes. The player picks a duck before each race, and it arrives where the server says.
class GameScreen : public BaseGameScreen {
public:
    void loadResources(BonusResources& resources) override;
    void setResultObject(const Value& resultObject) override;
    void init() override;
    void tick(double dt) override;
    bool didQualify() const { return _races.size() > 1; }
    std::size_t totalPlace() const { return _races.back().place + 1; }  // of his duck in the last race that is run
    bool didWin() const { return totalPlace() == 1; }

private:
    void showInto();  // what race it is, and how many go on
    void onDuckSelected(std::size_t lane);
    void countDown();
    void onReadySteadyGoStart();
    void onDuckFinish(std::size_t lane);
    void raceOver();
    void nextRound();
    void finish();
    void then(double seconds, void (GameScreen::*next)());  // or at a tap
    std::shared_ptr<Label> write(const std::string& words, const TextStyle& style, double y, double room);

    std::vector<Race> _races;
    std::size_t _raceIndex = 0;
    std::vector<std::shared_ptr<DuckLane>> _lanes;
    std::vector<std::size_t> _pool;  // the lanes that race; once one is picked, in the order of their arrival
    std::size_t _arrived = 0;
    const std::shared_ptr<UIBox> _box = create<UIBox>();
    std::shared_ptr<Poolside> _poolside;
    const std::shared_ptr<Container2d> _words = create<Container2d>();
    const std::shared_ptr<Container2d> _modal = create<Container2d>();  // takes every tap between the races
    void (GameScreen::*_next)() = nullptr;
    Timeline _pause;
};

}  // namespace bonus::rurazazazude::ui::screens::game
