#pragma once
#include "main/Dialog.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/leaderboard/events/LeaderDialogEvent.h"
#include "main/leaderboard/views/LeaderDialog.h"
#include "main/ui/dialogs/CHDialogEngine.h"

namespace client::leaderboard::commands {

// Shows a page of the tournament, in the dialog that is there or in a new one.
class LeaderDialogOpenCommand : public Command {
public:
    LeaderDialogOpenCommand(const events::LeaderDialogEvent& event, const ui::dialogs::CHDialogEngine& dialogs,
                            AnalyticsManager& analytics)
        : _event(event), _dialogs(dialogs), _analytics(analytics) {}

    void execute() override {
        const auto open = _dialogs.getDialogByType<views::LeaderDialog>();
        if (open && !open->isClosing() && !open->isClosed()) {
            open->activatePage(_event.tabPageID);
        } else {
            Dialog::open<views::LeaderDialog>(Dialog::Turn::PRIORITY, _event.tabPageID);
        }
        _analytics.logEvent("tournament_dialog_open", Value::object({{"location", _event.location}}));
    }

private:
    const events::LeaderDialogEvent& _event;
    const ui::dialogs::CHDialogEngine& _dialogs;
    AnalyticsManager& _analytics;
};

}  // namespace client::leaderboard::commands
