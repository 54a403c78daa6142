/*
 * Builds the gallery rows for the leaderboard: its main dialog on four pages, the avatar choice,
 * another player's profile and the results. The profile and the results are made up here, so they
 * need no tournament to be running. The avatar row is different, as it reads the player's own
 * profile model when it runs.
 */
#include "debug/gallery/DialogGallery.h"
#include "main/Core.h"
#include "main/Dialog.h"
#include "main/leaderboard/LeaderPages.h"
#include "main/leaderboard/models/LeaderboardCustomProfileModel.h"
#include "main/leaderboard/views/AvatarSelectDialog.h"
#include "main/leaderboard/views/LeaderBoardProfileOtherDialog.h"
#include "main/leaderboard/views/LeaderBoardResultsDialog.h"
#include "main/leaderboard/views/LeaderDialog.h"

namespace debug::gallery {

namespace {

// Both result rows show the same three lines of text, and only the flag differs. The text is fixed
// English and does not pass through a lookup.
void openResult(bool hasReward) {
    Dialog::open<client::leaderboard::views::LeaderBoardResultsDialog>(
        Dialog::Turn::LAST,
        "Congratulations! What a great performance!\nToday you finished in position 2 in your group,\n"
        "so you've advanced 2 stages!",
        hasReward);
}

void openAvatars() {
    // Taken by reference and read at each run, so the dialog gets the picture and avatars that the
    // model holds at that moment. The last argument of the dialog is left null.
    const auto& profile = Core::injector->getInstance<LeaderboardCustomProfileModel>();
    Dialog::open<client::leaderboard::views::AvatarSelectDialog>(Dialog::Turn::LAST, profile.picSupplied,
                                                                 profile.avatars, nullptr);
}

// Fills in the entry by field name. C++ wants such fields in the order of their declaration, so a
// new one has to go in at its proper place, and one left out keeps its default. Most values are
// texts, even age, tier and stage; score is a number.
void openProfile() {
    Dialog::open<client::leaderboard::views::LeaderBoardProfileOtherDialog>(
        Dialog::Turn::LAST,
        LeaderBoardItemVO{
            .naid = "99999",
            .uid = "345",
            .name = "Test Player Name",
            .message = "I play a little every evening, after the children have gone to bed at last. Hello!",
            .gender = "M",
            .age = "25",
            .location = "USA",
            .picSupplied = "16",
            .xpl = "555",
            .score = 5000,
            .tier = "1",
            .stage = "3"});
}

}  // namespace

GalleryRows tournamentRows() {
    using client::leaderboard::views::LeaderDialog;
    // The four LeaderDialog rows open the same class and differ only in the page they name.
    return {
        {"LeaderDialog", [] { Dialog::open<LeaderDialog>(Dialog::Turn::LAST, LeaderPages::BOARD); }},
        {"LeaderDialog Info", [] { Dialog::open<LeaderDialog>(Dialog::Turn::LAST, LeaderPages::INFO); }},
        {"LeaderDialog Perks", [] { Dialog::open<LeaderDialog>(Dialog::Turn::LAST, LeaderPages::PERKS); }},
        {"LeaderDialog Profile", [] { Dialog::open<LeaderDialog>(Dialog::Turn::LAST, LeaderPages::PROFILE); }},
        {"AvatarSelectDialog", openAvatars},
        {"LeaderBoardProfileOtherDialog", openProfile},
        {"LeaderBoardResultsDialog With Reward", [] { openResult(true); }},
        {"LeaderBoardResultsDialog No Reward", [] { openResult(false); }},
    };
}

}  // namespace debug::gallery
