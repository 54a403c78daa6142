#pragma once
#include "machine/theme/zazavizuriro/WildWestSelectSfx.h"

namespace machine::theme::zazavizuriro {

// The wheel of the spins and the wheel of their multiplier: they turn together until they are stopped or tire, and come
// to rest on what the server has decided.
class FreeSpinWheels : public Object {
public:
    static constexpr double HUB_X = 400;  // to the left and to the right

    // A value that is not on its wheel stops it on its first sector.
    FreeSpinWheels(TextureGroup& pictures, WildWestSelectSfx sounds, int spins, int multiplier);

    Signal<> signalStopped;

    const std::shared_ptr<Container2d>& getDisplay() const { return _display; }
    void stop();
    void tick(double dt);

private:
    struct Wheel {
        int sector = 0;
        WildWestSelectSfx::Sound stopSound;
        std::shared_ptr<Quad2d> disc{};
        std::shared_ptr<Quad2d> pointer{};
        std::shared_ptr<Quad2d> highlight{};
        double target = 0;  // radians
        std::optional<GameTween> slowing{};
    };

    void turn(Wheel& wheel, double dt) const;
    void click();

    const WildWestSelectSfx _sounds;
    const std::shared_ptr<Container2d> _display = create<Container2d>();
    std::array<Wheel, 2> _wheels;
    std::optional<int> _lastSector;
    bool _isStopping = false;
    bool _isAtRest = false;
};

}  // namespace machine::theme::zazavizuriro
