#pragma once
#include "bonus/zazavizuriro/ui/screens/Scene.h"

namespace bonus::zazavizuriro::ui::screens::game {

// A playing card. It is tossed across the scene again and again until it is shot; then it shows its suit and its
// prize, and lines up with the others.
class GameItem : public Object {
public:
    static constexpr const char* ID = "Card";
    static constexpr int MOST_SHOTS = 12;

    struct Hit {
        std::int64_t prize;
        std::size_t suit;  // spades, hearts, clubs, diamonds; any other leaves only the hole
        int number;        // of the shot, from 1
        int bulletsLeft;
    };

    // The resources outlive it.
    GameItem(std::shared_ptr<TextureGroup> textureGroup, const BonusResources& resources)
        : _textureGroup(std::move(textureGroup)), _resources(resources) {}

    Signal<> signalClicked;
    Signal<double> signalStartFly;  // to the row, with the part of a turn that it unwinds on the way
    Signal<> signalLanded;

    void tick(double dt);
    void runClickResult(const Hit& hit);
    void removeItem();
    bool isActivated() const { return _face != nullptr; }
    bool isMoving() const { return _isMoving; }  // a shot card flies on unseen, which times the next one
    const std::shared_ptr<Container2d>& getDisplay() const { return _display; }

protected:
    void setUp() override;

private:
    // Speeds are for one tick.
    struct Flight {
        Point position;
        Point velocity;
        double angle = 0;  // radians
        double spin = 0;
        double delay = 0;  // seconds
    };

    void toss();
    void fly(double dt);
    void floatPrize(Hit hit);
    void lineUp(int number);

    const std::shared_ptr<TextureGroup> _textureGroup;
    const BonusResources& _resources;
    const std::shared_ptr<Container2d> _display = create<Container2d>();
    std::shared_ptr<Quad2d> _back;
    std::shared_ptr<Container2d> _face;
    std::shared_ptr<Label> _prizeText;
    Flight _flight;
    bool _isMoving = true;
    Timeline _motions;
    TickTimeout _timeouts;
};

}  // namespace bonus::zazavizuriro::ui::screens::game
