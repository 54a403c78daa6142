/*
 * Loads a list of pictures with one request at a time. loadNext starts the picture at _next;
 * loadedH and failedH both move the index on and call it again. The command stays in the context
 * until the list is done.
 */
#include "main/leaderboard/commands/LoadFBLeaderboardProfileImagesCommand.h"

#include "main/Core.h"
#include "main/data/user/FbData.h"

namespace client::leaderboard::commands {

void LoadFBLeaderboardProfileImagesCommand::execute() {
    if (Core::localMode || _images.empty()) return;
    _context.detain(*this);
    loadNext();
}

void LoadFBLeaderboardProfileImagesCommand::loadNext() {
    // With two pictures, _next runs 0, 1, 2, and at 2 the command is released.
    if (_next == _images.size()) return _context.release(*this);
    const FBLeaderboardProfileImageVO& image = _images[_next];
    _request = data::user::FbData(image.fbID).createProfileImageRequest(static_cast<int>(image.size));
    _request->setExpireTime(image.expiryTime);
    _request->signalBitmapComplete.addOnce(this, &LoadFBLeaderboardProfileImagesCommand::loadedH);
    _request->signalBitmapError.addOnce(this, &LoadFBLeaderboardProfileImagesCommand::failedH);
    _request->signalLoadError.addOnce(this, &LoadFBLeaderboardProfileImagesCommand::failedH);
    _request->signalInterrupted.addOnce(this, &LoadFBLeaderboardProfileImagesCommand::failedH);
    _files.execute(_request);
}

void LoadFBLeaderboardProfileImagesCommand::loadedH(const zel::cache::request::BitmapCacheRequest& request) {
    using events::FBLeaderboardProfileImageEvent;
    // After the last picture loadNext releases the command while this method is still running.
    const Hold hold(*this);
    FBLeaderboardProfileImageVO& image = _images[_next++];
    image.displaySource = request.getBitmap();
    // The model has the picture before IMAGE_LOADED goes out, so listeners can take it from
    // either.
    _model.keepFBImage(image);
    _eventBus.dispatchEvent(FBLeaderboardProfileImageEvent(FBLeaderboardProfileImageEvent::IMAGE_LOADED, {image}));
    loadNext();
}

void LoadFBLeaderboardProfileImagesCommand::failedH() {
    const Hold hold(*this);
    _request->cancel();
    // The picture is passed over without a second try, and no event tells of it.
    ++_next;
    loadNext();
}

}  // namespace client::leaderboard::commands
