/*
 * Drives the tournament button at a machine: clicks open the boards or the waiting result, and
 * events on the bus make the view follow the models. refresh is the common path, reading the state
 * anew after a spin, a poll, new rows or the end of the period, while points, the clock and a new
 * picture go straight from their event to the view. After a spin it may also ask for a poll of the
 * server.
 */
#include "main/leaderboard/mediators/HUDLeaderboardButtonMediator.h"

#include "machine/MachineBase.h"
#include "main/cheststutorial/events/ChestStagedTutorialEvent.h"
#include "main/cheststutorial/events/LeaderboardTutorialEvent.h"
#include "main/common/spins/SpinEvent.h"
#include "main/data/PlayerData.h"
#include "main/leaderboard/TournamentButtons.h"
#include "main/leaderboard/events/LeaderBoardDataEvent.h"
#include "main/leaderboard/events/LeaderBoardPointsEvent.h"
#include "main/leaderboard/events/LeaderBoardPollEvent.h"
#include "main/leaderboard/events/LeaderBoardTimerEvent.h"
#include "main/leaderboard/events/LeaderboardCustomProfileEvent.h"

namespace client::leaderboard::mediators {

using cheststutorial::events::ChestStagedTutorialEvent;
using cheststutorial::events::LeaderboardTutorialEvent;
using events::LeaderBoardPollEvent;
using events::LeaderBoardTimerEvent;

void HUDLeaderboardButtonMediator::initialize() {
    _view.backgroundClickedSignal.add(this, [this] {
        _eventBus.dispatchEvent(LeaderboardTutorialEvent(LeaderboardTutorialEvent::LB_BUTTON_CLICKED));
        TournamentButtons::openBoards("machine");
    });
    _view.inboxClickedSignal.add(this, [this] {
        // Hidden at once; the next refresh or tick shows it again if there is still a result.
        _view.setInboxVisibility(false);
        TournamentButtons::openResult();
        _eventBus.dispatchEvent(LeaderboardTutorialEvent(LeaderboardTutorialEvent::LB_BUTTON_CLICKED));
    });
    listen();
    showPicture(_profile.picSupplied);
    // Must come before refresh, which asks for the tutorial's intro only if the button is visible.
    _view.setVisible(!_tutorial.stagesActive());
    refresh();
}

void HUDLeaderboardButtonMediator::listen() {
    _eventBus.add(SpinEvent::SPIN_FINISHED, this, [this] { spinFinishedH(); });
    _eventBus.add(LeaderBoardPollEvent::COMPLETE, this, [this] { refresh(); });
    _eventBus.add(events::LeaderBoardDataEvent::LEADERS_UPDATED, this, [this] { refresh(); });
    _eventBus.add(LeaderBoardTimerEvent::TIMER_COMPLETE, this, [this] { refresh(); });
    _eventBus.add(LeaderBoardTimerEvent::UPDATE, this, [this](const LeaderBoardTimerEvent& event) {
        _view.updateTime(event.secsRemaining);
        // Looked up at each tick too, so a result shows without waiting for a spin or a poll.
        _view.setInboxVisibility(TournamentButtons::hasResult());
    });
    _eventBus.add(events::LeaderBoardPointsEvent::WON, this,
                  [this](const events::LeaderBoardPointsEvent& event) { _view.showPoints(event.points); });
    _eventBus.add(events::LeaderboardCustomProfileEvent::AVATAR_UPDATED, this,
                  [this](const events::LeaderboardCustomProfileEvent& event) { showPicture(event.avatarID); });
    _eventBus.add(ChestStagedTutorialEvent::TUTORIAL_COMPLETED, this, [this] { _view.setVisible(true); });
}

void HUDLeaderboardButtonMediator::refresh() {
    const bool isOpen = TournamentButtons::isOpen();
    _view.setActive(isOpen);
    _view.setRankText(_model.rank());
    _view.setInboxVisibility(TournamentButtons::hasResult());
    // Goes out at each refresh that meets the three conditions, not just at the first.
    if (isOpen && _model.rank() != LeaderBoardModel::NO_RANK && _view.getVisible()) {
        _eventBus.dispatchEvent(LeaderboardTutorialEvent(LeaderboardTutorialEvent::SHOW_BUTTON_INTRO));
    }
}

// A spin ends the poll for the next day, and may have come before the server had that.
void HUDLeaderboardButtonMediator::spinFinishedH() {
    refresh();
    const auto machine = MachineBase::open();
    const Value reply = machine ? machine->getLastSpinObject() : Value();
    const double untilNextDay = _model.clientTimerExpired ? _model.clientLbPeriodEndPollSecs : 0;
    // A group that is still pending decides alone: with lbPollSecs 5 the poll comes after 5
    // seconds, with 0 there is none, even if the period is over. Otherwise an ended period with 30
    // in clientLbPeriodEndPollSecs gives 30, and a running one gives 0 and no poll.
    const Seconds delay(reply["lbGroupPending"].looselyEquals(1) ? reply["lbPollSecs"].number() : untilNextDay);
    if (delay > 0s) _eventBus.dispatchEvent(LeaderBoardPollEvent(LeaderBoardPollEvent::START_POLL, delay));
}

void HUDLeaderboardButtonMediator::showPicture(int avatar) {
    // Without a user, or before his photo is loaded, the view gets null for the photo.
    const UserData* const user = _users.currentUser();
    _view.picture().show(
        avatar, user ? _model.getFBImage(user->getId(), FBLeaderboardProfileImageVO::LARGE_FB_IMAGE_SIZE) : nullptr);
}

}  // namespace client::leaderboard::mediators
