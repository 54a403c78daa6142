#include "debug/gallery/DialogGallery.h"
#include "main/Dialog.h"
#include "main/leaderboard/LeaderPages.h"
#include "main/leaderboard/views/LeaderBoardResultsDialog.h"
#include "main/leaderboard/views/LeaderDialog.h"

namespace debug::gallery {

namespace {

void openResult(bool hasReward) {
    Dialog::open<client::leaderboard::views::LeaderBoardResultsDialog>(
        Dialog::Turn::LAST,
        "Congratulations! What a great performance!\nToday you finished in position 2 in your group,\n"
        "so you've advanced 2 stages!",
        hasReward);
}

}  // namespace

GalleryRows tournamentRows() {
    using client::leaderboard::views::LeaderDialog;
    return {
        {"LeaderDialog", [] { Dialog::open<LeaderDialog>(Dialog::Turn::LAST, LeaderPages::BOARD); }},
        {"LeaderDialog Info", [] { Dialog::open<LeaderDialog>(Dialog::Turn::LAST, LeaderPages::INFO); }},
        {"LeaderDialog Perks", [] { Dialog::open<LeaderDialog>(Dialog::Turn::LAST, LeaderPages::PERKS); }},
        {"LeaderBoardResultsDialog With Reward", [] { openResult(true); }},
        {"LeaderBoardResultsDialog No Reward", [] { openResult(false); }},
    };
}

}  // namespace debug::gallery
