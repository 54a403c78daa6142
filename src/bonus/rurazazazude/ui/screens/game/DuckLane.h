#pragma once
#include "bonus/pick/Figure.h"
#include "bonus/rurazazazude/DuckMotion.h"
#include "bonus/ui/screens/BaseScreen.h"
#include "zel/anim/ParticleEngine.h"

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
    void start(DuckMotion motion);
    void markWinner(std::size_t place, std::int64_t coins);
    void markLooser(std::size_t place, std::int64_t coins);
    void fadeLoser();
    void tick(double dt);

protected:
    void setUp() override;

private:
    void showDuck(const char* kind, const char* act);
    void swim();
    void ripple();
    void splash(double before);  // the duck's middle
    void showResult(std::size_t place, std::int64_t coins);

    const BaseScreen& _screen;
    const std::size_t _number;
    const std::shared_ptr<Container2d> _duckContainer = create<Container2d>();
    const std::shared_ptr<Container2d> _texts = create<Container2d>();
    std::shared_ptr<AtlasAnimation2d> _wake;
    std::shared_ptr<AtlasAnimation2d> _splash;
    std::shared_ptr<pick::Figure> _duckMovie;
    std::shared_ptr<Label> _goodLuckField;  // while it has its hat
    zel::anim::ParticleEngine _ripples;
    const char* _kind = "Duck";
    Timeline _timeline;
    DuckMotion _motion;  // in the race under way
    int _frameCounter = 0;
};

}  // namespace bonus::rurazazazude::ui::screens::game
