/*
 * Opens the profile dialog for the profile that the event carries, with priority among the
 * dialogs. All the work is done within execute, so the event, held by reference, has to live only
 * until that returns.
 */
#pragma once
#include "main/Dialog.h"
#include "main/leaderboard/events/LeaderBoardProfileOtherDialogEvent.h"
#include "main/leaderboard/views/LeaderBoardProfileOtherDialog.h"

namespace client::leaderboard::commands {

class LeaderBoardProfileOtherDialogOpenCommand : public Command {
public:
    explicit LeaderBoardProfileOtherDialogOpenCommand(const events::LeaderBoardProfileOtherDialogEvent& event)
        : _event(event) {}

    void execute() override {
        Dialog::open<views::LeaderBoardProfileOtherDialog>(Dialog::Turn::PRIORITY, _event.lbProfileVO);
    }

private:
    const events::LeaderBoardProfileOtherDialogEvent& _event;
};

}  // namespace client::leaderboard::commands
