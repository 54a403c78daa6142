#include "machine/events/MachineEvent.h"
#include "main/Dialog.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/common/machines/MachinesModel.h"
#include "main/common/purchasing/managers/loadCoinOffer.h"
#include "main/data/PlayerData.h"
#include "main/data/UserManager.h"
#include "main/ftbescalation/FTBEscalationDialog.h"
#include "main/leaderboard/models/LeaderBoardModel.h"

namespace client {

namespace {

// At a machine that has just opened. Who stands in the tournament is spared it.
class FTBEscalationOpenCommand : public Command {
public:
    FTBEscalationOpenCommand(FTBEscalationModel& model, const LeaderBoardModel& leaders, const UserManager& users,
                             const MachinesModel& machines, AnalyticsManager& analytics)
        : _model(model), _leaders(leaders), _users(users), _machines(machines), _analytics(analytics) {}

    void execute() override {
        if (_leaders.rank() != LeaderBoardModel::NO_RANK) return;
        if (!_model.isDue(_users.currentPlayer()->getCoins()->get())) return;
        _model.hasBeenShown = true;
        _analytics.logEvent("buy_coins_dialog_open",
                            Value::object({{"location", _machines.getCurrentMachineIdName()}}));
        Dialog::open<FTBEscalationDialog>(Dialog::Turn::PRIORITY, _model);
    }

private:
    FTBEscalationModel& _model;
    const LeaderBoardModel& _leaders;
    const UserManager& _users;
    const MachinesModel& _machines;
    AnalyticsManager& _analytics;
};

}  // namespace

void wireFirstTimeOffer(Wiring& w) {
    w.single<FTBEscalationModel>();
    w.on<FTBEscalationOpenCommand>(MachineEvent::LOAD_COMPLETE);
}

void loadFirstTimeOffer(const app::PlayerLoad& load) {
    loadCoinOffer<FTBEscalationModel>(load);
}

}  // namespace client
