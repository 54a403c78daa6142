#pragma once
#include "bonus/pick/Figure.h"

namespace bonus::rurazazazude::ui::screens::game {

// The pool, the light and the ropes on its water, and those who follow the races. Its 0, 0 is the middle of the lanes.
class Poolside : public Container2d {
public:
    explicit Poolside(const BonusResources& resources) : _resources(resources) {}

    void raiseFlag();  // the start: it falls after two seconds
    void cheer();
    void greetFirst();
    void tick(double dt);

protected:
    void setUp() override;

private:
    void addFilm(const char* id, double fps, Point at, int firstFrame = 0);
    void addAnimation(const std::shared_ptr<AtlasAnimation2d>& animation);
    std::shared_ptr<pick::Figure> addFigure(const char* id, Point at = {}, double size = 1);

    const BonusResources& _resources;
    std::vector<std::shared_ptr<AtlasMovie2d>> _films;
    std::vector<std::shared_ptr<AtlasAnimation2d>> _animations;
    std::shared_ptr<pick::Figure> _bathers;
    std::shared_ptr<pick::Figure> _steward;
    std::shared_ptr<pick::Figure> _queen;  // with the cup
};

}  // namespace bonus::rurazazazude::ui::screens::game
