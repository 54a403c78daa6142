#pragma once
#include "bonus/IBonusGame.h"

namespace bonus {

// What every bonus game keeps: its machine, its win, and the root of its screens.
class BaseBonusGame : public IBonusGame {
public:
    void setId(int machineId) override { _id = machineId; }
    void setPendingBonus(bool pendingBonus) override { _pendingBonus = pendingBonus; }
    void setResultObject(const Value& resultObject) override { _payout = resultObject["winAmount"].whole(); }
    std::shared_ptr<UIObject> getUI() const override { return _ui; }

    int getId() const { return _id; }
    std::int64_t getPayout() const { return _payout; }

protected:
    const std::shared_ptr<UIBox> _ui = create<UIBox>();
    bool _pendingBonus = false;

private:
    int _id = 0;
    std::int64_t _payout = 0;
};

}  // namespace bonus
