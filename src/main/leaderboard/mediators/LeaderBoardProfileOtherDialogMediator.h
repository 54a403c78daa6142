/*
 * Asks for a player's large social network photo when his dialog starts, and puts it into the view
 * when it comes. Request and answer both go over the event bus, and the view has to know its
 * player before initialize runs.
 */
#pragma once
#include "main/leaderboard/events/FBLeaderboardProfileImageEvent.h"
#include "main/leaderboard/views/LeaderBoardProfileOtherDialog.h"

namespace client::leaderboard::mediators {

// Fetches the photo of somebody who shows that of the social network.
class LeaderBoardProfileOtherDialogMediator : public Mediator {
public:
    LeaderBoardProfileOtherDialogMediator(views::LeaderBoardProfileOtherDialog& view, EventDispatcher& eventBus)
        : _view(view), _eventBus(eventBus) {}

    void initialize() override {
        using Image = FBLeaderboardProfileImageVO;
        using events::FBLeaderboardProfileImageEvent;
        const std::string& user = _view.player().uid;
        if (_view.player().picSupplied != "0") return;
        // Listening starts before the request, or an answer sent during the dispatch would be
        // missed.
        _eventBus.add(FBLeaderboardProfileImageEvent::IMAGE_LOADED, this,
                      [this](const FBLeaderboardProfileImageEvent& event) {
                          // The event may hold photos of other people as well; only those with
                          // this uid count.
                          for (const Image& image : event.images) {
                              if (image.fbID == _view.player().uid) _view.setFBImage(image.displaySource);
                          }
                      });
        _eventBus.dispatchEvent(FBLeaderboardProfileImageEvent(
            FBLeaderboardProfileImageEvent::LOAD_IMAGES, {{user, Image::LARGE_FB_IMAGE_SIZE, Image::WEEK, nullptr}}));
    }

private:
    views::LeaderBoardProfileOtherDialog& _view;
    EventDispatcher& _eventBus;
};

}  // namespace client::leaderboard::mediators
