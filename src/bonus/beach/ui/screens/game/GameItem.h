#pragma once
#include "bonus/pick/PickItem.h"

namespace bonus::beach::ui::screens::game {

// One spot in the sand: a heap of its own shape, and the treasure below it. An entry's id is the kind of treasure.
class GameItem : public pick::PickItem {
public:
    GameItem(const BaseScreen& screen, std::size_t number) : PickItem(screen), _number(number) {}

    void runClickResult(const Entry& entry) override;
    void revealResult(const Entry&) override {}  // what was not dug stays closed
    void tick(double dt) override;

protected:
    void setUp() override;

private:
    void revealedH();

    const std::size_t _number;
    std::shared_ptr<AtlasAnimation2d> _heap;  // it waits, and falls apart when it is told to
};

}  // namespace bonus::beach::ui::screens::game
