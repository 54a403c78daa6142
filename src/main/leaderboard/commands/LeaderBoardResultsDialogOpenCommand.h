/*
 * Opens the dialog that tells the player how his last tournament went, from the result kept in his
 * data. The dialog gets the message and whether there is a reward. LeaderBoardClaimRewardCommand
 * puts the same question to the same helper if its event promises none.
 */
#pragma once
#include "main/Dialog.h"
#include "main/data/PlayerData.h"
#include "main/data/UserManager.h"
#include "main/leaderboard/helpers/LeaderBoardDataHelper.h"
#include "main/leaderboard/views/LeaderBoardResultsDialog.h"

namespace client::leaderboard::commands {

class LeaderBoardResultsDialogOpenCommand : public Command {
public:
    explicit LeaderBoardResultsDialogOpenCommand(const UserManager& users) : _users(users) {}

    void execute() override {
        const PlayerData* const player = _users.currentPlayer();
        // Without a current player an empty Value stands in, so the dialog opens even then.
        const Value result = player ? player->lbr() : Value();
        Dialog::open<views::LeaderBoardResultsDialog>(Dialog::Turn::PRIORITY, result["msg"].text(),
                                                      LeaderBoardDataHelper::hasReward(result));
    }

private:
    const UserManager& _users;
};

}  // namespace client::leaderboard::commands
