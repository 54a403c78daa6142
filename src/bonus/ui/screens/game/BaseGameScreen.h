#pragma once
#include "bonus/ui/screens/BaseScreen.h"
#include "bonus/ui/screens/PrizeBonus.h"

namespace bonus::ui::screens::game {

// Where the game is played. Its end collects the win.
class BaseGameScreen : public BaseScreen {
public:
    Signal<std::int64_t> signalProgress;  // all coins so far

    void setResultObject(const Value& resultObject) override { _prizeBonusFactor = prizeBonusFactorOf(resultObject); }

protected:
    void addProgress(std::int64_t amount) {
        _progress = base::number::toInt64(static_cast<double>(_progress) + static_cast<double>(amount));
        signalProgress.dispatch(_progress);
    }
    // The total to show.
    std::int64_t getProgress() const {
        return base::number::toInt64(std::round(static_cast<double>(_progress) * _prizeBonusFactor));
    }

    double _prizeBonusFactor = 1;

private:
    std::int64_t _progress = 0;
};

}  // namespace bonus::ui::screens::game

using bonus::ui::screens::game::BaseGameScreen;
