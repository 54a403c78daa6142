#pragma once
#include "bonus/bridalbliss/Gift.h"
#include "bonus/pick/PickItem.h"

namespace bonus::bridalbliss::ui::screens::game {

// A present around its own middle. An entry's id is its place among the gifts.
class GameItem : public pick::PickItem {
public:
    static constexpr double HALF_SIZE = 50;  // of what can be touched

    GameItem(const BaseScreen& screen, const std::vector<Gift>& gifts) : PickItem(screen), _gifts(gifts) {}

    Signal<int> signalAddMultiplier;      // it has arrived at its box
    Signal<const Gift&> signalShowWheel;  // that settles this one

    void setMultiplierBox(Point at) { _multiplierBox = at; }  // from the present
    void runClickResult(const Entry& entry) override;
    void showOutcome();  // of the wheel
    void revealResult(const Entry& entry) override;
    void tick(double dt) override;
    void addMultiplierImmediate() { _flight.finish(); }

protected:
    void setUp() override;

private:
    std::shared_ptr<Container2d> createContent() const;
    void showContent(bool isActive);
    void flyMultiplier();

    const std::vector<Gift>& _gifts;
    Gift _gift;
    Point _multiplierBox;
    std::shared_ptr<Quad2d> _cover;
    std::shared_ptr<Container2d> _content;
    Timeline _flight;
};

}  // namespace bonus::bridalbliss::ui::screens::game
