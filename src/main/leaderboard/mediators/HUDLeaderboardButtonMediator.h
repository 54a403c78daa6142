/*
 * Joins the button's view to the event bus and the models. initialize has to run first: it adds
 * the listeners, and from then on the private methods bring the view up to date, reading the
 * models through const references and writing to none of them.
 */
#pragma once
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/data/UserManager.h"
#include "main/leaderboard/models/LeaderBoardModel.h"
#include "main/leaderboard/models/LeaderboardCustomProfileModel.h"
#include "main/leaderboard/views/HUDLeaderboardButton.h"

namespace client::leaderboard::mediators {

// Keeps the tournament's button at a machine up to date. A rank changes there only once the reels stand.
class HUDLeaderboardButtonMediator : public Mediator {
public:
    // Everything is held by reference and not owned, so it must all outlive the mediator.
    HUDLeaderboardButtonMediator(views::HUDLeaderboardButton& view, const LeaderBoardModel& model,
                                 const LeaderboardCustomProfileModel& profile, const UserManager& users,
                                 const ChestTutorialModel& tutorial, EventDispatcher& eventBus)
        : _view(view), _model(model), _profile(profile), _users(users), _tutorial(tutorial), _eventBus(eventBus) {}

    void initialize() override;

private:
    void listen();
    void refresh();
    void spinFinishedH();
    void showPicture(int avatar);

    views::HUDLeaderboardButton& _view;
    const LeaderBoardModel& _model;
    const LeaderboardCustomProfileModel& _profile;
    const UserManager& _users;
    const ChestTutorialModel& _tutorial;
    EventDispatcher& _eventBus;
};

}  // namespace client::leaderboard::mediators
