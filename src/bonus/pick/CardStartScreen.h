#pragma once
#include "bonus/pick/Card.h"
#include "bonus/ui/screens/start/BaseStartScreen.h"

namespace bonus::pick {

// A start screen that is just a card.
class CardStartScreen : public BaseStartScreen {
public:
    void init() override { setUI(_card.emplace(*this, describe()).getUI()); }
    void tick(double dt) override {
        _card->tick(dt);
        BaseStartScreen::tick(dt);
    }

protected:
    virtual std::vector<Card::Piece> describe() const = 0;

    std::optional<Card> _card;
};

}  // namespace bonus::pick
