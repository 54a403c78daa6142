/*
 * Shows the server's message with one button to end the dialog. With a reward there is a picture
 * above it and the button reads "Claim Rewards", but both buttons only log the click and close;
 * nothing is claimed here.
 */
#include "main/leaderboard/views/LeaderBoardResultsDialog.h"

namespace client::leaderboard::views {

void LeaderBoardResultsDialog::initialise() {
    constexpr double CUP_HEIGHT = 104;
    enableDefaultClose();
    const auto endH = [this] {
        Log::debug(this, "LeaderBoardResultsDialog", _hasReward ? "Claim Rewards" : "OK", "clicked");
        close();
    };
    const auto end = _hasReward ? mainButton(local("Claim Rewards"), endH) : button(local("OK"), endH);
    const auto message =
        themeHelper().text(_textureGroup, _message, TextStyleIDs::LEADER_BOARD_RESULTS_DIALOG_MSG_TEXT);
    const auto cup = _hasReward ? themeHelper().picture("leaderboard.invitation") : nullptr;
    if (cup) cup->scaleToHeight(CUP_HEIGHT);
    initTitleDialog(column(12, {cup, message, end}), "Tournament Results", {.hasCloseButton = true});
}

}  // namespace client::leaderboard::views
