#pragma once
#include "main/prizes/events/PrizeRewardEvent.h"

namespace client::prizes::commands {

// Gives the player what was in his prize box.
class PrizeRewardPayoutCommand : public Command {
public:
    explicit PrizeRewardPayoutCommand(const events::PrizeRewardEvent& event) : _reward(event.reward) {}

    void execute() override;

private:
    void throwPrizes() const;

    const PrizeReward _reward;
};

}  // namespace client::prizes::commands
