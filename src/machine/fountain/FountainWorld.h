#pragma once
#include "Vocabulary.h"

class b2Body;
class b2PolygonShape;
class b2World;

namespace machine::fountain {

class ContactListener;
class MachineFountainItem;

// The box in which things bounce: the floor and the sides of the screen, open above. Items meet only these walls.
// Places are given in layout units, velocities in metres a second.
class FountainWorld {
public:
    static constexpr double UNITS_PER_METRE = 30;

    struct Throw {
        Point position;
        Point velocity;
        double angle = 0;  // radians
        double spin = 0;   // radians a second
    };

    FountainWorld();
    ~FountainWorld();

    static Point screenCentre();
    static Point randomVelocity();  // upwards, and a little to either side

    void buildWalls();  // for the screen as it is now
    b2Body* addBody(MachineFountainItem& item, const b2PolygonShape& shape, const Throw& start);
    void step(double dt);

private:
    void addWall(const Rectangle& area);

    const std::shared_ptr<ContactListener> _contactListener;
    const std::unique_ptr<b2World> _world;
    std::vector<b2Body*> _wallBodyList;
};

}  // namespace machine::fountain
