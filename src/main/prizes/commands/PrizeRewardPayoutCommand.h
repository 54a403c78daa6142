#pragma once
#include "main/prizes/models/PrizeRewardModel.h"

namespace client::prizes::commands {

// Gives the player what was in his prize box, once.
class PrizeRewardPayoutCommand : public Command {
public:
    explicit PrizeRewardPayoutCommand(PrizeRewardModel& model) : _model(model) {}

    void execute() override;

private:
    static void throwPrizes(const PrizeRewardVO& reward);

    PrizeRewardModel& _model;
};

}  // namespace client::prizes::commands
