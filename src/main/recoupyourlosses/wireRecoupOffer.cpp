#include "machine/events/MachineEvent.h"
#include "main/Core.h"
#include "main/app/PlayerLoad.h"
#include "main/recoupyourlosses/RYLModel.h"

namespace client {

namespace {

class RYLMachineLoadCompleteCommand : public Command {
public:
    explicit RYLMachineLoadCompleteCommand(RYLModel& model) : _model(model) {}

    void execute() override { _model.shownInMachineSession = false; }

private:
    RYLModel& _model;
};

}  // namespace

void wireRecoupOffer(Wiring& w) {
    w.single<RYLModel>();
    w.on<RYLMachineLoadCompleteCommand>(MachineEvent::LOAD_COMPLETE);
}

void loadRecoupOffer(const app::PlayerLoad& load) {
    auto& model = Core::injector->getInstance<RYLModel>();
    model.reset(load.vars);
    Core::injector->getInstance<CoinPurchaseManager>().registerCoinPricePointProvider(model);
}

}  // namespace client
