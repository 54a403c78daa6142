#pragma once
#include "main/leaderboard/events/FBLeaderboardProfileImageEvent.h"
#include "main/leaderboard/models/LeaderBoardModel.h"
#include "main/managers/files/IFileManager.h"
#include "rigwork/Context.h"
#include "zel/cache/request/BitmapCacheRequest.h"

namespace client::leaderboard::commands {

// Fetches pictures of the social network one after the other, for players who are signed in to it. One that can't be
// had is left out.
class LoadFBLeaderboardProfileImagesCommand : public Command {
public:
    LoadFBLeaderboardProfileImagesCommand(const events::FBLeaderboardProfileImageEvent& event, LeaderBoardModel& model,
                                          IFileManager& files, EventDispatcher& eventBus, Context& context)
        : _images(event.images), _model(model), _files(files), _eventBus(eventBus), _context(context) {}

    void execute() override;

private:
    void loadNext();
    void loadedH(const zel::cache::request::BitmapCacheRequest& request);
    void failedH();

    std::vector<FBLeaderboardProfileImageVO> _images;
    std::size_t _next = 0;
    std::shared_ptr<zel::cache::request::BitmapCacheRequest> _request;
    LeaderBoardModel& _model;
    IFileManager& _files;
    EventDispatcher& _eventBus;
    Context& _context;
};

}  // namespace client::leaderboard::commands
