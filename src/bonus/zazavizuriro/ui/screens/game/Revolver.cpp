/*
 * Draws one revolver with its cylinder and plays its shots. The constructor slides the gun up,
 * hides the muzzle movie and loads the bullets; each fire() shows the movie, kicks the gun, takes
 * out one bullet and turns the cylinder. The motions advance only through tick().
 */
#include "bonus/zazavizuriro/ui/screens/game/Revolver.h"

#include <numbers>

namespace bonus::zazavizuriro::ui::screens::game {

namespace {

constexpr double DEGREE = std::numbers::pi / 180;
// With y pointing down, 270 is the top. Each following bullet sits 60 degrees back, so a turn of
// 60 per shot brings it there: 210 + 60 = 270.
constexpr double CHAMBERS[] = {270, 210, 150, 90, 30, 330};  // degrees
constexpr double CHAMBER_RADIUS = 27;
constexpr double SHOT_FPS = 30;
constexpr double RECOIL = 8 * DEGREE;
constexpr double RECOIL_TIME = 0.22;  // seconds

}  // namespace

Revolver::Revolver(Container2d& shotLayer, Container2d& gunLayer, const BonusResources& resources, double side,
                   int bullets)
    : _side(side),
      _gun(addPicture(gunLayer, resources, "ShotGun")),
      _shot(resources.createMovie("ShotGunAnim", SHOT_FPS)) {
    const Point place{side * 260, _gun->getHeight() - 80};
    _gun->setScaleX(side);
    _gun->setPosition(place.x, place.y + _gun->getHeight());
    _motions.move(_gun, place, 0.45, TweenFcn::outBack);

    _shot->setScaleX(side);
    _shot->setPosition(place.x - side * 40, place.y - 140);
    _shot->setVisible(false);
    shotLayer.addChild(_shot);

    const auto holder = addLayer(gunLayer, {side * 165, _gun->getHeight() - 100});
    addPicture(*holder, resources, "CylinderBack");
    _cylinder = addLayer(*holder);
    addPicture(*_cylinder, resources, "CylinderTop")->setScaleX(side);
    // `bullets` must be from 0 to 6, the number of chambers.
    for (const double chamber : std::span(CHAMBERS).first(static_cast<std::size_t>(bullets))) {
        const Point at{std::cos(chamber * DEGREE), std::sin(chamber * DEGREE)};
        _bullets.push_back(addPicture(*_cylinder, resources, "CylinderBullet", at * CHAMBER_RADIUS));
    }
    _motions.popUp(holder);
}

void Revolver::fire() {
    _shot->setVisible(true);
    _shot->gotoAndPlay(0);
    // The sine rises to 1 and falls back to 0 over half a circle, so the gun kicks by 8 degrees
    // and ends level.
    _motions.add(GameTween(0, std::numbers::pi, RECOIL_TIME, TweenFcn::outQuad),
                 [gun = _gun, side = _side](double phase) { gun->setAngle(side * RECOIL * std::sin(phase)); });
    // Needs a bullet that is still loaded; the owner checks this before it fires.
    _bullets[_fired++]->removeSelf();
    // The target is absolute, 180 degrees after the third shot, so quick shots don't add up
    // errors.
    _motions.turn(_cylinder, static_cast<double>(_fired) * 60 * DEGREE, 0.5);
}

void Revolver::tick(double dt) {
    if (_shot->getVisible()) _shot->tick(dt);
    _motions.tick(dt);
}

}  // namespace bonus::zazavizuriro::ui::screens::game
