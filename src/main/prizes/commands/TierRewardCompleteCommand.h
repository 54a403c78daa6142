#pragma once
#include "main/net/AskingCommand.h"
#include "main/prizes/events/TierRewardEvent.h"

namespace client::prizes::commands {

// Fetches the reward of a complete tier, and shows it. The tier rises when the player has taken it.
class TierRewardCompleteCommand : public AskingCommand {
public:
    TierRewardCompleteCommand(const events::TierRewardEvent& event, GameRequestManager& requests, Context& context)
        : AskingCommand(context), _machine(event.machineProgress), _requests(requests) {}

    void execute() override;

private:
    void repliedH(const Value& reply) override;
    void failedH(const Value& error) override;

    const std::shared_ptr<data::CollectionUserMachineProgress> _machine;
    GameRequestManager& _requests;
};

}  // namespace client::prizes::commands
