#pragma once
#include "bonus/pick/PickItem.h"

namespace bonus::ashtaria::ui::screens::game {

// One sack. Without a value, a cursed skull lies in it.
class GameItem : public pick::PickItem {
public:
    GameItem(const BaseScreen& screen, int page) : PickItem(screen), _page(page) {}

    void runClickResult(const Entry& entry) override;
    void revealResult(const Entry& entry) override;

protected:
    void setUp() override;

private:
    void stir();
    void showSkull();

    const int _page;  // of the merchant, whose ware is the prize
    const std::shared_ptr<Container2d> _sack = create<Container2d>();
};

}  // namespace bonus::ashtaria::ui::screens::game
