#pragma once
#include "bonus/pick/CardStartScreen.h"

namespace bonus::sunkentreasure::ui::screens::start {

// A wheel with three sectors. The first tap spins the knife on it, which points at the number of throws in the end.
class StartScreen : public pick::CardStartScreen {
public:
    void loadResources(BonusResources& resources) override;
    void setResultObject(const Value& resultObject) override;
    void init() override;
    void tick(double dt) override;

protected:
    std::vector<pick::Card::Piece> describe() const override;
    void displayTouchH(const SwipeEvent& event) override;

private:
    void addKnife();
    void turnKnife(double degrees);
    void step();

    const std::shared_ptr<Container2d> _knife = create<Container2d>();
    const std::shared_ptr<Container2d> _knifeShadow = create<Container2d>();
    // Degrees, clockwise from straight down
    double _angle = 0;
    double _speed = 0;  // for each step
    double _runUp = 0;  // until it slows down
    bool _isTapped = false;
    bool _isSpinning = false;
};

}  // namespace bonus::sunkentreasure::ui::screens::start
