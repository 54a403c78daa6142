#pragma once
#include "bonus/circus/ui/screens/game/Props.h"

namespace bonus::circus::ui::screens::game::stage3 {

// The magician. He digs in the hat that he stands at, and presents the animal and the prize.
class Master : public Container2d {
public:
    explicit Master(const Props& props) : _props(props) {}

    Signal<> signalCheered;
    Signal<> signalCompleted;

    void showPrize(std::int64_t prizeId, std::optional<std::int64_t> amount);
    void tick(double dt);

protected:
    void setUp() override { play("MasterIdle", true); }

private:
    void play(const char* sequence, bool loop = false);
    void dugH();
    void animalShownH();

    const Props _props;
    std::shared_ptr<AtlasAnimation2d> _sequence;
    std::size_t _animal = 0;
    std::optional<std::int64_t> _amount;
    Timeline _timeline;
};

}  // namespace bonus::circus::ui::screens::game::stage3
