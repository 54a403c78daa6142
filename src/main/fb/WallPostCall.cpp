/*
 * Publishes one post, either by a direct graph request or through a dialog, and brings each
 * outcome to end(). That stores the result, tells the listeners, and only then reports the link of
 * a published post to the game server.
 */
#include "main/fb/WallPostCall.h"

#include "main/Core.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/data/UserData.h"
#include "main/fb/GameFbDialog.h"
#include "main/net/ServerManager.h"
#include "zel/fb/FbNxManager.h"
#include "zel/fb/FbNxRequest.h"

namespace client::fb {

using zel::fb::FbNxRequest;

void WallPostCall::publish() {
    if (_tryAutoPublish && Core::userData->getFbData().hasPublishActionsPermission()) {
        postToWall();
    } else {
        openDialog();
    }
}

void WallPostCall::postToWall() {
    const auto request =
        create<FbNxRequest>("/me/feed", _post, zel::fb::FbNxManager::PERMISSION_PUBLISH_ACTIONS, "POST");
    request->disableRetry();
    request->signalError.add(this, [this] { end(false); });
    request->signalComplete.add(this, [this](const FbNxRequest& done) {
        // A completed request isn't enough: without an id in the reply the post counts as not
        // published, and no analytics event is logged.
        const bool isPosted = done.getSuccessData()["id"].toBool();
        if (isPosted) Core::analyticsManager->logEvent("fb_wallpost_autopublish", Value::object({{"type", _type}}));
        end(isPosted);
    });
    Core::fb->graph(request);
}

void WallPostCall::openDialog() {
    const auto dialog = create<GameFbDialog>("feed", _post, _type);
    dialog->disableRetry();
    dialog->signalComplete.add(this, [this] { end(true); });
    dialog->signalCancel.add(this, [this] { end(false); });
    dialog->signalError.add(this, [this] { end(false); });
    Core::fb->dialog(dialog);
}

void WallPostCall::end(bool wasPublished) {
    // A listener may let go of this call during the dispatch, yet the post is still read after it;
    // the hold spans the whole method.
    const Hold hold(*this);
    _wasPublished = wasPublished;
    signalComplete.dispatch(*this);
    const std::string link = _post["link"].text();
    if (!wasPublished || link.empty()) return;
    const auto request = ServerRequest::report("remote/create_share.php");
    request->addPostVar("url", link);
    Core::server->executeRequest(request);
}

}  // namespace client::fb
