#include "main/leaderboard/views/LeaderBoardResultsDialog.h"

namespace client::leaderboard::views {

void LeaderBoardResultsDialog::initialise() {
    enableDefaultClose();
    const auto end = _hasReward ? mainButton(local("Claim Rewards"), closing()) : button(local("OK"), closing());
    const auto message =
        themeHelper().text(_textureGroup, _message, TextStyleIDs::LEADER_BOARD_RESULTS_DIALOG_MSG_TEXT);
    initTitleDialog(column(18, {message, end}), "Tournament Results", {.hasCloseButton = true});
}

}  // namespace client::leaderboard::views
