#pragma once
#include "machine/fountain/FountainWorld.h"
#include "zel/anim/DisplayTween.h"

namespace machine::fountain {

// Something in the fountain: first thrown about as a body, then on a flight to its place in the HUD, where it finishes
// once. It is dropped from its world before that ends.
class MachineFountainItem : public Object {
public:
    enum class State {
        NORMAL,     // flies home by itself when its time as a body is over
        RESTING,    // bounces until it is sent
        RETURNING,  // was sent
    };

    static constexpr double PHYSICS_LIFE = 5;  // seconds

    virtual void tick(double dt);
    void sendToDestination();
    void finish();   // as if it had arrived
    void abandon();  // ends without arriving

    bool isComplete() const { return _complete; }
    bool isFlying() const { return _flight.has_value(); }
    State state() const { return _state; }
    void rest() { _state = State::RESTING; }
    const std::shared_ptr<Display2d>& getDisplay() const { return _display; }

protected:
    explicit MachineFountainItem(std::shared_ptr<Display2d> display) : _display(std::move(display)) {}

    void throwInto(FountainWorld& world, const b2PolygonShape& shape, const FountainWorld::Throw& start);
    void startFlight();  // from where it is

    virtual void sentH() { startFlight(); }
    virtual void tweenDestination(zel::anim::DisplayTween& flight) = 0;
    virtual void arrive() = 0;

    const std::shared_ptr<Display2d> _display;
    b2Body* _body = nullptr;  // until the flight starts
    std::optional<zel::anim::DisplayTween> _flight;
    double _physicsLife = PHYSICS_LIFE;

private:
    void followBody();
    void dropBody();

    State _state = State::NORMAL;
    bool _complete = false;
};

}  // namespace machine::fountain
