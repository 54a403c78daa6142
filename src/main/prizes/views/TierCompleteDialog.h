#pragma once
#include "main/prizes/views/PrizeBoxDialog.h"

namespace client::data {
class CollectionUserMachineProgress;
}

namespace client::prizes::views {

// All sets of a tier are collected: a golden box of coins. They are paid with the last touch, and the tier rises.
class TierCompleteDialog : public PrizeBoxDialog {
public:
    TierCompleteDialog(std::shared_ptr<data::CollectionUserMachineProgress> progress, std::int64_t coins)
        : PrizeBoxDialog("GoldRewardA"), _progress(std::move(progress)), _coins(coins) {}

    void initialise() override;

private:
    std::shared_ptr<UIObject> createMessage(int tier) const;
    void countUp();
    void continueH() override;

    const std::shared_ptr<data::CollectionUserMachineProgress> _progress;
    const std::int64_t _coins;
    IThemeHelper::Text _counter;
};

}  // namespace client::prizes::views
