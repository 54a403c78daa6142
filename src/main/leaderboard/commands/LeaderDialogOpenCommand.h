/*
 * Brings the tournament dialog to a page and records where it was opened from. The page is chosen
 * first, then either handed to a dialog that is still usable or given to a new one. The log entry
 * is written in both cases.
 */
#pragma once
#include "main/Dialog.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/cheststutorial/enums/ChestTutorialUnStagedLocalHintsEnum.h"
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/leaderboard/LeaderPages.h"
#include "main/leaderboard/events/LeaderDialogEvent.h"
#include "main/leaderboard/views/LeaderDialog.h"
#include "main/ui/dialogs/CHDialogEngine.h"

namespace client::leaderboard::commands {

// Shows a page of the tournament, in the dialog that is there or in a new one. The first time he is asked for his name.
class LeaderDialogOpenCommand : public Command {
public:
    LeaderDialogOpenCommand(const events::LeaderDialogEvent& event, const ui::dialogs::CHDialogEngine& dialogs,
                            const ChestTutorialModel& tutorial, AnalyticsManager& analytics)
        : _event(event), _dialogs(dialogs), _tutorial(tutorial), _analytics(analytics) {}

    void execute() override {
        const bool isKnown = _tutorial.hasSeen(ChestTutorialUnStagedLocalHintsEnum::LEADERBOARD_PROFILE.nameID);
        // Until the profile hint has been seen, the page asked for gives way to PROFILE. The hint
        // is only read here; it must be marked as seen elsewhere, or each opening ends on PROFILE.
        const std::string page(isKnown ? _event.tabPageID : LeaderPages::PROFILE);
        const auto open = _dialogs.getDialogByType<views::LeaderDialog>();
        // The engine may still know a dialog that is on its way out. A page activated there would
        // vanish with it, so a new dialog is opened.
        if (open && !open->isClosing() && !open->isClosed()) {
            open->activatePage(page);
        } else {
            Dialog::open<views::LeaderDialog>(Dialog::Turn::PRIORITY, page);
        }
        _analytics.logEvent("tournament_dialog_open", Value::object({{"location", _event.location}}));
    }

private:
    const events::LeaderDialogEvent& _event;
    const ui::dialogs::CHDialogEngine& _dialogs;
    const ChestTutorialModel& _tutorial;
    AnalyticsManager& _analytics;
};

}  // namespace client::leaderboard::commands
