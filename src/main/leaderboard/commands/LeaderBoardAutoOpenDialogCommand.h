#pragma once
#include "main/Core.h"
#include "main/Dialog.h"
#include "main/ads/AdsModel.h"
#include "main/leaderboard/LeaderPages.h"
#include "main/leaderboard/events/LeaderDialogEvent.h"
#include "main/leaderboard/models/LeaderBoardModel.h"
#include "main/ui/dialogs/CHDialogEngine.h"

namespace client::leaderboard::commands {

// Where the configuration asks for it, the board opens by itself at the first machine of a run, in place of all
// adverts.
class LeaderBoardAutoOpenDialogCommand : public Command {
public:
    LeaderBoardAutoOpenDialogCommand(LeaderBoardModel& model, ads::AdsModel& ads, ui::dialogs::CHDialogEngine& dialogs,
                                     EventDispatcher& eventBus)
        : _model(model), _ads(ads), _dialogs(dialogs), _eventBus(eventBus) {}

    void execute() override {
        using events::LeaderDialogEvent;
        if (!Core::bootVars["enableLbPopupOnFirstGameLoad"].toBool() || _model.rank() == LeaderBoardModel::NO_RANK) {
            return;
        }
        if (std::exchange(_model.hasLeadersAutoOpened, true)) return;
        _eventBus.dispatchEvent(LeaderDialogEvent(LeaderDialogEvent::OPEN, LeaderPages::BOARD));
        _ads.adsSuppressed = true;  // until it has closed
        _dialogs.closePromoAndAdsDialogs(Dialog::ADS_DIALOGS);
    }

private:
    LeaderBoardModel& _model;
    ads::AdsModel& _ads;
    ui::dialogs::CHDialogEngine& _dialogs;
    EventDispatcher& _eventBus;
};

}  // namespace client::leaderboard::commands
