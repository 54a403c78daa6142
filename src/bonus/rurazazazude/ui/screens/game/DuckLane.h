#pragma once
#include "bonus/pick/Figure.h"
#include "bonus/ui/screens/BaseScreen.h"

namespace bonus::rurazazazude::ui::screens::game {

// One of the lanes with its duck. Its 0, 0 is the middle of its left end.
class DuckLane : public Container2d {
public:
    static constexpr const char* ID = "DuckLane";
    static constexpr double LENGTH = 638;
    static constexpr double HEIGHT = 77;

    DuckLane(const BaseScreen& screen, std::size_t number) : _screen(screen), _number(number) {}

    Signal<> signalPicked;
    Signal<> signalFinish;

    void toStartPosition();
    void lock(bool locked) { setTouch(!locked); }
    void placeHat();  // it is the player's
    void start(double seconds);
    void markWinner(std::size_t place, std::int64_t coins);
    void markLooser(std::size_t place, std::int64_t coins);
    void fadeLoser() { _timeline.fadeOut(_duckContainer, 1, TweenFcn::linear); }
    void tick(double dt);

protected:
    void setUp() override;

private:
    // How far it has come, after a part of its time. It is now faster and now slower, but never swims back.
    double progressAt(double part) const;
    void showDuck(const char* kind, const char* act);
    void showResult(std::size_t place, std::int64_t coins);

    const BaseScreen& _screen;
    const std::size_t _number;
    const std::shared_ptr<Container2d> _duckContainer = create<Container2d>();
    const std::shared_ptr<Container2d> _texts = create<Container2d>();
    std::shared_ptr<AtlasAnimation2d> _wake;
    std::shared_ptr<pick::Figure> _duckMovie;
    const char* _kind = "Duck";
    Timeline _timeline;
    double _seconds = 0;  // of the race under way
    double _time = 0;
    double _surge = 0;
    double _wobble = 0;
};

}  // namespace bonus::rurazazazude::ui::screens::game
