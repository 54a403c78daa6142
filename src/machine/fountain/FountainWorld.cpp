/*
 * Wraps a Box2D world whose y axis points down, and converts layout units to metres on the way in.
 * Walls are static bodies kept in a list, and items are dynamic bodies that carry a pointer to
 * their item. Each step advances the bodies, and the contact listener plays its sounds after that.
 */
#include "machine/fountain/FountainWorld.h"

#include <box2d/box2d.h>

#include "base/Random.h"
#include "machine/fountain/ContactListener.h"
#include "main/Core.h"

namespace machine::fountain {

namespace {

constexpr float GRAVITY = 9.8f;
constexpr double WORLD_STEP = 1.0 / 30;  // twice a tick of the game: coins are lively
constexpr int ITERATIONS = 2;
constexpr double WALL_THICKNESS = 30;
constexpr double OPEN_HEIGHT = 1000;  // how far the sides reach above the screen

struct Material {
    float restitution;
    uint16 category;
    uint16 collidesWith;
};
// Box2D lets two fixtures touch only if each one's mask contains the other's category. Items have
// category 2 and accept only 1, so they pass through one another.
constexpr Material WALL_MATERIAL{0.5f, 1, 2};
constexpr Material ITEM_MATERIAL{0.1f, 2, 1};

b2Vec2 vectorOf(Point point) {
    return {static_cast<float>(point.x), static_cast<float>(point.y)};
}

b2Vec2 inMetres(Point point) {
    return vectorOf(point * (1 / FountainWorld::UNITS_PER_METRE));
}

// CreateFixture clones the shape, so callers may pass a local one.
b2Body* makeBody(b2World& world, const b2BodyDef& definition, const b2Shape& shape, const Material& material) {
    b2FixtureDef fixture;
    fixture.shape = &shape;
    fixture.density = 1;
    fixture.friction = 0.5f;
    fixture.restitution = material.restitution;
    fixture.filter.categoryBits = material.category;
    fixture.filter.maskBits = material.collidesWith;
    b2Body* body = world.CreateBody(&definition);
    body->CreateFixture(&fixture);
    return body;
}

}  // namespace

// The listener is declared before the world and so is destroyed after it: the world holds only a
// plain pointer to it.
FountainWorld::FountainWorld()
    : _contactListener(create<ContactListener>(Core::screenWidth / 2 / UNITS_PER_METRE)),
      _world(std::make_unique<b2World>(b2Vec2(0, GRAVITY))) {
    // Coins swap their shape in place, which would not wake a sleeping body.
    _world->SetAllowSleeping(false);
    _world->SetContactListener(_contactListener.get());
    buildWalls();
}

// Defined here, where b2World is a complete type, as the unique_ptr needs to delete it.
FountainWorld::~FountainWorld() = default;

Point FountainWorld::screenCentre() {
    return {Core::screenWidth / 2, Core::screenHeight / 2};
}

Point FountainWorld::randomVelocity() {
    // Negative y is upwards. A throw at 7 m/s rises 2.5 m, or 75 units, and one at 14 m/s rises 10
    // m, or 300 units.
    return {std::lerp(-4.0, 4.0, base::random()), -std::lerp(7.0, 14.0, base::random())};
}

void FountainWorld::buildWalls() {
    // The list is emptied first, so a repeated call replaces the old walls instead of adding to
    // them.
    for (b2Body* wall : std::exchange(_wallBodyList, {})) _world->DestroyBody(wall);
    const double top = -OPEN_HEIGHT - WALL_THICKNESS;
    // For a screen 600 high the sides run from -1030 to 630, which is the lower edge of the floor,
    // so the corners stay closed.
    const double height = Core::screenHeight + OPEN_HEIGHT + 2 * WALL_THICKNESS;
    addWall({-WALL_THICKNESS, top, WALL_THICKNESS, height});
    addWall({Core::screenWidth, top, WALL_THICKNESS, height});
    addWall({-WALL_THICKNESS, Core::screenHeight, Core::screenWidth + 2 * WALL_THICKNESS, WALL_THICKNESS});
}

void FountainWorld::addWall(const Rectangle& area) {
    const b2Vec2 half = inMetres({area.width / 2, area.height / 2});
    b2PolygonShape shape;
    shape.SetAsBox(half.x, half.y);
    b2BodyDef wall;
    // A box lies around its body's centre, hence the corner plus half the size.
    wall.position = inMetres({area.x, area.y}) + half;
    _wallBodyList.push_back(makeBody(*_world, wall, shape, WALL_MATERIAL));
}

b2Body* FountainWorld::addBody(MachineFountainItem& item, const b2PolygonShape& shape, const Throw& start) {
    b2BodyDef body;
    body.type = b2_dynamicBody;
    body.position = inMetres(start.position);
    body.linearVelocity = vectorOf(start.velocity);
    body.angle = static_cast<float>(start.angle);
    body.angularVelocity = static_cast<float>(start.spin);
    body.angularDamping = 0.1f;
    // The contact listener casts this back to MachineFountainItem, so it must point to exactly
    // that type, and the item must outlive its body.
    body.userData.pointer = reinterpret_cast<std::uintptr_t>(&item);
    return makeBody(*_world, body, shape, ITEM_MATERIAL);
}

void FountainWorld::step(double dt) {
    if (std::cmp_equal(_world->GetBodyCount(), _wallBodyList.size())) return;
    // A step that is begun is taken whole: a dt of 0.05 runs two steps, as does 1/15.
    for (double left = dt; left > 0; left -= WORLD_STEP) {
        _world->Step(static_cast<float>(WORLD_STEP), ITERATIONS, ITERATIONS);
    }
    _contactListener->playClinks();
}

}  // namespace machine::fountain
