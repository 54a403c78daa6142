#pragma once
#include "main/net/GameRequestManager.h"
#include "main/prizes/events/TierRewardEvent.h"
#include "rigwork/Context.h"

namespace client::ui::dialogs::loading {
class LoadingDialog;
}

namespace client::prizes::commands {

// Fetches the reward of a complete tier, and shows it. The tier rises when the player has taken it.
class TierRewardCompleteCommand : public Command {
public:
    TierRewardCompleteCommand(const events::TierRewardEvent& event, GameRequestManager& requests, Context& context)
        : _machine(event.machineProgress), _requests(requests), _context(context) {}

    void execute() override;

private:
    void repliedH(const Value& reply);
    void failedH(const Value& error);

    const std::shared_ptr<data::CollectionUserMachineProgress> _machine;
    GameRequestManager& _requests;
    Context& _context;
    std::shared_ptr<ui::dialogs::loading::LoadingDialog> _loading;
};

}  // namespace client::prizes::commands
