/*
 * Registers the leaderboard with the application's wiring: models that are shared, commands that
 * answer events, and mediators that go with views. No command runs here; the function only ties
 * types together, and the events set things going later. Some of those events come from elsewhere,
 * such as boot variables, server replies and the loading of a machine, and the others are the
 * leaderboard's own.
 */
#include "machine/events/MachineEvent.h"
#include "main/leaderboard/commands/LeaderBoardAutoOpenDialogCommand.h"
#include "main/leaderboard/commands/LeaderBoardAvatarAttemptPurchaseCommand.h"
#include "main/leaderboard/commands/LeaderBoardClaimRewardCommand.h"
#include "main/leaderboard/commands/LeaderBoardProfileOtherDialogOpenCommand.h"
#include "main/leaderboard/commands/LeaderBoardRequestLeadersCommand.h"
#include "main/leaderboard/commands/LeaderBoardResultsDialogOpenCommand.h"
#include "main/leaderboard/commands/LeaderBoardTimerCommand.h"
#include "main/leaderboard/commands/LeaderDialogOpenCommand.h"
#include "main/leaderboard/commands/LeaderboardPollCommand.h"
#include "main/leaderboard/commands/LeaderboardProcessBootVarsCommand.h"
#include "main/leaderboard/commands/LeaderboardProcessInitDataCommand.h"
#include "main/leaderboard/commands/LeaderboardServerDataReturnedCommand.h"
#include "main/leaderboard/commands/LoadFBLeaderboardProfileImagesCommand.h"
#include "main/leaderboard/mediators/HUDLeaderboardButtonMediator.h"
#include "main/leaderboard/mediators/LeaderBoardProfileOtherDialogMediator.h"
#include "main/leaderboard/mediators/LeaderBoardResultsDialogMediator.h"
#include "main/leaderboard/mediators/LeaderDialogMediator.h"
#include "main/leaderboard/models/PaidAvatarModel.h"

namespace client {

void wireLeaderboard(Wiring& w) {
    using namespace leaderboard;
    using namespace leaderboard::events;
    // One instance of each model, so that whoever is given one by reference, as TabPageProfile is,
    // sees the same state as the others. A second instance would let the profile being edited and
    // the one shown elsewhere drift apart.
    w.single<LeaderBoardModel>();
    w.single<LeaderboardCustomProfileModel>();
    w.single<PaidAvatarModel>();
    w.on<commands::LeaderboardProcessBootVarsCommand>(common::bootvars::BootvarsEvent::PROCESS);
    // This event belongs to the net code, not to the leaderboard.
    w.on<commands::LeaderboardServerDataReturnedCommand>(net::ServerDataEvent::RETURNED);
    // Whoever starts a purchase needs only the event bus, and no knowledge of the command.
    w.on<commands::LeaderBoardAvatarAttemptPurchaseCommand>(PaidAvatarPurchaseEvent::ATTEMPT_PURCHASE);

    // A period, and how it has ended
    w.on<commands::LeaderboardProcessInitDataCommand>(data::InitDataEvent::PROCESS);
    // Timer and poll have events of their own, so either can be started without the other.
    w.on<commands::LeaderBoardTimerCommand>(LeaderBoardTimerEvent::START_TRACKING);
    w.on<commands::LeaderboardPollCommand>(LeaderBoardPollEvent::START_POLL);
    // Opening the results and claiming the reward share one event class and are told apart by its
    // constants. A new step of the results needs its own constant and its own line here.
    w.on<commands::LeaderBoardResultsDialogOpenCommand>(LeaderBoardResultsEvent::OPEN_RESULTS_DIALOG);
    w.on<commands::LeaderBoardClaimRewardCommand>(LeaderBoardResultsEvent::CLAIM_REWARD);
    w.mediate<views::LeaderBoardResultsDialog, mediators::LeaderBoardResultsDialogMediator>();

    // The boards
    w.mediate<views::HUDLeaderboardButton, mediators::HUDLeaderboardButtonMediator>();
    w.on<commands::LeaderDialogOpenCommand>(LeaderDialogEvent::OPEN);
    // The board has two ways to open: the line above answers a request, while this one reacts to a
    // machine that has finished loading, without the player asking.
    w.on<commands::LeaderBoardAutoOpenDialogCommand>(MachineEvent::LOAD_COMPLETE);
    w.mediate<views::LeaderDialog, mediators::LeaderDialogMediator>();
    w.on<commands::LeaderBoardRequestLeadersCommand>(LeaderBoardFilterEvent::LEADERS_FILTER_CHANGED);

    // Those who stand on them
    w.on<commands::LoadFBLeaderboardProfileImagesCommand>(FBLeaderboardProfileImageEvent::LOAD_IMAGES);
    // Another player's profile has its own event, command and mediator, apart from those of the
    // board's dialog.
    w.on<commands::LeaderBoardProfileOtherDialogOpenCommand>(LeaderBoardProfileOtherDialogEvent::OPEN);
    w.mediate<views::LeaderBoardProfileOtherDialog, mediators::LeaderBoardProfileOtherDialogMediator>();
}

}  // namespace client
