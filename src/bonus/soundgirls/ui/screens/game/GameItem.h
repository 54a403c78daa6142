#pragma once
#include "bonus/pick/PickItem.h"

namespace bonus::soundgirls::ui::screens::game {

// A record in its sleeve. Its 0, 0 is the sleeve's upper left corner.
class GameItem : public pick::PickItem {
public:
    GameItem(const BaseScreen& screen, std::size_t number) : PickItem(screen), _number(number) {}

    void runClickResult(const Entry& entry) override;
    void revealResult(const Entry& entry) override;

protected:
    void setUp() override;

private:
    void shade(double seconds);

    const std::size_t _number;
};

}  // namespace bonus::soundgirls::ui::screens::game
