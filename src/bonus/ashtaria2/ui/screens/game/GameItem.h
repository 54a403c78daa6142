#pragma once
#include "bonus/pick/PickItem.h"

namespace bonus::ashtaria2::ui::screens::game {

// A gem, which rises out of its place. It vanishes, or drops back and topples.
class GameItem : public pick::PickItem {
public:
    GameItem(const BaseScreen& screen, std::size_t number) : PickItem(screen), _number(number) {}

    void runClickResult(const Entry& entry) override;
    void revealResult(const Entry&) override {}

protected:
    void setUp() override;

private:
    void vanish(std::int64_t coins);
    void fallBack();

    const std::size_t _number;
    const std::shared_ptr<Container2d> _gem = create<Container2d>();
};

}  // namespace bonus::ashtaria2::ui::screens::game
