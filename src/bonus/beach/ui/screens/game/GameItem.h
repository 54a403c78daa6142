#pragma once
#include "bonus/pick/PickItem.h"

namespace bonus::beach::ui::screens::game {

// One spot in the sand, and the treasure that lies there. An entry's id is the kind of treasure.
class GameItem : public pick::PickItem {
public:
    using PickItem::PickItem;

    void runClickResult(const Entry& entry) override;
    void revealResult(const Entry&) override {}  // what was not dug stays closed

protected:
    void setUp() override;

private:
    void revealedH();

    std::shared_ptr<Quad2d> _mound;
};

}  // namespace bonus::beach::ui::screens::game
