/*
 * Registers the shared RYLModel, passes the player's load to loadCoinOffer for it, and makes the
 * offer possible again whenever a machine has finished loading.
 */
#include "machine/events/MachineEvent.h"
#include "main/common/purchasing/managers/loadCoinOffer.h"
#include "main/recoupyourlosses/RYLModel.h"

namespace client {

namespace {

class RYLMachineLoadCompleteCommand : public Command {
public:
    explicit RYLMachineLoadCompleteCommand(RYLModel& model) : _model(model) {}

    // openRecoupOffer sets this flag and refuses while it stands.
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
    loadCoinOffer<RYLModel>(load);
}

}  // namespace client
