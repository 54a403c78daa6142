#pragma once
#include "bonus/zazavizuriro/ui/screens/Scene.h"

namespace bonus::zazavizuriro::ui::screens::game {

// One of the two guns, with the cylinder beside it that shows its bullets. Its owner ticks it.
class Revolver {
public:
    // `side` is 1 on the right, -1 on the left.
    Revolver(Container2d& shotLayer, Container2d& gunLayer, const BonusResources& resources, double side, int bullets);

    void fire();
    void tick(double dt);

private:
    const double _side;
    std::shared_ptr<Quad2d> _gun;
    std::shared_ptr<AtlasMovie2d> _shot;
    std::shared_ptr<Container2d> _cylinder;
    std::vector<std::shared_ptr<Quad2d>> _bullets;  // in the order in which they are fired
    std::size_t _fired = 0;
    Timeline _motions;
};

}  // namespace bonus::zazavizuriro::ui::screens::game
