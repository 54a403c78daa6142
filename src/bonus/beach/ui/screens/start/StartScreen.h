#pragma once
#include "bonus/beach/ui/screens/start/StartItem.h"
#include "bonus/pick/CardStartScreen.h"

namespace bonus::beach::ui::screens::start {

// Three detectors. The one that is picked shows how many spots may be dug, and then the others what they would have.
class StartScreen : public pick::CardStartScreen {
public:
    void loadResources(BonusResources& resources) override;
    void setResultObject(const Value& resultObject) override;
    void init() override;
    void tick(double dt) override;
    int getPicked() const { return _picked; }  // from the left

protected:
    std::vector<pick::Card::Piece> describe() const override;

private:
    void clickedH(int number);
    void revealTimerH();
    std::int64_t takeNumber();

    std::vector<std::int64_t> _numbers;  // the last is taken first
    std::vector<std::shared_ptr<StartItem>> _itemList;
    int _picked = 0;
};

}  // namespace bonus::beach::ui::screens::start
