/*
 * Links the tournament's dialog to the event bus in both directions. It reports OPENED with the
 * page shown and CLOSED at its end, and closes the view on request or when the player goes back to
 * the lobby. The tab's picture starts with the saved one and then follows each new choice.
 */
#pragma once
#include "main/ads/AdsModel.h"
#include "main/app/events/AppEvent.h"
#include "main/data/UserManager.h"
#include "main/leaderboard/events/LeaderDialogEvent.h"
#include "main/leaderboard/events/LeaderboardCustomProfileEvent.h"
#include "main/leaderboard/models/LeaderBoardModel.h"
#include "main/leaderboard/models/LeaderboardCustomProfileModel.h"
#include "main/leaderboard/views/LeaderDialog.h"

namespace client::leaderboard::mediators {

class LeaderDialogMediator : public Mediator {
public:
    LeaderDialogMediator(views::LeaderDialog& view, const LeaderBoardModel& model,
                         const LeaderboardCustomProfileModel& profile, const UserManager& users, ads::AdsModel& ads,
                         EventDispatcher& eventBus)
        : _view(view), _model(model), _profile(profile), _users(users), _ads(ads), _eventBus(eventBus) {}

    void initialize() override {
        _view.signalPostOpen.add(this, [this] {
            // Asked once the dialog has opened, so the page is the one shown then.
            _eventBus.dispatchEvent(LeaderDialogEvent(LeaderDialogEvent::OPENED, _view.currentPage()));
        });
        const auto closeH = [this] { _view.close(); };
        _eventBus.add(LeaderDialogEvent::CLOSE, this, closeH);
        _eventBus.add(app::events::AppEvent::ATTEMPT_BACK_TO_LOBBY, this, closeH);
        // The event brings the number itself, so the tab is right even if the profile has not been
        // changed yet.
        _eventBus.add(events::LeaderboardCustomProfileEvent::AVATAR_UPDATED, this,
                      [this](const events::LeaderboardCustomProfileEvent& event) { showPicture(event.avatarID); });
        showPicture(_profile.picSupplied);
    }
    void destroy() override {
        // Cleared before CLOSED goes out, so that its listeners find ads no longer suppressed
        // here.
        _ads.adsSuppressed = false;
        _eventBus.dispatchEvent(LeaderDialogEvent(LeaderDialogEvent::CLOSED));
    }

private:
    using LeaderDialogEvent = events::LeaderDialogEvent;

    void showPicture(int avatar) {
        _view.updateTabICON(
            avatar, _model.getFBImage(_users.currentUser()->getId(), FBLeaderboardProfileImageVO::LARGE_FB_IMAGE_SIZE));
    }

    views::LeaderDialog& _view;
    const LeaderBoardModel& _model;
    const LeaderboardCustomProfileModel& _profile;
    const UserManager& _users;
    ads::AdsModel& _ads;
    EventDispatcher& _eventBus;
};

}  // namespace client::leaderboard::mediators
