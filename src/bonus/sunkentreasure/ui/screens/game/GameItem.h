/*
 * Declares the balloon, whose frame callbacks and timelines take it from swaying to showing its
 * worth.
 */
#pragma once
#include "bonus/pick/PickItem.h"

namespace bonus::sunkentreasure::ui::screens::game {

// One balloon, which sways until a knife hits it.
class GameItem : public pick::PickItem {
public:
    GameItem(const BaseScreen& screen, int color) : PickItem(screen), _color(color) {}

    void runClickResult(const Entry& entry) override;
    void revealResult(const Entry& entry) override;
    void tick(double dt) override;

protected:
    void setUp() override;

private:
    void sway();
    void popH(std::int64_t value);
    void hitH();
    void landedH();

    // The number at the end of the GameBalloon picture's name.
    const int _color;
    const std::shared_ptr<Container2d> _balloon = create<Container2d>();
    // Filled and put on display by popH().
    const std::shared_ptr<Container2d> _value = create<Container2d>();
    // Null until runClickResult() throws it.
    std::shared_ptr<AtlasMovie2d> _knife;
    // Apart from _timeline, so that hitH() can clear the swaying without stopping other
    // animations.
    Timeline _swaying;
};

}  // namespace bonus::sunkentreasure::ui::screens::game
