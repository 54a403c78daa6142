/*
 * Declares the opening card whose number of hits is counted up: init() makes the label, setHits()
 * sets the goal, and tick() moves the count along, so they are needed in that order.
 */
#pragma once
#include "bonus/pick/CardStartScreen.h"

namespace bonus::circus::ui::screens::start {

// The bill of the show, on which the number of hits counts up.
class StartScreen : public pick::CardStartScreen {
public:
    void loadResources(BonusResources& resources) override;
    void init() override;
    void setHits(int hits);
    void tick(double dt) override;

protected:
    std::vector<pick::Card::Piece> describe() const override;

private:
    std::shared_ptr<UIObject> createHitsRow();
    std::shared_ptr<Label> addNumber(int number, double scale, std::uint32_t color, double quality);
    void count(double dt);
    void showNumber(int number, double progress);

    int _numOfHits = 0;
    // The number last drawn by the count; 0 makes the first 1 count as a change.
    int _curNumber = 0;
    // Empty when no count is running.
    std::optional<GameTween> _fillTween;  // from 0 to 1
    const std::shared_ptr<UIBox> _numberBox = create<UIBox>(nullptr, "HitsToCome");
    std::shared_ptr<Label> _numberLabel;
    std::vector<std::shared_ptr<Label>> _echoes;
};

}  // namespace bonus::circus::ui::screens::start
