#pragma once
#include <numbers>

#include "bonus/bridalbliss/Gift.h"
#include "bonus/ui/screens/BaseScreen.h"
#include "main/ui/dialogs/prizewheel/WheelDynamics.h"

namespace bonus::bridalbliss::ui::screens::game {

// A cake in as many slices as it has sectors. A tap spins it, another brakes it, and the slice that is won is served:
// at the left, or at the right for a second chance.
class CakeWheel : public Container2d {
public:
    static constexpr const char* ID = "CakeWheel";

    // A gift that no sector has is shown without a spin.
    CakeWheel(const BaseScreen& screen, std::vector<Gift> sectors, Gift won)
        : _screen(screen),
          _sectors(std::move(sectors)),
          _won(std::move(won)),
          _turn((_won.wheel == Gift::Wheel::SECOND_CHANCE ? 1 : -1) * std::numbers::pi / 2) {}

    Signal<> signalCakeWin;

    void tick(double dt);

protected:
    void setUp() override;

private:
    using Dynamics = client::ui::dialogs::prizewheel::WheelDynamics;
    enum class State { PENDING, SPINNING, BRAKED, SERVED };

    void addSlice(std::size_t sector);
    bool chooseSector();  // that it stops on; false: none is what was won
    void touchH();
    void turnTo(double angle);
    void playTick() const;
    void serve();
    double sectorAngle() const;

    const BaseScreen& _screen;
    const std::vector<Gift> _sectors;
    const Gift _won;
    const double _turn;  // of all of it, in whose own frame the pointer is above
    std::size_t _winIndex = 0;
    State _state = State::PENDING;
    const std::shared_ptr<Container2d> _cake = create<Container2d>();
    std::vector<std::shared_ptr<Container2d>> _slices;
    std::shared_ptr<Quad2d> _pointer;
    const std::shared_ptr<Dynamics> _dynamics = create<Dynamics>(false);
    Timeline _timeline;
    int _sector = -1;  // at the pointer
    double _time = 0;  // seconds since the first tap
};

}  // namespace bonus::bridalbliss::ui::screens::game
