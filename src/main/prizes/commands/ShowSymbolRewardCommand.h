#pragma once
#include "main/prizes/events/CollectUserSymbolEvent.h"
#include "main/prizes/services/PrizeService.h"
#include "rigwork/Context.h"

namespace client::ui::dialogs::loading {
class LoadingDialog;
}

namespace client::prizes::commands {

// Fetches the prize box of a complete set, and shows it. Without a box the set can be collected again.
class ShowSymbolRewardCommand : public Command {
public:
    ShowSymbolRewardCommand(const events::CollectUserSymbolEvent& event, PrizeRewardModel& model,
                            services::PrizeService& service, Context& context)
        : _symbol(event.collectionUserSymbolProgress), _model(model), _service(service), _context(context) {}

    void execute() override;

private:
    void askForReward();
    void loadedH(const PrizeReward& reward);
    void failedH(const Value& error);

    const std::shared_ptr<data::CollectionUserSymbolProgress> _symbol;
    PrizeRewardModel& _model;
    services::PrizeService& _service;
    Context& _context;
    std::shared_ptr<ui::dialogs::loading::LoadingDialog> _loading;
};

}  // namespace client::prizes::commands
